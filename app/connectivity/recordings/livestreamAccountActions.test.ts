import { waitFor } from '@testing-library/react-native';
import { setOriginalConnectionFlow } from '@/app/connectivity/camera/connectionActions';
import { leaveCamera } from '@/app/connectivity/camera/leaveCamera';
import { startSession } from '@/app/start/session.fixture';
import {
  INSTALLATION_OUT_OF_STACK,
  LOAD_ACCOUNTS_LIVESTREAM,
  LOGIN_SUCCESS,
  LOGOUT,
} from '@/app/state/actionTypes';
import { ConnectionFlow } from '@/app/state/records/ConnectionFlow';
import { LivestreamAccountStatus } from '@/app/state/records/LivestreamAccount';
import { phone } from '@/platform/phone.web';
import type { Failure } from '@/simulator/failures';
import { simulateServers } from '@/simulator/simulateServers';
import { fetchLivestreamingAccountList } from './livestreamAccountActions';
import { displayRemoveAccountAlert, youTubeRevokeAccount } from './youTubeAccountActions';
import { youTubeSignIn, youTubeSignInWebViewError } from './youTubeSignInActions';

const simulator = simulateServers();

/** The camera belongs to the first. */
const larkmoor = '501';
const quillhaven = '502';

const failures: Failure[] = [500, 'silent', 'offline', 'notJson'];

/** An administrator of both schools. */
function startAsAdministrator() {
  const session = startSession();
  session.dispatch({ type: LOGIN_SUCCESS, payload: { userId: '1002', token: 'session-of-1002' } });
  const liveStreaming = () => session.getState().liveStreaming;
  return {
    ...session,
    isLoading: () => liveStreaming().livestreamLoading,
    schools: () => [...new Set(liveStreaming().livestreamAccounts.map(({ schoolId }) => schoolId))],
    newAccount: () => (liveStreaming().lastAccountIsNew ? liveStreaming().lastAccount : null),
  };
}

const openAlerts = () => phone.alert.open.map(({ title }) => title);
const linkedAccounts = () => simulator.world.livestreamAccounts.filter(({ id }) => id.startsWith('youtube-'));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** Lets requests be answered, and those that aren't run into their time-out. */
async function settle() {
  for (let round = 0; round < 50; round += 1) {
    await new Promise(resolve => setImmediate(resolve));
    await jest.advanceTimersByTimeAsync(0);
  }
}
async function waitForTimeout() {
  await settle();
  await jest.advanceTimersByTimeAsync(75_000);
  await settle();
}

test.each(failures)('a list that does not come (%s) is told, and can be loaded again', async failure => {
  const session = startAsAdministrator();
  await session.dispatch(fetchLivestreamingAccountList());
  const endFailure = simulator.fail(failure, '/destinationauthentication/');

  session.dispatch(fetchLivestreamingAccountList(quillhaven));
  expect(session.isLoading()).toBe(true);
  await waitForTimeout();
  expect(session.isLoading()).toBe(false);
  expect(session.schools()).toEqual([larkmoor]);
  expect(openAlerts()).toEqual(['Streaming Account Error']);

  endFailure();
  phone.alert.press('Try Again');
  await settle();
  expect(session.schools()).toEqual([quillhaven]);
});

test('a camera’s home and the form above it ask once, and then for the form’s school', async () => {
  const session = startAsAdministrator();
  const endFailure = simulator.fail(503, '/destinationauthentication/');
  for (const school of [larkmoor, quillhaven]) {
    session.dispatch(fetchLivestreamingAccountList(school));
    await settle();
  }
  expect(openAlerts()).toEqual(['Streaming Account Error']);

  endFailure();
  phone.alert.press('Try Again');
  await settle();
  expect(session.schools()).toEqual([quillhaven]);
  simulator.fail(503, '/destinationauthentication/');
  session.dispatch(fetchLivestreamingAccountList());
  await settle();
  phone.alert.press('Cancel');
  session.dispatch(fetchLivestreamingAccountList());
  await settle();
  expect(openAlerts()).toEqual(['Streaming Account Error']);
  phone.alert.dismiss();
});

