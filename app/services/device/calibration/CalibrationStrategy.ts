import { BaseStrategy } from '@/app/services/device/BaseStrategy';
import type { CalibrationConfig } from '@/app/state/records/CalibrationConfig';
import type { PointDetection } from '@/app/state/records/PointDetection';

/** Finds the lines of the field on a portable camera's pictures, and calibrates the camera with them. */
export abstract class CalibrationStrategy extends BaseStrategy {
  protected readonly traceLabel = 'calibration';

  /** The camera itself knows only its latest detection, and gives that one for every id. */
  abstract getPointDetection(
    installationId: string,
    pointDetectionId: string | null | undefined,
  ): Promise<PointDetection | null>;

  /** Whether the calibration was accepted. Its progress is in the camera's status. */
  abstract startKivoCalibration(installationId: string, config: CalibrationConfig): Promise<boolean>;

  /**
   * Null when it could not be started. On the camera, `returnPoints` waits for a finished detection. Otherwise
   * `getPointDetection` tells how it goes on.
   */
  abstract startPointDetection(
    installationId: string,
    quality: number,
    returnPoints: boolean,
  ): Promise<PointDetection | null>;
}
