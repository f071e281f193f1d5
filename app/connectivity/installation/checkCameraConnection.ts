/*
 * Joins the phone to the camera's Wi-Fi and, once joined, asks for the camera's status, giving the
 * caller one outcome. The abort signal is looked at between the steps, since the page that asked
 * may be gone after any wait. One module-wide diagnostics flow is begun before the join and ended
 * wherever success, a refusal or a failure is found. Only full success resets the finalize step
 * and starts the polling.
 */
import { runSaga } from 'redux-saga';
import { setConnectionIssue } from '@/app/connectivity/camera/cameraActions';
import { connectToWifi } from '@/app/connectivity/camera/connectionActions';
import { fetchCameraStatus } from '@/app/connectivity/camera/fetchCameraStatus';
import { type ErrorScreen, getJoinErrorScreen } from '@/app/connectivity/camera/joinErrorScreens';
import { startPollingVeyraWifiConnection } from '@/app/connectivity/loops/pollingActions';
import { sleep } from '@/app/connectivity/sleep';
import { taskWithRetries } from '@/app/connectivity/taskWithRetries';
import { FlowDiagnosticsFactory } from '@/app/logging/FlowDiagnosticsFactory';
import { Func } from '@/app/logging/Func';
import { getErrorMessage, logError, logEvent, logInfo } from '@/app/logging/logging';
import { Op } from '@/app/logging/Op';
import { isLocalNetworkErrorIOS, LocationPermissionsDeniedAndroid } from '@/app/services/api/errorTypes';
import type { AsyncAction, Dispatch } from '@/app/state/actions';
import { CAMERA_INSTALL_LOG_STEP_UPDATED } from '@/app/state/actionTypes';
import { FormattedAttributesBuilder } from '@/app/state/FormattedAttributesBuilder';
import { TabbedInstallationRoutes } from '@/app/state/navigation/routes';
import { FinalizeInstallStep } from '@/app/state/records/FinalizeInstallStep';

/** `failed`: the page before tells what to do. `left`: nobody waits for the outcome. */
export type ConnectionCheck = 'connected' | 'failed' | 'left' | { errorScreen: ErrorScreen['route'] };

/** Time to read what happens before the phone asks whether it may join. */
const pauseBeforeJoinMs = 500;
const diagnostics = FlowDiagnosticsFactory.get(Op.ConnectingToCamera, 'CheckConnection');

/** Puts the phone on the Wi-Fi of the fixed camera that is being installed, and asks the camera how it is. */
export function checkCameraConnection(signal: AbortSignal): AsyncAction<Promise<ConnectionCheck>> {
  return async dispatch => {
    logInfo('Initiating WiFi connection from CheckConnection', 'CheckConnection');
    await sleep(pauseBeforeJoinMs);
    // An abort during the pause ends here, before the diagnostics flow begins and before the phone
    // is asked to join anything.
    if (signal.aborted) return 'left';
    logInfo('Calling connectToWifi via timeout after 500ms', 'CheckConnection.setTimeout');
    diagnostics.begin();

    const joined = await join(dispatch);
    // The status is read only after a join. Any other result of the join passes through unchanged.
    const outcome = joined === 'connected' && !signal.aborted ? await readStatus(dispatch, signal) : joined;
    // An abort outweighs every outcome, so a page that was left causes neither a connection issue
    // nor polling.
    if (signal.aborted) return 'left';
    // An outcome with an error screen sets no connection issue, as that screen does the telling.
    if (outcome === 'failed') dispatch(setConnectionIssue());
    if (outcome === 'connected') {
      diagnostics.end('Success');
      // A run that failed has left the camera. The next one has to begin with it again.
      dispatch({
        type: CAMERA_INSTALL_LOG_STEP_UPDATED,
        payload: { lastFinalizeStep: FinalizeInstallStep.UNKNOWN },
      });
      dispatch(startPollingVeyraWifiConnection());
    }
    return outcome;
  };
}

