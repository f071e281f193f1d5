/*
 * Checks the texts that name and date a recording, first in English and then in other languages.
 * The tables call the functions with plain values and compare the whole text. The language is
 * state shared by all these tests, so the last group changes it before each case and puts English
 * back after it.
 */
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { languagesScript } from '@/platform/languages.web';
import {
  getHomeName,
  getOpponentNameMatchup,
  getOpponentNameMatchupInSentence,
  getPrettyDate,
  getPrettyRecordingTime,
} from './publishEventTexts';

/**
 * Months count from zero, so 2 is March. The date is built in local time, and the hours are read
 * in local time too, so the results don't depend on the machine's time zone.
 */
const at = (hours: number, minutes = 0) => new Date(2024, 2, 7, hours, minutes);

// The start drops its "p.m." when both times fall in the same half of the day, as 19 and 21 do.
// Hour 11 is below 12 and hour 13 is not, so both halves are written. Midnight counts as morning
// and noon as afternoon.
test.each([
  [at(19), at(21), false, '7:00 - 9:00 p.m.'],
  [at(11, 30), at(13), false, '11:30 a.m. - 1:00 p.m.'],
  [at(0, 5), at(12), false, '12:05 a.m. - 12:00 p.m.'],
  [at(19), at(21), true, 'Recording until 9:00 p.m.'],
])('from %s to %s, in progress %s: %s', (start, stop, isInProgress, text) => {
  expect(getPrettyRecordingTime(start, stop, isInProgress)).toBe(text);
});

test('a day has its English name', () => {
  expect(getPrettyDate(at(12))).toBe('Thursday, March 7');
});

const tigers = {
  teamId: 'tigers',
  teamName: 'Tigers',
  school: { schoolId: 'central', shortName: 'Central' },
};

// An empty name counts as none and gives way to the opponent, and an empty opponent gives way to
// the camera's label.
test.each([
  [{ publishEventName: 'Final', game: { opponentName: 'Westfield', isHome: true } }, 'Final'],
  [{ publishEventName: '', game: { opponentName: 'Westfield', isHome: true } }, 'vs Westfield'],
  [{ game: { opponentName: 'Westfield', isHome: false } }, '@ Westfield'],
  [{ game: { opponentName: '' } }, 'Stadium Recording'],
])('%j is shown as "%s"', (publishEvent, name) => {
  expect(getOpponentNameMatchup('Stadium', publishEvent)).toBe(name);
});

// The recording's own team comes before that of its game; with neither, no words are left and the
// general text steps in.
test.each([
  [{ team: tigers }, false, 'Central Tigers'],
  [{ game: { team: tigers } }, true, 'Tigers'],
  [{}, true, 'Home Team'],
])('%j, short %s, is recorded by %s', (publishEvent, isShort, name) => {
  expect(getHomeName(publishEvent, isShort)).toBe(name);
});

describe('in the language of the app', () => {
  afterEach(() => preferLanguage('en-US'));

  // Within a sentence only the first character is made small: "Bei" becomes "bei", while "@" has
  // no small form and stays.
  test.each([
    ['de-DE', 'Donnerstag, 7. März', '19:00 - 21:00', 'Bei Westfield', 'bei Westfield'],
    ['es-MX', 'Jueves, 7 de marzo', '19:00 - 21:00', 'En casa de Westfield', 'en casa de Westfield'],
    // Austrian phones show the framework's texts in German, but the app's in English.
    ['de-AT', 'Thursday, March 7', '7:00 - 9:00 p.m.', '@ Westfield', '@ Westfield'],
  ])('%s: %s, %s, %s, in a sentence %s', (language, day, time, opponent, opponentInSentence) => {
    preferLanguage(language);
    const game = { opponentName: 'Westfield', isHome: false };
    expect([
      getPrettyDate(at(12)),
      getPrettyRecordingTime(at(19), at(21), false),
      getOpponentNameMatchup('Stadium', { game }),
      getOpponentNameMatchupInSentence('Stadium', { game }),
    ]).toEqual([day, time, opponent, opponentInSentence]);
  });
});

/**
 * The preferred language must be set before the refresh, which makes the app's texts follow it.
 */
function preferLanguage(tag: string) {
  languagesScript.preferred = [tag];
  OstrelI18n.refreshLocale();
}
