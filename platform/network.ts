/*
 * Reads and watches the connection through NetInfo, and cuts each of its states down to the two
 * fields that the app knows.
 */
import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';
import type { Network, NetworkState } from './network.types';

export const network: Network = {
  read: async () => toNetworkState(await NetInfo.fetch()),
  subscribe: listener => NetInfo.addEventListener(state => listener(toNetworkState(state))),
};

function toNetworkState({ isConnected, isInternetReachable }: NetInfoState): NetworkState {
  return { isConnected, isInternetReachable };
}
