/*
 * Hands out single fields of the connectivity state unchanged, so a value keeps its identity until
 * the reducer replaces it.
 */
import type { RootState } from '@/app/state/RootState';

export const AppConnectivitySelectors = {
  availableNetworks: ({ appConnectivity }: RootState) => appConnectivity.availableNetworks,
  connectedToLocalDevice: ({ appConnectivity }: RootState) => appConnectivity.connectedToLocalDevice,
  connectDeviceToNetworkWorkflowState: ({ appConnectivity }: RootState) =>
    appConnectivity.connectDeviceToNetworkWorkflowState,
  connectingToLocalDevice: ({ appConnectivity }: RootState) => appConnectivity.connectingToLocalDevice,
  // The field behind it is spelled with From instead of To, so a search for one name doesn't find
  // the other.
  disconnectingToLocalDevice: ({ appConnectivity }: RootState) =>
    appConnectivity.disconnectingFromLocalDevice,
  originalConnectionFlow: ({ appConnectivity }: RootState) => appConnectivity.originalConnectionFlow,
  selectedNetwork: ({ appConnectivity }: RootState) => appConnectivity.selectedNetwork,
};
