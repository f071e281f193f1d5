import { markInstallAsCompleteOnCamera, saveCameras } from '@/app/connectivity/camera/cameraActions';
import { getDeviceStatus } from '@/app/connectivity/camera/deviceStatusActions';
import { leaveCamera } from '@/app/connectivity/camera/leaveCamera';
import { waitForConnection } from '@/app/connectivity/camera/waitForConnection';
import { Func } from '@/app/logging/Func';
import { getErrorMessage, logError, logEvent } from '@/app/logging/logging';
import { Op } from '@/app/logging/Op';
import { FilesApi } from '@/app/services/api/FilesApi';
import { HarvoApi } from '@/app/services/api/HarvoApi';
import type { AppAction, AsyncAction, Dispatch } from '@/app/state/actions';
import {
  API_ERROR,
  CAMERA_INSTALL_LOG_STEP_UPDATED,
  CAMERA_INSTALLATION_ID_UPDATED,
  CAMERA_RAW_IMAGE_UPLOAD,
  HARVO_INSTALLATION_LOADED,
} from '@/app/state/actionTypes';
import { assert } from '@/app/state/assert';
import { FormattedAttributesBuilder } from '@/app/state/FormattedAttributesBuilder';
import type { RootState } from '@/app/state/RootState';
import type { CameraListEntry } from '@/app/state/records/CameraListEntry';
import { FinalizeInstallStep } from '@/app/state/records/FinalizeInstallStep';
import type { InstallationRecord } from '@/app/state/records/InstallationRecord';
import { populateDetailedVersions } from '@/app/state/rules/detailedVersions';
import {
  areAllRawImagesAvailable,
  forEachCamerasInStatus,
  getImageName,
  getImagePath,
} from '@/app/state/rules/rawImages';
import { getBaseUrl, getBaseUrlV2 } from '@/app/state/selectors/cloudAddress';
import {
  getCurrentInstallation,
  getCurrentInstallationIdFromJourneyParams,
} from '@/app/state/selectors/currentInstallation';
import { getInstallation } from '@/app/state/selectors/installations';
import { loggingInstallationId } from '@/app/state/selectors/journeys';
import { getUser } from '@/app/state/selectors/user';
import { rememberCamera } from '@/app/state/stillWanted';

type FinalizeInstallCallbacks = {
  onSuccess: (installationId: string) => void;
  onError: (message: string) => void;
};

/** Called after each wait. Throws when nobody waits any more. */
type EnsureWanted = () => void;

/** After leaving the camera, the phone may need a while to find a network with internet access. */
const attemptsAfterLeavingCamera = 12;

/**
 * Ends the installation of a fixed camera, on the camera first and then in the cloud. The store remembers the
 * last step that was done: after a failure, the next call goes on behind it. Who leaves the camera or logs out
 * hears no more of it.
 */
export function finalizeInstall(callbacks: FinalizeInstallCallbacks): AsyncAction<Promise<void>> {
  return async (dispatch, getState) => {
    const isSameCamera = rememberCamera(getState);
    // The steps of one camera must not be recorded for another.
    const ensureWanted = () => {
      if (!isSameCamera()) throw new Error('The camera that was being installed has been left.');
    };
    try {
      await dispatch(carryOutSteps(callbacks.onSuccess, ensureWanted));
    } catch (error) {
      if (!isSameCamera()) return;
      const message = getErrorMessage(error);
      trace(`Failure: ${error}`);
      logError(String(error), 'finalizeInstall');
      logEvent(Func.Failed, Op.FinalizeStep, loggerWithInstallationId(getState()).reason(message).format());
      callbacks.onError(message);
    }
  };
}

/** Guests act with the token of the camera that they install. */
export function getTokenToUse(state: RootState): string | null {
  const user = getUser(state);
  assert(!user || user.token, 'No user token found');
  return user?.token || state.cameraStatus.deviceToken;
}

/** `position` is the ordered sensor position. */
export const rawImageStepUpdate = (position: number, isUploaded = false): AppAction => ({
  type: CAMERA_RAW_IMAGE_UPLOAD,
  payload: { position, isUploaded },
});

