/*
 * Passes each call for the live view on to the local or the cloud strategy. The strategy is looked
 * up anew from the state at every call, so nothing here remembers how an earlier call went out.
 */
import { BaseServiceWithStrategy } from '@/app/services/device/BaseServiceWithStrategy';
import type { RootState } from '@/app/state/RootState';
import { CloudWebRtcStrategy } from './CloudWebRtcStrategy';
import { LocalWebRtcStrategy } from './LocalWebRtcStrategy';
import type { WebRtcStrategy } from './WebRtcStrategy';

export class WebRtcService extends BaseServiceWithStrategy<WebRtcStrategy> {
  constructor() {
    // The local class goes before the cloud class.
    super('calibration', LocalWebRtcStrategy, CloudWebRtcStrategy);
  }

  async getViewerCredentials(state: RootState, installationId: string) {
    return this.strategy(state, installationId).getViewerCredentials(installationId);
  }

  async startSession(state: RootState, installationId: string) {
    return this.strategy(state, installationId).startSession(installationId);
  }

  async stopSession(state: RootState, installationId: string) {
    return this.strategy(state, installationId).stopSession(installationId);
  }
}
