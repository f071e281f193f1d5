import { BaseStrategy } from '@/app/services/device/BaseStrategy';
import type { NetworkDto } from '@/app/state/records/NetworkDto';

export enum ConnectDeviceToNetworkResponseStatus {
  Unknown = 0,
  /** The camera may have joined: changing networks can cut the phone off before the answer arrives. */
  TimedOut = 1,
  Failed = 2,
  InvalidPassword = 3,
  Success = 4,
}

export enum CheckConnectionErrorResponseStatus {
  /** No failure was found. */
  Unknown = 0,
  Failed = 1,
  InvalidPassword = 2,
}

/** Puts a camera on a Wi-Fi network. Only the camera itself can do that. */
export abstract class DeviceNetworkingStrategy extends BaseStrategy {
  protected readonly traceLabel = 'device-networking';

  /** An open network has no password. */
  abstract connectDeviceToNetwork(
    installationId: string | null,
    ssid: string,
    password?: string | null,
  ): Promise<ConnectDeviceToNetworkResponseStatus>;

  /** Whether the camera has forgotten the network. */
  abstract disconnectDeviceFromNetwork(ssid: string): Promise<boolean>;

  /** In the camera's order, without those that hide their name. */
  abstract getAvailableNetworks(): Promise<NetworkDto[] | null>;

  /** Tells why the camera is not on a network that it was asked to join. */
  abstract checkConnectionStatus(ssid: string): Promise<CheckConnectionErrorResponseStatus>;
}
