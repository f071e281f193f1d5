import type { appTexts } from './appTexts.en';
import type { frameworkTexts } from './frameworkTexts.en';

/** The same names as in English, with texts of any language. */
type Translated<Table> = {
  [Name in keyof Table]: Table[Name] extends string ? string : Translated<Table[Name]>;
};

/** The app's texts in another language. The connection flows recognise a failure by the text that is left out. */
export type AppTexts = Translated<
  Omit<typeof appTexts, 'connection'> & {
    connection: Omit<(typeof appTexts)['connection'], 'localNetworkUnreachable'>;
  }
>;

type English = typeof frameworkTexts;
type CardGroup = English['sylvo']['cardGroup'];

/** The framework's texts in another language. One without a singular has no `one`. */
export type FrameworkTexts = {
  auth: Translated<English['auth']>;
  sylvo: {
    cardGroup: Translated<Omit<CardGroup, 'numberOfCards' | 'cardsWithNoData'>> & {
      numberOfCards: Plural;
      cardsWithNoData: Plural;
    };
  };
  selfService: Translated<English['selfService']> & {
    callOstrelSupport: string;
    errorScreen: { errorMessage: string };
  };
};

type Plural = { one?: string; other: string };
