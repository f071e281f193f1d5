import { CommonActions, StackActions } from '@react-navigation/native';
import type { SagaIterator } from 'redux-saga';
import { call, delay, put, putResolve, race, select, take } from 'redux-saga/effects';
import { Toast } from '@/app/components/Toast';
import { connectedToCamera } from '@/app/connectivity/camera/cameraWifi';
import {
  connectedToLocalDevice,
  connectionToLocalDeviceFailed,
  disconnectFromCameraWifi,
  setOriginalConnectionFlow,
} from '@/app/connectivity/camera/connectionActions';
import { fetchCameraStatus } from '@/app/connectivity/camera/fetchCameraStatus';
import { getLatestHeartbeat } from '@/app/connectivity/camera/heartbeatActions';
import { backFromIosBackground, isInIosBackground } from '@/app/connectivity/camera/iosBackground';
import { forgetWifi, type JoinOutcome, joinCamera } from '@/app/connectivity/camera/joinCamera';
import { type ErrorScreen, getJoinErrorScreen } from '@/app/connectivity/camera/joinErrorScreens';
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { FlowDiagnosticsFactory } from '@/app/logging/FlowDiagnosticsFactory';
import { Func } from '@/app/logging/Func';
import { logError, logEvent } from '@/app/logging/logging';
import { Op } from '@/app/logging/Op';
import { isLocalNetworkErrorIOS, WifiDisabledAndroid } from '@/app/services/api/errorTypes';
import type { AsyncAction } from '@/app/state/actions';
import {
  DISCONNECTED_FROM_DEVICE,
  VEYRA_WIFI_CONNECTION_START_POLLING,
  VEYRA_WIFI_CONNECTION_STOP_POLLING,
} from '@/app/state/actionTypes';
import { connectionPages } from '@/app/state/navigation/connectionPages';
import { NavigationService } from '@/app/state/navigation/NavigationService';
import type { LocalConnectingParams } from '@/app/state/navigation/routeParameters';
import {
  AppRoutes,
  AuthRoutes,
  ConnectDeviceToNetworkRoutes,
  InstallationInstallRoutes,
  KivoCalibrationRoutes,
  TabbedInstallationRoutes,
} from '@/app/state/navigation/routes';
import type { RootState } from '@/app/state/RootState';
import { ConnectDeviceToNetworkWorkflowState } from '@/app/state/records/ConnectDeviceToNetworkWorkflowState';
import { ConnectionFlow } from '@/app/state/records/ConnectionFlow';
import type { Heartbeat } from '@/app/state/records/Heartbeat';
import { getStopDate, isRecording } from '@/app/state/rules/publishEvents';
import { AppConnectivitySelectors } from '@/app/state/selectors/appConnectivity';
import { getVeyraWifiCredentials } from '@/app/state/selectors/cameraAccessPoint';
import { getCurrentInstallationId, getIsKivoInstallation } from '@/app/state/selectors/currentInstallation';
import { getPublishEvents } from '@/app/state/selectors/publishEvents';
import { getIsLoggedIn } from '@/app/state/selectors/session';
import { rememberCameraInLoop } from '@/app/state/stillWanted';
import { DEFAULT_MAX_RETRY_ATTEMPTS } from '@/app/state/tables/constants';
import { os } from '@/platform/os';
import { isBeingUpdated } from './isBeingUpdated';
import { startStopRace } from './startStopRace';

/** What the watchdog knows between its start and its end. */
type Watch = {
  readonly isSameCamera: () => boolean;
  readonly cameraWifi: ReturnType<typeof getVeyraWifiCredentials>;
  readonly lostText: string;
  checks: number;
  /** The phone is off the camera's Wi-Fi, as far as the last check or join told. */
  isOff: boolean;
  /** Nobody needs the camera's Wi-Fi any more. */
  isOver: boolean;
  /** When the recording ends that only the camera knows of. It can be stopped nowhere else. */
  recordsUntil: number;
};

const intervalMs = 5000;
/** On a crowded network an answer can take 9 s, and without one the phone has to be brought back. */
const heartbeatTimeoutMs = 10_000;
const pauseBeforeRejoinMs = 500;
/** What the phone is on the camera's Wi-Fi for: its home, a calibration, the way there, or the network page. */
const purposes: readonly string[] = [
  TabbedInstallationRoutes.HOME,
  TabbedInstallationRoutes.LOCAL_CONNECTING,
  TabbedInstallationRoutes.CLOUD_CONNECTING,
  KivoCalibrationRoutes.SETUP_TRIPOD,
  ConnectDeviceToNetworkRoutes.CONNECT,
];
/** Without the phone on the camera's Wi-Fi they have nothing to show. */
const pagesInWait: readonly string[] = [...connectionPages, ConnectDeviceToNetworkRoutes.CONNECT];
const diagnostics = FlowDiagnosticsFactory.get(Op.ConnectingToCamera, 'VeyraWifiDetectionSaga');

