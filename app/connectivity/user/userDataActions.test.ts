import { waitFor } from '@testing-library/react-native';
import { installationId, startSession } from '@/app/start/session.fixture';
import { LOGOUT } from '@/app/state/actionTypes';
import { phone } from '@/platform/phone.web';
import type { Failure } from '@/simulator/failures';
import { simulateServers } from '@/simulator/simulateServers';
import { loadUserData } from './userDataActions';

const simulator = simulateServers();

afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test('brings all that a coach sees', async () => {
  const { dispatch, getState } = startSession();
  await dispatch(loadUserData());

  const { auth, deviceVersion, harvo, teams, userData } = getState();
  expect(Object.keys(harvo.installations)).toContain('larkmoor-gym');
  expect(Object.keys(teams ?? {})).toContain('7104');
  expect(auth.user?.teamRoles).toContainEqual({ teamId: '7102', roles: ['Coach'] });
  expect(auth.user?.privilegesAnyTeam).toContain(10066);
  expect(deviceVersion.latest).toMatchObject({ full: '12.13.0-ostrel2' });
  expect(harvo).toMatchObject({ installationsLoading: false, teamsLoading: false });
  expect(userData).toEqual({ missing: [], loading: [] });
});

const failed = [
  'harvo_installations_loaded_failed',
  'harvo_teams_loaded_failed',
  'loaded_all_teams_failed',
  'loaded_privileges_for_user_timeout_failed',
  'loaded_teams_for_user_failed',
];
const timedOut = [
  'harvo_installations_loaded_timeout',
  'harvo_teams_loaded_timeout',
  'loaded_all_teams_timeout',
  'loaded_privileges_for_user_timeout',
  'loaded_teams_for_user_timeout',
];

test.each<[string, Failure, string[], boolean]>([
  ['an error', 500, failed, true],
  ['silence', 'silent', timedOut, true],
  ["the log-in page of a hotel's Wi-Fi", 'notJson', ['api_error', ...failed], false],
])(
  'with %s for an answer, all loads end and keep what was there',
  async (_answer, failure, ends, isReadable) => {
    if (failure === 'silent') jest.useFakeTimers();
    simulator.fail(failure);
    const { dispatch, dispatched, getState } = startSession();
    const load = dispatch(loadUserData());
    expect(getState().harvo).toMatchObject({ installationsLoading: true, teamsLoading: true });
    if (failure === 'silent') await jest.advanceTimersByTimeAsync(80_000);

    expect(await load).toBe(isReadable);
    // The first that can't be read is reported at once, while the others go on.
    await waitFor(() => {
      const types = dispatched.map(({ type }) => type).filter(type => /_(error|failed|timeout)$/.test(type));
      expect(types.sort()).toEqual(ends);
    });
    const { harvo } = getState();
    expect(harvo).toMatchObject({ installationsLoading: false, teamsLoading: false });
    expect(Object.keys(harvo.installations)).toEqual([installationId]);
  },
);

test('a long list on a slow network gets more time after a time-out, and after no other failure', async () => {
  jest.useFakeTimers();
  const { dispatch, getState } = startSession();
  async function loadFor(ms: number) {
    void dispatch(loadUserData());
    await jest.advanceTimersByTimeAsync(ms);
    return getState().userData;
  }
  const missed = { missing: ['installations'], loading: [] };
  expect(await loadFor(1000)).toEqual({ missing: [], loading: [] });
  const endFailure = simulator.fail(500, 'get-installations-for-user');
  expect(await loadFor(1000)).toEqual(missed);
  endFailure();
  simulator.fail({ slowMs: 35_000 }, 'get-installations-for-user');
  expect(await loadFor(21_000)).toEqual(missed);
  expect(await loadFor(36_000)).toEqual({ missing: [], loading: [] });
});

test('answers that hold only an error change nothing, and are noticed', async () => {
  const { dispatch, getState } = startSession();
  const { harvo, teams } = getState();
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => Response.json({ error: 'Try again later' }));
  expect(await dispatch(loadUserData())).toBe(true);
  expect(getState()).toMatchObject({ harvo, teams });
  expect(getState().userData.missing).toEqual(expect.arrayContaining(['installations', 'teams', 'roles']));
});

test('an answer that comes after a log-out brings nothing back and offers nothing', async () => {
  simulator.world.newestAppVersion = '99.0.0';
  const { dispatch, getState } = startSession();
  const load = dispatch(loadUserData());
  dispatch({ type: LOGOUT });
  const { harvo, teams } = getState();
  await load;

  expect(getState()).toMatchObject({ auth: { user: null }, harvo, teams });
  expect(phone.alert.shown).toEqual([]);
});
