import type { PointMappingsBySensor } from '@/app/state/records/KivoPointMapping';
import type { FieldDimensions } from '@/app/state/records/PitchSize';
import type { SyncedScreenshot } from '@/app/state/records/SyncedScreenshot';

export type CalibrationState = {
  /**
   * By installation id. A date comes back from the saved state as its ISO 8601 text. What an older version of
   * the app has saved may lack the whole map.
   */
  lastCalibrated?: Record<string, Date | string>;
  /** Found by the camera. */
  lineDetectionPoints: PointMappingsBySensor;
  /** Placed by the user. */
  plottedPoints: PointMappingsBySensor;
  fieldDimensions: FieldDimensions;
  syncedScreenshots?: SyncedScreenshot[] | null;
};
