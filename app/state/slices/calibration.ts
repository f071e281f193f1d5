/*
 * Stores what calibrating a camera needs and yields: points per sensor, the field's size,
 * screenshots and the date of the last calibration by installation. Points found by the camera and
 * points placed by the user are kept apart, so either can change without the other. Updates copy
 * the nested maps instead of writing into them.
 */
import type { AppAction } from '@/app/state/actions';
import {
  CALIBRATION_CLEAR_LINE_DETECTION_POINTS,
  CALIBRATION_CLEAR_SYNCED_SCREENSHOTS,
  CALIBRATION_SET_FIELD_DIMENSIONS,
  CALIBRATION_SET_LAST_CALIBRATED,
  CALIBRATION_SET_LINE_DETECTION_POINTS,
  CALIBRATION_SET_SENSOR_IMAGE_POINTS,
  CALIBRATION_SET_SYNCED_SCREENSHOTS,
} from '@/app/state/actionTypes';
import { changeFields } from '@/app/state/changeFields';
import type { PointMappingsBySensor } from '@/app/state/records/KivoPointMapping';
import type { FieldDimensions } from '@/app/state/records/PitchSize';
import { PitchSize } from '@/app/state/records/PitchSize';
import { PositionType } from '@/app/state/records/PositionType';
import type { SyncedScreenshot } from '@/app/state/records/SyncedScreenshot';
import { FIELD_DIMENSIONS } from '@/app/state/tables/constants';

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
  /**
   * Undefined until first set, and null once cleared.
   */
  syncedScreenshots?: SyncedScreenshot[] | null;
};

/**
 * One object shared by both initial point fields and by the clearing of detected points, so it
 * must never be written into.
 */
const noPoints: PointMappingsBySensor = {
  [PositionType.Left2Sensor]: [],
  [PositionType.Right2Sensor]: [],
};

const initialState: CalibrationState = {
  lastCalibrated: {},
  lineDetectionPoints: noPoints,
  plottedPoints: noPoints,
  fieldDimensions: FIELD_DIMENSIONS[PitchSize.ElevenASide],
};

export function calibration(state = initialState, action: AppAction): CalibrationState {
  switch (action.type) {
    case CALIBRATION_SET_SENSOR_IMAGE_POINTS: {
      const { sensorPosition, pointMappings } = action.payload;
      // Points are kept for these two positions; with another one the state comes back as it was.
      if (sensorPosition !== PositionType.Left2Sensor && sensorPosition !== PositionType.Right2Sensor) {
        return state;
      }
      // Replaces the whole list of one sensor and keeps the other's: new left points leave the
      // right ones alone.
      return changeFields(state, {
        plottedPoints: { ...state.plottedPoints, [sensorPosition]: pointMappings },
      });
    }
    case CALIBRATION_SET_LINE_DETECTION_POINTS: {
      const { sensor, lineDetectionPoints } = action.payload;
      return changeFields(state, {
        lineDetectionPoints: { ...state.lineDetectionPoints, [sensor]: lineDetectionPoints },
      });
    }
    // The points that the user has placed stay.
    case CALIBRATION_CLEAR_LINE_DETECTION_POINTS:
      return changeFields(state, { lineDetectionPoints: noPoints });
    case CALIBRATION_SET_FIELD_DIMENSIONS:
      return changeFields(state, { fieldDimensions: action.payload.fieldDimensions });
    case CALIBRATION_SET_SYNCED_SCREENSHOTS:
      return changeFields(state, { syncedScreenshots: action.payload });
    case CALIBRATION_CLEAR_SYNCED_SCREENSHOTS:
      return changeFields(state, { syncedScreenshots: null });
    case CALIBRATION_SET_LAST_CALIBRATED: {
      const { installationId, calibratedDate } = action.payload;
      // Spreading an undefined map adds nothing, so this also works on a saved state that lacks
      // it; the dates of other installations are carried over.
      return changeFields(state, {
        lastCalibrated: { ...state.lastCalibrated, [installationId]: calibratedDate },
      });
    }
    default:
      return state;
  }
}
