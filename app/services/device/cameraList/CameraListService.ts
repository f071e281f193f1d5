/*
 * Reads the list of camera heads through the strategy that fits the given state. The camera's
 * strategy sends a request, while the cloud's gives null, so callers must expect null without any
 * failure.
 */
import { BaseServiceWithStrategy } from '@/app/services/device/BaseServiceWithStrategy';
import type { RootState } from '@/app/state/RootState';
import type { CameraListStrategy } from './CameraListStrategy';
import { CloudCameraListStrategy } from './CloudCameraListStrategy';
import { LocalCameraListStrategy } from './LocalCameraListStrategy';

export class CameraListService extends BaseServiceWithStrategy<CameraListStrategy> {
  constructor() {
    super('camera-list', LocalCameraListStrategy, CloudCameraListStrategy);
  }

  async get(state: RootState, installationId: string) {
    return this.strategy(state).get(installationId);
  }
}
