import { appTexts } from './appTexts.en';

/** The app's text tables. A language is read only when a text of it is asked for. */
export const appLocaleTranslations = {
  en: appTexts,
  get es() {
    return (require('./appTexts.es') as typeof import('./appTexts.es')).appTexts;
  },
  get fr() {
    return (require('./appTexts.fr') as typeof import('./appTexts.fr')).appTexts;
  },
  get 'de-DE'() {
    return (require('./appTexts.de') as typeof import('./appTexts.de')).appTexts;
  },
  get 'it-IT'() {
    return (require('./appTexts.it') as typeof import('./appTexts.it')).appTexts;
  },
  get 'pt-PT'() {
    return (require('./appTexts.pt') as typeof import('./appTexts.pt')).appTexts;
  },
};
