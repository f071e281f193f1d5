import { BaseStrategy } from '@/app/services/device/BaseStrategy';
import type { CameraList } from '@/app/state/records/CameraListEntry';

/** Reads the camera heads, which only the camera itself lists. */
export abstract class CameraListStrategy extends BaseStrategy {
  protected readonly traceLabel = 'camera-list';

  abstract override get(installationId: string): Promise<CameraList | null>;
}
