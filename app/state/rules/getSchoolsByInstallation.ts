import type { School } from '@/app/state/records/School';
import type { Team } from '@/app/state/records/Team';

/** The schools of an installation's teams, by school id. */
export function getSchoolsByInstallation(teams: readonly Team[]): Record<string, School> {
  return Object.fromEntries(teams.flatMap(({ school }) => (school ? [[school.schoolId, school]] : [])));
}
