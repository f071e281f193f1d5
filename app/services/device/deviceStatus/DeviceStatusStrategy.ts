import { BaseStrategy } from '@/app/services/device/BaseStrategy';
import type { DeviceStatus } from '@/app/state/records/DeviceStatus';

export type DeviceStatusParameters = {
  /** Asks the camera for a fresh report. The cloud has only what the camera last sent. */
  refresh?: boolean;
};

export abstract class DeviceStatusStrategy extends BaseStrategy {
  protected readonly traceLabel = 'device-status';

  abstract override get(
    installationId: string,
    parameters?: DeviceStatusParameters,
  ): Promise<DeviceStatus | null>;
}
