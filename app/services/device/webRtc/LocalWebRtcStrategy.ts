/*
 * Sends no request on a local connection: each call leaves a trace, then answers `null` for
 * credentials or `false` for the session.
 */
import { HTTPMethod } from '@/app/services/api/HTTPMethod';
import { WebRtcStrategy } from './WebRtcStrategy';

export class LocalWebRtcStrategy extends WebRtcStrategy {
  protected readonly traceLabel = 'webrtc';

  async getViewerCredentials() {
    this.trace(HTTPMethod.GET, 'N/A');
    return null;
  }

  async startSession() {
    this.trace(HTTPMethod.PUT, 'N/A');
    return false;
  }

  async stopSession() {
    this.trace(HTTPMethod.PUT, 'N/A');
    return false;
  }
}
