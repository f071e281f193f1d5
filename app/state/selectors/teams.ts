import type { RootState } from '@/app/state/RootState';
import type { InstallationRecord } from '@/app/state/records/InstallationRecord';
import type { Sport } from '@/app/state/records/Sport';
import type { Team } from '@/app/state/records/Team';
import { teamCompareFn } from '@/app/state/rules/compareTeams';
import { isKivo } from '@/app/state/rules/installationKind';
import { DEFAULT_KIVO_SPORTS } from '@/app/state/tables/constants';
import { createDeepEqualSelector } from './createDeepEqualSelector';
import {
  getDefaultSportsForInstallation,
  getInstallation,
  getSchoolIdsForInstallation,
} from './installations';
import { getTeamRoles } from './user';

type InstallationId = string | null | undefined;

export const teamsSelector = createDeepEqualSelector(
  state => [state.teams],
  (teams): readonly Team[] => Object.values(teams ?? {}),
);

export function getTeam(state: RootState, teamId: string | null | undefined): Team | null {
  return (teamId && state.teams?.[teamId]) || null;
}

/** In the order of the ids, without the unknown ones. */
export const getTeams = createDeepEqualSelector(
  (state, teamIds: readonly string[]) => [findTeams(state, teamIds)],
  (teams): readonly Team[] => teams,
);

/** The teams of the camera's schools, by name. */
export const getTeamsForInstallation = createDeepEqualSelector(
  (state, id: InstallationId) => [
    teamsSelector(state),
    getSchoolIdsForInstallation(state, id),
    isLimitedToKivoSports(getInstallation(state, id)),
  ],
  (teams, schoolIds, isLimited): readonly Team[] => {
    const ofSchools = teams.filter(({ school }) => school && schoolIds.includes(school.schoolId));
    const offered = isLimited ? ofSports(ofSchools, DEFAULT_KIVO_SPORTS) : ofSchools;
    return offered.sort(teamCompareFn);
  },
);

/** Those whose sport is recorded there by default; null while the teams aren't known. */
export const getDefaultTeamsForInstallation = createDeepEqualSelector(
  (state, id: InstallationId) => [
    state.teams && getTeamsForInstallation(state, id),
    getDefaultSportsForInstallation(state, id),
  ],
  (teams, sports): readonly Team[] | null => teams && ofSports(teams, sports),
);

/** Every team on which the user has a role, in the order of the roles. */
export const getAllTeamsForUser = createDeepEqualSelector(
  state => [findTeams(state, getTeamRoles(state)?.map(({ teamId }) => teamId) ?? [])],
  (teams): readonly Team[] => teams,
);

export const getUserTeamsForInstallation = createDeepEqualSelector(
  (state, id: InstallationId) => [getTeamsForInstallation(state, id), getAllTeamsForUser(state)],
  (teams, userTeams): readonly Team[] =>
    teams.filter(({ teamId }) => userTeams.some(userTeam => userTeam.teamId === teamId)),
);

/** Whether the camera records any team of the user; null while nobody knows. */
export function getHasTeamForInstallation(state: RootState, id: InstallationId): boolean | null {
  if (getUserTeamsForInstallation(state, id).length > 0) return true;
  return state.teams && getTeamRoles(state) ? false : null;
}

/** Test installations record every sport. */
function isLimitedToKivoSports(installation: InstallationRecord | null): boolean {
  return isKivo(installation) && !installation?.isTest;
}

function findTeams(state: RootState, teamIds: readonly string[]): Team[] {
  return teamIds.map(teamId => getTeam(state, teamId)).filter(team => team !== null);
}

function ofSports(teams: readonly Team[], sports: readonly Sport[]): Team[] {
  return teams.filter(({ sportId }) => sportId && sports.includes(sportId));
}
