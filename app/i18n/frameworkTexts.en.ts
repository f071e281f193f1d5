import { authTexts, selfServiceTexts } from '@/quorvel/components/texts/texts';
import { sylvoTexts } from '@/sylvo/components/texts/texts';

/** The texts that the login screens, the design system's card group and the self-service help bring along. */
export const frameworkTexts = {
  auth: authTexts,
  sylvo: sylvoTexts,
  selfService: selfServiceTexts,
};
