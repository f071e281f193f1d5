import type { GetState } from './actions';
import { getCurrentInstallationId } from './selectors/currentInstallation';
import { getAuthToken } from './selectors/session';

/**
 * For work that waits for an answer: call one of these before the first wait, and what it gives after each, to
 * learn whether the answer still has someone to go to.
 */

/** Whether the user who began the work is still logged in; for guests, whether nobody has logged in since. */
export function rememberLogin(getState: GetState): () => boolean {
  const token = getAuthToken(getState());
  return () => getAuthToken(getState()) === token;
}

/** Whether the same user still works with the same camera. */
export function rememberCamera(getState: GetState): () => boolean {
  const isSameLogin = rememberLogin(getState);
  const installationId = getCurrentInstallationId(getState());
  return () => isSameLogin() && getCurrentInstallationId(getState()) === installationId;
}
