/*
 * Checks both orders on the same four teams: by name alone, and with the soccer teams ahead.
 */
import { Sport } from '@/app/state/records/Sport';
import { kivoTeamCompareFn, teamCompareFn } from './compareTeams';

test('a portable camera’s teams begin with soccer', () => {
  // By character code Élan would come last, after Zebras; a language-aware comparison puts it
  // between Aces and Foxes.
  const teams = [
    { teamId: '1', teamName: 'Zebras', sportId: Sport.Soccer },
    { teamId: '2', teamName: 'Élan', sportId: Sport.Basketball },
    { teamId: '3', teamName: 'Aces' },
    { teamId: '4', teamName: 'Foxes', sportId: Sport.Soccer },
  ];
  // Sorts a copy, because `sort` changes its array and both orders must start from the same list.
  const names = (order: typeof teamCompareFn) => [...teams].sort(order).map(({ teamName }) => teamName);

  expect(names(teamCompareFn)).toEqual(['Aces', 'Élan', 'Foxes', 'Zebras']);
  expect(names(kivoTeamCompareFn)).toEqual(['Foxes', 'Zebras', 'Aces', 'Élan']);
});
