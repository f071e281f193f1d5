import { frameworkTexts } from './frameworkTexts.en';
import type { FrameworkTexts } from './textTables';

/**
 * The framework's text tables. A language is read only when a text of it is asked for. One without texts
 * is registered all the same, because it takes part in the choice of the phone's language.
 */
export const supportedLocaleTranslations = {
  get de(): FrameworkTexts {
    return require('./frameworkTexts.de').frameworkTexts;
  },
  get el(): FrameworkTexts {
    return require('./frameworkTexts.el').frameworkTexts;
  },
  get es(): FrameworkTexts {
    return require('./frameworkTexts.es').frameworkTexts;
  },
  get fr(): FrameworkTexts {
    return require('./frameworkTexts.fr').frameworkTexts;
  },
  get it(): FrameworkTexts {
    return require('./frameworkTexts.it').frameworkTexts;
  },
  get nl(): FrameworkTexts {
    return require('./frameworkTexts.nl').frameworkTexts;
  },
  get ja(): FrameworkTexts {
    return require('./frameworkTexts.ja').frameworkTexts;
  },
  get ru(): FrameworkTexts {
    return require('./frameworkTexts.ru').frameworkTexts;
  },
  en: frameworkTexts,
  get 'en-GB'(): FrameworkTexts {
    return require('./frameworkTexts.en-GB').frameworkTexts;
  },
  // Their texts are those of 'es'.
  'es-ES': {},
  'es-MX': {},
  get 'pt-BR'(): FrameworkTexts {
    return require('./frameworkTexts.pt-BR').frameworkTexts;
  },
  get 'pt-PT'(): FrameworkTexts {
    return require('./frameworkTexts.pt-PT').frameworkTexts;
  },
  get 'zh-CN'(): FrameworkTexts {
    return require('./frameworkTexts.zh-CN').frameworkTexts;
  },
};