function carryOutSteps(
  onSuccess: (installationId: string) => void,
  ensureWanted: EnsureWanted,
): AsyncAction<Promise<void>> {
  return async (dispatch, getState) => {
    const state = getState();
    if (!areAllRawImagesAvailable(state.cameraStatus)) throwError('Images are still downloading');
    const { lastStep, ...known } = getFinalizeData(state);
    let { token, installationId } = known;
    const baseUrl = getBaseUrlV2(state);
    trace(`Start finalize : ${installationId} : ${lastStep}`);
    if (lastStep >= FinalizeInstallStep.DISCONNECT_WIFI) await checkConnection(state);
    ensureWanted();

    if (lastStep < FinalizeInstallStep.CAMERA_COMPLETE_INSTALL) {
      // What it told before it was mounted says nothing of its network now.
      await dispatch(getDeviceStatus(true)).catch(() => {});
      ensureWanted();
      // Its list may lack a head for a moment, whose picture the installer has confirmed.
      dispatch(saveCameras({ ...state.cameraStatus.cameras, ...getState().cameraStatus.cameras }));
      trace('Marking camera as installed...');
      const deviceToken = await dispatch(markInstallAsCompleteOnCamera());
      ensureWanted();
      token ||= deviceToken;
      // Only the camera can give a guest a token, so the phone must not leave it without one.
      if (!token) throwError('Token should be available');
      trace('Marked camera as installed');
      dispatch(logStepUpdate(FinalizeInstallStep.CAMERA_COMPLETE_INSTALL));
    }

    if (lastStep < FinalizeInstallStep.DISCONNECT_WIFI) {
      await dispatch(leaveCamera());
      ensureWanted();
      dispatch(logStepUpdate(FinalizeInstallStep.DISCONNECT_WIFI));
    }

    if (lastStep < FinalizeInstallStep.GET_INSTALLATION) {
      trace('Fetching installation...');
      await checkConnection(state, attemptsAfterLeavingCamera);
      ensureWanted();
      const installation = await dispatch(getInstallationForCamera(token, installationId, ensureWanted));
      installationId = installation.installationId;
      trace(`Fetched installation: ${installationId}`);
    }

    if (lastStep < FinalizeInstallStep.POSITIONED) {
      trace('Marking camera status as positioned...');
      const result = await orApiError(
        dispatch,
        HarvoApi.addPositionedFlag(installationId, baseUrl, token),
        ensureWanted,
      );
      if (!result) throwError(`Failed to update camera as positioned: ${installationId}`);
      dispatch(logStepUpdate(FinalizeInstallStep.POSITIONED));
    }

    if (lastStep < FinalizeInstallStep.UPLOAD_RAW_IMAGES) {
      trace('Uploading raw images...');
      await dispatch(uploadRawImages(installationId, token, ensureWanted));
      trace('Done uploading images!');
    }

    if (lastStep < FinalizeInstallStep.UPDATE_SETUP_STATUS) {
      trace('Updating installation...');
      const installation = await orApiError(
        dispatch,
        HarvoApi.sendCompleteInstall(installationId, baseUrl, token),
        ensureWanted,
      );
      if (!installation) throwError(`Failed to update camera as installed ${installationId}`);
      dispatch(saveInstallation(installation));
      dispatch(logStepUpdate(FinalizeInstallStep.UPDATE_SETUP_STATUS));
    }

    trace('Done with install!');
    onSuccess(installationId);
    dispatch(logStepUpdate(FinalizeInstallStep.UNKNOWN));
  };
}

/** What the store knows already; a token and an installation id are empty while they are unknown. */
function getFinalizeData(state: RootState) {
  const { cameraStatus } = state;
  const token = getTokenToUse(state) || '';
  const installationId =
    getCurrentInstallation(state)?.installationId ||
    cameraStatus.installationId ||
    getCurrentInstallationIdFromJourneyParams(state) ||
    '';
  const lastStep = cameraStatus.lastFinalizeStep ?? FinalizeInstallStep.UNKNOWN;
  if (lastStep >= FinalizeInstallStep.CAMERA_COMPLETE_INSTALL && !token) {
    throwError('Token should be available');
  }
  if (lastStep >= FinalizeInstallStep.GET_INSTALLATION && !installationId) {
    throwError('Installation should already be saved locally');
  }
  return { token, installationId, lastStep };
}

async function checkConnection(state: RootState, attempts = 5): Promise<void> {
  const isOnline = await waitForConnection(getBaseUrl(state), attempts);
  if (!isOnline) throwError('Timed out while attempting to verify internet connection');
}

