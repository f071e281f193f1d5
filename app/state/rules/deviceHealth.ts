import { type DetailedStatus, NetworkInterfaceType } from '@/app/state/records/DeviceStatus';

type MaybeStatus = DetailedStatus | null | undefined;

/** Whether the camera reaches everything that it needs. */
export function isDeviceHealthy(status: MaybeStatus): boolean {
  return Boolean(
    canDeviceDownloadUpdates(status) &&
      status?.canAccessS3Uploads &&
      status.canAuthenticateWithOstrel &&
      status.canPerformUpload &&
      status.canPingIoT &&
      status.isIoTConnected,
  );
}

export function canDeviceDownloadUpdates(status: MaybeStatus): boolean {
  return Boolean(
    status?.canAccessS3Updates && status.canPingDebianRepos && status.canPingOstrel && status.canPingS3,
  );
}

/** Whether the camera is on a cable or on Wi-Fi. */
export function isDeviceOnNonCellularNetwork(status: MaybeStatus): boolean {
  const network = status?.defaultNetworkInterface;
  return network === NetworkInterfaceType.Ethernet || network === NetworkInterfaceType.Wireless;
}
