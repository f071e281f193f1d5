import { KIVO_WIFI_CAM_OS_VERSION_MINIMUM } from '@/app/state/constants';
import type { RootState } from '@/app/state/RootState';
import {
  isOstrelDevelopmentVersionForProductionTarget,
  isVersionAtLeast,
  parseVersion,
} from '@/app/state/rules/versions';

/** Whether the camera's software can do what came with a version. A camera that tells no version can. */
export function checkCurrentCameraOsVersionAgainstRequired(state: RootState, required: string): boolean {
  const { status } = state.cameraStatus;
  if (!status) return false;
  if (!status.detailedStatus?.version) return true;
  const version = parseVersion(status.detailedStatus.version);
  const minimum = parseVersion(required);
  return (
    isVersionAtLeast(version, minimum, true) ||
    isOstrelDevelopmentVersionForProductionTarget(version, minimum)
  );
}

export function getCamOSVersionSupportsKivoWifi(state: RootState): boolean {
  return checkCurrentCameraOsVersionAgainstRequired(state, KIVO_WIFI_CAM_OS_VERSION_MINIMUM);
}
