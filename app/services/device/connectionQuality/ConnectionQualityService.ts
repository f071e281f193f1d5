/*
 * Offers the network tests to the app and leaves each call to the strategy for the given state.
 * With the camera's strategy nothing is sent, and the answers are null or an empty list.
 */
import { BaseServiceWithStrategy } from '@/app/services/device/BaseServiceWithStrategy';
import type { RootState } from '@/app/state/RootState';
import { CloudConnectionQualityStrategy } from './CloudConnectionQualityStrategy';
import type { ConnectionQualityStrategy } from './ConnectionQualityStrategy';
import { LocalConnectionQualityStrategy } from './LocalConnectionQualityStrategy';

export class ConnectionQualityService extends BaseServiceWithStrategy<ConnectionQualityStrategy> {
  constructor() {
    super('connection-quality', LocalConnectionQualityStrategy, CloudConnectionQualityStrategy);
  }

  async getLatestTestResult(state: RootState, installationId: string) {
    return this.strategy(state).getLatestTestResult(installationId);
  }

  async getTestResult(state: RootState, installationId: string, networkTestId: string) {
    return this.strategy(state).getTestResult(installationId, networkTestId);
  }

  /**
   * An empty list has three sources: no tests so far, a failed request to the cloud, or a state
   * that leads to the camera.
   */
  async getTests(state: RootState, installationId: string, count: number) {
    return this.strategy(state).getTests(installationId, count);
  }

  async startTest(state: RootState, installationId: string, body: object) {
    return this.strategy(state).startTest(installationId, body);
  }
}
