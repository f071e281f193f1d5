import type { RootState } from '@/app/state/RootState';
import { type TeamRole, type User, UserRole } from '@/app/state/records/User';
import { createDeepEqualSelector } from './createDeepEqualSelector';

export function getUser(state: RootState): User | null {
  return state.auth.user;
}

/** The user's roles on teams; none until they are loaded. */
export function getTeamRoles(state: RootState): readonly TeamRole[] | undefined {
  return getUser(state)?.teamRoles;
}

/** The teams that the user manages, in the order of the roles. */
export const getUserAdminAndCoachTeamIds = createDeepEqualSelector(
  state => [getTeamRoles(state) ?? []],
  (teamRoles): readonly string[] =>
    teamRoles
      .filter(({ roles }) => roles?.includes(UserRole.Administrator) || roles?.includes(UserRole.Coach))
      .map(({ teamId }) => teamId),
);
