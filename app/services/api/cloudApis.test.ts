/*
 * Runs the cloud clients against simulated servers and compares what their calls give or throw.
 * Two tables put the same calls through success and failures, one for requests with a time limit
 * and one for those that use `fetch` directly. The remaining tests look into the simulator's world
 * to see that changes arrive and that unusual ids survive the way there. A fresh store with a
 * signed-in user is registered with `BaseAPI` before each test.
 */
import { legacy_createStore as createStore } from 'redux';
import type { AppAction } from '@/app/state/actions';
import { LOGIN_SUCCESS, LOGOUT } from '@/app/state/actionTypes';
import { TermsType } from '@/app/state/records/TermsAcceptance';
import { rootReducer } from '@/app/state/rootReducer';
import { phone } from '@/platform/phone.web';
import { simulateServers } from '@/simulator/simulateServers';
import { BaseAPI } from './BaseAPI';
import { HarvoApi } from './HarvoApi';
import { LoginApi } from './LoginApi';
import { NotificationsApi } from './NotificationsApi';
import { RestreamApi } from './RestreamApi';
import { TermsAcceptanceApi } from './TermsAcceptanceApi';
import { buildYouTubeOAuthStoreType, YouTubeOAuthApi } from './YouTubeOAuthApi';

const simulator = simulateServers();
const site = 'https://www.ostrel.example/';
const cloud = `${site}api/v2`;
const administration = 'https://admin.ostrel.example/';
const token = 'session-of-1003';

beforeEach(() => {
  const store = createStore(rootReducer);
  store.dispatch({ type: LOGIN_SUCCESS, payload: { userId: '1003', token } });
  BaseAPI.registerStore(store, (): AppAction => ({ type: LOGOUT }));
});

const signInAs = (userId: string) =>
  LoginApi.backdoor(administration, token, userId, 'admin@ostrel.example', 'extra-time-1003');

describe('a request ends well, refused, unanswered, or without a network', () => {
  // A server's 500 comes under the kind `BadRequestError`; the message carries the real status.
  const refused = 'BadRequestError: Failed with Status Code: 500';
  const unanswered = 'RequestTimeoutError: Network call timed out after 20000ms';
  const unansweredSoon = 'RequestTimeoutError: Network call timed out after 20000ms';
  const noNetwork = 'BadRequestError: Local network is unreachable';

  // With a simulated clock, the 20 seconds of an unanswered request pass at once.
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  // Outcomes stand in the order of the runs: success, status 500, no answer, no network. A string
  // stands for a thrown error, and null or false for a failure that the client swallows.
  test.each<[string, () => Promise<unknown>, unknown[]]>([
    [
      'a load that tells why it failed',
      () => HarvoApi.getPrivilegesForUser(cloud, token, '1003'),
      [{ '7101': [12, 660, 10066, 10068] }, refused, unanswered, noNetwork],
    ],
    [
      'a load that nobody waits for',
      () => HarvoApi.getLatestDeviceVersion(cloud, token),
      [{ version: '12.13.0-ostrel2' }, null, null, null],
    ],
    ['the check of a stored login', () => LoginApi.loginWithToken(cloud, token), [true, false, false, false]],
    [
      'a support sign-in',
      () => signInAs('1001'),
      [
        { userId: '1001', token: 'session-of-1001' },
        'Error: Unable to backdoor (Status Code: 500)',
        unansweredSoon,
        noNetwork,
      ],
    ],
  ])('%s', async (_request, send, outcomes) => {
    const ended = [await ending(send())];
    for (const failure of [500, 'silent', 'offline'] as const) {
      const endFailure = simulator.fail(failure);
      // The call must start before the clock moves, or its timeout wouldn't be running yet.
      // `ending` attaches its handler at once, so a rejection while the clock advances is already
      // caught.
      const pending = ending(send());
      if (failure === 'silent') await jest.advanceTimersByTimeAsync(20_000);
      ended.push(await pending);
      endFailure();
    }
    expect(ended).toEqual(outcomes);
  });

  // Only two outcomes are listed here, success and status 500; being offline is the same for all
  // rows and is checked at the end.
  test.each<[string, () => Promise<unknown>, unknown[]]>([
    [
      'registering for notifications',
      () => NotificationsApi.registerDeviceToken(cloud, token, 'push-token'),
      [expect.stringMatching(/^arn:/), 'Error: Unable to register device token.'],
    ],
    [
      'ending a registration',
      () => NotificationsApi.deleteARN(cloud, token, 'arn:1'),
      [undefined, 'Error: Unable to delete arn.'],
    ],
    [
      'linking a YouTube account',
      () => YouTubeOAuthApi.storeAccount(cloud, token, buildYouTubeOAuthStoreType('code', site, '501')),
      [{ accountId: expect.any(String) }, null],
    ],
    [
      'unlinking a YouTube account, even twice',
      async () => {
        // The result of the first call is ignored. The second meets an account that is already
        // gone and must still give true; under the 500 it gives false.
        await YouTubeOAuthApi.revokeAccount(cloud, token, 'larkmoor-youtube');
        return YouTubeOAuthApi.revokeAccount(cloud, token, 'larkmoor-youtube');
      },
      [true, false],
    ],
  ])('%s', async (_request, send, outcomes) => {
    const ended = [await ending(send())];
    const endFailure = simulator.fail(500);
    ended.push(await ending(send()));
    endFailure();
    expect(ended).toEqual(outcomes);

    // These clients pass on the `TypeError` with which `fetch` rejects when there is no network,
    // instead of turning it into an `HttpError`.
    phone.network.isOnline = false;
    await expect(send()).rejects.toThrow(TypeError);
  });
});

