import { getErrorMessage } from '@/app/logging/logging';
import { HarvoApi } from '@/app/services/api/HarvoApi';
import type { AppAction, AsyncAction } from '@/app/state/actions';
import {
  API_ERROR,
  DEVICE_VERSION_LATEST,
  USER_DATA_ANSWERED,
  USER_DATA_ASKED,
  USER_DATA_MISSED,
} from '@/app/state/actionTypes';
import type { DetailedVersion } from '@/app/state/records/DetailedVersion';
import { parseVersion } from '@/app/state/rules/versions';
import { getBaseUrlV2 } from '@/app/state/selectors/cloudAddress';
import { getAuthToken } from '@/app/state/selectors/session';
import { rememberLogin } from '@/app/state/stillWanted';

export const setLatestDeviceVersion = (version: DetailedVersion): AppAction => ({
  type: DEVICE_VERSION_LATEST,
  payload: { version },
});

/** Finds out the newest published camera software. */
export function getLatestVersion(): AsyncAction<Promise<void>> {
  return async (dispatch, getState) => {
    const state = getState();
    const isSameLogin = rememberLogin(getState);
    const end = (type: typeof USER_DATA_ANSWERED | typeof USER_DATA_MISSED) => {
      if (isSameLogin()) dispatch({ type, payload: 'cameraSoftware' });
    };
    dispatch({ type: USER_DATA_ASKED, payload: 'cameraSoftware' });
    try {
      const latest = await HarvoApi.getLatestDeviceVersion(getBaseUrlV2(state), getAuthToken(state));
      const version = parseVersion(latest?.version);
      if (version) dispatch(setLatestDeviceVersion(version));
      end(latest ? USER_DATA_ANSWERED : USER_DATA_MISSED);
    } catch (error) {
      end(USER_DATA_MISSED);
      dispatch({ type: API_ERROR, payload: getErrorMessage(error) });
    }
  };
}
