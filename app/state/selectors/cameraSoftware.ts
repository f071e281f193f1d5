/*
 * Decides from the version in the camera status which features the camera's software offers. The
 * selectors at the end each pass one minimum version to
 * checkCurrentCameraOsVersionAgainstRequired, which alone reads the state and compares. It goes by
 * the status that the store holds, whichever installation that came from.
 */
import type { RootState } from '@/app/state/RootState';
import {
  isOstrelDevelopmentVersionForProductionTarget,
  isVersionAtLeast,
  parseVersion,
} from '@/app/state/rules/versions';
import {
  KIVO_CLOUD_CALIBRATION_FLOW_CAM_OS_VERSION_MINIMUM,
  KIVO_MULTIPLE_TACTICALS_CAM_OS_VERSION_MINIMUM,
  KIVO_SELECT_PITCH_SIZE_CAM_OS_VERSION_MINIMUM,
  KIVO_WIFI_CAM_OS_VERSION_MINIMUM,
} from '@/app/state/tables/constants';

/** Whether the camera's software can do what came with a version. A camera that tells no version can. */
export function checkCurrentCameraOsVersionAgainstRequired(state: RootState, required: string): boolean {
  const { status } = state.cameraStatus;
  if (!status) return false;
  // The order matters: no status at all has already given false, while a status without a version
  // gives true here, before anything is parsed.
  if (!status.detailedStatus?.version) return true;
  const version = parseVersion(status.detailedStatus.version);
  const minimum = parseVersion(required);
  // Either test is enough. For a minimum of 12.12.0, 12.11.3-dev-main-17 fails as a plain number
  // but passes as a development version.
  return (
    isVersionAtLeast(version, minimum, true) ||
    isOstrelDevelopmentVersionForProductionTarget(version, minimum)
  );
}

export function getCamOSVersionSupportsKivoWifi(state: RootState): boolean {
  return checkCurrentCameraOsVersionAgainstRequired(state, KIVO_WIFI_CAM_OS_VERSION_MINIMUM);
}

export function getCamOSVersionSupportsPitchSizeSelection(state: RootState): boolean {
  return checkCurrentCameraOsVersionAgainstRequired(state, KIVO_SELECT_PITCH_SIZE_CAM_OS_VERSION_MINIMUM);
}

export function getCamOSVersionSupportsKivoCloudCalibrationFlow(state: RootState): boolean {
  return checkCurrentCameraOsVersionAgainstRequired(
    state,
    KIVO_CLOUD_CALIBRATION_FLOW_CAM_OS_VERSION_MINIMUM,
  );
}

/** Whether the camera can record the tactical and the extra-wide tactical stream together. */
export function getCamOSVersionSupportsMultipleTacticals(state: RootState): boolean {
  return checkCurrentCameraOsVersionAgainstRequired(state, KIVO_MULTIPLE_TACTICALS_CAM_OS_VERSION_MINIMUM);
}
