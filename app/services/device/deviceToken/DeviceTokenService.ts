/*
 * Picks the camera or the cloud by the app's state and asks it for the token. The camera's side
 * gives a string, empty if the header was missing, and the cloud's side gives null.
 */
import { BaseServiceWithStrategy } from '@/app/services/device/BaseServiceWithStrategy';
import type { RootState } from '@/app/state/RootState';
import { CloudDeviceTokenStrategy } from './CloudDeviceTokenStrategy';
import type { DeviceTokenStrategy } from './DeviceTokenStrategy';
import { LocalDeviceTokenStrategy } from './LocalDeviceTokenStrategy';

export class DeviceTokenService extends BaseServiceWithStrategy<DeviceTokenStrategy> {
  constructor() {
    super('device-token', LocalDeviceTokenStrategy, CloudDeviceTokenStrategy);
  }

  async get(state: RootState, installationId: string) {
    return this.strategy(state).get(installationId);
  }
}
