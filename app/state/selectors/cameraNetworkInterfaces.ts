import type { RootState } from '@/app/state/RootState';
import type { NetworkInterfaceInformation } from '@/app/state/records/DeviceStatus';
import { CELLULAR_NETWORK_INTERFACE_NAME } from '@/app/state/tables/constants';
import { getDetailedCameraStatus } from './cameraStatus';
import { createDeepEqualSelector } from './createDeepEqualSelector';
import { getCurrentInstallation, getCurrentInstallationId } from './currentInstallation';

const ethernet = /^eth/;
const wifi = /^(wlan|mlan)/;

export function getNetworkInterfaceInformation(
  state: RootState,
): readonly NetworkInterfaceInformation[] | null {
  return getDetailedCameraStatus(state)?.networkInterfacesInformation ?? null;
}

/** Whether the camera can join a Wi-Fi network: one interface is taken by the Wi-Fi that it offers itself. */
export function deviceHasWifiInterface(state: RootState): boolean {
  const names = findInterfaces(state, wifi).map(({ networkInterfaceName }) => networkInterfaceName);
  return new Set(names).size >= 2;
}

/** The address by which the camera's own network knows it; null while it is on no cable. */
export function getActiveEthernetMACAddress(state: RootState): string | null {
  return getActiveMACAddress(state, ethernet);
}

/** The address to allow on a network before the camera is plugged in. */
export function getToWhitelistEthernetMACAddress(state: RootState): string | null {
  return getFirstMACAddress(findInterfaces(state, ethernet));
}

/** The camera's address on the cable's network. */
export function getEthernetIpAddress(state: RootState): string | null {
  const { networkInterfacesInformation } = getCurrentInstallation(state)?.latestStatus?.detailedStatus ?? {};
  const wired = networkInterfacesInformation?.find(
    ({ networkInterfaceName, ipAddress }) => ethernet.test(networkInterfaceName) && ipAddress,
  );
  return wired?.ipAddress ?? null;
}

export function getActiveWirelessMACAddress(state: RootState): string | null {
  return getActiveMACAddress(state, wifi);
}

export function getToWhitelistWirelessMACAddress(state: RootState): string | null {
  return getFirstMACAddress(findInterfaces(state, wifi));
}

/** The one in use, or else the one to allow on a network. */
export function getEthernetMACAddress(state: RootState): string | null {
  if (isStatusOfOtherCamera(state)) return null;
  return getActiveEthernetMACAddress(state) ?? getToWhitelistEthernetMACAddress(state);
}

export function getWirelessMACAddress(state: RootState): string | null {
  if (isStatusOfOtherCamera(state)) return null;
  return getActiveWirelessMACAddress(state) ?? getToWhitelistWirelessMACAddress(state);
}

/** Whether the camera's connection runs over the interface with this address. */
export function isMACAddressCurrentConnection(state: RootState, macAddress: string | null): boolean {
  const current = getActiveMACAddress(state, /^(wlan|mlan|eth)/);
  return current !== null && current === macAddress;
}

/** Null when the camera doesn't tell its interfaces. */
export const getCellularNetworkInterfaces = createDeepEqualSelector(
  state => [getNetworkInterfaceInformation(state)],
  (interfaces): readonly NetworkInterfaceInformation[] | null => interfaces?.filter(isCellular) ?? null,
);

export function isDeviceCellularCapable(state: RootState): boolean {
  return Boolean(getCellularNetworkInterfaces(state)?.length);
}

export function isCellularNetworkInterfaceConnected(state: RootState): boolean {
  return Boolean(getCellularNetworkInterfaces(state)?.some(({ ipAddress }) => ipAddress));
}

/** Until the current camera has told its status, that of the one before it is still there. */
function isStatusOfOtherCamera(state: RootState): boolean {
  const { installationId } = state.cameraStatus;
  return Boolean(installationId) && installationId !== getCurrentInstallationId(state);
}

function isCellular({ networkInterfaceName }: NetworkInterfaceInformation): boolean {
  return networkInterfaceName === CELLULAR_NETWORK_INTERFACE_NAME;
}

function getActiveMACAddress(state: RootState, kind: RegExp): string | null {
  const address = getCurrentInstallation(state)?.latestStatus?.detailedStatus?.privateIpAddress;
  // An interface that is down has no address either.
  if (!address) return null;
  return getFirstMACAddress(findInterfaces(state, kind).filter(({ ipAddress }) => ipAddress === address));
}

function getFirstMACAddress(interfaces: readonly NetworkInterfaceInformation[]): string | null {
  return interfaces.find(({ macAddress }) => macAddress)?.macAddress ?? null;
}

function findInterfaces(state: RootState, kind: RegExp): readonly NetworkInterfaceInformation[] {
  const interfaces = getNetworkInterfaceInformation(state) ?? [];
  return interfaces.filter(({ networkInterfaceName }) => kind.test(networkInterfaceName));
}
