import type { SagaIterator } from 'redux-saga';
import { delay, put, putResolve, select } from 'redux-saga/effects';
import { connectToWifi, setOriginalConnectionFlow } from '@/app/connectivity/camera/connectionActions';
import { getLatestHeartbeat } from '@/app/connectivity/camera/heartbeatActions';
import { isInIosBackground } from '@/app/connectivity/camera/iosBackground';
import { getJoinErrorScreen } from '@/app/connectivity/camera/joinErrorScreens';
import { setInstallationOutOfStack } from '@/app/connectivity/installation/installationActions';
import { FlowDiagnosticsFactory } from '@/app/logging/FlowDiagnosticsFactory';
import { Func } from '@/app/logging/Func';
import { getErrorMessage, logError, logEvent } from '@/app/logging/logging';
import { Op } from '@/app/logging/Op';
import { isLocalNetworkErrorIOS } from '@/app/services/api/errorTypes';
import type { AsyncAction } from '@/app/state/actions';
import { HEARTBEAT_START_POLLING, HEARTBEAT_STOP_POLLING } from '@/app/state/actionTypes';
import { DEFAULT_MAX_RETRY_ATTEMPTS } from '@/app/state/constants';
import { NavigationService } from '@/app/state/navigation/NavigationService';
import { AppRoutes, TabbedInstallationRoutes } from '@/app/state/navigation/routes';
import { ConnectionFlow } from '@/app/state/records/ConnectionFlow';
import type { Heartbeat } from '@/app/state/records/Heartbeat';
import { deviceHasHeartbeat } from '@/app/state/rules/heartbeats';
import { getCurrentInstallationId } from '@/app/state/selectors/currentInstallation';
import { rememberCameraInLoop } from '@/app/state/stillWanted';
import { startPollingVeyraWifiConnection } from './pollingActions';
import { subscriberCounted } from './subscriberCounted';

type HeartbeatSettings = {
  /** An offline camera makes the phone join the camera's own Wi-Fi. */
  fallbackToWifi: boolean;
};

const intervalMs = 4000;
/** Time to leave the camera, or to look at its home, for who has closed the help. */
const restMs = 30_000;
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
  // Each join may ask the person something: once is enough for who reads the help or fills in a form.
  const restWhileDisturbing = () => {
    if (hasFailed && isHomeCovered()) restsUntil = Date.now() + restMs;
  };
  while (true) {
    try {
      const heartbeat: Heartbeat | null = yield putResolve(getLatestHeartbeat(installationId));
      const isOffline = deviceHasHeartbeat(heartbeat) && heartbeat?.isOnline === false;
      const mayJoin = settings.fallbackToWifi && isSameCamera() && !isInIosBackground();
      hasFailed &&= isOffline;
      restWhileDisturbing();
      if (isOffline && mayJoin && Date.now() >= restsUntil) {
        joins += 1;
        hasFailed = yield putResolve(fallBackToWifi(installationId));
        restWhileDisturbing();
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

function isHomeCovered(): boolean {
  const { navigatorRef } = NavigationService;
  const shown = navigatorRef.isReady() ? navigatorRef.getRootState()?.routes.at(-1) : undefined;
  return shown !== undefined && shown.name !== TabbedInstallationRoutes.HOME;
}

/** Gives whether the join has failed. */
function fallBackToWifi(installationId: string): AsyncAction<Promise<boolean>> {
  return async dispatch => {
    let hasFailed = false;
    logEvent(Func.Changed, Op.HeartbeatSaga);
    diagnostics.begin();
    await dispatch(
      connectToWifi({
        onSuccess() {
          diagnostics.end('Success');
          logEvent(Func.Completed, Op.HeartbeatSaga);
          dispatch(setOriginalConnectionFlow(ConnectionFlow.Local));
          dispatch(startPollingVeyraWifiConnection());
        },
        onCanceled() {
          diagnostics.end('Canceled');
          logEvent(Func.Failed, Op.HeartbeatSaga);
          dispatch(setInstallationOutOfStack(installationId));
          NavigationService.reset(0, [{ routeName: AppRoutes.HOME }]);
        },
        onError(error) {
          hasFailed = true;
          const screen = getJoinErrorScreen(error);
          logEvent(Func.Failed, Op.HeartbeatSaga);
          if (screen) diagnostics.end(screen.reason);
          else diagnostics.end('Error', getErrorMessage(error));
          // Above what is open: it may be a form that is half filled in.
          NavigationService.navigate(screen?.route ?? TabbedInstallationRoutes.KIVO_CONNECTION_ERROR);
        },
      }),
    );
    return hasFailed;
  };
}
