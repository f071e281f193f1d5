import type { RootState } from '@/app/state/RootState';
import type { DetailedVersion } from '@/app/state/records/DetailedVersion';
import { isLatestVersionNewer } from '@/app/state/rules/versions';
import { getIsLatestDeviceVersionKnown, getLatestDeviceVersion } from './deviceVersion';
import { getInstallation } from './installations';
import { getLatestStatusHistory } from './statusHistory';

type InstallationId = string | null | undefined;

/** The camera software of any installation, as its record tells. */
export function getCurrentInstallationDeviceVersion(
  state: RootState,
  id: InstallationId,
): DetailedVersion | null {
  return getInstallation(state, id)?.latestStatus?.detailedStatus?.detailedVersion ?? null;
}

/** Whether there is newer software for the camera; null while one of the two versions isn't known. */
export function getIsLatestDeviceVersionNewer(state: RootState, id: InstallationId): boolean | null {
  const latest = getLatestDeviceVersion(state);
  if (!latest) return getIsLatestDeviceVersionKnown(state) ? false : null;
  const current = getCurrentInstallationDeviceVersion(state, id);
  return current && isLatestVersionNewer(current, latest);
}

/** As the status history tells; also true while the newest published version isn't known. */
export function getIsInstallationOnLatestDeviceVersion(state: RootState, id: InstallationId): boolean {
  const version = getLatestStatusHistory(state, id)?.detailedStatus?.detailedVersion;
  return Boolean(version) && !isLatestVersionNewer(version, getLatestDeviceVersion(state));
}
