import type { OpponentTeam } from '@/app/state/records/OpponentTeam';
import { OrganizationType } from '@/app/state/records/School';
import { Sport } from '@/app/state/records/Sport';
import { Gender, type Team, TeamLevel } from '@/app/state/records/Team';

/**
 * The name that a recording gets before the user gives it one, in English whatever the phone's language:
 * "Central vs Westfield Boys' Varsity Soccer", or "Stadium Recording" without an opponent.
 */
export function getRecordingNameForSelectedOpponentTeam(
  installationName: string,
  team?: Team | null,
  opponent?: OpponentTeam | null,
): string {
  const opponentName = getOpponentName(opponent);
  if (!team || !opponentName) return `${installationName} Recording`;
  const words = [
    team.school?.shortName ?? team.teamName,
    'vs',
    opponentName,
    getGenderString(team),
    getTeamLevelString(team),
    Sport[team.sportId ?? -1],
  ];
  return words.filter(Boolean).join(' ');
}

/** A found team goes by its school, but a stored recording doesn't tell the school of its opponent. */
function getOpponentName(opponent: OpponentTeam | null | undefined): string | null | undefined {
  return (opponent?.teamId && opponent.teamSchoolName) || opponent?.teamName;
}

export function getGenderString({ gender, school }: Team): string {
  const isOfAdults = adultOrganizations.includes(school?.organizationType);
  if (gender === Gender.Mens) return isOfAdults ? "Men's" : "Boys'";
  if (gender === Gender.Womens) return isOfAdults ? "Women's" : "Girls'";
  return 'Coed';
}

const adultOrganizations: (OrganizationType | null | undefined)[] = [
  OrganizationType.College,
  OrganizationType.Juco,
  OrganizationType.Pro,
  OrganizationType.Other,
];

/** Teams without a level of their own go by the kind of their school. */
export function getTeamLevelString({ teamLevel, school }: Team): string {
  if (teamLevel !== TeamLevel.Other && teamLevel !== TeamLevel.OtherNonHs) {
    return TeamLevel[teamLevel ?? -1] ?? '';
  }
  switch (school?.organizationType) {
    case OrganizationType.HighSchool:
      return 'High School';
    case OrganizationType.Juco:
      return 'Junior College';
    case OrganizationType.MiddleSchool:
      return 'Middle School';
    default:
      return OrganizationType[school?.organizationType ?? -1] ?? '';
  }
}
