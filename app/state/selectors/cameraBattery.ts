import type { RootState } from '@/app/state/RootState';
import { type BatteryStatus, PowerSource } from '@/app/state/records/BatteryStatus';
import { toWholePercent } from '@/app/state/rules/toWholePercent';
import { getDetailedCameraStatus } from './cameraStatus';
import { getInstallationIdFromState } from './currentInstallation';
import { getInstallationStateOfChargeRequiredToUpdate } from './updateReadiness';

export function getBatteryStatus(state: RootState): BatteryStatus | null {
  return getDetailedCameraStatus(state)?.battery ?? null;
}

export function getIsCameraPluggedIntoUsbCPower(state: RootState): boolean {
  return getBatteryStatus(state)?.powerSource === PowerSource.UsbC;
}

/** Null when the charge is unknown; a camera that answers can't have a charge of 0. */
export function getCameraBatteryStateOfChargeAsPercent(state: RootState): number | null {
  const stateOfCharge = getBatteryStatus(state)?.stateOfCharge;
  return stateOfCharge ? toWholePercent(stateOfCharge) : null;
}

export function getIsCameraBatteryStateOfChargeAbleToUpdate(state: RootState): boolean {
  const required = getInstallationStateOfChargeRequiredToUpdate(state, getInstallationIdFromState(state));
  return (getBatteryStatus(state)?.stateOfCharge ?? 0) >= required;
}
