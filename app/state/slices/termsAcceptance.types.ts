import type { TermsAcceptance } from '@/app/state/records/TermsAcceptance';

/** As last asked for, whichever installation that was for. */
export type TermsAcceptanceState = TermsAcceptance[];
