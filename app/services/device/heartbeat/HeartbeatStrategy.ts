/*
 * The contract for reading a camera's latest heartbeat, where null means that none could be had.
 */
import { BaseStrategy } from '@/app/services/device/BaseStrategy';
import type { Heartbeat } from '@/app/state/records/Heartbeat';

export abstract class HeartbeatStrategy extends BaseStrategy {
  protected readonly traceLabel = 'heartbeat';

  abstract getLatest(installationId: string): Promise<Heartbeat | null>;
}
