/*
 * Holds the logged-in user, then adds team roles and privileges as their replies arrive. A login
 * replaces the user whole, while later replies are merged in, and change nothing once nobody is
 * logged in.
 */
import type { AppAction } from '@/app/state/actions';
import {
  BACKDOOR_SUCCESS,
  LOADED_PRIVILEGES_FOR_USER,
  LOADED_TEAMS_FOR_USER,
  LOGIN_SUCCESS,
  LOGOUT,
} from '@/app/state/actionTypes';
import { isDeepEqual } from '@/app/state/isDeepEqual';
import type { User } from '@/app/state/records/User';

export type AuthState = {
  user: User | null;
};

const initialState: AuthState = { user: null };

export function auth(state = initialState, action: AppAction): AuthState {
  switch (action.type) {
    case LOGIN_SUCCESS:
    case BACKDOOR_SUCCESS:
      return { user: action.payload };
    case LOGOUT:
      return state.user ? initialState : state;
    // A reply without a payload keeps the known roles, or gives an empty list, which unlike
    // undefined counts as loaded.
    case LOADED_TEAMS_FOR_USER: {
      // The cloud has sent teams without any roles.
      const teamRoles =
        action.payload?.map(({ teamId, userRoles }) => ({ teamId, roles: userRoles ?? [] })) ??
        state.user?.teamRoles ??
        [];
      // Handing back the same object spares readers that compare by reference.
      if (isDeepEqual(teamRoles, state.user?.teamRoles)) return state;
      return changeUser(state, { teamRoles });
    }
    case LOADED_PRIVILEGES_FOR_USER: {
      const privilegesByTeam = action.payload;
      if (!privilegesByTeam || isDeepEqual(privilegesByTeam, state.user?.privilegesByTeam)) return state;
      // Merges the teams' lists without duplicates: ['a', 'b'] and ['b'] give a and b.
      const privilegesAnyTeam = new Set(Object.values(privilegesByTeam).flat());
      return changeUser(state, { privilegesByTeam, privilegesAnyTeam });
    }
    default:
      return state;
  }
}

/** The user may have logged out while the reply was under way. */
function changeUser(state: AuthState, changes: Partial<User>): AuthState {
  return state.user ? { user: { ...state.user, ...changes } } : state;
}
