import { sleep } from '@/app/connectivity/sleep';
import { FlowDiagnosticsFactory } from '@/app/logging/FlowDiagnosticsFactory';
import { Func } from '@/app/logging/Func';
import { getErrorMessage, logInfo } from '@/app/logging/logging';
import { Op } from '@/app/logging/Op';
import { BaseAPI } from '@/app/services/api/BaseAPI';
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
import { getVeyraWifiCredentials } from '@/app/state/selectors/cameraAccessPoint';
import { getCurrentWifiConnection } from '@/app/state/selectors/cameraWirelessConnections';
import { getCurrentInstallationId } from '@/app/state/selectors/currentInstallation';
import { rememberCamera } from '@/app/state/stillWanted';
import { resetCameraStatus } from './cameraActions';
import { connectedToCamera } from './cameraWifi';
import { getDeviceStatus } from './deviceStatusActions';
import { logConnectivityEvent } from './logConnectivityEvent';

/**
 * Puts a portable camera on a Wi-Fi network with internet, or takes it off, while the phone is on the camera's
 * own Wi-Fi. The outcome is the workflow state in the store. It can take minutes, and all of it ends without one
 * when the person leaves the camera or the page, whose next visit begins anew.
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

/** One change of the camera's network. */
type Run = {
  log: (func: Func.Retried, attributes: RetryAttributes) => void;
  /** Whether the person still waits for it, on the same page of the same camera. */
  isWanted: () => boolean;
};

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
/** A camera that has refused a change goes on reporting the old network. */
const statusChecksAfterFailure = 5;
const statusPauseMs = 500;
/** For all checks together: each one of a silent camera takes as long as its time-out. */
const statusTimeLimitMs = 60_000;
/** What takes longer has waited for an app that slept. */
const longestCheckMs = 10_000;

/** The one whose outcome the store is waiting for. */
let latestRun: object | undefined;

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
    let state = getState();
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

    log(Func.Begin);
    const isWanted = dispatch(beginRun(WorkflowState.ConnectDeviceToNetwork));
    try {
      const { ssid } = network;
      // An iPhone that was just unlocked is on its way back there.
      await BaseAPI.getWait('camera');
      ensureWanted({ log, isWanted });
      state = getState();
      const answer = await networkingService.connectDeviceToNetwork(state, installationId, ssid, password);
      const result = await dispatch(finishJoin(state, ssid, answer, { log, isWanted }));
      if (!isWanted()) return;

      addDiagnostics.end(result, result === 'Failed' ? String(answer) : undefined);
      // Nobody knows yet whether the camera has joined when the phone doesn't get back to it.
      if (result !== 'AppFailedToReconnect') log(result === 'Success' ? Func.Completed : Func.Failed);
      if (result === 'AppDisconnectedFromDevice') dispatch(resetCameraStatus());
      dispatch(setConnectingDeviceToNetworkWorkflowState(joinWorkflowStates[result]));
    } catch (error) {
      if (!isWanted()) return;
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
    const fail = (
      result: string,
      details?: string,
      workflowState = WorkflowState.DisconnectDeviceFromNetworkFailed,
    ) => {
      deleteDiagnostics.end(result, details);
      log(Func.Failed);
      dispatch(setConnectingDeviceToNetworkWorkflowState(workflowState));
    };

    log(Func.Begin);
    const isWanted = dispatch(beginRun(WorkflowState.DisconnectDeviceFromNetwork));
    try {
      const isForgotten = await networkingService.disconnectDeviceFromNetwork(getState(), ssid);
      if (!isForgotten && !(await connectedToCamera(getVeyraWifiCredentials(getState()).veyraSsid))) {
        // Without the camera's Wi-Fi every other try would fail as well.
        if (isWanted()) fail('Failed', undefined, WorkflowState.AppDisconnectedFromDevice);
        return;
      }
      const hasLeft = await dispatch(
        watchCameraNetwork(
          currentSsid => currentSsid !== ssid || null,
          { log, isWanted },
          isForgotten ? statusChecks : statusChecksAfterFailure,
        ),
      );
      if (!isWanted()) return;
      // The camera's answer can be lost, and its reports can be late.
      if (!isForgotten && !hasLeft) {
        fail('Failed');
        return;
      }
      dispatch(setSelectedNetwork(null));
      dispatch(setConnectingDeviceToNetworkWorkflowState(WorkflowState.DisconnectDeviceFromNetworkSuccess));
      deleteDiagnostics.end('Success');
      log(Func.Completed);
    } catch (error) {
      if (isWanted()) fail('Error', getErrorMessage(error));
    }
  };
}

