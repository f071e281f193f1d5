import { getErrorMessage } from '@/app/logging/logging';
import { HarvoApi } from '@/app/services/api/HarvoApi';
import type { AppAction, AsyncAction } from '@/app/state/actions';
import { API_ERROR, DEVICE_VERSION_LATEST } from '@/app/state/actionTypes';
import type { DetailedVersion } from '@/app/state/records/DetailedVersion';
import { parseVersion } from '@/app/state/rules/versions';
import { getBaseUrlV2 } from '@/app/state/selectors/cloudAddress';
import { getAuthToken } from '@/app/state/selectors/session';

export const setLatestDeviceVersion = (version: DetailedVersion): AppAction => ({
  type: DEVICE_VERSION_LATEST,
  payload: { version },
});

/** Finds out the newest published camera software. */
export function getLatestVersion(): AsyncAction<Promise<void>> {
  return async (dispatch, getState) => {
    const state = getState();
    try {
      const latest = await HarvoApi.getLatestDeviceVersion(getBaseUrlV2(state), getAuthToken(state));
      const version = parseVersion(latest?.version);
      if (version) dispatch(setLatestDeviceVersion(version));
    } catch (error) {
      dispatch({ type: API_ERROR, payload: getErrorMessage(error) });
    }
  };
}
