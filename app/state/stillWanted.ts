import type { AsyncAction, GetState } from './actions';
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

/** Whether the form of the new recording is still the one on which the work began. */
export function rememberNewRecording(getState: GetState): () => boolean {
  const isSameLogin = rememberLogin(getState);
  const { formNumber } = getState().newRecording;
  return () => isSameLogin() && getState().newRecording.formNumber === formNumber;
}

/** Whether the form of the edited recording is still the one on which the work began, and wasn't opened anew. */
export function rememberEditForm(getState: GetState): () => boolean {
  const isSameLogin = rememberLogin(getState);
  const { formNumber } = getState().editRecording;
  return () => isSameLogin() && getState().editRecording.formNumber === formNumber;
}

/** Whether the recording that was edited when the work began still is, also when its form was opened anew. */
export function rememberEditedRecording(getState: GetState): () => boolean {
  const isSameLogin = rememberLogin(getState);
  const { publishEventKey } = getState().editRecording;
  return () => isSameLogin() && getState().editRecording.publishEventKey === publishEventKey;
}

/** For background loops, which can't call `getState`: `yield put(rememberCameraInLoop())`. */
export function rememberCameraInLoop(): AsyncAction<() => boolean> {
  return (_dispatch, getState) => rememberCamera(getState);
}
