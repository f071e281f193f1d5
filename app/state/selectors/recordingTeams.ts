import type { RootState } from '@/app/state/RootState';
import type { InstallationRecord } from '@/app/state/records/InstallationRecord';
import type { Team } from '@/app/state/records/Team';
import { UserRole } from '@/app/state/records/User';
import { kivoTeamCompareFn, teamCompareFn } from '@/app/state/rules/compareTeams';
import { isKivo } from '@/app/state/rules/installationKind';
import { createDeepEqualSelector } from './createDeepEqualSelector';
import { getInstallation, getSchoolIdsForInstallation, getSortedInstallations } from './installations';
import { getTeamsForInstallation, getUserTeamsForInstallation } from './teams';
import { getUser } from './user';

// Which team a recording can be for, and on which camera.

type InstallationId = string | null | undefined;

/**
 * The user's teams as the form of a recording offers them: first those whose recordings the user may change, and on a
 * portable camera soccer before other sports.
 */
export const getTeamsForRecording = createDeepEqualSelector(
  (state, id: InstallationId) => {
    const teams = getUserTeamsForInstallation(state, id);
    const managed = teams.filter(({ teamId }) => getIsCoachOrAdminForTeam(state, teamId, id));
    return [teams, managed, isKivo(getInstallation(state, id))];
  },
  (teams, managed, isPortable): readonly Team[] => {
    const compare = isPortable ? kivoTeamCompareFn : teamCompareFn;
    return [...teams].sort(
      (a, b) => Number(managed.includes(b)) - Number(managed.includes(a)) || compare(a, b),
    );
  },
);

/** The cameras that record a team, by name, and among them the one that has its game now. */
export const getInstallationsForTeam = createDeepEqualSelector(
  (state, teamId: string | null, currentId: InstallationId) => [
    getSortedInstallations(state)
      .filter(
        ({ installationId }) =>
          installationId === currentId ||
          getTeamsForInstallation(state, installationId).some(team => team.teamId === teamId),
      )
      .map(({ installationId, name }) => ({ installationId, name })),
  ],
  (installations): readonly Pick<InstallationRecord, 'installationId' | 'name'>[] => installations,
);

/** Whether the user may change a team's recordings on this camera. Its schools' administrators may, too. */
export function getIsCoachOrAdminForTeam(
  state: RootState,
  teamId: string | null | undefined,
  installationId: InstallationId,
): boolean {
  const { teamRoles, schoolRoles } = getUser(state) ?? {};
  const isOfTeam = teamRoles?.some(
    role =>
      role.teamId === teamId &&
      (role.roles?.includes(UserRole.Coach) || role.roles?.includes(UserRole.Administrator)),
  );
  if (isOfTeam) return true;
  const schoolIds = getSchoolIdsForInstallation(state, installationId);
  const isOfSchool = schoolRoles?.some(
    ({ school, roles }) => schoolIds.includes(school) && roles?.includes(UserRole.Administrator),
  );
  return isOfSchool ?? false;
}
