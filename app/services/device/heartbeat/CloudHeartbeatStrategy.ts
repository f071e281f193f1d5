/*
 * Asks the cloud for a camera's latest heartbeat and stamps it with the time of the check. Callers
 * can tell three outcomes apart: a heartbeat, a refusal with status 403 or 404, and null when no
 * usable answer came.
 */
import { isUnreadable } from '@/app/services/api/errorTypes';
import { Route } from '@/app/services/device/Route';
import type { Heartbeat } from '@/app/state/records/Heartbeat';
import { HTTP_ERROR_FORBIDDEN, HTTP_ERROR_NOT_FOUND } from '@/app/state/tables/constants';
import { HeartbeatStrategy } from './HeartbeatStrategy';

const latestRoute = new Route(':baseUrl/harvo/installations/:installationId/heartbeats/latest');
const refusals: readonly (number | undefined)[] = [HTTP_ERROR_FORBIDDEN, HTTP_ERROR_NOT_FOUND];

export class CloudHeartbeatStrategy extends HeartbeatStrategy {
  override readonly authorizationRequired = true;

  async getLatest(installationId: string) {
    const url = latestRoute.build({ baseUrl: this.baseUrl, installationId });
    try {
      const result = await this.sendGetRequest<Heartbeat>(url);
      this.logResponseError('heartbeat.cloud.getLatest', result);
      const lastChecked = new Date().toISOString();
      // A refusal is an answer too, so it must be recognised before the data is looked at;
      // otherwise it could end as null, like a missing connection.
      if (refusals.includes(result.response?.status)) return { isRefused: true, lastChecked };
      return result.data ? { ...result.data, lastChecked } : null;
    } catch (error) {
      // Whatever has answered, it was not the cloud: that is no internet.
      if (isUnreadable(error)) return null;
      throw error;
    }
  }
}
