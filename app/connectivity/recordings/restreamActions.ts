import { logError } from '@/app/logging/logging';
import { RestreamApi } from '@/app/services/api/RestreamApi';
import type { AsyncAction } from '@/app/state/actions';
import { SET_RESTREAMS } from '@/app/state/actionTypes';
import { getBaseUrlV2 } from '@/app/state/selectors/cloudAddress';
import { getAuthToken } from '@/app/state/selectors/session';

/** Loads what the livestreaming service says of these restreams. What is stored stays when that fails. */
export function fetchRestreamDetails(restreamIds: string[]): AsyncAction<Promise<void>> {
  return async (dispatch, getState) => {
    const state = getState();
    try {
      const payload = await RestreamApi.getRestreams(getBaseUrlV2(state), getAuthToken(state), restreamIds);
      dispatch({ type: SET_RESTREAMS, payload });
    } catch (error) {
      logError(String(error), 'Restream data fetch error');
    }
  };
}