test('of two lists only the one that was asked for last counts', async () => {
  const session = startAsAdministrator();
  simulator.fail({ slowMs: 5000 }, `/school/${larkmoor}`);
  simulator.fail({ slowMs: 9000 }, `/school/${quillhaven}`);
  session.dispatch(fetchLivestreamingAccountList(larkmoor));
  session.dispatch(fetchLivestreamingAccountList(quillhaven));
  await settle();

  await jest.advanceTimersByTimeAsync(6000);
  await settle();
  expect(session.schools()).toEqual([]);
  expect(session.isLoading()).toBe(true);
  await jest.advanceTimersByTimeAsync(6000);
  await settle();
  expect(session.schools()).toEqual([quillhaven]);
  expect(session.isLoading()).toBe(false);
});

test('a list that comes after the log-out ends the waiting, and nothing else', async () => {
  const session = startAsAdministrator();
  session.dispatch(fetchLivestreamingAccountList());
  session.dispatch({ type: LOGOUT });
  await settle();
  expect(session.isLoading()).toBe(false);
  expect(session.dispatched.some(({ type }) => type === LOAD_ACCOUNTS_LIVESTREAM)).toBe(false);
});

test.each([
  ['has left the camera', { type: INSTALLATION_OUT_OF_STACK, payload: 'larkmoor-kivo' } as const],
  ['will be back on its Wi-Fi in a moment', setOriginalConnectionFlow(ConnectionFlow.Local)],
])('whoever %s hears nothing of a list that does not come', async (_who, action) => {
  const session = startAsAdministrator();
  simulator.fail('silent', '/destinationauthentication/');
  session.dispatch(fetchLivestreamingAccountList());
  await settle();
  session.dispatch(action);
  await waitForTimeout();
  expect(session.isLoading()).toBe(false);
  expect(openAlerts()).toEqual([]);
});

test('who has left a portable camera’s Wi-Fi to set up another one hears of a list that does not come', async () => {
  const session = startAsAdministrator();
  session.dispatch(setOriginalConnectionFlow(ConnectionFlow.Local));
  await session.dispatch(leaveCamera());
  simulator.fail(500, '/destinationauthentication/');
  session.dispatch(fetchLivestreamingAccountList());
  await waitForTimeout();
  expect(openAlerts()).toEqual(['Streaming Account Error']);
});

describe('linking an account on an iPhone', () => {
  test('asks for the terms, and links it to the school that it began with', async () => {
    const session = startAsAdministrator();
    session.dispatch(youTubeSignIn(quillhaven));
    await settle();
    expect(openAlerts()).toEqual(['Livestreaming Terms & Conditions']);
    expect(session.isLoading()).toBe(false);

    phone.alert.press('Continue');
    await settle();
    expect(linkedAccounts()).toMatchObject([{ schoolId: quillhaven }]);
    expect(simulator.world.termsAcceptances).toEqual([{ termsType: 1, installationId: 'larkmoor-kivo' }]);
    expect(session.schools()).toEqual([quillhaven]);
    expect(session.newAccount()).toBe(linkedAccounts()[0]?.id);
    expect(session.isLoading()).toBe(false);

    // Without a school it is that of the camera, and the terms are known.
    session.dispatch(youTubeSignIn());
    await settle();
    expect(linkedAccounts()[1]).toMatchObject({ schoolId: larkmoor });
    expect(openAlerts()).toEqual([]);
  });

  test('ends without a word when the person leaves the terms or Google’s pages', async () => {
    const session = startAsAdministrator();
    session.dispatch(youTubeSignIn());
    await settle();
    phone.alert.press('Cancel');
    simulator.world.termsAcceptances.push({ termsType: 1, installationId: 'larkmoor-kivo' });
    phone.googleSignIn.answer = 'cancels';
    await session.dispatch(youTubeSignIn());

    expect(linkedAccounts()).toEqual([]);
    expect(openAlerts()).toEqual([]);
    expect(session.isLoading()).toBe(false);
  });

  test('can be tried again when the accepted terms don’t reach the cloud', async () => {
    const session = startAsAdministrator();
    session.dispatch(youTubeSignIn(quillhaven));
    await settle();
    const endFailure = simulator.fail(500, '/harvo/terms');
    phone.alert.press('Continue');
    await settle();
    expect(openAlerts()).toEqual(["Couldn't Link Account"]);
    expect(session.isLoading()).toBe(false);

    endFailure();
    phone.alert.press('Try Again');
    await settle();
    expect(openAlerts()).toEqual(['Livestreaming Terms & Conditions']);
  });

  test.each<[string, () => () => void]>([
    ['the terms are not known', () => simulator.fail(500, '/harvo/terms')],
    [
      'Google fails',
      () => {
        phone.googleSignIn.answer = 'fails';
        return () => {
          phone.googleSignIn.answer = 'agrees';
        };
      },
    ],
    ['the cloud refuses the code', () => simulator.fail(500, '/store-code')],
    ['the cloud keeps silent', () => simulator.fail('silent', '/store-code')],
  ])('can be tried again, for the same school, when %s', async (_case, fail) => {
    simulator.world.termsAcceptances.push({ termsType: 1, installationId: 'larkmoor-kivo' });
    const session = startAsAdministrator();
    const endFailure = fail();
    session.dispatch(youTubeSignIn(quillhaven));
    await waitForTimeout();
    expect(openAlerts()).toEqual(["Couldn't Link Account"]);
    expect(session.isLoading()).toBe(false);

    endFailure();
    phone.alert.press('Try Again');
    await settle();
    expect(linkedAccounts()).toMatchObject([{ schoolId: quillhaven }]);
  });
});

