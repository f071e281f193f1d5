import { sleep } from '@/app/connectivity/sleep';
import { FlowDiagnosticsFactory } from '@/app/logging/FlowDiagnosticsFactory';
import { Func } from '@/app/logging/Func';
import { getErrorMessage, logInfo } from '@/app/logging/logging';
import { Op } from '@/app/logging/Op';
import { DeviceNetworkingService } from '@/app/services/device/deviceNetworking/DeviceNetworkingService';
import {
  CheckConnectionErrorResponseStatus,
  ConnectDeviceToNetworkResponseStatus as JoinAnswer,
} from '@/app/services/device/deviceNetworking/DeviceNetworkingStrategy';
import type { AppAction, AsyncAction } from '@/app/state/actions';
import {
  RESET_CONNECTING_DEVICE_TO_NETWORK_WORKFLOW_STATE,
  SET_AVAILABLE_NETWORKS,
  SET_CONNECTING_DEVICE_TO_NETWORK_WORKFLOW_STATE,
  SET_SELECTED_NETWORK,
} from '@/app/state/actionTypes';
import type { RootState } from '@/app/state/RootState';
import { ConnectDeviceToNetworkWorkflowState as WorkflowState } from '@/app/state/records/ConnectDeviceToNetworkWorkflowState';
import { NetworkDto } from '@/app/state/records/NetworkDto';
import { AppConnectivitySelectors } from '@/app/state/selectors/appConnectivity';
import { getVeyraWifiCredentials } from '@/app/state/selectors/cameraWifi';
import { getCurrentWifiConnection } from '@/app/state/selectors/cameraWirelessConnections';
import { getCurrentInstallationId } from '@/app/state/selectors/currentInstallation';
import { resetCameraStatus } from './cameraActions';
import { connectedToCamera } from './cameraWifi';
import { getDeviceStatus } from './deviceStatusActions';
import { logConnectivityEvent } from './logConnectivityEvent';

/**
 * Puts a portable camera on a Wi-Fi network with internet, or takes it off, while the phone is on the camera's
 * own Wi-Fi. The outcome is the workflow state in the store.
 */

type NetworkRecord = Pick<NetworkDto, 'ssid' | 'rate' | 'signal' | 'security'>;

/** How a join ended, in the words of its measurement. */
type JoinResult =
  | 'Success'
  | 'InvalidPassword'
  | 'Failed'
  | 'CouldNotVerifyExternalWifi'
  | 'AppDisconnectedFromDevice'
  | 'AppFailedToReconnect';

type RetryAttributes = { retries: number };
type LogRetry = (func: Func.Retried, attributes: RetryAttributes) => void;

const joinWorkflowStates: Readonly<Record<JoinResult, WorkflowState>> = {
  Success: WorkflowState.ConnectDeviceToNetworkSuccess,
  InvalidPassword: WorkflowState.ConnectDeviceToNetworkInvalidPasswordError,
  Failed: WorkflowState.ConnectDeviceToNetworkFailed,
  CouldNotVerifyExternalWifi: WorkflowState.ConnectDeviceToNetworkFailed,
  AppDisconnectedFromDevice: WorkflowState.AppDisconnectedFromDevice,
  AppFailedToReconnect: WorkflowState.AppDisconnectedFromDevice,
};

const reconnectChecks = 10;
const reconnectPauseMs = 2500;
/** The camera's report follows a change of its network only after a while. */
const statusChecks = 50;
const statusPauseMs = 500;

const networkingService = new DeviceNetworkingService();
const addDiagnostics = FlowDiagnosticsFactory.get(Op.AddExternalWifiConnection, 'AppConnectivityActions');
const deleteDiagnostics = FlowDiagnosticsFactory.get(
  Op.DeleteExternalWifiConnection,
  'AppConnectivityActions',
);

export const setConnectingDeviceToNetworkWorkflowState = (workflowState: WorkflowState): AppAction => ({
  type: SET_CONNECTING_DEVICE_TO_NETWORK_WORKFLOW_STATE,
  payload: workflowState,
});

export const resetConnectingDeviceToNetworkWorkflowState = (): AppAction => ({
  type: RESET_CONNECTING_DEVICE_TO_NETWORK_WORKFLOW_STATE,
});

