/*
 * Checks that an update reaches each camera at the asked position and leaves both the other
 * cameras and the given state as they were.
 */
import type { CameraStatusState } from '@/app/state/slices/cameraStatus';
import { updateCameraForPosition } from './updateCameraForPosition';

const none: CameraStatusState = {
  cameras: null,
  connectionIssue: null,
  deviceToken: null,
  installationId: null,
  isLoading: false,
  lastFinalizeStep: null,
  status: null,
};

test('every camera at the position changes, and the old state stays as it was', () => {
  const left = { cameraId: 'left', position: 0 };
  const right = { cameraId: 'right', position: 1 };
  // Shares position 1 with the right camera, so an update that stopped at the first match would
  // fail.
  const spare = { cameraId: 'spare', position: 1 };
  const state = { ...none, cameras: { left, right, spare } };

  const { cameras } = updateCameraForPosition(state, 1, camera => ({ ...camera, isUploaded: true }));

  expect(cameras).toEqual({
    left,
    right: { cameraId: 'right', position: 1, isUploaded: true },
    spare: { cameraId: 'spare', position: 1, isUploaded: true },
  });
  // Asks for the very same object, which toEqual can't tell from an equal copy.
  expect(cameras?.left).toBe(left);
  expect(state.cameras).toEqual({ left, right, spare });
});

test('without a camera list nothing changes', () => {
  expect(updateCameraForPosition(none, 0, camera => ({ ...camera, isUploaded: true }))).toEqual(none);
});
