import { getErrorMessage } from '@/app/logging/logging';
import { HttpError } from '@/app/services/api/HttpError';
import { CameraListService } from '@/app/services/device/cameraList/CameraListService';
import { DeviceStatusService } from '@/app/services/device/deviceStatus/DeviceStatusService';
import { DeviceTokenService } from '@/app/services/device/deviceToken/DeviceTokenService';
import type { AppAction, AsyncAction } from '@/app/state/actions';
import { API_ERROR, SET_INSTALLATION_LATEST_STATUS } from '@/app/state/actionTypes';
import type { RootState } from '@/app/state/RootState';
import type { CameraList } from '@/app/state/records/CameraListEntry';
import type { DeviceStatus } from '@/app/state/records/DeviceStatus';
import { Journey } from '@/app/state/records/Journey';
import { getCurrentInstallation } from '@/app/state/selectors/currentInstallation';
import { rememberCamera } from '@/app/state/stillWanted';
import {
  saveCameraStatus,
  saveCameras,
  saveDataIsLoading,
  saveDeviceToken,
  setCameraClock,
} from './cameraActions';

const cameraListService = new CameraListService();
const deviceTokenService = new DeviceTokenService();
const deviceStatusService = new DeviceStatusService();

export const updateLatestStatus = (
  installationId: string,
  latestStatus?: DeviceStatus | null,
): AppAction => ({ type: SET_INSTALLATION_LATEST_STATUS, payload: { installationId, latestStatus } });

/**
 * Reads what the current camera tells of itself. Throws when the camera can't be reached on its own Wi-Fi; a
 * cloud that doesn't answer leaves the last status, and so does a camera that the user has left meanwhile.
 */
export function getDeviceStatus(refresh = false): AsyncAction<Promise<void>> {
  return async (dispatch, getState) => {
    // One state for all three, or they might reach the camera in different ways.
    const state = getState();
    // Before an installation is known, it is the camera whose Wi-Fi the phone is on.
    const installationId = getCurrentInstallation(state)?.installationId ?? '';
    const isSameCamera = rememberCamera(getState);
    dispatch(saveDataIsLoading(true));
    try {
      const cameras = await cameraListService.get(state, installationId);
      if (!isSameCamera()) return;
      const deviceToken = await deviceTokenService.get(state, installationId);
      if (!isSameCamera()) return;
      const status = await deviceStatusService.get(state, installationId, { refresh });
      if (!isSameCamera()) return;

      if (deviceToken) dispatch(saveDeviceToken(deviceToken));
      if (status) {
        dispatch(saveCameras(keepPictures(getState(), cameras)));
        dispatch(saveCameraStatus(installationId, status));
        dispatch(updateLatestStatus(installationId, status));
      } else {
        dispatch(saveDataIsLoading(false));
      }
    } catch (error) {
      if (!isSameCamera()) return;
      // Switched on without internet, a camera doesn't know the time, and refuses all that is signed. The next
      // reading succeeds.
      if (isTokenRefused(error)) await dispatch(setCameraClock());
      if (!isSameCamera()) return;
      dispatch({ type: API_ERROR, payload: getErrorMessage(error) });
      throw error;
    }
  };
}

const isTokenRefused = (error: unknown) =>
  error instanceof HttpError && error.name === 'UnprocessableEntityError';

/**
 * An installation can't be finished without the pictures that the app has saved of each camera head. The
 * camera's own list says nothing of them, and the cloud has no list at all.
 */
function keepPictures(state: RootState, cameras: CameraList | null): CameraList | null {
  const known = state.cameraStatus.cameras;
  if (state.navigationStatus.journeyType !== Journey.CameraInstall || !known) return cameras;
  if (!cameras) return known;
  const entries = Object.entries(cameras).map(([key, camera]) => {
    const before = Object.values(known).find(
      ({ cameraId, position }) => cameraId === camera.cameraId && position === camera.position,
    );
    if (!before) return [key, camera];
    const { imageName, isDownloaded, isUploaded } = before;
    return [key, { ...camera, imageName, isDownloaded, isUploaded }];
  });
  return Object.fromEntries(entries);
}
