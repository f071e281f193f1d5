import type { RootState } from '@/app/state/RootState';
import { CameraOsUpdateStatus } from '@/app/state/records/CameraOsUpdate';
import { isLatestVersionNewer } from '@/app/state/rules/versions';
import { getCurrentInstallationId } from '@/app/state/selectors/currentInstallation';
import { getLatestDeviceVersion } from '@/app/state/selectors/deviceVersion';
import { getIsInstallationOnLatestDeviceVersion } from '@/app/state/selectors/installationVersion';
import { getStatusHistoryAfterUpdate } from '@/app/state/selectors/statusHistory';

const CAMERA_SOFTWARE = 'ostrel-camera-os';

/** How the update of the current camera ended that was asked for at `requestedAt`; null while it hasn't. */
export function getUpdateOutcome(state: RootState, requestedAt: Date | null): 'updated' | 'failed' | null {
  const installationId = getCurrentInstallationId(state);
  if (getIsInstallationOnLatestDeviceVersion(state, installationId)) return 'updated';

  const update = getStatusHistoryAfterUpdate(state, installationId, requestedAt)?.detailedStatus
    ?.lastCameraOsUpdate;
  const software = update?.packages?.find(({ name }) => name === CAMERA_SOFTWARE);
  // That was an update to older software, so the one to the newest is still to come.
  if (!update || isLatestVersionNewer(software?.detailedVersion, getLatestDeviceVersion(state))) return null;
  return update.status === CameraOsUpdateStatus.Completed ? 'updated' : 'failed';
}
