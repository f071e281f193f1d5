/*
 * Asks the cloud for one installation or for a change to it, and puts the record from the answer
 * into the store. Loading and the three changes that answer with a record take the same path:
 * request, check by requireInstallation, dispatch, onSuccess; whatever throws on the way leads to
 * the catch and onError. The software update only sends its request, and the notification handler
 * only leaves the camera and goes to the list. The address and token of a request come from the
 * state read just before it.
 */
import { HarvoApi } from '@/app/services/api/HarvoApi';
import { getErrorMessage, logError } from '@/app/services/logging/logging';
import type { AsyncAction } from '@/app/state/actions';
import {
  API_ERROR,
  HARVO_INSTALLATION_LOADED,
  HARVO_INSTALLATION_LOADING,
  SET_INSTALLATION_INITIALIZED,
  SET_INSTALLATION_NAME,
  SET_INSTALLATION_SYNCED_TEAM_SCHEDULES,
} from '@/app/state/actionTypes';
import { NavigationService } from '@/app/state/navigation/NavigationService';
import { AppRoutes } from '@/app/state/navigation/routes';
import type { InstallationRecord } from '@/app/state/records/InstallationRecord';
import { populateDetailedVersions } from '@/app/state/rules/detailedVersions';
import { getBaseUrlV2 } from '@/app/state/selectors/cloudAddress';
import { getAuthToken } from '@/app/state/selectors/session';
import { saveCameraStatus } from './cameraActions';
import { leaveCamera } from './leaveCamera';

/** What the cloud knows of one installation, and the changes that users make there. */

type Callbacks = {
  onSuccess?: (installationId: string) => void;
  onError?: () => void;
};

/**
 * The promise resolves on failure too, so a caller learns the outcome from the callbacks or the
 * store, not from a rejection.
 */
export function loadInstallation(
  installationId: string,
  { onSuccess, onError }: Callbacks = {},
): AsyncAction<Promise<void>> {
  return async (dispatch, getState) => {
    dispatch({ type: HARVO_INSTALLATION_LOADING, payload: installationId });
    // Kept as it was before the request, so that its token can be compared with the one in the
    // store when the answer arrives.
    const state = getState();
    try {
      // Awaited inside the try, so a rejected request and an answer without a record end in the
      // same catch.
      const installation = requireInstallation(
        await HarvoApi.getInstallation(getBaseUrlV2(state), getAuthToken(state), installationId),
        'invalid response from HarvoApi.getInstallation',
      );
      // The next user must not get the camera of the one who has logged out.
      if (getAuthToken(getState()) !== getAuthToken(state)) return;
      const { latestStatus } = installation;
      // The versions in this status are parsed already, because requireInstallation has run. A
      // record without a status leaves the saved one as it is.
      if (latestStatus) dispatch(saveCameraStatus(installationId, latestStatus));
      dispatch({ type: HARVO_INSTALLATION_LOADED, payload: installation });
      // Gives the id from the record, while the changes below give back the id they were called
      // with.
      onSuccess?.(installation.installationId);
    } catch (error) {
      // The message goes into the store, where screens can show it, before the caller hears of the
      // failure.
      dispatch({ type: API_ERROR, payload: getErrorMessage(error) });
      onError?.();
    }
  };
}

export function setInstallationName(
  installationId: string,
  name: string,
  { onSuccess, onError }: Callbacks = {},
): AsyncAction<Promise<void>> {
  return async (dispatch, getState) => {
    const state = getState();
    try {
      const installation = requireInstallation(
        await HarvoApi.setNameForInstallation(installationId, name, getBaseUrlV2(state), getAuthToken(state)),
      );
      // The payload is the whole record from the answer, not just the name, so the store takes
      // over what the cloud made of it.
      dispatch({ type: SET_INSTALLATION_NAME, payload: installation });
      onSuccess?.(installationId);
    } catch (error) {
      // A failed renaming goes to the log under this name and sets no API error in the store. The
      // caller's onError is what can tell the user.
      logError(getErrorMessage(error), 'setInstallationName');
      onError?.();
    }
  };
}

/** Changes the teams whose schedules the camera follows. */
export function updateSyncedTeamSchedulesOnInstallation(
  installationId: string,
  teamIdsToAdd: string[],
  teamIdsToRemove: string[],
  { onSuccess, onError }: Callbacks = {},
): AsyncAction<Promise<void>> {
  return async (dispatch, getState) => {
    const state = getState();
    try {
      // Additions and removals travel in one request, so there is one answer and one record to
      // store.
      const installation = requireInstallation(
        await HarvoApi.updateSyncedTeamSchedulesOnInstallation(
          installationId,
          teamIdsToAdd,
          teamIdsToRemove,
          getBaseUrlV2(state),
          getAuthToken(state),
        ),
      );
      // The resulting teams come from the cloud's record; they aren't worked out here from the two
      // lists.
      dispatch({ type: SET_INSTALLATION_SYNCED_TEAM_SCHEDULES, payload: installation });
      onSuccess?.(installationId);
    } catch (error) {
      dispatch({ type: API_ERROR, payload: getErrorMessage(error) });
      onError?.();
    }
  };
}

/** Tells the cloud that the user has set the installation up. */
export function initializeInstallation(
  installationId: string,
  { onSuccess, onError }: Callbacks = {},
): AsyncAction<Promise<void>> {
  return async (dispatch, getState) => {
    const state = getState();
    try {
      const installation = requireInstallation(
        await HarvoApi.initializeInstallation(installationId, getBaseUrlV2(state), getAuthToken(state)),
      );
      // Stored only after the cloud has answered with a record, so a failed request doesn't mark
      // the installation as set up here.
      dispatch({ type: SET_INSTALLATION_INITIALIZED, payload: installation });
      onSuccess?.(installationId);
    } catch (error) {
      dispatch({ type: API_ERROR, payload: getErrorMessage(error) });
      onError?.();
    }
  };
}

/** Has the camera install this software. Whether it does shows in its status history, not here. */
export function updateInstallationToVersion(
  installationId: string,
  version: string,
): AsyncAction<Promise<void>> {
  return async (_dispatch, getState) => {
    const state = getState();
    // There is no catch and no callback: a rejected request rejects the promise that the caller
    // holds, so the caller has to handle it.
    await HarvoApi.updateDeviceForInstallation(
      installationId,
      version,
      getBaseUrlV2(state),
      getAuthToken(state),
    );
  };
}

/** Where the push notification about new camera software leads: it is about no camera in particular. */
export function kivoCamOsReleaseFromNotification(): AsyncAction {
  return dispatch => {
    try {
      // The camera is left before the screens are replaced, so the list opens without a current
      // camera.
      dispatch(leaveCamera());
      // HOME is the single route given, at index 0, so no camera page is kept beneath it.
      NavigationService.reset(0, [{ routeName: AppRoutes.HOME }]);
    } catch (error) {
      logError(String(error), 'kivoCamOsReleaseFromNotification');
    }
  };
}

/** The store takes the record as it is, so its versions must be parsed before. */
function requireInstallation(
  installation: InstallationRecord | null,
  reasonWithout = 'Invalid server response',
): InstallationRecord {
  // Turns a missing record into an exception, so callers need one path for failure. The reason
  // becomes the message: loading passes its own, the changes use the default.
  if (!installation) throw new Error(reasonWithout);
  // The call's result isn't used: the parsed versions go into the status object itself, so this
  // has to happen before the record is dispatched.
  if (installation.latestStatus) populateDetailedVersions(installation.latestStatus);
  return installation;
}