describe('when the answer to a sign-in is lost,', () => {
  const account = { id: 'youtube-1', name: 'Larkmoor', platform: 1, schoolId: larkmoor };
  const { Error: Refused, Valid } = LivestreamAccountStatus;

  test.each<['ios' | 'android', string, LivestreamAccountStatus | null, LivestreamAccountStatus, boolean]>([
    ['ios', 'a new account is linked', null, Valid, true],
    ['android', 'a new account is linked', null, Valid, true],
    ['ios', 'an account that was refused works again', Refused, Valid, true],
    ['ios', 'an account that worked before says nothing', Valid, Valid, false],
    ['ios', 'an account that is still refused says nothing', Refused, Refused, false],
  ])('%s: %s', async (system, _behaviour, before, after, isLinked) => {
    phone.os.name = system;
    const { world } = simulator;
    world.termsAcceptances.push({ termsType: 1, installationId: 'larkmoor-kivo' });
    const others = world.livestreamAccounts;
    if (before !== null) world.livestreamAccounts = [...others, { ...account, status: before }];
    simulator.fail('silent', '/store-code');
    const session = startAsAdministrator();
    session.dispatch(youTubeSignIn(larkmoor));
    await settle();

    world.livestreamAccounts = [...others, { ...account, status: after }];
    if (system === 'android') session.dispatch(youTubeSignInWebViewError('net::ERR_TIMED_OUT', larkmoor));
    await waitForTimeout();
    await waitFor(() =>
      expect([openAlerts(), session.newAccount(), session.isLoading()]).toEqual(
        isLinked ? [[], account.id, false] : [["Couldn't Link Account"], null, false],
      ),
    );
  });
});

describe('removing an account', () => {
  const account = {
    id: 'quillhaven-tv',
    name: 'Quillhaven TV',
    platform: 3,
    schoolId: quillhaven,
    status: LivestreamAccountStatus.Valid,
  };

  test('is asked about first, and then shows what its school has left', async () => {
    const session = startAsAdministrator();
    session.dispatch(displayRemoveAccountAlert(account));
    expect(phone.alert.open[0]?.message).toBe(
      'Are you sure you want to remove Quillhaven TV? All upcoming events set to stream to this account will not stream.',
    );
    simulator.world.livestreamAccounts.push({ ...account, id: 'other' });
    phone.alert.press('Remove Account');
    await settle();
    expect(session.getState().liveStreaming.livestreamAccounts.map(({ id }) => id)).toEqual(['other']);
  });

  test('is no failure when only the answer is lost', async () => {
    const session = startAsAdministrator();
    const { world } = simulator;
    simulator.fail('silent', '/youtube/accounts/');
    session.dispatch(youTubeRevokeAccount(account.id, quillhaven));
    world.livestreamAccounts = world.livestreamAccounts.filter(({ id }) => id !== account.id);
    await waitForTimeout();
    expect(openAlerts()).toEqual([]);
    expect(session.isLoading()).toBe(false);
  });

  test.each(failures.slice(0, 3))('can be tried again when it fails (%s)', async failure => {
    const session = startAsAdministrator();
    const endFailure = simulator.fail(failure, '/youtube/accounts/');
    session.dispatch(youTubeRevokeAccount(account.id, quillhaven));
    await waitForTimeout();
    expect(openAlerts()).toEqual(['Couldn’t Remove Account']);
    expect(session.isLoading()).toBe(false);

    endFailure();
    phone.alert.press('Retry');
    await settle();
    expect(simulator.world.livestreamAccounts.some(({ id }) => id === account.id)).toBe(false);
  });
});