/** Tells the page about it. Gives whether the person still waits for the outcome. */
function beginRun(workflowState: WorkflowState): AsyncAction<Run['isWanted']> {
  return (dispatch, getState) => {
    const run = {};
    latestRun = run;
    const isSameCamera = rememberCamera(getState);
    dispatch(setConnectingDeviceToNetworkWorkflowState(workflowState));
    return () =>
      latestRun === run &&
      isSameCamera() &&
      AppConnectivitySelectors.connectDeviceToNetworkWorkflowState(getState()) === workflowState;
  };
}

/** Throws when nobody waits for the camera any more. */
function ensureWanted({ isWanted }: Run) {
  if (!isWanted()) throw new Error('The page of the camera has been left.');
}

/** Finds out what came of the request to join a network, from the camera's answer to it and what follows. */
function finishJoin(
  state: RootState,
  ssid: string,
  answer: JoinAnswer,
  run: Run,
): AsyncAction<Promise<JoinResult>> {
  return async dispatch => {
    ensureWanted(run);
    const mayHaveJoined = answer === JoinAnswer.Success || answer === JoinAnswer.TimedOut;
    const { veyraSsid } = getVeyraWifiCredentials(state);
    // The camera's own Wi-Fi can break off while the camera changes networks.
    if (!(await connectedToCamera(veyraSsid))) {
      info('Lost direct connection to camera when adding a new wireless connection');
      if (answer === JoinAnswer.Failed || answer === JoinAnswer.Unknown) return 'AppDisconnectedFromDevice';
      if (mayHaveJoined) {
        if (!(await isBackOnCamera(veyraSsid, run))) return 'AppFailedToReconnect';
        info('Connection re-established, will finish checking new wireless connection');
      }
    }
    if (mayHaveJoined) return dispatch(verifyJoin(state, ssid, answer, run));
    if (answer === JoinAnswer.InvalidPassword) {
      info('Attempted to add new wifi connection with an invalid password.');
      return 'InvalidPassword';
    }
    info(`Failed or unknown response while adding external wifi connection. Response: ${answer}`);
    return 'Failed';
  };
}

/** Waits for the phone to return, which the watchdog of the camera's Wi-Fi sees to. */
async function isBackOnCamera(veyraSsid: string, run: Run): Promise<boolean> {
  for (let check = 0; check < reconnectChecks; check++) {
    ensureWanted(run);
    if (await connectedToCamera(veyraSsid)) return true;
    await sleep(reconnectPauseMs);
  }
  return false;
}

function verifyJoin(
  state: RootState,
  ssid: string,
  answer: JoinAnswer,
  run: Run,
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
      }, run),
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
  run: Run,
  checks = statusChecks,
): AsyncAction<Promise<Found | null>> {
  return async (dispatch, getState) => {
    let checkedMs = 0;
    for (let pass = 0; pass < checks && checkedMs < statusTimeLimitMs; pass++) {
      ensureWanted(run);
      const startedAt = Date.now();
      let found: Found | null = null;
      try {
        await dispatch(getDeviceStatus(true));
        if (run.isWanted()) found = await look(getCurrentWifiConnection(getState())?.ssid);
      } catch {
        // A camera that changes networks doesn't always answer.
      }
      checkedMs += Math.min(Date.now() - startedAt, longestCheckMs);
      if (pass > 0) {
        run.log(Func.Retried, { retries: pass });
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
