/*
 * Turns the calibration state into the configuration for a camera with two sensors. Each sensor's
 * plotted points are joined with the detected ones that a user can't plot, and every point is
 * paired with its place on the field in metres. The field's centre is the origin, x runs along its
 * length and y along its width, so the field's size decides both the world points and where the
 * camera is taken to stand.
 */
import type {
  CalibrationCamera,
  CalibrationConfig,
  ImageTexturePointMapping,
} from '@/app/state/records/CalibrationConfig';
import type { KivoPointMapping } from '@/app/state/records/KivoPointMapping';
import type { FieldDimensions } from '@/app/state/records/PitchSize';
import { type CameraSensor, getOrderedSensorPosition, PositionType } from '@/app/state/records/PositionType';
import { Sport } from '@/app/state/records/Sport';
import type { CalibrationState } from '@/app/state/slices/calibration';
import {
  DEFAULT_FOCAL_LENGTH,
  DEFAULT_POINT_WEIGHTS,
  DEFAULT_POSITION_DISTANCE_FROM_SIDELINE_METERS,
  DEFAULT_POSITION_HEIGHT_METERS,
  DEFAULT_POSITION_LEFT_SENSOR_METERS,
  DEFAULT_POSITION_RIGHT_SENSOR_METERS,
  DEFAULT_TILT_SHIFT,
  DEFAULT_UP_VECTOR,
  UNPLOTTABLE_POINT_WEIGHTS,
  UNPLOTTABLE_POINTS,
  WORLD_POINT_REAL_WORLD_MAPPINGS,
} from '@/app/state/tables/constants';

type Calibration = Pick<CalibrationState, 'plottedPoints' | 'lineDetectionPoints' | 'fieldDimensions'>;

/** What a portable camera needs to find the field in its images. */
export function getCalibrationConfig(calibration: Calibration): CalibrationConfig {
  // These are full lengths, whereas the configuration wants halves: 105 by 68 becomes 52.5 and 34.
  const { lengthInMeters, widthInMeters } = calibration.fieldDimensions;
  return {
    cameras: [
      toCamera(calibration, PositionType.Left2Sensor, DEFAULT_POSITION_LEFT_SENSOR_METERS),
      toCamera(calibration, PositionType.Right2Sensor, DEFAULT_POSITION_RIGHT_SENSOR_METERS),
    ],
    sportInfo: {
      metricFieldHalfDimensions: [lengthInMeters / 2, widthInMeters / 2],
      type: Sport.Soccer,
    },
  };
}

function toCamera(
  { plottedPoints, lineDetectionPoints, fieldDimensions }: Calibration,
  sensor: CameraSensor,
  positionInMeters: number,
): CalibrationCamera {
  // The user has checked the detected corners: only the plotted ones count.
  const detectedOnly = lineDetectionPoints[sensor].filter(isUnplottable);
  // Negative because the camera stands beyond the bottom sideline, where y is below zero. A width
  // of 68 with 5 metres of distance gives -39.
  const distance = -fieldDimensions.widthInMeters / 2 - DEFAULT_POSITION_DISTANCE_FROM_SIDELINE_METERS;
  // Spreading into a new array keeps the state's own list unchanged. Plotted points come first,
  // and a sensor without points gets an empty list.
  return {
    name: `image${getOrderedSensorPosition(sensor)}`,
    imageTexturePointMappings: [...plottedPoints[sensor], ...detectedOnly].map(mapping =>
      toTexturePointMapping(mapping, fieldDimensions),
    ),
    focalLength: DEFAULT_FOCAL_LENGTH,
    tiltShift: DEFAULT_TILT_SHIFT,
    upVector: DEFAULT_UP_VECTOR,
    positionVector: [positionInMeters, distance, DEFAULT_POSITION_HEIGHT_METERS],
  };
}

function toTexturePointMapping(
  mapping: KivoPointMapping,
  { lengthInMeters, widthInMeters }: FieldDimensions,
): ImageTexturePointMapping {
  const { pointType, point } = mapping;
  const worldPoint = WORLD_POINT_REAL_WORLD_MAPPINGS[pointType];
  // One landmark missing from the table stops the whole configuration, rather than being left out
  // silently.
  if (!worldPoint) throw new Error(`Unsupported point type: ${JSON.stringify(pointType)}`);
  // The table holds places as fractions of half the field, so x = 1 on a length of 105 becomes
  // 52.5. Image points pass through unscaled.
  return {
    imagePoint: [point.x, point.y],
    weights: isUnplottable(mapping) ? UNPLOTTABLE_POINT_WEIGHTS : DEFAULT_POINT_WEIGHTS,
    worldPoint: [(worldPoint.x * lengthInMeters) / 2, (worldPoint.y * widthInMeters) / 2],
  };
}

/**
 * Decides two things that must agree: which detected points are let in, and which points get the
 * other weights.
 */
function isUnplottable({ pointType }: KivoPointMapping): boolean {
  return UNPLOTTABLE_POINTS.includes(pointType);
}
