import { Sport } from '@/app/state/records/Sport';
import type { Team } from '@/app/state/records/Team';

/** The order of team lists: by name, as the phone's language sorts. */
export function teamCompareFn(a: Team, b: Team): number {
  return (a.teamName ?? '').localeCompare(b.teamName ?? '');
}

/** For a portable camera, which is made for soccer: soccer teams first. */
export function kivoTeamCompareFn(a: Team, b: Team): number {
  return Number(b.sportId === Sport.Soccer) - Number(a.sportId === Sport.Soccer) || teamCompareFn(a, b);
}
