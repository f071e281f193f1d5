import { frameworkTexts } from './frameworkTexts.en';

/**
 * The framework's text tables. A locale without texts is registered all the same, because it takes
 * part in the choice of the phone's language; its texts show in English.
 */
export const supportedLocaleTranslations = {
  de: {},
  el: {},
  es: {},
  fr: {},
  it: {},
  nl: {},
  ja: {},
  ru: {},
  en: frameworkTexts,
  'en-GB': {},
  'es-ES': {},
  'es-MX': {},
  'pt-BR': {},
  'pt-PT': {},
  'zh-CN': {},
};