export const setAvailableNetworkList = (networks: NetworkDto[] | null): AppAction => ({
  type: SET_AVAILABLE_NETWORKS,
  payload: networks,
});

export const setSelectedNetwork = (network: NetworkDto | null): AppAction => ({
  type: SET_SELECTED_NETWORK,
  payload: network,
});

/** Gives the networks that the camera sees; null when the phone isn't on the camera's own Wi-Fi. */
export function getAvailableNetworks(): AsyncAction<Promise<NetworkDto[] | null>> {
  return (_dispatch, getState) => networkingService.getAvailableNetworks(getState());
}

/** Offers these networks to the user. Without a list, fetching them counts as failed. */
export function setAvailableNetworks(networks?: NetworkRecord[] | null): AsyncAction {
  return dispatch => {
    if (!networks) {
      dispatch(
        setConnectingDeviceToNetworkWorkflowState(WorkflowState.FetchingNetworksAvailableToDeviceFailed),
      );
      return;
    }
    const list = networks.map(
      ({ ssid, rate, signal, security }) => new NetworkDto(ssid, rate, signal, security),
    );
    dispatch(setAvailableNetworkList(list));
    dispatch(
      setConnectingDeviceToNetworkWorkflowState(WorkflowState.FetchingNetworksAvailableToDeviceSuccess),
    );
  };
}

/** Puts the camera on the selected network. An open or a saved one needs no password. */
export function connectDeviceToNetwork(password?: string): AsyncAction<Promise<void>> {
  return async (dispatch, getState) => {
    // The join and its checks go by this one, so to the camera itself, also when the phone loses it meanwhile.
    const state = getState();
    const installationId = getCurrentInstallationId(state);
    const network = AppConnectivitySelectors.selectedNetwork(state);
    if (!installationId || !network) return;

    addDiagnostics.begin();
    const { spanId } = addDiagnostics;
    const log = (func: Func, attributes?: RetryAttributes, loggedState = state) =>
      logConnectivityEvent(loggedState, func, Op.AddExternalWifiConnection, {
        SpanId: spanId,
        ...attributes,
      });

    try {
      log(Func.Begin);
      dispatch(setConnectingDeviceToNetworkWorkflowState(WorkflowState.ConnectDeviceToNetwork));
      const { ssid } = network;
      const answer = await networkingService.connectDeviceToNetwork(state, installationId, ssid, password);
      const result = await dispatch(finishJoin(state, ssid, answer, log));

      addDiagnostics.end(result, result === 'Failed' ? String(answer) : undefined);
      // Nobody knows yet whether the camera has joined when the phone doesn't get back to it.
      if (result !== 'AppFailedToReconnect') log(result === 'Success' ? Func.Completed : Func.Failed);
      if (result === 'AppDisconnectedFromDevice') dispatch(resetCameraStatus());
      dispatch(setConnectingDeviceToNetworkWorkflowState(joinWorkflowStates[result]));
    } catch (error) {
      info('Caught exception while adding external wifi connection.');
      log(Func.Failed, undefined, getState());
      addDiagnostics.end('Error', getErrorMessage(error));
      dispatch(setConnectingDeviceToNetworkWorkflowState(WorkflowState.ConnectDeviceToNetworkFailed));
    }
  };
}

/** Makes the camera forget a network. */
export function disconnectDeviceFromNetwork(ssid: string): AsyncAction<Promise<void>> {
  return async (dispatch, getState) => {
    deleteDiagnostics.begin();
    const { spanId } = deleteDiagnostics;
    const log = (func: Func, attributes?: RetryAttributes) =>
      logConnectivityEvent(getState(), func, Op.DeleteExternalWifiConnection, {
        SpanId: spanId,
        ...attributes,
      });
    const fail = (result: string, details?: string) => {
      deleteDiagnostics.end(result, details);
      log(Func.Failed);
      dispatch(setConnectingDeviceToNetworkWorkflowState(WorkflowState.DisconnectDeviceFromNetworkFailed));
    };

    try {
      log(Func.Begin);
      dispatch(setConnectingDeviceToNetworkWorkflowState(WorkflowState.DisconnectDeviceFromNetwork));
      if (!(await networkingService.disconnectDeviceFromNetwork(getState(), ssid))) {
        fail('Failed');
        return;
      }
      // The camera has forgotten the network, also when its reports are late to say so.
      await dispatch(watchCameraNetwork(currentSsid => currentSsid !== ssid || null, log));
      dispatch(setSelectedNetwork(null));
      dispatch(setConnectingDeviceToNetworkWorkflowState(WorkflowState.DisconnectDeviceFromNetworkSuccess));
      deleteDiagnostics.end('Success');
      log(Func.Completed);
    } catch (error) {
      fail('Error', getErrorMessage(error));
    }
  };
}

