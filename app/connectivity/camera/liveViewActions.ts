import { Func } from '@/app/logging/Func';
import { logError, logEvent } from '@/app/logging/logging';
import { Op } from '@/app/logging/Op';
import { WebRtcService } from '@/app/services/device/webRtc/WebRtcService';
import type { AppAction, AsyncAction } from '@/app/state/actions';
import {
  CLEAR_WEBRTC_VIEWER_CREDENTIALS_FOR_INSTALLATION,
  SET_WEBRTC_VIEWER_CREDENTIALS_FOR_INSTALLATION,
} from '@/app/state/actionTypes';
import type { RootState } from '@/app/state/RootState';
import { rememberLogin } from '@/app/state/stillWanted';

const webRtcService = new WebRtcService();

/** The last one that each installation got. */
const orders = new Map<string, Promise<unknown>>();
/** As it was when each camera was told to send. The same way also stops it after a log-out. */
const startedIn = new Map<string, RootState>();

export const clearWebRtcViewerCredentialsForInstallation = (installationId: string): AppAction => ({
  type: CLEAR_WEBRTC_VIEWER_CREDENTIALS_FOR_INSTALLATION,
  payload: { installationId },
});

/** Gets the keys to a camera's live view. Without an answer the present ones stay. */
export function fetchWebRtcViewerCredentials(installationId: string): AsyncAction<Promise<void>> {
  return async (dispatch, getState) => {
    const isSameLogin = rememberLogin(getState);
    const credentials = await reportOutcome(
      installationId,
      Op.GetWebRtcViewerCredentials,
      'fetchWebRtcViewerCredentials',
      () => webRtcService.getViewerCredentials(getState(), installationId),
    );
    if (!credentials || !isSameLogin()) return;
    dispatch({
      type: SET_WEBRTC_VIEWER_CREDENTIALS_FOR_INSTALLATION,
      payload: { installationId, credentials },
    });
  };
}

/** Has the camera send its live view. */
export function startWebRtcViewerSession(installationId: string): AsyncAction<Promise<void>> {
  return (_dispatch, getState) => {
    const state = getState();
    startedIn.set(installationId, state);
    return order(installationId, () =>
      reportOutcome(installationId, Op.StartWebRtcViewerSession, 'startWebRtcViewerSession', () =>
        webRtcService.startSession(state, installationId),
      ),
    );
  };
}

export function stopWebRtcViewerSession(installationId: string): AsyncAction<Promise<void>> {
  return (_dispatch, getState) => {
    const state = startedIn.get(installationId) ?? getState();
    startedIn.delete(installationId);
    return order(installationId, () =>
      reportOutcome(installationId, Op.StopWebRtcViewerSession, 'stopWebRtcSession', () =>
        webRtcService.stopSession(state, installationId),
      ),
    );
  };
}

/**
 * Waits for the order before, which gives up by itself when nobody answers. The cloud could swap two that are under
 * way, and a camera that nobody watches would go on sending.
 */
async function order(installationId: string, send: () => Promise<unknown>): Promise<void> {
  const previous = orders.get(installationId) ?? Promise.resolve();
  const current = previous.then(send);
  orders.set(installationId, current);
  await current;
}

/** Gives the answer, or null for a failure. The answer itself may be secret and is never logged. */
async function reportOutcome<Answer>(
  installationId: string,
  op: Op,
  method: string,
  operate: () => Promise<Answer>,
): Promise<Answer | null> {
  logEvent(Func.Begin, op, { installationId });
  try {
    const answer = await operate();
    logEvent(answer ? Func.Completed : Func.Failed, op, { installationId });
    return answer;
  } catch (error) {
    logEvent(Func.Failed, op, { installationId, error });
    logError(String(error), method);
    return null;
  }
}
