import type { SagaIterator } from 'redux-saga';
import { delay, put, putResolve, select, takeEvery } from 'redux-saga/effects';
import { connectToWifi, setOriginalConnectionFlow } from '@/app/connectivity/camera/connectionActions';
import { getLatestHeartbeat } from '@/app/connectivity/camera/heartbeatActions';
import { isInIosBackground } from '@/app/connectivity/camera/iosBackground';
import { getJoinErrorScreen } from '@/app/connectivity/camera/joinErrorScreens';
import { setInstallationOutOfStack } from '@/app/connectivity/installation/installationActions';
import { askToDiscardChanges } from '@/app/connectivity/recordings/askToDiscardChanges';
import { loadUserData } from '@/app/connectivity/user/userDataActions';
import { FlowDiagnosticsFactory } from '@/app/logging/FlowDiagnosticsFactory';
import { Func } from '@/app/logging/Func';
import { getErrorMessage, logError, logEvent } from '@/app/logging/logging';
import { Op } from '@/app/logging/Op';
import { isLocalNetworkErrorIOS } from '@/app/services/api/errorTypes';
import type { AsyncAction } from '@/app/state/actions';
import {
  CONNECTING_TO_DEVICE,
  DISCONNECTED_FROM_DEVICE,
  HEARTBEAT_START_POLLING,
  HEARTBEAT_STOP_POLLING,
} from '@/app/state/actionTypes';
import { NavigationService } from '@/app/state/navigation/NavigationService';
import { AppRoutes, TabbedInstallationRoutes } from '@/app/state/navigation/routes';
import { ConnectionFlow } from '@/app/state/records/ConnectionFlow';
import type { Heartbeat } from '@/app/state/records/Heartbeat';
import { deviceHasHeartbeat } from '@/app/state/rules/heartbeats';
import { getCurrentInstallationId } from '@/app/state/selectors/currentInstallation';
import { getIsWithoutInternet } from '@/app/state/selectors/heartbeat';
import { rememberCamera, rememberCameraInLoop } from '@/app/state/stillWanted';
import { DEFAULT_MAX_RETRY_ATTEMPTS } from '@/app/state/tables/constants';
import { isBeingUpdated } from './isBeingUpdated';
import { startPollingVeyraWifiConnection } from './pollingActions';
import { subscriberCounted } from './subscriberCounted';

type HeartbeatSettings = {
  /** An offline camera makes the phone join the camera's own Wi-Fi. */
  fallbackToWifi: boolean;
};

const intervalMs = 4000;
/** Each join may ask the person something, and once a minute is enough. */
const betweenJoinsMs = 60_000;
/** For two requests that reach their limits. What has taken longer was asked before the phone was in a pocket. */
const longestPassMs = 45_000;
/** Time to leave the camera, or to look at its home, for who has closed the help. */
const afterHelpMs = 30_000;
const diagnostics = FlowDiagnosticsFactory.get(Op.ConnectingToCamera, 'HeartbeatSaga');

/** Watches whether the current camera reaches the cloud, and joins its own Wi-Fi when it doesn't. */
export const heartbeatSagaWatcher = subscriberCounted<HeartbeatSettings>({
  start: HEARTBEAT_START_POLLING,
  stop: HEARTBEAT_STOP_POLLING,
  defaults: { fallbackToWifi: false },
  combine: subscribers => ({ fallbackToWifi: subscribers.every(({ fallbackToWifi }) => fallbackToWifi) }),
  worker: heartbeatSagaWorker,
});

