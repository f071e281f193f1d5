/*
 * Checks the English name that a recording gets from its camera, team and opponent. Each case
 * varies one of the sample teams or opponents below and compares the whole name, so the order of
 * the words counts too.
 */
import type { OpponentTeam } from '@/app/state/records/OpponentTeam';
import { OrganizationType } from '@/app/state/records/School';
import { Sport } from '@/app/state/records/Sport';
import { Gender, type Team, TeamLevel } from '@/app/state/records/Team';
import { getRecordingNameForSelectedOpponentTeam } from './recordingNames';

const school = { schoolId: 'central', shortName: 'Central', organizationType: OrganizationType.HighSchool };
const tigers: Team = {
  teamId: 'tigers',
  teamName: 'Tigers',
  school,
  gender: Gender.Mens,
  teamLevel: TeamLevel.Varsity,
  sportId: Sport.Soccer,
};
/**
 * This level says nothing by itself, so the name takes the level from the school's kind, which the
 * cases below replace.
 */
const women: Team = {
  ...tigers,
  gender: Gender.Womens,
  teamLevel: TeamLevel.OtherNonHs,
  sportId: Sport.IceHockey,
};
const found: OpponentTeam = { teamId: 'lions', teamName: 'Lions', teamSchoolName: 'Westfield' };

// An opponent's school is used only together with a team id; otherwise its team name stands. The
// school's kind also decides between "Women's" and "Girls'": a junior college counts as adult, a
// middle school doesn't. A team without a school goes by its own name, and an unknown level or
// sport adds no word, but an unknown gender still gives "Coed".
test.each<[string, Team | null, OpponentTeam | null, string]>([
  ['a found opponent goes by its school', tigers, found, "Central vs Westfield Boys' Varsity Soccer"],
  [
    'one of a stored recording by its team',
    tigers,
    { teamId: 'lions', teamName: 'Lions' },
    "Central vs Lions Boys' Varsity Soccer",
  ],
  [
    'a typed one by what was typed',
    tigers,
    { teamName: 'Old Boys' },
    "Central vs Old Boys Boys' Varsity Soccer",
  ],
  [
    'a team without a level of its own goes by its school',
    { ...women, school: { ...school, organizationType: OrganizationType.Juco } },
    found,
    "Central vs Westfield Women's Junior College IceHockey",
  ],
  [
    'a middle school’s too',
    { ...women, school: { ...school, organizationType: OrganizationType.MiddleSchool } },
    found,
    "Central vs Westfield Girls' Middle School IceHockey",
  ],
  [
    'what the cloud leaves out is left out',
    { teamId: 'tigers', teamName: 'Tigers' },
    found,
    'Tigers vs Westfield Coed',
  ],
  ['without an opponent the camera gives the name', tigers, null, 'Stadium Recording'],
  ['without a team as well', null, found, 'Stadium Recording'],
])('%s', (_rule, team, opponent, name) => {
  expect(getRecordingNameForSelectedOpponentTeam('Stadium', team, opponent)).toBe(name);
});
