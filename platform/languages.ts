import { getLocales } from 'expo-localization';
import type { Languages } from './languages.types';

export const languages: Languages = {
  // Android appends a person's regional settings to the tag: 'de-DE-u-mu-celsius'.
  preferred: () => getLocales().map(locale => locale.languageTag.replace(/-u-.*/, '')),
};
