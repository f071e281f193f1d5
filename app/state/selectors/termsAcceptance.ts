import type { RootState } from '@/app/state/RootState';
import type { TermsAcceptance, TermsType } from '@/app/state/records/TermsAcceptance';
import { getCurrentInstallationId } from './currentInstallation';

/** Null when the terms haven't been accepted for the current installation. */
export function getTermsAcceptance(state: RootState, type: TermsType): TermsAcceptance | null {
  const id = getCurrentInstallationId(state);
  const isWanted = ({ termsType, installationId }: TermsAcceptance) =>
    termsType === type && installationId === id;
  return state.termsAcceptance.find(isWanted) ?? null;
}
