/*
 * Builds a camera list in which the entries at one position are replaced by what a callback
 * returns.
 */
import type { CameraList, CameraListEntry } from '@/app/state/records/CameraListEntry';
import type { CameraStatusState } from '@/app/state/slices/cameraStatus';

/** Changes every camera head at an ordered sensor position. */
export function updateCameraForPosition(
  state: CameraStatusState,
  orderedPosition: number,
  update: (camera: CameraListEntry) => CameraListEntry,
): CameraStatusState {
  // Hands back the same object, so comparisons by reference see no change.
  if (!state.cameras) return state;
  const cameras: CameraList = {};
  for (const [key, camera] of Object.entries(state.cameras)) {
    cameras[key] = camera.position === orderedPosition ? update(camera) : camera;
  }
  // A new state results even when no camera matched.
  return { ...state, cameras };
}