/**
 * Turns the callbacks of connectToWifi into a return value. The outcome stays 'left' if none of
 * them has been called by the time the dispatch settles.
 */
async function join(dispatch: Dispatch): Promise<ConnectionCheck> {
  let outcome: ConnectionCheck = 'left';
  await dispatch(
    connectToWifi({
      onSuccess() {
        outcome = 'connected';
      },
      onCanceled() {
        diagnostics.end('Canceled');
        logEvent(Func.Canceled, Op.ConnectWifi);
        outcome = 'failed';
      },
      onError(error) {
        const screen = getJoinErrorScreen(error);
        if (screen) {
          diagnostics.end(screen.reason);
          // Only the route is swapped for the refused permission; the diagnostics keep the reason
          // that came with the screen.
          outcome = { errorScreen: isRefusedOnAndroid(error) ? LOCATION_SERVICES_ERROR : screen.route };
          return;
        }
        const message = getErrorMessage(error);
        diagnostics.end('Error', message);
        const attributes = new FormattedAttributesBuilder().reason(message).format();
        logEvent(Func.Failed, Op.ConnectWifi, attributes);
        logError(message, 'ConnectWifi');
        outcome = 'failed';
      },
    }),
  );
  return outcome;
}

/**
 * Declared below `join`, which reads it only when it runs, after the module has loaded. Reading it
 * further up while the module loads would throw.
 */
const { LOCATION_SERVICES_ERROR, LOCAL_NETWORK_ERROR } = TabbedInstallationRoutes;

/** In the wizard it leads to the app's own settings page, unlike everywhere else. */
const isRefusedOnAndroid = (error: unknown) => error instanceof LocationPermissionsDeniedAndroid;

async function readStatus(dispatch: Dispatch, signal: AbortSignal): Promise<ConnectionCheck> {
  let errorScreen: ErrorScreen['route'] | undefined;
  const hasStatus = await taskWithRetries({
    task: () => runUntilLeft(dispatch, signal),
    onFailure(error) {
      const message =
        getErrorMessage(error) ||
        'An unknown error occurred retrying fetchCameraStatusSaga in CheckConnection.';
      if (isLocalNetworkErrorIOS(error)) {
        logError(message, 'CheckConnection.fetchCameraStatusSaga.isLocalNetworkErrorIOS');
        diagnostics.end('LocalNetworkErrorIOS');
        errorScreen = LOCAL_NETWORK_ERROR;
      } else {
        logError(message, 'CheckConnection.fetchCameraStatusSaga.taskWithRetries - uncaught failure');
      }
    },
  });
  // Comes before `hasStatus`, so an error screen set in `onFailure` decides the outcome whatever
  // the retries returned.
  if (errorScreen) return { errorScreen };
  if (hasStatus) return 'connected';
  // After an abort no failed fetch is recorded; the caller turns this 'failed' into 'left'.
  if (!signal.aborted) diagnostics.end('FailedToFetchCameraStatus');
  return 'failed';
}

/** Gives false at once when nobody waits any more, instead of asking the camera for a quarter of a minute. */
async function runUntilLeft(dispatch: Dispatch, signal: AbortSignal): Promise<boolean> {
  if (signal.aborted) return false;
  // The saga gets `dispatch` but no `getState`, so a `select` in it would fail, and a `take` would
  // not hear the store's actions.
  const task = runSaga({ dispatch }, fetchCameraStatus);
  const cancel = () => task.cancel();
  // A signal that is already aborted fires no event, hence the check above. Nothing is awaited
  // between the two, so no abort slips through.
  signal.addEventListener('abort', cancel);
  try {
    // A cancelled task resolves with a truthy marker of redux-saga instead of rejecting. Comparing
    // with `true` keeps that from counting as a status.
    return (await task.toPromise<boolean>()) === true;
  } finally {
    // The signal outlives a single attempt. Without this, each retry would leave one more listener
    // on it.
    signal.removeEventListener('abort', cancel);
  }
}
