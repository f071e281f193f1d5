/*
 * Passes a status request to the strategy that fits the app's state. The constructor gives the
 * base class the local strategy first and the cloud strategy second, and that order decides which
 * of them is asked.
 */
import { BaseServiceWithStrategy } from '@/app/services/device/BaseServiceWithStrategy';
import type { RootState } from '@/app/state/RootState';
import { CloudDeviceStatusStrategy } from './CloudDeviceStatusStrategy';
import type { DeviceStatusParameters, DeviceStatusStrategy } from './DeviceStatusStrategy';
import { LocalDeviceStatusStrategy } from './LocalDeviceStatusStrategy';

export class DeviceStatusService extends BaseServiceWithStrategy<DeviceStatusStrategy> {
  constructor() {
    super('device-status', LocalDeviceStatusStrategy, CloudDeviceStatusStrategy);
  }

  async get(state: RootState, installationId: string, parameters?: DeviceStatusParameters) {
    return this.strategy(state).get(installationId, parameters);
  }
}
