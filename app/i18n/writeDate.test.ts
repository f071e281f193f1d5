/*
 * Checks French dates with the language chosen as in the app: the preference is set first, then
 * the locale is refreshed from it.
 */
import { languagesScript } from '@/platform/languages.web';
import { OstrelI18n } from './OstrelI18n';
import { writeDate } from './writeDate';

test('only the first of a month has an ordinal in French', () => {
  languagesScript.preferred = ['fr-FR'];
  OstrelI18n.refreshLocale();
  expect([writeDate('2024-01-01', 'day'), writeDate('2024-01-02', 'day')]).toEqual([
    'lundi 1er janvier',
    'mardi 2 janvier',
  ]);
  expect(writeDate('2024-01-01', 'date')).toBe('1er janv. 2024');
});
