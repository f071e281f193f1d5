import { authTexts, selfServiceTexts } from '@/quorvel/components/texts/texts';
import { sylvoTexts } from '@/sylvo/components/texts/texts';
import type { FrameworkTexts } from './textTables';

/** British English, and what other languages leave in English. */
export const frameworkTexts: FrameworkTexts = {
  auth: authTexts,
  sylvo: {
    cardGroup: {
      ...sylvoTexts.cardGroup,
      cardsWithNoData: { one: '1 card with no data', other: '{{count}} cards with no data' },
    },
  },
  selfService: {
    ...selfServiceTexts,
    callOstrelSupport: 'Call Ostrel Support',
    errorScreen: { errorMessage: selfServiceTexts.errorMessage },
  },
};
