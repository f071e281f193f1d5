import type { RootState } from '@/app/state/RootState';
import { CalibrationStatus } from '@/app/state/records/CalibrationStatus';
import { ConnectionFlow } from '@/app/state/records/ConnectionFlow';
import type { KivoPointMapping, PointMappingsBySensor } from '@/app/state/records/KivoPointMapping';
import { type CameraSensor, PositionType } from '@/app/state/records/PositionType';
import type { SyncedScreenshot } from '@/app/state/records/SyncedScreenshot';
import { DateUtil } from '@/app/state/rules/DateUtil';
import { AppConnectivitySelectors } from './appConnectivity';
import { getCamOSVersionSupportsKivoCloudCalibrationFlow } from './cameraSoftware';
import { getPortableCalibrationStatus } from './cameraStatus';
import { createDeepEqualSelector } from './createDeepEqualSelector';

const { Left2Sensor, Right2Sensor } = PositionType;

/** When the camera was last calibrated through the cloud; an ISO 8601 text after a restart of the app. */
export function getLastCalibrated(state: RootState, id: string | null | undefined): Date | string | null {
  return (id && state.calibration.lastCalibrated?.[id]) || null;
}

/**
 * How the current camera is calibrated, while no calibration is being waited for. The cloud may still have a report
 * from before the last one that succeeded.
 */
export function getSettledCalibrationStatus(state: RootState): CalibrationStatus {
  const { installationId, status } = state.cameraStatus;
  const calibratedAt = getLastCalibrated(state, installationId);
  const isOutdated =
    status !== null &&
    calibratedAt !== null &&
    DateUtil.convertToEpochTime(status.createdAt) < DateUtil.convertToEpochTime(calibratedAt);
  return isOutdated ? CalibrationStatus.Finished : getPortableCalibrationStatus(state);
}

export function getLineDetectionPoints(state: RootState): PointMappingsBySensor {
  return state.calibration.lineDetectionPoints;
}

export function getLineDetectionPointsForSensor(state: RootState, sensor: CameraSensor): KivoPointMapping[] {
  return getLineDetectionPoints(state)[sensor];
}

/** Sensors that aren't asked for have no points. */
export const getLineDetectionPointsForSensors = createDeepEqualSelector(
  (state, sensors: readonly CameraSensor[]) => [getLineDetectionPoints(state), sensors],
  (points, sensors): PointMappingsBySensor => ({
    [Left2Sensor]: sensors.includes(Left2Sensor) ? points[Left2Sensor] : [],
    [Right2Sensor]: sensors.includes(Right2Sensor) ? points[Right2Sensor] : [],
  }),
);

export function getSyncedScreenshots(state: RootState): readonly SyncedScreenshot[] | null {
  return state.calibration.syncedScreenshots ?? null;
}

export function getUseCloudCalibration(state: RootState): boolean {
  return (
    !AppConnectivitySelectors.connectedToLocalDevice(state) &&
    AppConnectivitySelectors.originalConnectionFlow(state) === ConnectionFlow.Cloud &&
    getCamOSVersionSupportsKivoCloudCalibrationFlow(state)
  );
}
