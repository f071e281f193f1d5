import type { RootState } from '@/app/state/RootState';
import type { BatteryStatus } from '@/app/state/records/BatteryStatus';
import { DevicePowerUtilities, getChargeAsWholePercent, hasCharge } from '@/app/state/rules/devicePower';
import { getDetailedCameraStatus } from './cameraStatus';
import { getCurrentInstallationId, getInstallationIdFromState } from './currentInstallation';
import { getIsInstallationStatusRecent } from './installationStatus';
import {
  getInstallationBatteryStatus,
  getInstallationStateOfChargeRequiredToUpdate,
} from './updateReadiness';

export function getBatteryStatus(state: RootState): BatteryStatus | null {
  return getDetailedCameraStatus(state)?.battery ?? null;
}

/** From the camera itself or, until it has answered, from what the cloud last heard of the current one. */
export function getLatestBatteryStatus(state: RootState): BatteryStatus | null {
  const id = getCurrentInstallationId(state);
  const ofInstallation = getIsInstallationStatusRecent(state, id)
    ? getInstallationBatteryStatus(state, id)
    : null;
  // A camera that was opened a moment ago must not answer for the one before.
  const ofCamera = state.cameraStatus.installationId === id ? getBatteryStatus(state) : null;
  return ofCamera ?? ofInstallation;
}

export function getIsCameraPluggedIntoUsbCPower(state: RootState): boolean {
  return DevicePowerUtilities.isDevicePluggedIn(getBatteryStatus(state));
}

export function getCameraBatteryStateOfChargeAsPercent(state: RootState): number | null {
  return getChargeAsWholePercent(getBatteryStatus(state));
}

export function getIsCameraBatteryStateOfChargeAbleToUpdate(state: RootState): boolean {
  const required = getInstallationStateOfChargeRequiredToUpdate(state, getInstallationIdFromState(state));
  return hasCharge(getBatteryStatus(state), required);
}