function getInstallationForCamera(
  token: string,
  installationId: string,
  ensureWanted: EnsureWanted,
): AsyncAction<Promise<InstallationRecord>> {
  return async (dispatch, getState) => {
    const state = getState();
    const installation = installationId
      ? getInstallation(state, installationId)
      : await orApiError(
          dispatch,
          HarvoApi.getInstallationForDeviceToken(getBaseUrlV2(state), token),
          ensureWanted,
        );
    assert(installation, 'Installation should exist for finalizing install');
    if (!installation) throwError('Unable to find the installation of the camera');

    if (!installationId) dispatch(saveInstallation(installation));
    dispatch({
      type: CAMERA_INSTALLATION_ID_UPDATED,
      payload: { installationId: installation.installationId },
    });
    dispatch(logStepUpdate(FinalizeInstallStep.GET_INSTALLATION));
    return installation;
  };
}

/** One picture after the other. Those that are in the cloud already aren't sent again. */
function uploadRawImages(
  installationId: string,
  token: string,
  ensureWanted: EnsureWanted,
): AsyncAction<Promise<void>> {
  return async (dispatch, getState) => {
    const state = getState();
    const baseUrl = getBaseUrlV2(state);
    await forEachCamerasInStatus(state.cameraStatus, async camera => {
      const { position, isDownloaded, isUploaded } = camera;
      if (isUploaded) return;
      assert(isDownloaded, `Image is not downloaded: ${position}`);
      dispatch(rawImageStepUpdate(position, false));
      await uploadRawImage(installationId, camera, token, baseUrl);
      ensureWanted();
      dispatch(rawImageStepUpdate(position, true));
    });
    dispatch(logStepUpdate(FinalizeInstallStep.UPLOAD_RAW_IMAGES));
  };
}

async function uploadRawImage(
  installationId: string,
  camera: CameraListEntry,
  token: string,
  baseUrl: string,
): Promise<void> {
  const { cameraId } = camera;
  const filepath = getImagePath(camera);
  const name = getImageName(camera);
  // Whoever knows this address may write to the cloud's storage: it is neither logged nor part of an error.
  const uploadUrl = await HarvoApi.generateUploadCredentialsForThumbnail(
    installationId,
    cameraId,
    baseUrl,
    token,
  );
  if (!uploadUrl) throwError(`Failed to get upload url for ${cameraId}`);

  trace(`Uploading: ${filepath}`);
  const { statusCode } = await FilesApi.uploadFile(uploadUrl, { name, filename: name, filepath });
  if (statusCode !== 200) {
    throwError(`Failed to upload image for ${cameraId}: ${JSON.stringify({ statusCode })}`);
  }
  trace(`Files Api uploaded: ${filepath}`);

  const isConfirmed = await HarvoApi.updateRawImageUploadStatus(installationId, cameraId, baseUrl, token);
  if (!isConfirmed) throwError(`Failed to confirm uploaded image for cameraId: ${cameraId}`);
  trace(`Update Ostrel for: ${filepath} being on S3!`);
}

/** Reports a step that is done, and remembers it for the next run. */
function logStepUpdate(step: FinalizeInstallStep): AsyncAction {
  return (dispatch, getState) => {
    const attributes = loggerWithInstallationId(getState()).finalizeStepName(step).format();
    logEvent(Func.Completed, Op.FinalizeStep, attributes);
    dispatch({ type: CAMERA_INSTALL_LOG_STEP_UPDATED, payload: { lastFinalizeStep: step } });
  };
}

function loggerWithInstallationId(state: RootState): FormattedAttributesBuilder {
  return new FormattedAttributesBuilder().installationId(loggingInstallationId(state));
}

function saveInstallation(installation: InstallationRecord): AppAction {
  if (installation.latestStatus) populateDetailedVersions(installation.latestStatus);
  return { type: HARVO_INSTALLATION_LOADED, payload: installation };
}

/** A request that breaks becomes an error for the user to read, and counts as one without a result. */
async function orApiError<T>(
  dispatch: Dispatch,
  request: Promise<T>,
  ensureWanted: EnsureWanted,
): Promise<T | null> {
  const answer = await request.catch(error => {
    ensureWanted();
    dispatch({ type: API_ERROR, payload: getErrorMessage(error) });
    return null;
  });
  ensureWanted();
  return answer;
}

function throwError(message: string): never {
  if (__DEV__) console.error(message);
  throw new Error(message);
}

function trace(line: string) {
  if (__DEV__) console.debug(line);
}
