/*
 * Holds the actions for calibrating a camera: plain ones that put dimensions, points, screenshots
 * and dates into the store, and asynchronous ones that hand the store's state to one service. What
 * the user has entered must be stored before `startCalibration` is dispatched, as its config is
 * built from there. The asynchronous ones log their steps and turn errors into null or false, so
 * callers need no catch but don't learn the cause.
 */
import { Func } from '@/app/logging/Func';
import { logEvent } from '@/app/logging/logging';
import { Op } from '@/app/logging/Op';
import { CalibrationService } from '@/app/services/device/calibration/CalibrationService';
import type { AppAction, AsyncAction } from '@/app/state/actions';
import {
  CALIBRATION_CLEAR_LINE_DETECTION_POINTS,
  CALIBRATION_CLEAR_SYNCED_SCREENSHOTS,
  CALIBRATION_SET_FIELD_DIMENSIONS,
  CALIBRATION_SET_LAST_CALIBRATED,
  CALIBRATION_SET_LINE_DETECTION_POINTS,
  CALIBRATION_SET_SENSOR_IMAGE_POINTS,
  CALIBRATION_SET_SYNCED_SCREENSHOTS,
} from '@/app/state/actionTypes';
import type { KivoPointMapping } from '@/app/state/records/KivoPointMapping';
import type { FieldDimensions } from '@/app/state/records/PitchSize';
import type { PointDetection } from '@/app/state/records/PointDetection';
import type { CameraSensor, PositionType } from '@/app/state/records/PositionType';
import type { SyncedScreenshot } from '@/app/state/records/SyncedScreenshot';
import { getCalibrationConfig } from '@/app/state/rules/getCalibrationConfig';
import { DEFAULT_CALIBRATION_QUALITY } from '@/app/state/tables/constants';

const calibrationService = new CalibrationService();

export const setFieldDimensions = (fieldDimensions: FieldDimensions): AppAction => ({
  type: CALIBRATION_SET_FIELD_DIMENSIONS,
  payload: { fieldDimensions },
});

/** Keeps the points that the user has placed. */
export const setSensorImagePoints = (
  sensorPosition: PositionType,
  pointMappings: KivoPointMapping[],
): AppAction => ({ type: CALIBRATION_SET_SENSOR_IMAGE_POINTS, payload: { sensorPosition, pointMappings } });

/** Keeps the points that the camera has found. */
export const setLineDetectionPoints = (
  sensor: CameraSensor,
  lineDetectionPoints: KivoPointMapping[],
): AppAction => ({ type: CALIBRATION_SET_LINE_DETECTION_POINTS, payload: { sensor, lineDetectionPoints } });

export const resetLineDetectionPoints = (): AppAction => ({ type: CALIBRATION_CLEAR_LINE_DETECTION_POINTS });

/**
 * The payload is the array itself and not an object around it, unlike the payloads of the other
 * actions here, so the reducer must read it directly.
 */
export const setSyncedScreenshots = (screenshots: SyncedScreenshot[]): AppAction => ({
  type: CALIBRATION_SET_SYNCED_SCREENSHOTS,
  payload: screenshots,
});

export const clearSyncedScreenshots = (): AppAction => ({ type: CALIBRATION_CLEAR_SYNCED_SCREENSHOTS });

/**
 * The caller gives the date, so the action doesn't depend on the clock.
 */
export const setLastCalibrated = (installationId: string, calibratedDate: Date): AppAction => ({
  type: CALIBRATION_SET_LAST_CALIBRATED,
  payload: { installationId, calibratedDate },
});

/**
 * Has the camera look for the lines of the field; null when that could not be started. `returnPoints` waits for
 * the points where the phone talks to the camera directly.
 */
export function startPointDetection(
  installationId: string,
  returnPoints = false,
  quality = DEFAULT_CALIBRATION_QUALITY,
): AsyncAction<Promise<PointDetection | null>> {
  return async (_dispatch, getState) => {
    logEvent(Func.Begin, Op.PointDetection);
    try {
      // The `await` is needed: without it a rejected promise would leave the function past the
      // catch, with no 'Failed' in the log and no null for the caller.
      return await calibrationService.startPointDetection(getState(), installationId, quality, returnPoints);
    } catch {
      logEvent(Func.Failed, Op.PointDetection);
      return null;
    }
  };
}

/**
 * The id may be missing, so the result of a start that failed can be passed on as it is. That ends
 * like any other error, with 'Failed' in the log and null.
 */
export function getPointDetection(
  installationId: string,
  pointDetectionId: string | null | undefined,
): AsyncAction<Promise<PointDetection | null>> {
  return async (_dispatch, getState) => {
    // Logged on each call, so following one detection leaves an entry for each time it is asked
    // about.
    logEvent(Func.Continue, Op.PointDetection);
    try {
      return await calibrationService.getPointDetection(getState(), installationId, pointDetectionId);
    } catch {
      logEvent(Func.Failed, Op.PointDetection);
      return null;
    }
  };
}

/** Sends all that is known of the field. Gives whether the calibration was accepted. */
export function startCalibration(installationId: string): AsyncAction<Promise<boolean>> {
  return async (_dispatch, getState) => {
    // Read once, so that the config and the request rest on the same state.
    const state = getState();
    try {
      // Stands inside the try and before the log entry: points that can't be used throw here,
      // which gives false and logs 'Failed' without a 'Submitted'.
      const config = getCalibrationConfig(state.calibration);
      logEvent(Func.Submitted, Op.Calibration, { config: JSON.stringify(config) });
      // A refusal is an ordinary answer and gives false with 'Submitted' alone. An error in the
      // request gives false too, but logs 'Failed' after 'Submitted'.
      return await calibrationService.startKivoCalibration(state, installationId, config);
    } catch {
      logEvent(Func.Failed, Op.Calibration);
      return false;
    }
  };
}
