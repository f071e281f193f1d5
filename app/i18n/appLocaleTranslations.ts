import { appTexts } from './appTexts.en';
import type { AppTexts } from './textTables';

/** The app's text tables. A language is read only when a text of it is asked for. */
export const appLocaleTranslations = {
  en: appTexts,
  get es(): AppTexts {
    return require('./appTexts.es').appTexts;
  },
  get fr(): AppTexts {
    return require('./appTexts.fr').appTexts;
  },
  get 'de-DE'(): AppTexts {
    return require('./appTexts.de').appTexts;
  },
  get 'it-IT'(): AppTexts {
    return require('./appTexts.it').appTexts;
  },
  get 'pt-PT'(): AppTexts {
    return require('./appTexts.pt').appTexts;
  },
};
