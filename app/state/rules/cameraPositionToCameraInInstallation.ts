import { assertOnce } from '@/app/state/assert';
import type { InstallationCamera, InstallationRecord } from '@/app/state/records/InstallationRecord';
import { getOrderedSensorPosition, type PositionType } from '@/app/state/records/PositionType';

/** The camera head that an installation has at a position. */
export function cameraPositionToCameraInInstallation(
  installation: InstallationRecord,
  position: PositionType,
): InstallationCamera | null {
  // Without a list there is nothing to search, so this returns quietly, before the assertion.
  if (!installation.cameras) return null;
  const orderedPosition = getOrderedSensorPosition(position);
  // Compares the stored position, not the index: Right2Sensor becomes 1 and finds that camera even
  // if it is listed first.
  const camera = installation.cameras.find(candidate => candidate.position === orderedPosition);
  const names = installation.cameras.map(candidate => candidate.name).join(',');
  // A failed match is only reported; the call goes on and returns null.
  assertOnce(camera, `Failed to map position ${position} to a camera in ${names}`);
  return camera ?? null;
}
