import type { AppAction } from '@/app/state/actions';
import {
  BACKDOOR_SUCCESS,
  LOGIN_SUCCESS,
  LOGOUT,
  USER_DATA_ANSWERED,
  USER_DATA_ASKED,
  USER_DATA_MISSED,
} from '@/app/state/actionTypes';
import { changeFields } from '@/app/state/changeFields';

const parts = ['installations', 'teams', 'roles', 'privileges', 'cameraSoftware'] as const;

/** The cloud is asked for each of them apart. */
export type UserDataPart = (typeof parts)[number];

/** How far all that a user sees has been loaded. */
export type UserDataState = {
  /** What the cloud hasn't told yet, or not when it was last asked. */
  missing: readonly UserDataPart[];
  /** What is being asked for; a part of two loads stands here twice. */
  loading: readonly UserDataPart[];
};

const initialState: UserDataState = { missing: parts, loading: [] };

export function userData(state = initialState, action: AppAction): UserDataState {
  switch (action.type) {
    case USER_DATA_ASKED:
      return changeFields(state, { loading: [...state.loading, action.payload] });
    case USER_DATA_ANSWERED:
      return changeFields(state, {
        missing: state.missing.filter(part => part !== action.payload),
        loading: withoutOne(state.loading, action.payload),
      });
    case USER_DATA_MISSED:
      return changeFields(state, {
        missing: [...new Set([...state.missing, action.payload])],
        loading: withoutOne(state.loading, action.payload),
      });
    // The answers to what the last user asked for go nowhere.
    case LOGIN_SUCCESS:
    case BACKDOOR_SUCCESS:
    case LOGOUT:
      return initialState;
    default:
      return state;
  }
}

function withoutOne(parts: readonly UserDataPart[], part: UserDataPart): readonly UserDataPart[] {
  const place = parts.indexOf(part);
  return parts.filter((_part, index) => index !== place);
}
