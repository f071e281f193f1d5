import type { AppAction } from '@/app/state/actions';
import {
  LAST_STORED_ACCOUNT_LIVESTREAM,
  LAST_STORED_NEW_ACCOUNT_LIVESTREAM,
  LOAD_ACCOUNTS_LIVESTREAM,
  MISS_ACCOUNTS_LIVESTREAM,
  START_LOADING_LIVESTREAM,
  STOP_LOADING_LIVESTREAM,
} from '@/app/state/actionTypes';
import { changeFields } from '@/app/state/changeFields';
import type { LivestreamAccount } from '@/app/state/records/LivestreamAccount';

export type LiveStreamingState = {
  /** The accounts of the school fetched last. */
  livestreamAccounts: LivestreamAccount[];
  /** The accounts that were asked for last haven't come, so nobody knows whether there are any. */
  areAccountsMissing: boolean;
  livestreamLoading: boolean;
  /** The account chosen or linked last. */
  lastAccount: string | null;
  /** It was just linked, not merely chosen. */
  lastAccountIsNew: boolean;
};

const initialState: LiveStreamingState = {
  livestreamAccounts: [],
  areAccountsMissing: false,
  livestreamLoading: false,
  lastAccount: null,
  lastAccountIsNew: false,
};

export function liveStreaming(state = initialState, action: AppAction): LiveStreamingState {
  switch (action.type) {
    case START_LOADING_LIVESTREAM:
      return changeFields(state, { livestreamLoading: true });
    case STOP_LOADING_LIVESTREAM:
      return changeFields(state, { livestreamLoading: false });
    case LOAD_ACCOUNTS_LIVESTREAM:
      return changeFields(state, {
        livestreamAccounts: action.payload ?? state.livestreamAccounts,
        areAccountsMissing: false,
      });
    case MISS_ACCOUNTS_LIVESTREAM:
      return changeFields(state, { areAccountsMissing: true });
    case LAST_STORED_ACCOUNT_LIVESTREAM:
      return changeFields(state, { lastAccount: action.payload, lastAccountIsNew: false });
    case LAST_STORED_NEW_ACCOUNT_LIVESTREAM:
      return changeFields(state, { lastAccount: action.payload, lastAccountIsNew: true });
    default:
      return state;
  }
}
