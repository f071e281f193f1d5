import type { AppAction } from '@/app/state/actions';
import {
  HARVO_INSTALLATIONS_LOADED,
  HEARTBEAT_SET_LATEST,
  LOADED_ALL_TEAMS,
  LOADED_TEAMS_FOR_USER,
  LOGIN_SUCCESS,
  SET_INSTALLATION_LATEST_STATUS,
  USER_DATA_ANSWERED,
} from '@/app/state/actionTypes';
import type { RootState } from '@/app/state/RootState';
import type { InstallationRecord } from '@/app/state/records/InstallationRecord';
import { Sport } from '@/app/state/records/Sport';
import type { Team } from '@/app/state/records/Team';
import { UserRole } from '@/app/state/records/User';
import { rootReducer } from '@/app/state/rootReducer';
import {
  getDefaultTeamsForInstallation,
  getTeamsForInstallation,
  getUserTeamsForInstallation,
} from './teams';
import { getAvailableInstallationsForUser, getUnavailableInstallationsForUser } from './userInstallations';

const { Administrator, Coach, Fan } = UserRole;

const camera = (
  id: string,
  series: number,
  fields: Partial<InstallationRecord> = {},
): InstallationRecord => ({
  installationId: id,
  name: id,
  schoolId: 'central',
  installationModelSummary: { series },
  ...fields,
});
const team = (teamId: string, sportId: Sport, schoolId: string): Team => ({
  teamId,
  teamName: teamId,
  sportId,
  school: { schoolId, shortName: schoolId },
});

const world: AppAction[] = [
  { type: LOGIN_SUCCESS, payload: { userId: 'anna' } },
  {
    type: HARVO_INSTALLATIONS_LOADED,
    payload: [
      camera('portable', 400, { secondarySchoolIds: ['east'] }),
      camera('hall', 100),
      camera('prototype', 400, { isTest: true }),
    ],
  },
  {
    type: LOADED_ALL_TEAMS,
    payload: [
      team('Éclair soccer', Sport.Soccer, 'central'),
      team('basketball', Sport.Basketball, 'central'),
      team('Zenith soccer', Sport.Soccer, 'east'),
      team('Away soccer', Sport.Soccer, 'west'),
    ],
  },
];
const roles = (...teams: [string, ...UserRole[]][]): AppAction => ({
  type: LOADED_TEAMS_FOR_USER,
  payload: teams.map(([teamId, ...userRoles]) => ({ teamId, userRoles })),
});

const start = rootReducer(undefined, { type: LOGIN_SUCCESS, payload: { userId: 'anna' } });
const stateAfter = (...actions: AppAction[]) => [...world, ...actions].reduce(rootReducer, start);

test.each<[string, AppAction[], string[]]>([
  [
    'manages a soccer team of the school',
    [roles(['Éclair soccer', Fan, Coach])],
    ['portable', 'hall', 'prototype'],
  ],
  ['manages one of a second school', [roles(['Zenith soccer', Administrator])], ['portable', 'hall']],
  ['manages another sport', [roles(['basketball', Administrator])], ['hall']],
  ['manages a soccer team elsewhere', [roles(['Away soccer', Administrator])], ['hall']],
  ['only follows a team', [roles(['Éclair soccer', Fan])], ['hall']],
  ['has no roles', [roles()], ['hall']],
])('a user who %s sees the cameras that serve them', (_who, actions, available) => {
  const state = stateAfter(...actions);
  expect(getAvailableInstallationsForUser(state)?.map(({ name }) => name)).toEqual(available);
  const unavailable = ['portable', 'hall', 'prototype'].filter(name => !available.includes(name));
  expect(getUnavailableInstallationsForUser(state).map(({ name }) => name)).toEqual(unavailable);
});

const listed = (...cameras: InstallationRecord[]): AppAction[] => [
  { type: HARVO_INSTALLATIONS_LOADED, payload: cameras },
  { type: USER_DATA_ANSWERED, payload: 'installations' },
];

test.each<[string, AppAction[], string[] | null]>([
  ['the cameras aren’t', [], null],
  ['whom their only camera serves isn’t', listed(camera('portable', 400)), null],
  ['whom one of their cameras serves isn’t', listed(camera('portable', 400), camera('hall', 100)), ['hall']],
  ['only their roles aren’t, and there is no camera', listed(), []],
])('nobody is told that they have no camera while %s known', (_what, actions, available) => {
  const state = actions.reduce(rootReducer, start);
  expect(getAvailableInstallationsForUser(state)?.map(({ name }) => name) ?? null).toEqual(available);
  expect(getUnavailableInstallationsForUser(state)).toEqual([]);
});

test.each([
  ['portable', ['Éclair soccer', 'Zenith soccer'], ['Éclair soccer', 'Zenith soccer']],
  ['hall', ['basketball', 'Éclair soccer'], ['basketball']],
  ['prototype', ['basketball', 'Éclair soccer'], ['Éclair soccer']],
  ['gone', [], []],
])('%s records the teams of its schools, by name', (id, all, byDefault) => {
  const state = stateAfter(roles(['Zenith soccer', Fan], ['gone', Fan]));
  expect(getTeamsForInstallation(state, id).map(({ teamName }) => teamName)).toEqual(all);
  expect(getDefaultTeamsForInstallation(state, id)?.map(({ teamName }) => teamName)).toEqual(byDefault);
  const ofUser = all.filter(name => name === 'Zenith soccer');
  expect(getUserTeamsForInstallation(state, id).map(({ teamName }) => teamName)).toEqual(ofUser);
});

test('lists stay the very same while polls bring nothing new about them, also in every row of a list', () => {
  const before = stateAfter(roles(['Zenith soccer', Coach]));
  const cameras = getAvailableInstallationsForUser(before);
  const others = getUnavailableInstallationsForUser(before);
  const teamsOf = (state: RootState) =>
    ['portable', 'hall', 'prototype'].map(id => getTeamsForInstallation(state, id));
  const teams = teamsOf(before);

  const heartbeat = { lastChecked: '2024-05-04T12:00:00Z' };
  const polled = rootReducer(before, {
    type: HEARTBEAT_SET_LATEST,
    payload: { installationId: 'portable', heartbeat },
  });
  expect(getAvailableInstallationsForUser(polled)).toBe(cameras);

  const latestStatus = { installationId: 'portable', createdAt: '2024-05-04T12:00:00Z' };
  const withStatus = rootReducer(polled, {
    type: SET_INSTALLATION_LATEST_STATUS,
    payload: { installationId: 'portable', latestStatus },
  });
  for (const [row, list] of teamsOf(withStatus).entries()) expect(list).toBe(teams[row]);
  expect(getUnavailableInstallationsForUser(withStatus)).toBe(others);
  expect(getAvailableInstallationsForUser(withStatus)?.[0]?.latestStatus).toEqual(latestStatus);
});
