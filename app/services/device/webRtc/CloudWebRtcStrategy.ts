/*
 * Asks the cloud for viewer credentials and tells it to start or stop a camera's preview session.
 * Each method builds its address from a route, sends one request and logs a failed reply. Failed
 * replies come back as plain values, `null` or `false`, so callers have to look at the result.
 */
import { logError } from '@/app/logging/logging';
import type { OneOrMany } from '@/app/services/device/oneOrMany';
import { Route } from '@/app/services/device/Route';
import type { WebRtcViewerCredentials } from '@/app/state/records/WebRtcViewerCredentials';
import { WebRtcStrategy } from './WebRtcStrategy';

const routes = {
  getWebRtcViewerCredentials: new Route(':baseUrl/harvo/webrtc/viewer/get-credentials/:installationId'),
  startWebRtcSession: new Route(':baseUrl/harvo/webrtc/session/calibration-preview/start/:installationId'),
  stopWebRtcSession: new Route(':baseUrl/harvo/webrtc/session/calibration-preview/stop/:installationId'),
};

export class CloudWebRtcStrategy extends WebRtcStrategy {
  override readonly authorizationRequired = true;
  protected readonly traceLabel = 'calibration';

  async getViewerCredentials(installationId: string) {
    const url = this.address(routes.getWebRtcViewerCredentials, installationId);
    const result = await this.sendGetRequest<OneOrMany<WebRtcViewerCredentials>>(url);
    this.logResponseError('webrtc.cloud.getViewerCredentials', result);
    // The reply type allows one item or a list. A list is logged and counts as no credentials,
    // rather than taking its first entry.
    if (Array.isArray(result.data)) {
      logError('The reply is a list', 'webrtc.cloud.getViewerCredentials | unexpected data format');
      return null;
    }
    // Missing data becomes `null`, so callers have one empty value to check.
    return result.data ?? null;
  }

  async startSession(installationId: string) {
    const url = this.address(routes.startWebRtcSession, installationId);
    const result = await this.sendPutRequest(url, undefined, { unpack: false });
    this.logResponseError('webrtc.cloud.startSession', result);
    return result.success;
  }

  async stopSession(installationId: string) {
    const url = this.address(routes.stopWebRtcSession, installationId);
    const result = await this.sendPutRequest(url, undefined, { unpack: false });
    this.logResponseError('webrtc.cloud.stopSession', result);
    return result.success;
  }

  private address(route: Route, installationId: string) {
    // The callers are async, so this reaches theirs as a rejected promise, not as `false` or
    // `null`.
    if (!this.baseUrl) throw new Error('No base URL provided');
    return route.build({ baseUrl: this.baseUrl, installationId });
  }
}
