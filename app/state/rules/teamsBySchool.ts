import type { Team } from '@/app/state/records/Team';

type TeamOption = {
  /** The team's id. */
  key: string;
  /** The team's name. */
  value: string;
};

/** The teams to choose from, by school id. */
export function getOptionsBySchoolId(teams: readonly Team[]): Record<string, TeamOption[]> {
  const options: Record<string, TeamOption[]> = {};
  for (const { teamId, teamName, school } of teams) {
    if (!school) continue;
    options[school.schoolId] ??= [];
    options[school.schoolId]?.push({ key: teamId, value: teamName ?? '' });
  }
  return options;
}

/** By school id, then by team id. */
export function getTeamsBySchoolId(teams: readonly Team[]): Record<string, Record<string, Team>> {
  const bySchool: Record<string, Record<string, Team>> = {};
  for (const team of teams) {
    if (!team.school) continue;
    const { schoolId } = team.school;
    bySchool[schoolId] = { ...bySchool[schoolId], [team.teamId]: team };
  }
  return bySchool;
}
