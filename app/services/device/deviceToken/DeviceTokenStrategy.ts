import { BaseStrategy } from '@/app/services/device/BaseStrategy';

/** Reads the token with which a camera identifies itself in the cloud. Only the camera itself tells it. */
export abstract class DeviceTokenStrategy extends BaseStrategy {
  protected readonly traceLabel = 'device-token';

  /** Empty when the camera sent none. */
  abstract override get(installationId: string): Promise<string | null>;
}
