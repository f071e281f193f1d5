import type { SagaIterator } from 'redux-saga';
import { call, delay, put, putResolve, select } from 'redux-saga/effects';
import { Toast } from '@/app/components/Toast';
import { connectedToCamera, connectWifiSecurely } from '@/app/connectivity/camera/cameraWifi';
import {
  connectedToLocalDevice,
  connectionToLocalDeviceFailed,
  disconnectFromCameraWifi,
} from '@/app/connectivity/camera/connectionActions';
import { fetchCameraStatus } from '@/app/connectivity/camera/fetchCameraStatus';
import { type ErrorScreen, getJoinErrorScreen } from '@/app/connectivity/camera/joinErrorScreens';
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { FlowDiagnosticsFactory } from '@/app/logging/FlowDiagnosticsFactory';
import { Func } from '@/app/logging/Func';
import { logError, logEvent } from '@/app/logging/logging';
import { Op } from '@/app/logging/Op';
import { isLocalNetworkErrorIOS, WifiDisabledAndroid } from '@/app/services/api/errorTypes';
import type { AsyncAction } from '@/app/state/actions';
import {
  VEYRA_WIFI_CONNECTION_START_POLLING,
  VEYRA_WIFI_CONNECTION_STOP_POLLING,
} from '@/app/state/actionTypes';
import { DEFAULT_MAX_RETRY_ATTEMPTS } from '@/app/state/constants';
import { NavigationService } from '@/app/state/navigation/NavigationService';
import {
  AppRoutes,
  AuthRoutes,
  InstallationInstallRoutes,
  TabbedInstallationRoutes,
} from '@/app/state/navigation/routes';
import type { RootState } from '@/app/state/RootState';
import { getVeyraWifiCredentials } from '@/app/state/selectors/cameraWifi';
import { getCurrentInstallationId, getIsKivoInstallation } from '@/app/state/selectors/currentInstallation';
import { getIsLoggedIn } from '@/app/state/selectors/session';
import { foreground } from '@/platform/foreground';
import { os } from '@/platform/os';
import { startStopRace } from './startStopRace';

/** What the watchdog knows between its start and its end. */
type Watch = {
  readonly credentials: ReturnType<typeof getVeyraWifiCredentials>;
  readonly isPortable: boolean;
  readonly lostText: string;
  checks: number;
  /** As far as the last check or join told. */
  isOnCameraWifi: boolean;
  errorScreen?: ErrorScreen;
};

const intervalMs = 5000;
const pauseBeforeRejoinMs = 500;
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
    credentials: yield select(getVeyraWifiCredentials),
    isPortable: yield select(getIsKivoInstallation),
    checks: 0,
    isOnCameraWifi: true,
  };
  while (!(yield select(hasLoggedOut, watch))) {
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
      watch.errorScreen = getErrorScreen(error, watch.checks);
    } finally {
      // Also when a stop comes during a rejoin: the person then learns that the phone is off the camera.
      if (isLost(watch)) yield putResolve(openErrorScreen(watch));
    }
    if (isLost(watch)) return;
    yield delay(intervalMs);
  }
}

function* keepOnCameraWifi(watch: Watch): SagaIterator<void> {
  // On iOS the app leaves the camera's Wi-Fi when it goes to the background, and rejoins when it is back.
  if (os.name === 'ios' && foreground.state === 'background') return;
  watch.checks += 1;
  watch.isOnCameraWifi = yield call(connectedToCamera, watch.credentials.veyraSsid);
  if (!watch.isOnCameraWifi) yield* rejoin(watch);
  yield put(connectedToLocalDevice());
}

function* rejoin(watch: Watch): SagaIterator<void> {
  const { veyraSsid, veyraPassphrase } = watch.credentials;
  logEvent(Func.Disconnected, Op.WifiDetection);
  yield put(connectionToLocalDeviceFailed());
  Toast.show({ text: watch.lostText, position: 'bottom', mode: 'critical' });
  yield delay(pauseBeforeRejoinMs);

  diagnostics.begin();
  watch.isOnCameraWifi = yield call(connectWifiSecurely, veyraSsid, veyraPassphrase);
  if (!watch.isOnCameraWifi) {
    diagnostics.end('Canceled');
    logEvent(Func.Failed, Op.WifiDetection);
    throw new Error('Expected to be connected to Veyra WiFi after prompting user.');
  }
  const hasStatus: boolean = yield call(fetchCameraStatus);
  if (!hasStatus) {
    diagnostics.end('FailedToFetchCameraStatus');
    throw new Error('Could not fetch an updated camera status despite being connected to Veyra WiFi.');
  }
  diagnostics.end('Success');
  logEvent(Func.Connected, Op.WifiDetection);
}

function isLost({ errorScreen, isOnCameraWifi }: Watch): boolean {
  return errorScreen !== undefined || !isOnCameraWifi;
}

/**
 * The cloud can end a log-in at any time, and nobody stops the watchdog then. The installation of a fixed
 * camera goes on, since it needs no account.
 */
function hasLoggedOut(state: RootState, { isPortable }: Watch): boolean {
  return isPortable && !getIsLoggedIn(state);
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

function openErrorScreen(watch: Watch): AsyncAction<Promise<void>> {
  return async (dispatch, getState) => {
    const { errorScreen } = watch;
    const state = getState();
    diagnostics.end(errorScreen?.reason ?? 'Error');
    // A log-out stops the watchdog right before the user is gone, and no error screen may cover the log-in.
    await Promise.resolve();
    if (hasLoggedOut(getState(), watch)) return;
    if (!errorScreen && !getIsKivoInstallation(state)) {
      NavigationService.navigate(InstallationInstallRoutes.WIFI_UNABLE_TO_CONNECT);
      return;
    }
    dispatch(disconnectFromCameraWifi());
    const localConnectingParams = {
      installationId: getCurrentInstallationId(state),
      shouldNavigateToSetupTripodScreen: false,
    };
    NavigationService.reset(1, [
      // Who installs a camera without an account has no home: a stack with one would be refused.
      { routeName: getIsLoggedIn(state) ? AppRoutes.HOME : AuthRoutes.SELECT_APP_MODE },
      {
        routeName: errorScreen?.route ?? TabbedInstallationRoutes.KIVO_CONNECTION_ERROR,
        params: { localConnectingParams },
      },
    ]);
  };
}
