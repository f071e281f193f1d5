import dayjs from 'dayjs';
import { languagesScript } from '@/platform/languages.web';
import { OstrelI18n, type TextValues } from './OstrelI18n';

const { t } = OstrelI18n;

function preferLanguages(...tags: string[]) {
  languagesScript.preferred = tags;
  OstrelI18n.refreshLocale();
}

beforeEach(() => preferLanguages('en-US'));

test('finds texts of the app and of the framework, whatever their names look like', () => {
  expect(t('recordingCrud.error:')).toBe('Error: ');
  expect(t('connection.networkTypes.4G')).toBe('4G');
  expect(t('auth.login')).toBe('Log In');
  const sizes: ('11v11' | '5v5')[] = ['11v11', '5v5'];
  expect(sizes.map(size => t(`calibration.pitchSizes.${size}.name`))).toEqual([
    'Standard (11 v 11)',
    'Mini (5 v 5)',
  ]);
});

test('names a key that no table has instead of failing', () => {
  // @ts-expect-error A misspelt key does not compile.
  expect(t('recordingCrud.veiw')).toContain('recordingCrud.veiw');
});

test.each<[string, TextValues, string]>([
  [
    'fills each placeholder',
    { installationName: 'East Gym', networkName: 'Home' },
    'East Gym has successfully connected to Home',
  ],
  [
    'takes a name as it is',
    { installationName: '$& {{networkName}}', networkName: 'Home' },
    '$& {{networkName}} has successfully connected to Home',
  ],
  [
    'never shows the name of a placeholder',
    { installationName: 'East Gym' },
    'East Gym has successfully connected to ',
  ],
])('%s', (_behaviour, values, text) => {
  expect(t('connection.toastConnectionSuccessMessage', values)).toBe(text);
});

test('chooses a plural form, and "other" where a language lacks the form', () => {
  OstrelI18n.loadTranslations({
    ja: { sylvo: { cardGroup: { numberOfCards: { other: 'カード{{count}}枚' } } } },
  });

  expect([0, 1, 2].map(count => t('sylvo.cardGroup.cardsWithNoData', { count }))).toEqual([
    'No cards with no data',
    '1 card with no data',
    '2 cards with no data',
  ]);
  expect(t('sylvo.cardGroup.numberOfCards', { count: 0 })).toBe('0 cards');
  expect(t('sylvo.cardGroup.numberOfCards', { count: 1, locale: 'ja' })).toBe('カード1枚');
});

test('a later table replaces a group whole and leaves the others; what is missing shows in English', () => {
  OstrelI18n.loadTranslations({
    fr: { auth: { login: 'Connexion', back: 'Retour' }, shipping: { shipped: 'Expédié' } },
  });
  OstrelI18n.loadTranslations({ fr: { auth: { login: 'Se connecter' } } });
  preferLanguages('fr-CA');

  expect([t('auth.login'), t('auth.back'), t('shipping.shipped')]).toEqual([
    'Se connecter',
    'Back',
    'Expédié',
  ]);
});

describe('the phone’s language', () => {
  beforeAll(() => {
    for (const tag of ['de', 'en', 'en-GB', 'es', 'es-MX', 'it', 'nl', 'pt-BR', 'pt-PT', 'zh-CN']) {
      OstrelI18n.loadTranslations({ [tag]: { auth: { login: tag } } });
    }
    for (const tag of ['de-DE', 'en', 'es', 'it-IT', 'pt-PT']) {
      OstrelI18n.loadTranslations({ [tag]: { initialPage: { OR: tag } } });
    }
  });

  test.each([
    ['en-GB', 'en', 'en-GB'],
    ['de-DE', 'de-DE', 'de'],
    ['de-AT', 'en', 'de'],
    ['it-CH', 'en', 'it'],
    ['es-MX', 'es', 'es-MX'],
    ['es-419', 'es', 'es'],
    ['pt-PT', 'pt-PT', 'pt-PT'],
    ['pt-BR', 'en', 'pt-BR'],
    ['zh-Hans-SG', 'en', 'zh-CN'],
    ['zh-Hant-CN', 'en', 'en'],
    ['sv-SE', 'en', 'en'],
    ['sv-SE, de-DE', 'de-DE', 'de'],
    ['nl-NL, de-DE', 'en', 'nl'],
  ])('%s shows the app in %s and the framework’s texts in %s', (preferred, app, framework) => {
    preferLanguages(...preferred.split(', '));
    expect([t('initialPage.OR'), t('auth.login')]).toEqual([app, framework]);
  });
});

test('writes dates in the phone’s language and leaves every other date of the app English', () => {
  preferLanguages('de-DE');
  expect(OstrelI18n.formatDate('2024-03-07', 'dddd')).toBe('Donnerstag');
  expect(dayjs('2024-03-07').format('dddd')).toBe('Thursday');
});

test.each([
  ['2024-03-07 11:01', '59 minutes ago'],
  ['2024-03-07 11:00', '11:00 AM'],
  ['2024-03-06 18:30', 'Yesterday at 6:30 PM'],
  ['2024-03-04 18:30', 'Monday at 6:30 PM'],
  ['2024-03-02 18:30', 'Mar 2 at 6:30 PM'],
  ['2024-02-28 18:30', 'Feb 28'],
  ['2023-12-30 18:30', 'Dec 30, 2023'],
  ['2024-03-07 13:59', 'in 1 hour'],
  ['2024-03-10 11:00', 'in 2 days'],
  ['no date', undefined],
])('at noon of 7 March 2024, %s was %s', (date, description) => {
  expect(OstrelI18n.timeAgoDescription(date, '2024-03-07 12:00')).toBe(description);
});

test('an event shortly before midnight is minutes ago, not yesterday', () => {
  expect(OstrelI18n.timeAgoDescription('2024-03-06 23:35', '2024-03-07 00:20')).toBe('45 minutes ago');
});
