import type { RootState } from '@/app/state/RootState';
import type { School } from '@/app/state/records/School';
import { createDeepEqualSelector } from './createDeepEqualSelector';
import { getCurrentInstallationId } from './currentInstallation';
import { getSchoolIdsForInstallation } from './installations';
import { getAllTeamsForUser } from './teams';

/** The schools of the user's teams, in the order of the teams. */
export const getSchools = createDeepEqualSelector(
  state => [getAllTeamsForUser(state)],
  (teams): readonly School[] => {
    const schools = new Map<string, School>();
    for (const { school } of teams) {
      if (school && !schools.has(school.schoolId)) schools.set(school.schoolId, school);
    }
    return [...schools.values()];
  },
);

export const getUserSchoolIds = createDeepEqualSelector(
  state => [getSchools(state)],
  (schools): readonly string[] => schools.map(({ schoolId }) => schoolId),
);

/** The school for which the user acts on the current installation. */
export function getSchoolId(state: RootState): string | null {
  return getBestMatchingSchoolForInstallation(state, getCurrentInstallationId(state));
}

/** The first of its schools that is also the user's; for a stranger, the one that the camera belongs to. */
function getBestMatchingSchoolForInstallation(state: RootState, id: string | null): string | null {
  const schoolIds = getSchoolIdsForInstallation(state, id);
  const userSchoolIds = getUserSchoolIds(state);
  return schoolIds.find(schoolId => userSchoolIds.includes(schoolId)) ?? schoolIds[0] ?? null;
}
