import { BaseServiceWithStrategy } from '@/app/services/device/BaseServiceWithStrategy';
import type { RootState } from '@/app/state/RootState';
import { CloudHeartbeatStrategy } from './CloudHeartbeatStrategy';
import type { HeartbeatStrategy } from './HeartbeatStrategy';

/** Reads a camera's latest sign of life, which decides how the app reaches a portable camera. */
export class HeartbeatService extends BaseServiceWithStrategy<HeartbeatStrategy> {
  constructor() {
    // Only the cloud knows whether a camera reaches it, so it is asked on the camera's own Wi-Fi as well.
    super('heartbeat', CloudHeartbeatStrategy, CloudHeartbeatStrategy);
  }

  async getLatest(state: RootState, installationId: string) {
    return this.strategy(state).getLatest(installationId);
  }
}
