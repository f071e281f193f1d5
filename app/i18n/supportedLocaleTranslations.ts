import { frameworkTexts } from './frameworkTexts.en';

/**
 * The framework's text tables. A language is read only when a text of it is asked for. One without texts
 * is registered all the same, because it takes part in the choice of the phone's language.
 */
export const supportedLocaleTranslations = {
  get de() {
    return (require('./frameworkTexts.de') as typeof import('./frameworkTexts.de')).frameworkTexts;
  },
  get el() {
    return (require('./frameworkTexts.el') as typeof import('./frameworkTexts.el')).frameworkTexts;
  },
  get es() {
    return (require('./frameworkTexts.es') as typeof import('./frameworkTexts.es')).frameworkTexts;
  },
  get fr() {
    return (require('./frameworkTexts.fr') as typeof import('./frameworkTexts.fr')).frameworkTexts;
  },
  get it() {
    return (require('./frameworkTexts.it') as typeof import('./frameworkTexts.it')).frameworkTexts;
  },
  get nl() {
    return (require('./frameworkTexts.nl') as typeof import('./frameworkTexts.nl')).frameworkTexts;
  },
  get ja() {
    return (require('./frameworkTexts.ja') as typeof import('./frameworkTexts.ja')).frameworkTexts;
  },
  get ru() {
    return (require('./frameworkTexts.ru') as typeof import('./frameworkTexts.ru')).frameworkTexts;
  },
  en: frameworkTexts,
  get 'en-GB'() {
    return (require('./frameworkTexts.en-GB') as typeof import('./frameworkTexts.en-GB')).frameworkTexts;
  },
  // Their texts are those of 'es'.
  'es-ES': {},
  'es-MX': {},
  get 'pt-BR'() {
    return (require('./frameworkTexts.pt-BR') as typeof import('./frameworkTexts.pt-BR')).frameworkTexts;
  },
  get 'pt-PT'() {
    return (require('./frameworkTexts.pt-PT') as typeof import('./frameworkTexts.pt-PT')).frameworkTexts;
  },
  get 'zh-CN'() {
    return (require('./frameworkTexts.zh-CN') as typeof import('./frameworkTexts.zh-CN')).frameworkTexts;
  },
};