/** Keeps the phone on the camera's own Wi-Fi, which phones like to leave because it has no internet. */
export const veyraWifiConnectionSagaWatcher = startStopRace({
  start: VEYRA_WIFI_CONNECTION_START_POLLING,
  stop: VEYRA_WIFI_CONNECTION_STOP_POLLING,
  worker: veyraWifiConnectionSagaWorker,
});

export function* veyraWifiConnectionSagaWorker(): SagaIterator<void> {
  const watch: Watch = {
    lostText: `${OstrelI18n.t('connection.veyraWifiLost1')}\n${OstrelI18n.t('connection.veyraWifiLost2')}`,
    cameraWifi: yield select(getVeyraWifiCredentials),
    checks: 0,
    isOff: false,
    isOver: false,
    recordsUntil: yield select(getEndOfOwnRecording, 0),
    isSameCamera: yield put(rememberCameraInLoop()),
  };
  while (watch.isSameCamera()) {
    let errorScreen: ErrorScreen | undefined;
    try {
      yield* keepOnCameraWifi(watch);
    } catch (error) {
      logEvent(Func.Failed, Op.WifiDetection);
      if (__DEV__) console.error(`Error polling for camera WiFi. Error=${String(error)}`);
      logError(
        `Unable to finish polling for camera WiFi, Reason=${String(error)}`,
        'veyraWifiConnectionSagaWorker',
      );
      yield put(connectionToLocalDeviceFailed());
      errorScreen = getErrorScreen(error, watch.checks);
    }
    if (errorScreen || watch.isOff) {
      diagnostics.end(errorScreen?.reason ?? 'Error');
      const isPageWaiting: boolean = yield select(isCameraChangingNetworks);
      if (watch.isSameCamera() && (errorScreen || !isPageWaiting)) {
        // The page that waits for the camera tells by itself that the phone isn't there any more.
        if (!isPageWaiting) yield put(openErrorScreen(errorScreen));
        return;
      }
    }
    if (watch.isOver) break;
    yield race([delay(intervalMs), take(isLocked)]);
    watch.recordsUntil = yield select(getEndOfOwnRecording, watch.recordsUntil);
  }
  // Nobody has said goodbye to this camera, but another one is open, or none.
  yield call(forgetWifi, watch.cameraWifi);
  yield put(connectionToLocalDeviceFailed());
}

function* keepOnCameraWifi(watch: Watch): SagaIterator<void> {
  watch.isOff = false;
  // The app has left the camera's Wi-Fi there. Who unlocks the phone needs it at once.
  yield call(backFromIosBackground);
  if (!watch.isSameCamera()) return;
  watch.checks += 1;
  watch.isOff = !(yield call(connectedToCamera, watch.cameraWifi.veyraSsid));
  if (watch.isOff) yield* rejoin(watch);
  else yield put(connectedToLocalDevice());
}

function* rejoin(watch: Watch): SagaIterator<void> {
  logEvent(Func.Disconnected, Op.WifiDetection);
  yield put(connectionToLocalDeviceFailed());
  watch.isOver = Date.now() >= watch.recordsUntil && (yield* isCloudEnough());
  if (watch.isOver) yield put(setOriginalConnectionFlow(ConnectionFlow.Cloud));
  if (watch.isOver || !watch.isSameCamera() || isInIosBackground()) {
    watch.isOff = false;
    return;
  }
  const closeNotice = Toast.show({ text: watch.lostText, position: 'bottom', mode: 'critical' });
  let outcome: JoinOutcome;
  try {
    yield delay(pauseBeforeRejoinMs);
    diagnostics.begin();
    outcome = yield putResolve(joinCamera(watch.cameraWifi, { endsInBackground: true }));
  } finally {
    // It speaks of a question that is over, and would hide the buttons of an error screen.
    closeNotice();
  }
  watch.isOff = outcome === 'elsewhere';
  if (outcome === 'left') return;
  if (watch.isOff) {
    diagnostics.end('Canceled');
    logEvent(Func.Failed, Op.WifiDetection);
    throw new Error('Expected to be connected to Veyra WiFi after prompting user.');
  }
  // First: who has just unlocked the phone goes on with the camera, and requests to it wait until it can be asked.
  yield put(connectedToLocalDevice());
  const hasStatus: boolean = yield call(fetchCameraStatus);
  if (!hasStatus) {
    diagnostics.end('FailedToFetchCameraStatus');
    throw new Error('Could not fetch an updated camera status despite being connected to Veyra WiFi.');
  }
  diagnostics.end('Success');
  logEvent(Func.Connected, Op.WifiDetection);
}

/** In the portable camera's home, and in forms above it, nobody needs its Wi-Fi once the cloud reaches it again. */
function* isCloudEnough(): SagaIterator<boolean> {
  const installationId: string | null = yield select(getCurrentInstallationId);
  if (!installationId || getPurpose() !== TabbedInstallationRoutes.HOME) return false;
  const { heartbeat }: { heartbeat?: Heartbeat | null } = yield race({
    heartbeat: putResolve(getLatestHeartbeat(installationId)),
    timeout: delay(heartbeatTimeoutMs),
  });
  return heartbeat?.isOnline === true || (yield* isBeingUpdated(installationId, !heartbeat));
}

