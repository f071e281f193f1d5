/*
 * Runs the cloud actions for one installation against simulated servers and checks what ends up in
 * the store, in the log and with the callbacks. Loading, renaming, choosing teams and initializing
 * share one table, since they keep the same rules for success, failure, an answer without a record
 * and a log-out on the way. The single tests after it cover what differs: loads that overtake each
 * other, a change of camera during a load, and the software update, which stores nothing.
 */
import { installationId, startSession } from '@/app/start/session.fixture';
import type { AsyncAction } from '@/app/state/actions';
import { INSTALLATION_IN_STACK, LOGIN_SUCCESS, LOGOUT } from '@/app/state/actionTypes';
import { getInstallation } from '@/app/state/selectors/installations';
import { phone } from '@/platform/phone.web';
import { simulateServers } from '@/simulator/simulateServers';
import {
  initializeInstallation,
  loadInstallation,
  setInstallationName,
  updateInstallationToVersion,
  updateSyncedTeamSchedulesOnInstallation,
} from './installationDataActions';

type Callbacks = Parameters<typeof loadInstallation>[1];

const simulator = simulateServers();
/**
 * The part of the record that exists only once the version text has been parsed, so a match proves
 * that parsing came before storing.
 */
const parsedVersion = { latestStatus: { detailedStatus: { detailedVersion: { major: 12, minor: 13 } } } };

/**
 * Each row holds a name for the test title, the action, what the stored record must contain after
 * it, and the reason that the log must give when it fails.
 */
const actions: [string, (callbacks: Callbacks) => AsyncAction<Promise<void>>, object, string][] = [
  [
    'loading',
    callbacks => loadInstallation(installationId, callbacks),
    { deviceId: 'kivo-7f3a19c2' },
    'invalid response from HarvoApi.getInstallation',
  ],
  [
    'renaming',
    callbacks => setInstallationName(installationId, 'Sideline', callbacks),
    { name: 'Sideline' },
    'Invalid server response',
  ],
  [
    'choosing the synced teams',
    callbacks => updateSyncedTeamSchedulesOnInstallation(installationId, ['7101'], ['7102'], callbacks),
    { whitelistedTeamIds: ['7101'] },
    'Invalid server response',
  ],
  [
    'initializing',
    callbacks => initializeInstallation(installationId, callbacks),
    { whitelistedTeamIds: ['7102'] },
    'Invalid server response',
  ],
];

beforeEach(() => {
  // With 7102 alone at the start, adding 7101 and removing 7102 must give exactly 7101, while
  // initializing must leave 7102 as it is.
  const installation = simulator.world.installations.find(one => one.installationId === installationId);
  if (installation) installation.whitelistedTeamIds = ['7102'];
});

afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test.each(actions)('%s stores the answer, versions parsed', async (_what, action, answer) => {
  const { dispatch, getState } = startSession();
  const callbacks = { onSuccess: jest.fn(), onError: jest.fn() };
  await dispatch(action(callbacks));
  expect(getInstallation(getState(), installationId)).toMatchObject({ ...parsedVersion, ...answer });
  // Comparing the whole list of calls proves both the argument and that there was one call.
  expect(callbacks.onSuccess.mock.calls).toEqual([[installationId]]);
  expect(callbacks.onError).not.toHaveBeenCalled();
});

test.each(actions)('%s that fails is reported', async (_what, action, _answer, reason) => {
  const { dispatch, getState } = startSession();
  // Taken before the request, so that a failed change can be shown to leave the record as it was.
  const before = getInstallation(getState(), installationId);
  const callbacks = { onSuccess: jest.fn(), onError: jest.fn() };
  simulator.fail(500);
  await dispatch(action(callbacks));
  expect(getInstallation(getState(), installationId)).toEqual(before);
  expect(callbacks.onSuccess).not.toHaveBeenCalled();
  expect(callbacks.onError).toHaveBeenCalledTimes(1);
  // The last record must be the failure. Renaming writes it to the log directly, the other three
  // by way of the API error in the store.
  expect(phone.nativeLogger.records.at(-1)).toMatchObject({
    kind: 'error',
    text: expect.stringContaining(reason),
  });
});

test.each(actions)('%s comes to nothing when the answer holds only an error', async (_what, action) => {
  const { dispatch, getState } = startSession();
  const before = getState().harvo.installations;
  const callbacks = { onSuccess: jest.fn(), onError: jest.fn() };
  // The reply has status 200, so only the lack of a record can make the action fail. A function
  // makes a new Response per request, because a body can be read only once.
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => Response.json({ error: 'Try again later' }));
  await dispatch(action(callbacks));
  // The whole map is compared, not one record, so an error object stored under some other key
  // would show as well.
  expect(getState().harvo.installations).toEqual(before);
  expect(callbacks.onSuccess).not.toHaveBeenCalled();
  expect(callbacks.onError).toHaveBeenCalledTimes(1);
});

test.each(actions)('%s that ends after a log-out brings the next user no camera', async (_what, action) => {
  const { dispatch, getState } = startSession();
  const callbacks = { onSuccess: jest.fn(), onError: jest.fn() };
  // Not awaited: the session has to change while the request is still under way.
  const change = dispatch(action(callbacks));
  dispatch({ type: LOGOUT });
  dispatch({ type: LOGIN_SUCCESS, payload: { userId: '1002', token: 'session-of-1002' } });
  await change;
  expect(getState().harvo.installations).toEqual({});
  // Neither callback may run, because whoever asked belonged to the session that has ended.
  expect(callbacks.onSuccess).not.toHaveBeenCalled();
  expect(callbacks.onError).not.toHaveBeenCalled();
});

test('a load that fails after a newer one has succeeded is no news', async () => {
  jest.useFakeTimers();
  const { dispatch, getState } = startSession();
  // The first load gets no answer at first. It is asked at second 0 and the newer one at second
  // 10, so the newer time of checking is the later one when the old load fails at last.
  simulator.fail('silent');
  const silentLoad = dispatch(loadInstallation(installationId));
  await jest.advanceTimersByTimeAsync(10_000);
  simulator.endFailures();
  await dispatch(loadInstallation(installationId));
  // Brings the clock to second 85, past the minute after which a silent request fails.
  await jest.advanceTimersByTimeAsync(75_000);
  await silentLoad;
  expect(getState().error).toEqual({});
});

test('a slow report of a camera that was left is not taken for that of the next one', async () => {
  const { dispatch, getState } = startSession();
  const load = dispatch(loadInstallation(installationId));
  // Another camera is opened before the answer comes, so the status in that answer must not be
  // saved, although the record itself may be.
  dispatch({ type: INSTALLATION_IN_STACK, payload: 'larkmoor-gym' });
  await load;
  expect(getState().cameraStatus).toMatchObject({ installationId: null, status: null });
});

test('the latest report of a loaded camera becomes its status', async () => {
  const { dispatch, getState } = startSession();
  await dispatch(loadInstallation(installationId));
  expect(getState().cameraStatus).toMatchObject({ installationId, status: parsedVersion.latestStatus });
});

test('a camera is told which software to install', async () => {
  const { dispatch } = startSession();
  await dispatch(updateInstallationToVersion(installationId, '12.14.0-ostrel2'));
  // The action stores nothing and gives nothing back, so the simulated camera is where its effect
  // can be seen.
  const installation = simulator.world.installations.find(one => one.installationId === installationId);
  expect(installation?.camera.update).toMatchObject({ version: '12.14.0-ostrel2' });
});
