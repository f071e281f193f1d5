import { stopPollingVeyraWifiConnection } from '@/app/connectivity/loops/pollingActions';
import { FlowDiagnosticsFactory } from '@/app/logging/FlowDiagnosticsFactory';
import { Func } from '@/app/logging/Func';
import { getErrorMessage, logError } from '@/app/logging/logging';
import { Op } from '@/app/logging/Op';
import { UserCanceledLocalConnection } from '@/app/services/api/errorTypes';
import { noticeStay } from '@/app/services/api/networkChange';
import type { AppAction, AsyncAction, Dispatch } from '@/app/state/actions';
import {
  CONNECTED_TO_DEVICE,
  CONNECTING_TO_DEVICE,
  DISCONNECTED_FROM_DEVICE,
  DISCONNECTING_FROM_DEVICE,
  RESET_CONNECTION_TO_DEVICE,
  SET_ORIGINAL_CONNECTION_FLOW,
} from '@/app/state/actionTypes';
import { ConnectDeviceToNetworkWorkflowState } from '@/app/state/records/ConnectDeviceToNetworkWorkflowState';
import type { ConnectionFlow } from '@/app/state/records/ConnectionFlow';
import { AppConnectivitySelectors } from '@/app/state/selectors/appConnectivity';
import { getVeyraWifiCredentials } from '@/app/state/selectors/cameraAccessPoint';
import { getIsEthernetConnected } from '@/app/state/selectors/cameraNetwork';
import { getIsWifiConnected } from '@/app/state/selectors/cameraWirelessConnections';
import { setCameraClock } from './cameraActions';
import { setConnectingDeviceToNetworkWorkflowState } from './cameraNetworkActions';
import { isAndroid13PixelDevice } from './cameraWifi';
import { endJoins, joinCamera, leaveCameraWifi } from './joinCamera';
import { logConnectivityEvent } from './logConnectivityEvent';

type ConnectOptions = {
  /** As for `joinCamera`. */
  endsInBackground?: boolean;
  onSuccess?: (dispatch: Dispatch) => void;
  /** The person refused the phone's question about joining. */
  onCanceled?: (dispatch: Dispatch) => void;
  /** Gets the typed errors of `connectWifiSecurely` as they are: each has an error screen of its own. */
  onError?: (error: unknown) => void;
};

type DisconnectCallbacks = {
  beforeDisconnect?: () => void;
  onSuccess?: () => void;
  onError?: (error: unknown) => void;
};

const disconnectDiagnostics = FlowDiagnosticsFactory.get(
  Op.DisconnectingFromCamera,
  'AppConnectivityActions',
);

export const connectingToLocalDevice = (): AppAction => ({ type: CONNECTING_TO_DEVICE });

export const connectedToLocalDevice = (): AppAction => ({ type: CONNECTED_TO_DEVICE });

export const connectionToLocalDeviceFailed = (): AppAction => ({ type: DISCONNECTED_FROM_DEVICE });

export const disconnectingFromLocalDevice = (): AppAction => ({ type: DISCONNECTING_FROM_DEVICE });

export const disconnectedFromLocalDevice = (): AppAction => ({ type: DISCONNECTED_FROM_DEVICE });

export const resetConnectionToDevice = (): AppAction => ({ type: RESET_CONNECTION_TO_DEVICE });

export const setOriginalConnectionFlow = (connectionFlow: ConnectionFlow): AppAction => ({
  type: SET_ORIGINAL_CONNECTION_FLOW,
  payload: connectionFlow,
});

/**
 * Puts the phone on the camera's own Wi-Fi. How it went is told by the callbacks and the store alone; nothing is
 * told, and the phone doesn't stay there, when the person has left the camera or logged out in the meantime.
 */
