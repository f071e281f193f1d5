import { getErrorMessage } from '@/app/logging/logging';
import { HarvoApi } from '@/app/services/api/HarvoApi';
import type { AppAction, AsyncAction } from '@/app/state/actions';
import { API_ERROR, INSTALLATION_SET_STATUS_HISTORY } from '@/app/state/actionTypes';
import type { RootState } from '@/app/state/RootState';
import type { DeviceStatus } from '@/app/state/records/DeviceStatus';
import { populateDetailedVersions } from '@/app/state/rules/detailedVersions';
import { getBaseUrlV2 } from '@/app/state/selectors/cloudAddress';
import { getAuthToken } from '@/app/state/selectors/session';
import { rememberCamera } from '@/app/state/stillWanted';
import { updateLatestStatus } from './deviceStatusActions';

/** Keeps the latest reports of one camera, the newest first, in place of any other camera's. */
export const setInstallationStatusHistory = (installationId: string, history: DeviceStatus[]): AppAction => ({
  type: INSTALLATION_SET_STATUS_HISTORY,
  payload: { [installationId]: history },
});

/** Loads once what the status-history loop polls. A failure only goes to the store. */
export function getInstallationStatusHistory(installationId: string): AsyncAction<Promise<void>> {
  return async (dispatch, getState) => {
    const isSameCamera = rememberCamera(getState);
    try {
      const history = await fetchStatusHistory(getState(), installationId);
      if (!isSameCamera()) return;
      dispatch(setInstallationStatusHistory(installationId, history));
      dispatch(updateLatestStatus(installationId, history[0]));
    } catch (error) {
      if (isSameCamera()) dispatch({ type: API_ERROR, payload: getErrorMessage(error) });
    }
  };
}

/** The camera's latest ten reports to the cloud, the newest first. Throws when the request fails. */
export async function fetchStatusHistory(state: RootState, installationId: string): Promise<DeviceStatus[]> {
  const history = await HarvoApi.getInstallationStatusHistory(
    getBaseUrlV2(state),
    getAuthToken(state),
    installationId,
  );
  for (const status of history) populateDetailedVersions(status);
  return history;
}
