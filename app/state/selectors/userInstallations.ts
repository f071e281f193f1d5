import type { InstallationRecord } from '@/app/state/records/InstallationRecord';
import type { Team } from '@/app/state/records/Team';
import { isKivo } from '@/app/state/rules/installationKind';
import { DEFAULT_KIVO_SPORTS } from '@/app/state/tables/constants';
import { createDeepEqualSelector } from './createDeepEqualSelector';
import { teamsSelector } from './teams';
import { getTeamRoles, getUserAdminAndCoachTeamIds } from './user';

/**
 * The cameras that the user can open, in the order in which they were loaded; null while there may be some that
 * nobody knows of yet.
 */
export const getAvailableInstallationsForUser = createDeepEqualSelector(
  state => [getInstallationsByAvailability(state).available],
  (installations): readonly InstallationRecord[] | null => installations,
);

/** The portable cameras that serve none of the teams that the user manages. */
export const getUnavailableInstallationsForUser = createDeepEqualSelector(
  state => [getInstallationsByAvailability(state).unavailable],
  (installations): readonly InstallationRecord[] => installations,
);

const getInstallationsByAvailability = createDeepEqualSelector(
  state => [
    state.harvo.installations,
    state.userData.missing.includes('installations'),
    state.teams && teamsSelector(state),
    getTeamRoles(state) && getUserAdminAndCoachTeamIds(state),
  ],
  (installations, isListMissing, teams, managedTeamIds) => {
    const schools = teams && managedTeamIds && schoolsWithPortableCameras(teams, new Set(managedTeamIds));
    const available: InstallationRecord[] = [];
    const unavailable: InstallationRecord[] = [];
    let isAnyUnknown = isListMissing;
    for (const installation of Object.values(installations)) {
      if (!isKivo(installation)) available.push(installation);
      else if (schools) (serves(installation, schools) ? available : unavailable).push(installation);
      else isAnyUnknown = true;
    }
    return { available: available.length > 0 || !isAnyUnknown ? available : null, unavailable };
  },
);

/** The schools of the managed teams whose sport a portable camera records. */
function schoolsWithPortableCameras(teams: readonly Team[], managedTeamIds: Set<string>): Set<string> {
  const schools = new Set<string>();
  for (const { teamId, school, sportId } of teams) {
    const isRecorded = sportId ? DEFAULT_KIVO_SPORTS.includes(sportId) : false;
    if (school && isRecorded && managedTeamIds.has(teamId)) schools.add(school.schoolId);
  }
  return schools;
}

function serves({ schoolId, secondarySchoolIds }: InstallationRecord, schools: Set<string>): boolean {
  return [schoolId, ...(secondarySchoolIds ?? [])].some(id => id && schools.has(id));
}
