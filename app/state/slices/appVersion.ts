import type { AppAction } from '@/app/state/actions';
import { LOGIN_SUCCESS, PROMPTED_LATEST_APP_VERSION } from '@/app/state/actionTypes';
import { changeFields } from '@/app/state/changeFields';
import type { LatestAppVersion } from '@/app/state/records/LatestAppVersion';

/** The newest app version that each user was told about, by user id; null for nothing yet. */
export type AppVersionState = Record<string, LatestAppVersion | null>;

const initialState: AppVersionState = {};

export function appVersion(state = initialState, action: AppAction): AppVersionState {
  switch (action.type) {
    case LOGIN_SUCCESS: {
      const { userId } = action.payload;
      return changeFields(state, { [userId]: state[userId] ?? null });
    }
    case PROMPTED_LATEST_APP_VERSION:
      return changeFields(state, { [action.payload.userId]: action.payload.version });
    default:
      return state;
  }
}
