/*
 * Keeps track of the phone's link to a camera and of the steps that bring the camera onto a Wi-Fi
 * network. The link moves through three flags, from connecting to connected to disconnecting and
 * back to none, while the network choices are set and reset apart from it. The update readiness
 * selectors read the connected flag to choose how a camera has to prove itself.
 */
import type { AppAction } from '@/app/state/actions';
import {
  CONNECTED_TO_DEVICE,
  CONNECTING_TO_DEVICE,
  DISCONNECTED_FROM_DEVICE,
  DISCONNECTING_FROM_DEVICE,
  RESET_CONNECTING_DEVICE_TO_NETWORK_WORKFLOW_STATE,
  RESET_CONNECTION_TO_DEVICE,
  SET_AVAILABLE_NETWORKS,
  SET_CONNECTING_DEVICE_TO_NETWORK_WORKFLOW_STATE,
  SET_ORIGINAL_CONNECTION_FLOW,
  SET_SELECTED_NETWORK,
} from '@/app/state/actionTypes';
import { changeFields } from '@/app/state/changeFields';
import { ConnectDeviceToNetworkWorkflowState } from '@/app/state/records/ConnectDeviceToNetworkWorkflowState';
import { ConnectionFlow } from '@/app/state/records/ConnectionFlow';
import type { NetworkDto } from '@/app/state/records/NetworkDto';

/** The phone's connection to a camera, and the way of putting that camera on a Wi-Fi network. */
export type AppConnectivityState = {
  /** The Wi-Fi networks that the camera sees. */
  availableNetworks: NetworkDto[] | null;
  /**
   * Null until one is chosen, and again after the workflow is reset.
   */
  selectedNetwork: NetworkDto | null;
  connectDeviceToNetworkWorkflowState: ConnectDeviceToNetworkWorkflowState;
  /** The phone is on the camera's own Wi-Fi, joining it, or leaving it. */
  connectedToLocalDevice: boolean;
  connectingToLocalDevice: boolean;
  disconnectingFromLocalDevice: boolean;
  /** How the portable camera was first reached. */
  originalConnectionFlow: ConnectionFlow;
};

/**
 * Also the source of the values that the workflow reset puts back, so a change here changes that
 * reset too.
 */
export const INITIAL_STATE: AppConnectivityState = {
  availableNetworks: null,
  connectedToLocalDevice: false,
  connectDeviceToNetworkWorkflowState: ConnectDeviceToNetworkWorkflowState.Initializing,
  connectingToLocalDevice: false,
  disconnectingFromLocalDevice: false,
  originalConnectionFlow: ConnectionFlow.None,
  selectedNetwork: null,
};

/**
 * Spread before the one flag that is to be true; the other way round it would switch that flag off
 * again.
 */
const idle = {
  connectingToLocalDevice: false,
  connectedToLocalDevice: false,
  disconnectingFromLocalDevice: false,
};

export function appConnectivity(state = INITIAL_STATE, action: AppAction): AppConnectivityState {
  switch (action.type) {
    case CONNECTING_TO_DEVICE:
      return changeFields(state, { ...idle, connectingToLocalDevice: true });
    case CONNECTED_TO_DEVICE:
      return changeFields(state, { ...idle, connectedToLocalDevice: true });
    case DISCONNECTING_FROM_DEVICE:
      // The phone counts as connected until it has left.
      return changeFields(state, { disconnectingFromLocalDevice: true });
    // Leaving and resetting both clear the three flags from whatever stage they were in, but keep
    // the networks and the original connection flow.
    case DISCONNECTED_FROM_DEVICE:
    case RESET_CONNECTION_TO_DEVICE:
      return changeFields(state, idle);
    case SET_ORIGINAL_CONNECTION_FLOW:
      return changeFields(state, { originalConnectionFlow: action.payload });
    case SET_AVAILABLE_NETWORKS:
      return changeFields(state, { availableNetworks: action.payload });
    case SET_SELECTED_NETWORK:
      return changeFields(state, { selectedNetwork: action.payload });
    case SET_CONNECTING_DEVICE_TO_NETWORK_WORKFLOW_STATE:
      return changeFields(state, { connectDeviceToNetworkWorkflowState: action.payload });
    // Puts back just the three workflow fields. The connection flags stay, so the phone remains
    // connected and the user can start over with the same camera.
    case RESET_CONNECTING_DEVICE_TO_NETWORK_WORKFLOW_STATE: {
      const { availableNetworks, connectDeviceToNetworkWorkflowState, selectedNetwork } = INITIAL_STATE;
      return changeFields(state, { availableNetworks, connectDeviceToNetworkWorkflowState, selectedNetwork });
    }
    default:
      return state;
  }
}
