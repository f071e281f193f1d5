import type { RootState } from '@/app/state/RootState';
import { CalibrationStatus } from '@/app/state/records/CalibrationStatus';
import type { CameraList } from '@/app/state/records/CameraListEntry';
import type { DetailedStatus, DeviceStatus } from '@/app/state/records/DeviceStatus';
import { isDeviceHealthy } from '@/app/state/rules/deviceHealth';
import { deviceStatusIsRecent } from '@/app/state/rules/installationStatus';
import type { CameraStatusState } from '@/app/state/slices/cameraStatus';

/** The newest news of the camera that the phone is working with, however they arrived. */

export function cameraStatusSelector(state: RootState): CameraStatusState {
  return state.cameraStatus;
}

/** The camera's heads. Null when the status came through the cloud. */
export function camerasSelector(state: RootState): CameraList | null {
  return state.cameraStatus.cameras;
}

/** How many heads the camera has that is being installed; 0 while nobody knows. */
export function getNumberOfSensors(state: RootState): number {
  return Object.keys(camerasSelector(state) ?? {}).length;
}

export function hasCamerasSelector(state: RootState): boolean {
  return hasEntries(camerasSelector(state));
}

export function statusSelector(state: RootState): DeviceStatus | null {
  return state.cameraStatus.status;
}

export function hasStatusSelector(state: RootState): boolean {
  return hasEntries(statusSelector(state));
}

export function getDetailedCameraStatus(state: RootState): DetailedStatus | null {
  return statusSelector(state)?.detailedStatus ?? null;
}

export function getPortableCalibrationStatus(state: RootState): CalibrationStatus {
  return getDetailedCameraStatus(state)?.portableCalibrationStatus ?? CalibrationStatus.Unknown;
}

export function getIsCameraStatusRecent(state: RootState): boolean {
  return deviceStatusIsRecent(statusSelector(state));
}

export function getIsCameraStatusHealthy(state: RootState): boolean {
  return isDeviceHealthy(getDetailedCameraStatus(state));
}

function hasEntries(record: object | null): boolean {
  return record !== null && Object.keys(record).length > 0;
}
