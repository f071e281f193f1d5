import { StackActions } from '@react-navigation/native';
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
import { NavigationService } from '@/app/state/navigation/NavigationService';
import type { LocalConnectingParams } from '@/app/state/navigation/routeParameters';
import { AppRoutes, TabbedInstallationRoutes } from '@/app/state/navigation/routes';
import type { RootState } from '@/app/state/RootState';
import { ConnectionFlow } from '@/app/state/records/ConnectionFlow';
import type { Heartbeat } from '@/app/state/records/Heartbeat';
import { deviceHasHeartbeat } from '@/app/state/rules/heartbeats';
import { isWithinLastSeconds } from '@/app/state/rules/isWithinLastSeconds';
import { getCurrentInstallationId } from '@/app/state/selectors/currentInstallation';
import { getInstallation } from '@/app/state/selectors/installations';
import { rememberCameraInLoop } from '@/app/state/stillWanted';
import {
  DEFAULT_MAX_RETRY_ATTEMPTS,
  OFFLINE_STATUS_GRACE_PERIOD_MINUTES,
} from '@/app/state/tables/constants';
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
  let misses = 0;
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
      misses = heartbeat ? 0 : misses + 1;
      // A phone that wakes up isn't online at once, and by then every report has grown old as well.
      const isCloudLost: boolean =
        misses >= DEFAULT_MAX_RETRY_ATTEMPTS && (yield select(isLastReportTooOld, installationId));
      const isOffline = isCloudLost || (deviceHasHeartbeat(heartbeat) && heartbeat?.isOnline === false);
      const isWanted = isSameCamera() && !isInIosBackground();
      const mayJoin = settings.fallbackToWifi && isWanted;
      hasFailed &&= isOffline;
      restWhileDisturbing();
      if (isOffline && mayJoin && Date.now() >= restsUntil) {
        joins += 1;
        hasFailed = yield putResolve(fallBackToWifi(installationId));
        restWhileDisturbing();
      } else if (isCloudLost && isWanted) {
        stopWaitingForCloud(installationId);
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

/** From then on the device services turn to the camera's own Wi-Fi. */
function isLastReportTooOld(state: RootState, installationId: string): boolean {
  const installation = getInstallation(state, installationId);
  const isRecent = isWithinLastSeconds(
    installation?.latestStatus?.createdAt,
    OFFLINE_STATUS_GRACE_PERIOD_MINUTES * 60,
  );
  return installation !== null && !isRecent;
}

/** The screen that waits until the cloud has heard of the camera lets nobody join it, and would wait for ever. */
function stopWaitingForCloud(installationId: string) {
  const shown = getShownRoute();
  if (shown?.name !== TabbedInstallationRoutes.CLOUD_CONNECTING) return;
  const params: LocalConnectingParams = { ...shown.params, installationId, entryPoint: true };
  NavigationService.navigatorRef.dispatch(
    StackActions.replace(TabbedInstallationRoutes.LOCAL_CONNECTING, params),
  );
}

function isHomeCovered(): boolean {
  const shown = getShownRoute();
  return shown !== undefined && shown.name !== TabbedInstallationRoutes.HOME;
}

function getShownRoute() {
  const { navigatorRef } = NavigationService;
  return navigatorRef.isReady() ? navigatorRef.getRootState()?.routes.at(-1) : undefined;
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
