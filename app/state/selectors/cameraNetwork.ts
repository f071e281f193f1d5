/*
 * Sums up the camera's detailed status as one connectivity value and also hands out the network
 * fields behind it. The ping result comes first, then the default interface, and last the software
 * version for Wi-Fi or a feature flag for cellular.
 */
import type { RootState } from '@/app/state/RootState';
import { CurrentDeviceNetworkConnectivity } from '@/app/state/records/CurrentDeviceNetworkConnectivity';
import { NetworkInterfaceType } from '@/app/state/records/DeviceStatus';
import { FeatureFlags } from '@/app/state/records/InstallationRecord';
import { isDeviceOnNonCellularNetwork } from '@/app/state/rules/deviceHealth';
import { getCamOSVersionSupportsKivoWifi } from './cameraSoftware';
import { getDetailedCameraStatus } from './cameraStatus';
import { checkFeatureFlag } from './currentInstallation';

/** How the camera that the phone works with reaches the cloud. */
export function getCurrentDeviceNetworkConnectivity(state: RootState): CurrentDeviceNetworkConnectivity {
  // False, null and undefined all end here, so a camera without a status has no connection,
  // whatever its interface.
  if (!getCanPingOstrel(state)) return CurrentDeviceNetworkConnectivity.NoConnection;
  switch (getDefaultNetworkInterface(state)) {
    case NetworkInterfaceType.Ethernet:
      return CurrentDeviceNetworkConnectivity.Ethernet;
    case NetworkInterfaceType.Wireless:
      // A successful ping isn't enough on Wi-Fi: software without support for it still yields
      // NoConnection.
      return getCamOSVersionSupportsKivoWifi(state)
        ? CurrentDeviceNetworkConnectivity.Wireless
        : CurrentDeviceNetworkConnectivity.NoConnection;
    case NetworkInterfaceType.Sim:
      // Without the flag the camera still counts as connected, but as FreeCellular.
      return hasPaidForCellularAccess(state)
        ? CurrentDeviceNetworkConnectivity.PaidCellular
        : CurrentDeviceNetworkConnectivity.FreeCellular;
    default:
      // Unknown lands here, so a ping that succeeds over an unreported interface doesn't count as
      // a connection.
      return CurrentDeviceNetworkConnectivity.NoConnection;
  }
}

/**
 * Null and undefined are passed on, so callers can tell a missing answer from a failed ping.
 */
export function getCanPingOstrel(state: RootState): boolean | null | undefined {
  return getDetailedCameraStatus(state)?.canPingOstrel;
}

export function getDefaultNetworkInterface(state: RootState): NetworkInterfaceType {
  return getDetailedCameraStatus(state)?.defaultNetworkInterface ?? NetworkInterfaceType.Unknown;
}

export function getIsEthernetConnected(state: RootState): boolean | null | undefined {
  return getDetailedCameraStatus(state)?.isEthernetConnected;
}

export function getIsCameraConnectedToNonCellularNetwork(state: RootState): boolean {
  return isDeviceOnNonCellularNetwork(getDetailedCameraStatus(state));
}

export function hasPaidForCellularAccess(state: RootState): boolean {
  return checkFeatureFlag(state, FeatureFlags.AllowFullCellularAccess);
}
