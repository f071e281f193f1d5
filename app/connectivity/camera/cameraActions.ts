import { logError } from '@/app/logging/logging';
import { CameraApi } from '@/app/services/api/CameraApi';
import { FilesApi } from '@/app/services/api/FilesApi';
import type { AppAction, AsyncAction } from '@/app/state/actions';
import {
  CAMERA_FETCHED_STATUS,
  CAMERA_FETCHING_STATUS,
  CAMERA_RAW_IMAGE_DOWNLOAD,
  CAMERA_RESET_DATA,
  CAMERA_SET_CAMERAS,
  CAMERA_SET_CONNECTION_ISSUE,
  CAMERA_UPDATE_TOKEN,
} from '@/app/state/actionTypes';
import { assert } from '@/app/state/assert';
import type { CalibrationStatus } from '@/app/state/records/CalibrationStatus';
import type { CameraList } from '@/app/state/records/CameraListEntry';
import type { DeviceStatus } from '@/app/state/records/DeviceStatus';
import { getOrderedSensorPosition, type PositionType } from '@/app/state/records/PositionType';
import { getImageName } from '@/app/state/rules/rawImages';
import { getStaticJPGImageUrl, mapPositionToCameraInAppState } from '@/app/state/selectors/cameraImages';
import { rememberCamera } from '@/app/state/stillWanted';
import { files } from '@/platform/files';
import { random } from '@/platform/random';

/** What the app keeps of the camera that is being installed or connected. */

const imageQuality = 85;
const downloadAttempts = 3;
/** The pictures that are on their way, by the names of their files. */
const picturesUnderWay = new Set<string>();

export const setConnectionIssue = (): AppAction => ({ type: CAMERA_SET_CONNECTION_ISSUE });

export const saveCameras = (cameras: CameraList | null): AppAction => ({
  type: CAMERA_SET_CAMERAS,
  payload: { cameras },
});

export const saveCameraStatus = (installationId: string, status: DeviceStatus | null): AppAction => ({
  type: CAMERA_FETCHED_STATUS,
  payload: { installationId, status },
});

export const saveDeviceToken = (deviceToken: string | null): AppAction => ({
  type: CAMERA_UPDATE_TOKEN,
  payload: { deviceToken },
});

export const saveDataIsLoading = (isLoading: boolean): AppAction => ({
  type: CAMERA_FETCHING_STATUS,
  payload: { isLoading },
});

export const updateCameraRawImageDownload = (
  position: PositionType,
  isDownloaded: boolean,
  imageName: string,
): AppAction => ({
  type: CAMERA_RAW_IMAGE_DOWNLOAD,
  payload: { position: getOrderedSensorPosition(position), isDownloaded, imageName },
});

export function resetCameraStatus(): AsyncAction {
  return dispatch => {
    dispatch({ type: CAMERA_RESET_DATA });
  };
}

/** For a camera that may have been carried elsewhere. What it told of its battery is kept, to notice a change. */
export function forgetCalibrationStatus(): AsyncAction {
  return (dispatch, getState) => {
    const { installationId, status } = getState().cameraStatus;
    if (!installationId || !status) return;
    const detailedStatus = { ...status.detailedStatus, portableCalibrationStatus: null };
    dispatch(saveCameraStatus(installationId, { ...status, detailedStatus }));
  };
}

/** Gives the camera's device token, empty when it never sent one. Throws when the camera can't be told. */
export function markInstallAsCompleteOnCamera(): AsyncAction<Promise<string>> {
  return async (dispatch, getState) => {
    const isSameCamera = rememberCamera(getState);
    const deviceToken = await CameraApi.completeInstall();
    // A reply without one doesn't undo what the camera has told before.
    if (deviceToken && isSameCamera()) dispatch(saveDeviceToken(deviceToken));
    return getState().cameraStatus.deviceToken ?? '';
  };
}

/** A camera whose clock is off refuses every signed request. Whether this one reaches it, the others tell. */
export function setCameraClock(): AsyncAction<Promise<void>> {
  return async () => {
    await CameraApi.syncCurrentTime().catch(() => {});
  };
}

/** Only for the camera whose Wi-Fi the phone is on. Throws when it can't be asked. */
export function askForCalibrationStatus(): AsyncAction<Promise<CalibrationStatus>> {
  return () => CameraApi.getCalibrationStatus();
}

/** Keeps a still of one camera head on the phone, to be shown and then sent to the cloud. */
export function saveJPGImageForPosition(position: PositionType): AsyncAction<Promise<void>> {
  return async (dispatch, getState) => {
    const url = getStaticJPGImageUrl(getState(), position, imageQuality);
    assert(url, 'Failed to get png raw image details');
    if (!url) return;

    const imageName = `${random.randomUuid()}.png`;
    const path = `${files.cachesDirectory}/${imageName}`;
    dispatch(updateCameraRawImageDownload(position, false, imageName));

    if (__DEV__) console.debug(`Saving ${url} as ${path}...`);
    picturesUnderWay.add(imageName);
    const isSaved = await downloadImage(url, path);
    picturesUnderWay.delete(imageName);
    if (__DEV__) console.debug(`${isSaved ? '' : 'Not'} Saved ${url} as ${path}!`);

    if (!isSaved) logError(`Failed to download JPG for Position=${position}`, 'saveJPGImageForPosition');
    // A newer picture may have been begun in the meantime, or another camera be the one that is installed.
    else if (mapPositionToCameraInAppState(getState(), position)?.imageName === imageName) {
      dispatch(updateCameraRawImageDownload(position, true, imageName));
    }
  };
}

/** For those that a bad network has lost. One that is still on its way would have to begin anew. */
export function saveMissingPictures(): AsyncAction {
  return (dispatch, getState) => {
    for (const camera of Object.values(getState().cameraStatus.cameras ?? {})) {
      const isUnderWay = picturesUnderWay.has(getImageName(camera));
      if (!camera.isDownloaded && !isUnderWay) dispatch(saveJPGImageForPosition(camera.position));
    }
  };
}

async function downloadImage(url: string, path: string): Promise<boolean> {
  for (let attempt = 0; attempt < downloadAttempts; attempt++) {
    if (__DEV__) console.debug(`Download attempt ${attempt}`);
    if (await FilesApi.downloadImage(path, url)) return true;
  }
  return false;
}
