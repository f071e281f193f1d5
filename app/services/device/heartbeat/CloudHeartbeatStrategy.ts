import { Route } from '@/app/services/device/Route';
import type { Heartbeat } from '@/app/state/records/Heartbeat';
import { HeartbeatStrategy } from './HeartbeatStrategy';

const latestRoute = new Route(':baseUrl/harvo/installations/:installationId/heartbeats/latest');

export class CloudHeartbeatStrategy extends HeartbeatStrategy {
  override readonly authorizationRequired = true;

  async getLatest(installationId: string) {
    const url = latestRoute.build({ baseUrl: this.baseUrl, installationId });
    const result = await this.sendGetRequest<Heartbeat>(url);
    this.logResponseError('heartbeat.cloud.getLatest', result);
    return result.data ? { ...result.data, lastChecked: new Date().toISOString() } : null;
  }
}
