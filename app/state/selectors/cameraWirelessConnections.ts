import type { RootState } from '@/app/state/RootState';
import type { WirelessConnection } from '@/app/state/records/DeviceStatus';
import { AppConnectivitySelectors } from './appConnectivity';
import { getDetailedCameraStatus } from './cameraStatus';

/** The Wi-Fi networks saved on the camera. */
export function getWirelessConnections(state: RootState): readonly WirelessConnection[] | null {
  return getDetailedCameraStatus(state)?.wirelessConnections ?? null;
}

/** The one in use. */
export function getCurrentWifiConnection(state: RootState): WirelessConnection | null {
  return getWirelessConnections(state)?.find(connection => connection.state === 'activated') ?? null;
}

/** What the camera has saved of the network chosen for it: it needs no password then. */
export function tryGetTargetWifiConnection(state: RootState): WirelessConnection | null {
  const target = AppConnectivitySelectors.selectedNetwork(state);
  return getWirelessConnections(state)?.find(({ ssid }) => ssid === target?.ssid) ?? null;
}

/** Empty when the camera says that it is on no network. */
export function getWifiSsid(state: RootState): string | null {
  return getDetailedCameraStatus(state)?.wifiSsid ?? getCurrentWifiConnection(state)?.ssid ?? null;
}

export function getIsWifiConnected(state: RootState): boolean {
  return getCurrentWifiConnection(state) !== null || Boolean(getWifiSsid(state));
}
