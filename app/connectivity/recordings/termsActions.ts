/*
 * Sends the user's acceptance of terms to the cloud and reads it back into the store. Both actions
 * take address, token and installation from one reading of the state, and reject with the logged
 * `termsError` when there is no user or no current installation. Accepting doesn't touch the
 * store, so a refresh has to follow before the app sees it.
 */
import { logError } from '@/app/logging/logging';
import { TermsAcceptanceApi } from '@/app/services/api/TermsAcceptanceApi';
import type { AsyncAction } from '@/app/state/actions';
import { SET_TERMS_ACCEPTANCE } from '@/app/state/actionTypes';
import type { RootState } from '@/app/state/RootState';
import type { TermsType } from '@/app/state/records/TermsAcceptance';
import { getBaseUrlV2 } from '@/app/state/selectors/cloudAddress';
import { getCurrentInstallationId } from '@/app/state/selectors/currentInstallation';
import { rememberLogin } from '@/app/state/stillWanted';

// Terms are accepted for one installation, the current one. All of these fail without an answer.

/** The store learns of it with the next `refreshTermsAcceptance`. */
export function createTermsAcceptance(termsType: TermsType): AsyncAction<Promise<void>> {
  return async (_dispatch, getState) => {
    const { baseUrl, token, installationId } = requestParameters(getState());
    await TermsAcceptanceApi.createTermsAcceptance(baseUrl, token, installationId, termsType);
  };
}

export function refreshTermsAcceptance(termsType: TermsType): AsyncAction<Promise<void>> {
  return async (dispatch, getState) => {
    const { baseUrl, token, installationId } = requestParameters(getState());
    const isSameLogin = rememberLogin(getState);
    const payload = await TermsAcceptanceApi.getTermsAcceptance(baseUrl, token, installationId, termsType);
    // An empty answer is an error and not "not accepted", so what the store held before stays.
    if (!payload) throw termsError();
    // An answer that arrives after the login has changed is dropped, as it tells about the former
    // user.
    if (isSameLogin()) dispatch({ type: SET_TERMS_ACCEPTANCE, payload });
  };
}

export function termsError(): Error {
  const error = new Error('Failed to fetch current terms acceptance data');
  logError(String(error), 'terms acceptance error');
  return error;
}

function requestParameters(state: RootState) {
  const installationId = getCurrentInstallationId(state);
  const { user } = state.auth;
  if (!user || !installationId) throw termsError();
  return { baseUrl: getBaseUrlV2(state), token: user.token, installationId };
}
