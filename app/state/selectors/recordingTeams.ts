import type { RootState } from '@/app/state/RootState';
import type { InstallationRecord } from '@/app/state/records/InstallationRecord';
import { PublishEventType } from '@/app/state/records/PublishEvent';
import type { Team } from '@/app/state/records/Team';
import { UserRole } from '@/app/state/records/User';
import { kivoTeamCompareFn, teamCompareFn } from '@/app/state/rules/compareTeams';
import { isKivo } from '@/app/state/rules/installationKind';
import { getIsGame } from '@/app/state/rules/publishEvents';
import { isSetUp } from '@/app/state/rules/setupStage';
import { createDeepEqualSelector } from './createDeepEqualSelector';
import { getInstallation, getSchoolIdsForInstallation, getSortedInstallations } from './installations';
import { getPublishEvent } from './publishEvents';
import { getTeam, getTeamsForInstallation, getUserTeamsForInstallation } from './teams';
import { getUser } from './user';
import { getAvailableInstallationsForUser } from './userInstallations';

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

/**
 * Where a team's recording can move: any fixed camera that the user can open, a portable one if it records the team, and
 * the one that has it now. By name.
 */
export const getInstallationsForTeam = createDeepEqualSelector(
  (state, teamId: string | null, currentId: InstallationId) => {
    const openIds = getAvailableInstallationsForUser(state)?.map(({ installationId }) => installationId);
    const canRecord = (installation: InstallationRecord) =>
      isSetUp(installation) &&
      (!isKivo(installation) ||
        getTeamsForInstallation(state, installation.installationId).some(team => team.teamId === teamId));
    return [
      getSortedInstallations(state)
        .filter(
          installation =>
            installation.installationId === currentId ||
            (openIds?.includes(installation.installationId) && canRecord(installation)),
        )
        .map(({ installationId, name }) => ({ installationId, name })),
    ];
  },
  (installations): readonly Pick<InstallationRecord, 'installationId' | 'name'>[] => installations,
);

/** With its first opponent a recorded game joins its team's schedule, and without a season there is none. */
export function getIsSeasonMissing(state: RootState): boolean {
  const { publishEventKey, publishEventType, selectedOpponent, selectedTeamId } = state.editRecording;
  const isJoining =
    publishEventType === PublishEventType.Game &&
    selectedOpponent !== null &&
    !getIsGame(getPublishEvent(state, publishEventKey));
  const team = getTeam(state, selectedTeamId);
  return isJoining && team !== null && !team.currentSeason;
}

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
