import type { ConnectDeviceToNetworkWorkflowState } from '@/app/state/records/ConnectDeviceToNetworkWorkflowState';
import type { ConnectionFlow } from '@/app/state/records/ConnectionFlow';
import type { NetworkDto } from '@/app/state/records/NetworkDto';

/** The phone's connection to a camera, and the way of putting that camera on a Wi-Fi network. */
export type AppConnectivityState = {
  /** The Wi-Fi networks that the camera sees. */
  availableNetworks: NetworkDto[] | null;
  selectedNetwork: NetworkDto | null;
  connectDeviceToNetworkWorkflowState: ConnectDeviceToNetworkWorkflowState;
  /** The phone is on the camera's own Wi-Fi, joining it, or leaving it. */
  connectedToLocalDevice: boolean;
  connectingToLocalDevice: boolean;
  disconnectingFromLocalDevice: boolean;
  /** How the portable camera was first reached. */
  originalConnectionFlow: ConnectionFlow;
};