export function* heartbeatSagaWorker(settings: Readonly<HeartbeatSettings>): SagaIterator<void> {
  const installationId: string | null = yield select(getCurrentInstallationId);
  if (!installationId) return;
  const isSameCamera: () => boolean = yield put(rememberCameraInLoop());
  let joins = 0;
  let hasFailed = false;
  let restsUntil = 0;
  let hasBeenRefused = false;
  const rest = () => {
    restsUntil = Date.now() + betweenJoinsMs;
  };
  // The person may try it themselves, too.
  yield takeEvery(CONNECTING_TO_DEVICE, rest);
  // The phone's question can stay open for minutes before it is refused. The lock of an iPhone refuses nothing.
  yield takeEvery(DISCONNECTED_FROM_DEVICE, () => {
    const hasTried = restsUntil > 0;
    if (hasTried && !isInIosBackground()) rest();
  });
  while (true) {
    const askedAt = Date.now();
    try {
      const heartbeat: Heartbeat | null = yield putResolve(getLatestHeartbeat(installationId));
      if (heartbeat?.isRefused && !hasBeenRefused) {
        hasBeenRefused = true;
        // Its pages close when the list of cameras is loaded without it.
        yield put(loadUserData());
      }
      const isCloudLost: boolean = yield select(getIsWithoutInternet, installationId);
      const isOffline = isCloudLost || (deviceHasHeartbeat(heartbeat) && heartbeat?.isOnline === false);
      if (heartbeat?.isOnline) hasFailed = false;
      // The help is open, or another page on which nobody is put on the camera's Wi-Fi.
      if (hasFailed && !settings.fallbackToWifi) restsUntil = Math.max(restsUntil, Date.now() + afterHelpMs);
      const isJoinDue = () =>
        isOffline &&
        settings.fallbackToWifi &&
        Date.now() >= restsUntil &&
        Date.now() - askedAt < longestPassMs &&
        isSameCamera() &&
        !isInIosBackground();
      if (isJoinDue() && !(yield* isBeingUpdated(installationId, isCloudLost)) && isJoinDue()) {
        joins += 1;
        yield putResolve(fallBackToWifi(installationId, isCloudLost));
        // A join that succeeds ends this loop.
        hasFailed = true;
      }
    } catch (error) {
      if (__DEV__) console.error(`Error polling for installation heartbeat. Error=${String(error)}`);
      logError(
        `Unable to finish polling for installation heartbeat, Reason=${String(error)}`,
        'heartbeatSagaWorker',
      );
      // The person doesn't let the app use the local network, so further joins would lead nowhere.
      if (joins >= DEFAULT_MAX_RETRY_ATTEMPTS && isLocalNetworkErrorIOS(error)) return;
    }
    yield delay(intervalMs);
  }
}

function fallBackToWifi(installationId: string, isCloudLost: boolean): AsyncAction<Promise<void>> {
  return async (dispatch, getState) => {
    const isSameCamera = rememberCamera(getState);
    logEvent(Func.Changed, Op.HeartbeatSaga);
    diagnostics.begin();
    await dispatch(
      connectToWifi({
        endsInBackground: true,
        onSuccess() {
          diagnostics.end('Success');
          logEvent(Func.Completed, Op.HeartbeatSaga);
          dispatch(setOriginalConnectionFlow(ConnectionFlow.Local));
          dispatch(startPollingVeyraWifiConnection());
        },
        async onCanceled() {
          diagnostics.end('Canceled');
          logEvent(Func.Failed, Op.HeartbeatSaga);
          // What is open may be a form that is half filled in, and the internet may come back.
          if (isCloudLost || !(await askToDiscardChanges()) || !isSameCamera()) return;
          dispatch(setInstallationOutOfStack(installationId));
          NavigationService.reset(0, [{ routeName: AppRoutes.HOME }]);
        },
        onError(error) {
          const screen = getJoinErrorScreen(error);
          logEvent(Func.Failed, Op.HeartbeatSaga);
          if (screen) diagnostics.end(screen.reason);
          else diagnostics.end('Error', getErrorMessage(error));
          // Above what is open: it may be a form that is half filled in.
          NavigationService.navigate(screen?.route ?? TabbedInstallationRoutes.KIVO_CONNECTION_ERROR);
        },
      }),
    );
  };
}
