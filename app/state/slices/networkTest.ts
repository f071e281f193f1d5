/*
 * Reducer for the latest network test and its loading flag. Each has its own actions, so storing a
 * test doesn't end the loading; NETWORK_TESTS_LATEST_LOADED does that.
 */
import type { AppAction } from '@/app/state/actions';
import {
  NETWORK_TESTS_LATEST_LOADED,
  NETWORK_TESTS_LATEST_LOADING,
  NETWORK_TESTS_RESET,
  NETWORK_TESTS_SET_LATEST,
} from '@/app/state/actionTypes';
import { changeFields } from '@/app/state/changeFields';
import type { NetworkTest } from '@/app/state/records/NetworkTest';

export type NetworkTestState = {
  /**
   * Null before a test is set and after a reset.
   */
  latest: NetworkTest | null;
  /** Also true while the latest test is still running, and after a failed attempt to load it. */
  latestLoading: boolean;
};

export const INITIAL_STATE: NetworkTestState = { latest: null, latestLoading: false };

export function networkTest(state = INITIAL_STATE, action: AppAction): NetworkTestState {
  switch (action.type) {
    case NETWORK_TESTS_RESET:
      // INITIAL_STATE names both fields, so a reset also ends the loading.
      return changeFields(state, INITIAL_STATE);
    case NETWORK_TESTS_LATEST_LOADING:
      return changeFields(state, { latestLoading: true });
    case NETWORK_TESTS_LATEST_LOADED:
      return changeFields(state, { latestLoading: false });
    case NETWORK_TESTS_SET_LATEST:
      return changeFields(state, { latest: action.payload });
    default:
      return state;
  }
}