/** Finds out what came of the request to join a network, from the camera's answer to it and what follows. */
function finishJoin(
  state: RootState,
  ssid: string,
  answer: JoinAnswer,
  log: LogRetry,
): AsyncAction<Promise<JoinResult>> {
  return async dispatch => {
    const mayHaveJoined = answer === JoinAnswer.Success || answer === JoinAnswer.TimedOut;
    const { veyraSsid } = getVeyraWifiCredentials(state);
    // The camera's own Wi-Fi can break off while the camera changes networks.
    if (!(await connectedToCamera(veyraSsid))) {
      info('Lost direct connection to camera when adding a new wireless connection');
      if (answer === JoinAnswer.Failed) return 'AppDisconnectedFromDevice';
      if (mayHaveJoined) {
        if (!(await isBackOnCamera(veyraSsid))) return 'AppFailedToReconnect';
        info('Connection re-established, will finish checking new wireless connection');
      }
    }
    if (mayHaveJoined) return dispatch(verifyJoin(state, ssid, answer, log));
    if (answer === JoinAnswer.InvalidPassword) {
      info('Attempted to add new wifi connection with an invalid password.');
      return 'InvalidPassword';
    }
    info(`Failed or unknown response while adding external wifi connection. Response: ${answer}`);
    return 'Failed';
  };
}

/** Waits for the phone to return, which the watchdog of the camera's Wi-Fi sees to. */
async function isBackOnCamera(veyraSsid: string): Promise<boolean> {
  for (let check = 0; check < reconnectChecks; check++) {
    if (await connectedToCamera(veyraSsid)) return true;
    await sleep(reconnectPauseMs);
  }
  return false;
}

function verifyJoin(
  state: RootState,
  ssid: string,
  answer: JoinAnswer,
  log: LogRetry,
): AsyncAction<Promise<JoinResult>> {
  return async dispatch => {
    info(`Verifying External WiFi Connection. Response: ${answer}`);
    const result = await dispatch(
      watchCameraNetwork<JoinResult>(async currentSsid => {
        if (currentSsid === ssid) {
          info(`External WiFi Finish Connecting. Response: ${answer}`);
          return 'Success';
        }
        const check = await networkingService.checkConnectionStatus(state, ssid);
        return check === CheckConnectionErrorResponseStatus.InvalidPassword ? 'InvalidPassword' : null;
      }, log),
    );
    if (result === 'InvalidPassword') {
      info('Attempted to add new WiFi connection with an invalid password.');
    }
    if (result) return result;
    info('External WiFi connection was never verified, sending user to failure state');
    return 'CouldNotVerifyExternalWifi';
  };
}

/** Reads the camera's status until `look` finds what it waits for in the camera's network. Null if it never does. */
function watchCameraNetwork<Found>(
  look: (currentSsid?: string) => Found | null | Promise<Found | null>,
  log: LogRetry,
): AsyncAction<Promise<Found | null>> {
  return async (dispatch, getState) => {
    for (let pass = 0; pass < statusChecks; pass++) {
      let found: Found | null = null;
      try {
        await dispatch(getDeviceStatus(true));
        found = await look(getCurrentWifiConnection(getState())?.ssid);
      } catch {
        // A camera that changes networks doesn't always answer.
      }
      if (pass > 0) {
        log(Func.Retried, { retries: pass });
        await sleep(statusPauseMs);
      }
      if (found) return found;
    }
    return null;
  };
}

function info(message: string) {
  logInfo(message, 'connectDeviceToNetwork');
}
