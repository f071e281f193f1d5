/*
 * Checks the text tables of all registered languages against the English texts. Each table is
 * flattened into pairs of dotted key and text, and the key finds the English counterpart,
 * whichever table that comes from. A second group of tests guards phrases that must occur word for
 * word inside longer sentences.
 */
import { appLocaleTranslations } from './appLocaleTranslations';
import { frameworkLabels } from './frameworkLabels';
import { furtherTexts } from './furtherTexts';
import { OstrelI18n } from './OstrelI18n';
import { supportedLocaleTranslations } from './supportedLocaleTranslations';

type Table = { readonly [name: string]: string | Table };

const names = ['Ostrel', 'Veyra', 'Kivo', 'Greyloom', 'Palvecast', 'Tembrook', 'YouTube'];

/**
 * Walks nested tables and joins the names with dots: `{ auth: { back: 'Back' } }` gives
 * `['auth.back', 'Back']`. An empty table gives no pairs and so passes.
 */
const textsOf = (table: Table, path = ''): [key: string, text: string][] =>
  Object.entries(table).flatMap(([name, found]) =>
    typeof found === 'string' ? [[`${path}${name}`, found]] : textsOf(found, `${path}${name}.`),
  );
/**
 * Sorted, because a translation may need its placeholders in another order. Stray braces are
 * matched too, so a damaged `{{name}` yields `{{` and `}` and differs from the intact one.
 */
const placeholdersOf = (text: string) => (text.match(/{{.*?}}|[{}]+/g) ?? []).sort();
/**
 * Counts the spaces at both ends, which matter where a text is joined to others: ' of ' gives 1
 * and 1.
 */
const blanksOf = (text: string) => [/^ */.exec(text)?.[0].length, / *$/.exec(text)?.[0].length];
const namesIn = (text: string) => names.filter(name => text.toLowerCase().includes(name.toLowerCase()));

const { en, ...others } = appLocaleTranslations;
/**
 * Keys carry no locale or table name, so if two tables share a key, the later one in this list
 * provides the English text.
 */
const english = new Map(
  [en, supportedLocaleTranslations['en-GB'], furtherTexts.en, frameworkLabels.en].flatMap(table =>
    textsOf(table),
  ),
);
/**
 * Listing the entries runs the getters, which loads each language's module here.
 */
const tables = [others, supportedLocaleTranslations, furtherTexts, frameworkLabels].flatMap(
  (texts: Record<string, Table>) => Object.entries(texts),
);

// Plurals skip the placeholder comparison, because a form such as "1 card" may do without
// `{{count}}`.
test.each(tables)('the texts of %s fit where the English ones stand', (_locale, table) => {
  const faults = textsOf(table).filter(([key, text]) => {
    const original = english.get(key) ?? '';
    const isPlural = /\.(zero|one|other)$/.test(key);
    return (
      text.trim() === '' ||
      /[\r\n\t]/.test(text) ||
      blanksOf(text).join() !== blanksOf(original).join() ||
      (!isPlural && placeholdersOf(text).join() !== placeholdersOf(original).join()) ||
      // A name may be left out where the sentence tells it, but never changed or added.
      !namesIn(text).every(name => namesIn(original).includes(name))
    );
  });
  // Comparing the list itself, not its length, makes a failure show the keys and texts concerned.
  expect(faults).toEqual([]);
});

test.each(Object.entries(appLocaleTranslations))(
  'the links of %s are words of the texts around them',
  (locale, { buttons, initialization: { connection, setup } }) => {
    // Here the link opens a sentence, so its first letter is a capital.
    const tapHereFirst = setup.tapHere.replace(/^./, first => first.toUpperCase());
    expect(setup.tiltCameraDown).toContain(setup.tapHere);
    expect(connection.cantConnectString).toContain(setup.tapHere);
    expect(buttons.shareNetworkIssuesButton.networkRequirementsNotMet1).toContain(tapHereFirst);
    expect(setup.installMountIndoorInstructions1).toContain(setup.HTActionText);
    expect(setup.installMountOutdoorInstructions1).toContain(setup.HTActionText);
    const supportPages = OstrelI18n.t('words.supportPages', { locale });
    expect(connection.iosConnectionFailedString2).toContain(supportPages);
    expect(connection.androidConnectionFailedString2).toContain(supportPages);
  },
);
