import type { BatteryStatus } from './BatteryStatus';
import type { CalibrationStatus } from './CalibrationStatus';
import type { CameraOsUpdate } from './CameraOsUpdate';
import type { ConnectionFlow } from './ConnectionFlow';
import type { DetailedVersion } from './DetailedVersion';
import type { StatusCode } from './StatusCode';

/** What was known of a camera at one moment. */
export type DeviceStatus = {
  installationId: string;
  installationStatusHistoryId?: string | null;
  /** ISO 8601; a status read from the camera itself carries the phone's time of receipt. */
  createdAt: string;
  /** How the app came by this status; entries of the status history don't say. */
  connectionFlow?: ConnectionFlow | null;
  basicStatus?: BasicStatus | null;
  detailedStatus?: DetailedStatus | null;
  /** By code number. Empty when the status was read from the camera itself. */
  statusCodes?: Record<string, StatusCode> | null;
};

/** The camera's own report. Which fields it fills depends on its model and software. */
export type DetailedStatus = {
  version?: string | null;
  /** The app's reading of `version`; null when it isn't a version. */
  detailedVersion?: DetailedVersion | null;
  lastCameraOsUpdate?: CameraOsUpdate | null;
  isRecording?: boolean | null;
  portableCalibrationStatus?: CalibrationStatus | null;
  battery?: BatteryStatus | null;
  diskCapacityGb?: number | null;
  diskUsedGb?: number | null;

  canAccessS3Updates?: boolean | null;
  canAccessS3Uploads?: boolean | null;
  canAuthenticateWithOstrel?: boolean | null;
  canPerformUpload?: boolean | null;
  canPingDebianRepos?: boolean | null;
  canPingIoT?: boolean | null;
  /** The camera reaches the maker's cloud. */
  canPingOstrel?: boolean | null;
  canPingS3?: boolean | null;
  isIoTConnected?: boolean | null;

  defaultNetworkInterface?: NetworkInterfaceType | null;
  networkInterfacesInformation?: NetworkInterfaceInformation[] | null;
  isEthernetConnected?: boolean | null;
  wifiSsid?: string | null;
  /** The Wi-Fi networks saved on the camera. */
  wirelessConnections?: WirelessConnection[] | null;
  /** The camera's address on the internet. */
  ipAddress?: string | null;
  /** The camera's address on its own network. */
  privateIpAddress?: string | null;
};

export type NetworkInterfaceInformation = {
  /** Begins with "eth" for cable, "wlan" or "mlan" for Wi-Fi; "wwan0" is the cellular modem. */
  networkInterfaceName: string;
  ipAddress?: string | null;
  macAddress?: string | null;
};

export type WirelessConnection = {
  ssid: string;
  /** "activated" marks the network in use. */
  state?: string | null;
};

export enum BasicStatus {
  Unknown = 0,
  Green = 1,
  Yellow = 2,
  Red = 3,
}

export enum NetworkInterfaceType {
  Unknown = 0,
  Ethernet = 1,
  Wireless = 2,
  Sim = 3,
}
