/*
 * Joins the conditions for an update: a usable network, USB-C power and enough charge. One that
 * fails settles the answer, and the later ones aren't asked.
 */
import type { RootState } from '@/app/state/RootState';
import { canDeviceDownloadUpdates } from '@/app/state/rules/deviceHealth';
import {
  getIsCameraBatteryStateOfChargeAbleToUpdate,
  getIsCameraPluggedIntoUsbCPower,
} from './cameraBattery';
import { getIsCameraConnectedToNonCellularNetwork } from './cameraNetwork';
import { getDetailedCameraStatus, getIsCameraStatusRecent } from './cameraStatus';

/** Whether the camera that the phone is working with can take a software update now. */
export function getIsCameraAbleToUpdate(state: RootState): boolean {
  return (
    getIsCameraNetworkConnectionReadyForUpdate(state) &&
    getIsCameraPluggedIntoUsbCPower(state) &&
    getIsCameraBatteryStateOfChargeAbleToUpdate(state)
  );
}

export function getIsCameraNetworkConnectionReadyForUpdate(state: RootState): boolean {
  // The first condition depends on the clock: a status 119 seconds old passes, one of 121 doesn't.
  // The answer can change while the state stays the same, so it must not be cached by state.
  return (
    getIsCameraStatusRecent(state) &&
    getCanCameraDownloadUpdates(state) &&
    getIsCameraConnectedToNonCellularNetwork(state)
  );
}

export function getCanCameraDownloadUpdates(state: RootState): boolean {
  return canDeviceDownloadUpdates(getDetailedCameraStatus(state));
}