export function connectToWifi({
  onSuccess,
  onCanceled,
  onError,
  endsInBackground,
}: ConnectOptions = {}): AsyncAction<Promise<void>> {
  return async (dispatch, getState) => {
    // The screen that connects to a portable camera measures with the same timer: the first to end it reports.
    const diagnostics = FlowDiagnosticsFactory.get(Op.ConnectingToCamera, 'LocalConnecting');
    diagnostics.begin();
    const { spanId } = diagnostics;
    const log = (func: Func, attributes?: { Error: string }) =>
      logConnectivityEvent(getState(), func, Op.ConnectingToCamera, { SpanId: spanId, ...attributes });

    log(Func.Begin);
    try {
      const outcome = await dispatch(
        joinCamera(getVeyraWifiCredentials(getState()), {
          endsInBackground,
          onJoin() {
            log(Func.Connecting);
            dispatch(connectingToLocalDevice());
          },
        }),
      );
      if (outcome === 'elsewhere') throw new Error('Failed to connect to camera for unspecified reason.');
      if (outcome === 'left') {
        log(Func.Canceled);
      } else {
        log(outcome === 'joined' ? Func.Connected : Func.AlreadyConnected);
        dispatch(connectedToLocalDevice());
        // Whoever is in a form asks the camera for nothing that would tell that its clock is off.
        dispatch(setCameraClock());
        onSuccess?.(dispatch);
      }
    } catch (error) {
      const isCanceled = error instanceof UserCanceledLocalConnection;
      if (isCanceled) log(Func.Canceled);
      else log(Func.Failed, { Error: `Unable to connect to camera. ${getErrorMessage(error)}` });
      dispatch(connectionToLocalDeviceFailed());
      // The phone may go on trying, and would stay there. To Google's phones the network was only suggested,
      // and their owner is about to need it.
      if (!isAndroid13PixelDevice()) leaveCameraWifi(getVeyraWifiCredentials(getState()));
      if (isCanceled) onCanceled?.(dispatch);
      else onError?.(error);
    }
    log(Func.End);
    diagnostics.end('Finished');
  };
}

/** Takes the phone off the camera's Wi-Fi for a while or for good, and tells how it went. */
export function disconnectFromWifi({
  beforeDisconnect,
  onSuccess,
  onError,
}: DisconnectCallbacks = {}): AsyncAction<Promise<void>> {
  return async (dispatch, getState) => {
    disconnectDiagnostics.begin();
    const { spanId } = disconnectDiagnostics;
    const state = getState();
    const log = (func: Func, attributes?: { Error: string }) =>
      logConnectivityEvent(state, func, Op.DisconnectingFromCamera, { SpanId: spanId, ...attributes });

    try {
      log(Func.Begin);
      beforeDisconnect?.();
      // Or it would bring the phone back.
      dispatch(stopPollingVeyraWifiConnection());
      dispatch(disconnectingFromLocalDevice());
      await dispatch(disconnectFromCameraWifi());
      disconnectDiagnostics.end('Success');
      log(Func.Completed);
      dispatch(disconnectedFromLocalDevice());
      onSuccess?.();
    } catch (error) {
      disconnectDiagnostics.end('Error');
      const message = `Unable to disconnect from camera. ${getErrorMessage(error)}`;
      log(Func.Errored, { Error: message });
      logError(message, 'disconnectFromWifi');
      onError?.(error);
    }
  };
}

/**
 * Takes the phone off the camera's Wi-Fi if the camera has another way to the internet. Gives false when the
 * phone has to stay.
 */
export function disconnectFromWifiIfOnline(): AsyncAction<Promise<boolean>> {
  return async (dispatch, getState) => {
    const state = getState();
    if (!AppConnectivitySelectors.connectedToLocalDevice(state)) {
      // The phone may be on its way back there, or the watchdog about to bring it.
      dispatch(stopPollingVeyraWifiConnection());
      await dispatch(disconnectFromCameraWifi());
      return true;
    }
    if (!getIsEthernetConnected(state) && !getIsWifiConnected(state)) return false;
    dispatch(
      setConnectingDeviceToNetworkWorkflowState(
        ConnectDeviceToNetworkWorkflowState.AppDisconnectingFromDevice,
      ),
    );
    await dispatch(disconnectFromWifi());
    return true;
  };
}

/**
 * Makes the phone forget the camera's Wi-Fi. A join that is under way comes to nothing, unless only the app goes
 * to the background and its user `staysWithCamera`: then the join goes on when they are back.
 */
export function disconnectFromCameraWifi({ staysWithCamera = false } = {}): AsyncAction<Promise<void>> {
  return async (dispatch, getState) => {
    if (!staysWithCamera) endJoins();
    // Before anything is awaited: a log-out right after this call empties what the network's name comes from.
    const cameraWifi = getVeyraWifiCredentials(getState());
    if (AppConnectivitySelectors.connectedToLocalDevice(getState())) noticeStay();
    if (!(await leaveCameraWifi(cameraWifi, { isLocked: staysWithCamera }))) return;
    if (__DEV__) console.debug('Disconnected wifi...');
    dispatch(disconnectedFromLocalDevice());
  };
}
