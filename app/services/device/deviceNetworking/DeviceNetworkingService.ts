/*
 * Lets the app put a camera on a Wi-Fi network, take it off again and look for networks. The calls
 * go to the strategy for the given state, and the camera's own strategy is the one that does the
 * work.
 */
import { BaseServiceWithStrategy } from '@/app/services/device/BaseServiceWithStrategy';
import type { RootState } from '@/app/state/RootState';
import { CloudDeviceNetworkingStrategy } from './CloudDeviceNetworkingStrategy';
import type { DeviceNetworkingStrategy } from './DeviceNetworkingStrategy';
import { LocalDeviceNetworkingStrategy } from './LocalDeviceNetworkingStrategy';

export class DeviceNetworkingService extends BaseServiceWithStrategy<DeviceNetworkingStrategy> {
  constructor() {
    super('device-networking', LocalDeviceNetworkingStrategy, CloudDeviceNetworkingStrategy);
  }

  /**
   * `installationId` may be null here. The local strategy then gives Failed without a request,
   * since the id is needed to encrypt the password.
   */
  async connectDeviceToNetwork(
    state: RootState,
    installationId: string | null,
    ssid: string,
    password?: string | null,
  ) {
    return this.strategy(state).connectDeviceToNetwork(installationId, ssid, password);
  }

  async disconnectDeviceFromNetwork(state: RootState, ssid: string) {
    return this.strategy(state).disconnectDeviceFromNetwork(ssid);
  }

  async getAvailableNetworks(state: RootState) {
    return this.strategy(state).getAvailableNetworks();
  }

  async checkConnectionStatus(state: RootState, ssid: string) {
    return this.strategy(state).checkConnectionStatus(ssid);
  }
}
