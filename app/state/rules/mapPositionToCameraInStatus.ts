/*
 * Looks through the camera heads in the camera's status for the one listed at a given position.
 * The position goes through getOrderedSensorPosition first, and the heads are then compared with
 * that ordered form.
 */
import { assertOnce } from '@/app/state/assert';
import { filterMap, getListOfPropertiesFromMap } from '@/app/state/mapEntries';
import type { CameraListEntry } from '@/app/state/records/CameraListEntry';
import { getOrderedSensorPosition, type PositionType } from '@/app/state/records/PositionType';
import type { CameraStatusState } from '@/app/state/slices/cameraStatus';

/** The camera head that the camera itself lists at a position, with its key. */
export function mapPositionToCameraInStatus(
  { cameras }: CameraStatusState,
  position: PositionType,
): { key: string; value: CameraListEntry } | null {
  // A status without a camera list ends here with null, before the assertion is reached.
  if (!cameras) return null;
  const orderedPosition = getOrderedSensorPosition(position);
  const entry = filterMap(cameras, ({ value }) => value.position === orderedPosition);
  // Needed only for the message, which lists the positions that the camera did report.
  const positions = getListOfPropertiesFromMap(cameras, camera => `${camera.position}`);
  assertOnce(entry, `Failed to map position ${position} to a camera in ${positions}`);
  return entry ?? null;
}