/** When an iPhone is locked, the app leaves the camera's Wi-Fi. */
const isLocked = ({ type }: { type: string }) => type === DISCONNECTED_FROM_DEVICE && isInIosBackground();

/** Off the camera's Wi-Fi, the recordings come from the cloud: then it stays at what was `known`. */
function getEndOfOwnRecording(state: RootState, known: number): number {
  const recordings = getPublishEvents(state, getCurrentInstallationId(state)) ?? [];
  const own = recordings.filter(recording => !recording.publishEventId && isRecording(recording));
  if (own.length === 0 && !AppConnectivitySelectors.connectedToLocalDevice(state)) return known;
  return Math.max(0, ...own.map(recording => getStopDate(recording).getTime()));
}

/** Its own Wi-Fi breaks off then, and is back after a while. */
function isCameraChangingNetworks(state: RootState): boolean {
  const workflowState = AppConnectivitySelectors.connectDeviceToNetworkWorkflowState(state);
  return (
    workflowState === ConnectDeviceToNetworkWorkflowState.ConnectDeviceToNetwork ||
    workflowState === ConnectDeviceToNetworkWorkflowState.DisconnectDeviceFromNetwork
  );
}

function getErrorScreen(error: unknown, checks: number): ErrorScreen | undefined {
  if (isLocalNetworkErrorIOS(error)) {
    const isFresh = checks < DEFAULT_MAX_RETRY_ATTEMPTS;
    return {
      route: TabbedInstallationRoutes.LOCAL_NETWORK_ERROR,
      reason: isFresh ? 'LocalNetworkErrorIOS' : 'LocationPermissionsDeniedIOS',
    };
  }
  // Its screen explains Android's settings.
  if (error instanceof WifiDisabledAndroid && os.name !== 'android') return undefined;
  return getJoinErrorScreen(error);
}

function openErrorScreen(errorScreen: ErrorScreen | undefined): AsyncAction {
  return (dispatch, getState) => {
    const state = getState();
    const isPortable = getIsKivoInstallation(state);
    if (!errorScreen && !isPortable) {
      NavigationService.navigate(InstallationInstallRoutes.WIFI_UNABLE_TO_CONNECT);
      return;
    }
    dispatch(disconnectFromCameraWifi());
    const routeName = errorScreen?.route ?? TabbedInstallationRoutes.KIVO_CONNECTION_ERROR;
    const localConnectingParams = {
      installationId: getCurrentInstallationId(state),
      shouldNavigateToSetupTripodScreen: false,
    };
    if (isPortable) {
      openHelp(routeName, localConnectingParams);
      return;
    }
    NavigationService.reset(1, [
      // Who installs a camera without an account has no home: a stack with one would be refused.
      { routeName: getIsLoggedIn(state) ? AppRoutes.HOME : AuthRoutes.SELECT_APP_MODE },
      { routeName, params: { localConnectingParams } },
    ]);
  };
}

/**
 * Above what is open, which may be a form that is half filled in. Other help makes room, and so do the pages that wait
 * for the camera's Wi-Fi: the retry goes on with what they were for.
 */
function openHelp(
  routeName: ErrorScreen['route'] | typeof TabbedInstallationRoutes.KIVO_CONNECTION_ERROR,
  localConnectingParams: LocalConnectingParams,
) {
  const { LOCAL_CONNECTING } = TabbedInstallationRoutes;
  const { navigatorRef } = NavigationService;
  const connecting = getOpenPages().find(({ name }) => name === LOCAL_CONNECTING);
  const params = { ...localConnectingParams, ...connecting?.params };
  // A calibration that began on the camera's Wi-Fi ends there, so its help stays when the camera is online again.
  const isCalibrating = getPurpose() === KivoCalibrationRoutes.SETUP_TRIPOD;
  const retryCalibration = () => navigatorRef.dispatch(StackActions.replace(LOCAL_CONNECTING, params));
  NavigationService.navigate(routeName, {
    localConnectingParams: params,
    onRetryConnection: isCalibrating ? retryCalibration : undefined,
    leavesCamera: true,
  });
  const pages = getOpenPages();
  const routes = pages.filter(page => page === pages.at(-1) || !pagesInWait.includes(page.name));
  if (routes.length < pages.length) {
    navigatorRef.dispatch(state => CommonActions.reset({ ...state, routes, index: routes.length - 1 }));
  }
}

function getPurpose() {
  return getOpenPages().findLast(({ name }) => purposes.includes(name))?.name;
}

function getOpenPages() {
  const { navigatorRef } = NavigationService;
  return (navigatorRef.isReady() && navigatorRef.getRootState()?.routes) || [];
}
