import { saveCameraStatus } from '@/app/connectivity/camera/cameraActions';
import { leaveCamera } from '@/app/connectivity/camera/leaveCamera';
import { askToDiscardChanges } from '@/app/connectivity/recordings/askToDiscardChanges';
import { getErrorMessage, logError } from '@/app/logging/logging';
import { HarvoApi } from '@/app/services/api/HarvoApi';
import type { AsyncAction } from '@/app/state/actions';
import {
  API_ERROR,
  DISMISS_ERROR,
  HARVO_INSTALLATION_LOADED,
  HARVO_INSTALLATION_LOADED_FAILED,
  HARVO_INSTALLATION_LOADING,
  HARVO_INSTALLATIONS_CHECKED,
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
import { rememberCamera, rememberLogin } from '@/app/state/stillWanted';

/** What the cloud knows of one installation, and the changes that users make there. */

type Callbacks = {
  onSuccess?: (installationId: string) => void;
  onError?: () => void;
};

export function loadInstallation(
  installationId: string,
  { onSuccess, onError }: Callbacks = {},
): AsyncAction<Promise<void>> {
  return async (dispatch, getState) => {
    const state = getState();
    const isSameLogin = rememberLogin(getState);
    const isSameCamera = rememberCamera(getState);
    const askedAt = Date.now();
    dispatch({ type: HARVO_INSTALLATION_LOADING, payload: installationId });
    try {
      const answer = await HarvoApi.getInstallation(getBaseUrlV2(state), getAuthToken(state), installationId);
      if (!isSameLogin()) return;
      const installation = requireInstallation(answer, 'invalid response from HarvoApi.getInstallation');
      const { latestStatus } = installation;
      // The store holds the status of one camera, and by now that may be another one's.
      if (latestStatus && isSameCamera()) dispatch(saveCameraStatus(installationId, latestStatus));
      dispatch({ type: HARVO_INSTALLATION_LOADED, payload: installation });
      dispatch({ type: HARVO_INSTALLATIONS_CHECKED, payload: { [installationId]: askedAt } });
      onSuccess?.(installation.installationId);
    } catch (error) {
      if (!isSameLogin()) return;
      dispatch({ type: HARVO_INSTALLATION_LOADED_FAILED, payload: installationId });
      // After a minute of silence the old loads still fail one by one, while newer ones have succeeded.
      const { [installationId]: checkedAt = 0 } = getState().harvo.checkedAt;
      if (checkedAt <= askedAt) dispatch({ type: API_ERROR, payload: getErrorMessage(error) });
      onError?.();
    }
  };
}

export function setInstallationName(
  installationId: string,
  name: string,
  callbacks?: Callbacks,
): AsyncAction<Promise<void>> {
  return changeInstallation({
    installationId,
    request: (baseUrl, token) => HarvoApi.setNameForInstallation(installationId, name, baseUrl, token),
    type: SET_INSTALLATION_NAME,
    callbacks,
    reportFailure: message => logError(message, 'setInstallationName'),
  });
}

/** Changes the teams whose schedules the camera follows. */
export function updateSyncedTeamSchedulesOnInstallation(
  installationId: string,
  teamIdsToAdd: string[],
  teamIdsToRemove: string[],
  callbacks?: Callbacks,
): AsyncAction<Promise<void>> {
  return changeInstallation({
    installationId,
    request: (baseUrl, token) =>
      HarvoApi.updateSyncedTeamSchedulesOnInstallation(
        installationId,
        teamIdsToAdd,
        teamIdsToRemove,
        baseUrl,
        token,
      ),
    type: SET_INSTALLATION_SYNCED_TEAM_SCHEDULES,
    callbacks,
  });
}

/** Tells the cloud that the user has set the installation up. */
export function initializeInstallation(
  installationId: string,
  callbacks?: Callbacks,
): AsyncAction<Promise<void>> {
  return changeInstallation({
    installationId,
    request: (baseUrl, token) => HarvoApi.initializeInstallation(installationId, baseUrl, token),
    type: SET_INSTALLATION_INITIALIZED,
    callbacks,
  });
}

/** Has the camera install this software. Whether it does shows in its status history, not here. */
export function updateInstallationToVersion(
  installationId: string,
  version: string,
): AsyncAction<Promise<void>> {
  return async (_dispatch, getState) => {
    const state = getState();
    await HarvoApi.updateDeviceForInstallation(
      installationId,
      version,
      getBaseUrlV2(state),
      getAuthToken(state),
    );
  };
}

/** Where the push notification about new camera software leads: it is about no camera in particular. */
export function kivoCamOsReleaseFromNotification(): AsyncAction<Promise<void>> {
  return async (dispatch, getState) => {
    const isSameLogin = rememberLogin(getState);
    try {
      if (!(await askToDiscardChanges()) || !isSameLogin()) return;
      dispatch(leaveCamera());
      NavigationService.reset(0, [{ routeName: AppRoutes.HOME }]);
    } catch (error) {
      logError(String(error), 'kivoCamOsReleaseFromNotification');
    }
  };
}

type InstallationChange = {
  installationId: string;
  request: (baseUrl: string, token: string | undefined) => Promise<InstallationRecord | null>;
  /** Stores the record that the cloud answers with. */
  type:
    | typeof SET_INSTALLATION_INITIALIZED
    | typeof SET_INSTALLATION_NAME
    | typeof SET_INSTALLATION_SYNCED_TEAM_SCHEDULES;
  callbacks?: Callbacks;
  /** Takes the place of the error in the store. */
  reportFailure?: (message: string) => void;
};

function changeInstallation({
  installationId,
  request,
  type,
  callbacks,
  reportFailure,
}: InstallationChange): AsyncAction<Promise<void>> {
  return async (dispatch, getState) => {
    const state = getState();
    const isSameLogin = rememberLogin(getState);
    try {
      const answer = await request(getBaseUrlV2(state), getAuthToken(state));
      if (!isSameLogin()) return;
      const installation = requireInstallation(answer);
      dispatch({ type, payload: installation });
      callbacks?.onSuccess?.(installationId);
    } catch (error) {
      if (!isSameLogin()) return;
      const message = getErrorMessage(error);
      if (reportFailure) reportFailure(message);
      else {
        dispatch({ type: API_ERROR, payload: message });
        // It is in the log now. The caller has words of its own, and the camera's home would say that its recordings
        // can't be loaded.
        if (callbacks?.onError) dispatch({ type: DISMISS_ERROR });
      }
      callbacks?.onError?.();
    }
  };
}

/** The store takes the record as it is, so its versions must be parsed before. */
function requireInstallation(
  installation: InstallationRecord | null,
  reasonWithout = 'Invalid server response',
): InstallationRecord {
  if (!installation) throw new Error(reasonWithout);
  if (installation.latestStatus) populateDetailedVersions(installation.latestStatus);
  return installation;
}
