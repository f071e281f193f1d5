import type { School } from '@/app/state/records/School';
import type { Team } from '@/app/state/records/Team';
import { logins } from '@/simulator/logins.json';
import { createInstallations } from './defaultInstallations';
import { createLivestreamAccounts, createRecordings } from './defaultRecordings';
import type { OpponentEntry, Person, World } from './model';
import { restreamDetail } from './restreams';
import { fernbrook, larkmoor, quillhaven } from './schools';

const sport = { football: 1, basketball: 2, volleyball: 4, soccer: 6, lacrosse: 7 };
const gender = { mens: 0, womens: 1 };
const level = { varsity: 0, juniorVarsity: 1 };
const feature = { platinumSupport: 12, mutedVideo: 660, livePreview: 10066, youTube: 10068 };

export function createWorld(): World {
  const teams = createTeams();
  const livestreamAccounts = createLivestreamAccounts();
  const recordings = createRecordings(livestreamAccounts);
  return {
    schools: [larkmoor, quillhaven, fernbrook],
    teams,
    opponents: createOpponents(),
    people: createPeople(teams),
    installations: createInstallations(),
    recordings,
    newestAppVersion: '3.40.0',
    newestCameraSoftware: '12.13.0-ostrel2',
    wifiNetworks: [
      {
        ssid: 'Larkmoor Staff',
        passphrase: 'chalk-and-cheese',
        rate: '270 Mbit/s',
        signal: 82,
        security: 'WPA1 WPA2',
      },
      {
        ssid: 'Café Touchline 5',
        passphrase: 'flat-white',
        rate: '130 Mbit/s',
        signal: 54,
        security: 'WPA2',
      },
      { ssid: 'Larkmoor Guests', passphrase: null, rate: '65 Mbit/s', signal: 47, security: '' },
    ],
    phoneStandsAt: 'larkmoor-practice-field',
    pushRegistrations: [],
    livestreamAccounts,
    restreams: recordings.flatMap(({ restreams }) => restreams.map(restreamDetail)),
    termsAcceptances: [],
    viewerKeys: [],
    uploadPermits: [],
    pictures: new Map(),
  };
}

function createTeams(): Team[] {
  return [
    team(larkmoor, '7101', 'Varsity Girls Soccer', sport.soccer, gender.womens),
    team(larkmoor, '7102', 'Varsity Football', sport.football, gender.mens),
    team(larkmoor, '7103', 'Varsity Boys Basketball', sport.basketball, gender.mens),
    team(larkmoor, '7104', 'JV Volleyball', sport.volleyball, gender.womens, level.juniorVarsity),
    team(quillhaven, '7201', 'Varsity Boys Soccer', sport.soccer, gender.mens),
    team(quillhaven, '7202', 'Varsity Girls Basketball', sport.basketball, gender.womens),
    team(quillhaven, '7203', 'Varsity Lacrosse', sport.lacrosse, gender.womens),
    team(fernbrook, '7301', 'Varsity Football', sport.football, gender.mens),
  ];
}

function team(
  school: School,
  teamId: string,
  teamName: string,
  sportId: number,
  genderOfTeam: number,
  teamLevel = level.varsity,
): Team {
  const currentSeason = { seasonId: `${teamId}-season` };
  return { teamId, teamName, sportId, gender: genderOfTeam, teamLevel, school, currentSeason };
}

function createOpponents(): OpponentEntry[] {
  const northgate = { schoolId: '601', schoolName: 'Northgate High', schoolCity: 'Elmer', schoolState: 'NE' };
  const southgate = { schoolId: '602', schoolName: 'Southgate High', schoolCity: 'Tarn', schoolState: 'KS' };
  return [
    { ...northgate, teamId: '8101', teamName: 'Varsity Girls Soccer', sportId: sport.soccer },
    { ...northgate, teamId: '8102', teamName: 'Varsity Football', sportId: sport.football },
    { ...northgate, teamId: '8103', teamName: 'Varsity Boys Basketball', sportId: sport.basketball },
    { ...southgate, teamId: '8201', teamName: 'Varsity Girls Soccer', sportId: sport.soccer },
    { ...southgate, teamId: '8202', teamName: 'JV Girls Soccer', sportId: sport.soccer },
    { ...southgate, teamId: '8203', teamName: 'Varsity Football', sportId: sport.football },
  ];
}

function createPeople(teams: Team[]): Person[] {
  const inAll = (roles: string[], ...schools: School[]) => ({
    schoolRoles: schools.map(({ schoolId }) => ({ schoolId, roles })),
    teamRoles: teams
      .filter(({ school }) => school && schools.includes(school))
      .map(({ teamId }) => ({ teamId, userRoles: roles })),
  });

  const people: Record<string, Omit<Person, 'userId' | 'email' | 'password'>> = {
    '1001': {
      firstName: 'Maren',
      lastName: 'Holt',
      isSysAdmin: false,
      schoolRoles: [{ schoolId: larkmoor.schoolId, roles: ['Coach'] }],
      teamRoles: ['7101', '7102', '7103'].map(teamId => ({ teamId, userRoles: ['Coach'] })),
      privileges: { '7101': [feature.livePreview, feature.youTube], '7102': [feature.mutedVideo] },
    },
    '1002': {
      firstName: 'Tobias',
      lastName: 'Fenn',
      isSysAdmin: false,
      ...inAll(['Administrator'], larkmoor, quillhaven),
      privileges: { '7201': [feature.platinumSupport, feature.youTube] },
    },
    '1003': {
      firstName: 'Ines',
      lastName: 'Varga',
      isSysAdmin: true,
      ...inAll(['Administrator'], larkmoor, quillhaven, fernbrook),
      schoolRoles: [],
      privileges: { '7101': Object.values(feature) },
    },
    '1004': {
      firstName: 'Oskar',
      lastName: 'Lind',
      isSysAdmin: false,
      schoolRoles: [larkmoor, quillhaven].map(({ schoolId }) => ({ schoolId, roles: ['Insider'] })),
      teamRoles: [],
      privileges: {},
    },
    '1005': {
      firstName: 'Ada',
      lastName: 'Brandt',
      isSysAdmin: false,
      ...inAll(['Coach'], fernbrook),
      privileges: { '7301': [feature.youTube] },
    },
  };
  return logins.flatMap(({ userId, email, password }) => {
    const person = people[userId];
    return person ? [{ ...person, userId, email, password }] : [];
  });
}
