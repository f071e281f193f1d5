import type { AppAction } from '@/app/state/actions';
import { SET_TERMS_ACCEPTANCE } from '@/app/state/actionTypes';
import { keepEqual } from '@/app/state/keepEqual';
import type { TermsAcceptance } from '@/app/state/records/TermsAcceptance';

/** As last asked for, whichever installation that was for. */
export type TermsAcceptanceState = TermsAcceptance[];

const initialState: TermsAcceptanceState = [];

export function termsAcceptance(state = initialState, action: AppAction): TermsAcceptanceState {
  switch (action.type) {
    case SET_TERMS_ACCEPTANCE:
      return keepEqual(state, action.payload ?? state);
    default:
      return state;
  }
}