test('the cloud keeps what it is told about an installation', async () => {
  const id = 'larkmoor-gym';
  await HarvoApi.setNameForInstallation(id, 'Gym "B"', cloud, token);
  await HarvoApi.updateSyncedTeamSchedulesOnInstallation(id, ['7101'], ['7104'], cloud, token);
  await HarvoApi.updateDeviceForInstallation(id, '12.14.0-ostrel2', cloud, token);
  // Team 7103 is in neither list of the request, so its presence shows that the call changes the
  // teams and doesn't replace them.
  expect(simulator.world.installations.find(({ installationId }) => installationId === id)).toMatchObject({
    name: 'Gym "B"',
    whitelistedTeamIds: ['7103', '7101'],
    camera: { update: { version: '12.14.0-ostrel2' } },
  });
});

test('ids and tokens reach the cloud whole, whatever is in them', async () => {
  // Holds characters that have a meaning in addresses. Unescaped, "/" would split the path, "?"
  // and "#" would end it, and "&" would start another parameter.
  const odd = '1/2?3#4&5=6%7+8 9';
  const [person] = simulator.world.people;
  const [installation] = simulator.world.installations;
  const [account] = simulator.world.livestreamAccounts;
  if (!person || !installation || !account) throw new Error('The world is empty');
  // Changes the simulator's own records, so the servers know the person, the installation and the
  // account by this id.
  person.userId = installation.installationId = account.id = odd;
  simulator.world.restreams = [{ id: odd }, { id: '12' }, { id: '13' }];
  const { LiveStreaming } = TermsType;

  expect(await signInAs(odd)).toEqual({ userId: odd, token: `session-of-${odd}` });
  expect(await LoginApi.loginWithToken(cloud, `session-of-${odd}`)).toBe(true);
  expect(await HarvoApi.getPrivilegesForUser(cloud, `session-of-${odd}`, odd)).toEqual(person.privileges);
  expect(await HarvoApi.getInstallationStatusHistory(cloud, token, odd)).toHaveLength(10);
  // Restream 13 exists but isn't asked for, so the ids must really filter the answer, and the odd
  // one must arrive as a single id.
  expect(await RestreamApi.getRestreams(cloud, token, [odd, '12'])).toEqual([{ id: odd }, { id: '12' }]);
  await TermsAcceptanceApi.createTermsAcceptance(cloud, token, odd, LiveStreaming);
  // The id was recorded through a body and is looked up through a path; finding one entry shows
  // that both arrive alike.
  expect(await TermsAcceptanceApi.getTermsAcceptance(cloud, token, odd, LiveStreaming)).toHaveLength(1);
  expect(await YouTubeOAuthApi.fetchAccountStatus(cloud, token, odd)).toEqual({
    tokenStatus: 'Valid',
    longUploadStatus: 'Allowed',
    liveStreamStatus: 'Allowed',
  });
});

/** What a call gives, or the name and message of its error. */
function ending(call: Promise<unknown>) {
  // `String` turns an error into "name: message", so successes and failures can be compared in one
  // list.
  return call.catch(String);
}
