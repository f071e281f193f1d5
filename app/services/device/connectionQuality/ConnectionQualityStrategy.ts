import { BaseStrategy } from '@/app/services/device/BaseStrategy';
import type { NetworkTest } from '@/app/state/records/NetworkTest';

/** Tests how well a camera's network reaches the cloud. The tests exist only there. */
export abstract class ConnectionQualityStrategy extends BaseStrategy {
  protected readonly traceLabel = 'connection-quality';

  abstract getLatestTestResult(installationId: string): Promise<NetworkTest | null>;
  abstract getTestResult(installationId: string, networkTestId: string): Promise<NetworkTest | null>;
  abstract getTests(installationId: string, count: number): Promise<NetworkTest[]>;
  abstract startTest(installationId: string, body: object): Promise<NetworkTest | null>;
}
