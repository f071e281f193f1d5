/*
 * Gets a camera's status from the cloud, which answers with a list, and hands on its first entry
 * marked as having come through the cloud. Without a list, or with an empty one, the result is
 * null; unlike the local strategy, this one doesn't throw the error of an unsuccessful result.
 */
import { Route } from '@/app/services/device/Route';
import { ConnectionFlow } from '@/app/state/records/ConnectionFlow';
import type { DeviceStatus } from '@/app/state/records/DeviceStatus';
import { DeviceStatusStrategy } from './DeviceStatusStrategy';

const statusRoute = new Route(':baseUrl/harvo/installations/:installationId/status');

export class CloudDeviceStatusStrategy extends DeviceStatusStrategy {
  override readonly authorizationRequired = true;

  async get(installationId: string) {
    const url = statusRoute.build({ baseUrl: this.baseUrl, installationId });
    const result = await this.sendGetRequest<DeviceStatus[]>(url);
    this.logResponseError('device-status.cloud.get', result);
    const latest = Array.isArray(result.data) ? result.data[0] : undefined;
    return latest ? { ...latest, connectionFlow: ConnectionFlow.Cloud } : null;
  }
}
