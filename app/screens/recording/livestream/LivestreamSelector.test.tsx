/*
 * Drives the livestream chooser as a user would, with real state and rendered screens, while
 * simulated servers answer the requests. A test first lets openSelector dispatch the camera, the
 * team, the accounts and a new recording in that order, and then acts on the screen that it shows.
 * Outcomes are read back from the session's state, from the texts on the screen or from the
 * simulated world. The clock is fake, so a test that waits for a request has to call settle before
 * it looks at the result.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { RecordingScreens } from '@/app/screens/recording/recordingScreens';
import { installationId, startSession } from '@/app/start/session.fixture';
import { showScreen } from '@/app/start/showScreen.fixture';
import type { AppAction } from '@/app/state/actions';
import {
  CAMERA_FETCHED_STATUS,
  EDIT_RECORDING_BEGIN,
  HARVO_INSTALLATION_LOADED,
  LAST_STORED_ACCOUNT_LIVESTREAM,
  LOAD_ACCOUNTS_LIVESTREAM,
  LOADED_ALL_TEAMS,
  LOADED_PRIVILEGES_FOR_USER,
  MISS_ACCOUNTS_LIVESTREAM,
  NEW_RECORDING_BEGIN,
  NEW_RECORDING_SET_LIVE_STREAM_ACCOUNT,
  NEW_RECORDING_SET_TYPE,
} from '@/app/state/actionTypes';
import { ModalRoutes, RecordingDataRoutes } from '@/app/state/navigation/routes';
import { ConnectionFlow } from '@/app/state/records/ConnectionFlow';
import { NetworkInterfaceType } from '@/app/state/records/DeviceStatus';
import { FeatureFlags } from '@/app/state/records/InstallationRecord';
import { LivestreamAccountStatus } from '@/app/state/records/LivestreamAccount';
import { PublishEventType } from '@/app/state/records/PublishEvent';
import { FEATURE_PRIVILEGE_VEYRA_APP_YOUTUBE_AUTHENTICATION } from '@/app/state/tables/constants';
import { phone } from '@/platform/phone.web';
import { simulateServers } from '@/simulator/simulateServers';

/**
 * One simulator serves the whole file. Tests reach into its world to give people roles or to read
 * what was created, and can make chosen requests fail.
 */
const simulator = simulateServers();

/**
 * The aliases name what each status means to the user, so that the tables below read as
 * situations. Further down, a tap on an expired account raises an alert, and a tap on an
 * unfinished one opens the info screen.
 */
const { Error: expired, Valid: valid, Warning: unfinished } = LivestreamAccountStatus;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Requests alternate between promises and timers, so one long jump of the clock wouldn't do. Each
 * round lets pending promise callbacks run and then moves the clock by 50 ms, which makes 50 × 50
 * = 2500 ms of fake time in all. Running inside act has React apply the updates of a round before
 * the next one begins.
 */
async function settle() {
  for (let round = 0; round < 50; round += 1) {
    await act(async () => {
      await new Promise(resolve => setImmediate(resolve));
      jest.advanceTimersByTime(50);
    });
  }
}

type Situation = {
  /** What the accounts of the team's school are like; they are called "0", "1" and so on. */
  accounts?: LivestreamAccountStatus[];
  /**
   * Only the network interface varies. The camera's status reports in each situation that it can
   * ping.
   */
  connection?: NetworkInterfaceType;
  /**
   * Matters together with the connection: over Sim a game may be livestreamed, but a practice may
   * not.
   */
  type?: PublishEventType;
  /** The form's own load of the accounts has failed. */
  areMissing?: boolean;
};

/** A new recording of a team whose school shares the camera with another one. */
function openSelector({
  accounts = [valid],
  connection = NetworkInterfaceType.Ethernet,
  type = PublishEventType.Game,
  areMissing = false,
}: Situation = {}) {
  // The order counts in two places: the accounts are loaded before they can be marked as missing,
  // and all of it happens before the screen is shown, because the screen looks only once, on
  // mounting, whether it must load them.
  const session = startSession();
  const school = { schoolId: '502', shortName: 'Quillhaven' };
  const team = { teamId: '7201', teamName: 'Varsity Boys Soccer', school };
  const detailedStatus = { canPingOstrel: true, defaultNetworkInterface: connection };
  const status = {
    installationId,
    createdAt: new Date().toISOString(),
    connectionFlow: ConnectionFlow.Cloud,
    detailedStatus,
  };
  // Shared fields of the accounts below. What is written after the spread wins, which is how one
  // of them gets to school 501.
  const account = { name: 'Larkmoor', platform: 1, schoolId: '502' };
  const featureFlags = FeatureFlags.AllowFullCellularAccess;
  session.dispatch({
    type: HARVO_INSTALLATION_LOADED,
    payload: { installationId, name: 'Larkmoor Kivo', schoolId: '501', featureFlags },
  });
  session.dispatch({ type: CAMERA_FETCHED_STATUS, payload: { installationId, status } });
  session.dispatch({ type: LOADED_ALL_TEAMS, payload: [team] });
  session.dispatch({
    type: LOADED_PRIVILEGES_FOR_USER,
    payload: { 7201: [FEATURE_PRIVILEGE_VEYRA_APP_YOUTUBE_AUTHENTICATION] },
  });
  // The camera belongs to school 501 and the team to 502. The extra account of 501 is there in
  // each test, so a chooser that forgot to filter by the team's school would list it, even where a
  // test passes no accounts.
  session.dispatch({
    type: LOAD_ACCOUNTS_LIVESTREAM,
    payload: [
      { ...account, id: 'of-the-other-school', schoolId: '501', status: valid },
      ...accounts.map((status, index) => ({
        ...account,
        id: String(index),
        name: `Account ${index}`,
        status,
      })),
    ],
  });
  session.dispatch({
    type: NEW_RECORDING_BEGIN,
    payload: {
      installationId,
      lengthInMinutes: 60,
      publishEventType: type,
      publishEventName: '',
      selectedTeamId: '7201',
      teams: [team],
    },
  });
  // Comes after the load above, so the state holds accounts and still counts them as missing.
  if (areMissing) session.dispatch({ type: MISS_ACCOUNTS_LIVESTREAM });
  const { openScreens } = showScreen(session, RecordingScreens(), RecordingDataRoutes.LIVESTREAM_SELECTOR);
  return {
    session,
    openScreens,
    // A function, so that it reads the state at the time of the call. It looks only at the new
    // recording, and stays null when the choice went to an edited one.
    chosen: () => session.getState().newRecording.selectedLivestreamAccountId,
  };
}

/**
 * Calls the switch's handler with the wanted value. What the switch shows afterwards still comes
 * from the state, so a refused choice leaves it off.
 */
const turn = (isOn: boolean) => fireEvent(screen.getByTestId('livestream-toggle'), 'valueChange', isOn);

// With no account chosen, a forbidden livestream leaves only the warning, without any switch. The
// second case is a game, so there it is the missing network alone that forbids it.
test.each([
  ['a practice over mobile data', { connection: NetworkInterfaceType.Sim, type: PublishEventType.Practice }],
  ['a camera without a network', { connection: NetworkInterfaceType.Unknown }],
])('%s can’t be livestreamed', (_case, situation) => {
  openSelector(situation);
  screen.getByText('You must be connected to a network to livestream.');
  expect(screen.queryByTestId('livestream-toggle')).toBeNull();
});

// The account used last is the one with the highest index. In the first row that is "1", which is
// valid and wins over "0". In the second it is "2", which is unfinished, so the first valid one,
// "1", is taken. In the third no account is valid, and the switch changes nothing.
test.each<[string, LivestreamAccountStatus[], string | null]>([
  ['the account that was used last', [valid, valid], '1'],
  ['the first in order when that one isn’t', [expired, valid, unfinished], '1'],
  ['nothing when none is', [expired, unfinished], null],
])('the switch chooses %s', (_case, accounts, accountId) => {
  const { session, chosen } = openSelector({ accounts });
  const payload = String(accounts.length - 1);
  act(() => void session.dispatch({ type: LAST_STORED_ACCOUNT_LIVESTREAM, payload }));
  turn(true);
  expect(chosen()).toBe(accountId);
  if (!accountId) return;
  turn(false);
  expect(chosen()).toBeNull();
});

// Starts as a game over Sim, where the switch chooses account "0". As a practice it may no longer
// be livestreamed, so the list shrinks to the chosen account and "Account 1" is gone, while the
// switch stays to take the choice back. Once that is done, the warning is all that remains.
test('a game’s livestream can be switched off once the game is a practice, which mobile data don’t carry', () => {
  const { session, chosen } = openSelector({
    accounts: [valid, valid],
    connection: NetworkInterfaceType.Sim,
  });
  turn(true);
  const payload = { publishEventType: PublishEventType.Practice, sportId: null };
  act(() => void session.dispatch({ type: NEW_RECORDING_SET_TYPE, payload }));
  screen.getByText('You must be connected to a network to livestream.');
  expect(screen.queryByText('Account 1')).toBeNull();
  turn(false);
  expect(chosen()).toBeNull();
  expect(screen.queryByTestId('livestream-toggle')).toBeNull();
});

test('accounts that didn’t come are asked for again, and not taken for none', async () => {
  simulator.world.people[0]?.schoolRoles.push({ schoolId: '502', roles: [] });
  // Makes the requests for accounts answer with status 500 until the returned function is called.
  const endFailure = simulator.fail(500, '/destinationauthentication/');
  openSelector({ accounts: [], areMissing: true });
  await settle();
  phone.alert.press('Cancel');
  screen.getByText(/unable to get your streaming accounts/);
  expect(screen.queryByText(/Contact Ostrel/)).toBeNull();
  // The screen asks for missing accounts only when it mounts, so a second attempt needs a fresh
  // one.
  screen.unmount();

  endFailure();
  openSelector({ accounts: [], areMissing: true });
  await settle();
  turn(true);
  screen.getByText('Quillhaven TV');
});

// Account "2" is chosen first, so that the last line can prove that tapping the other two left the
// choice alone.
test('an account that needs attention tells why, and isn’t chosen', () => {
  const { chosen, openScreens } = openSelector({ accounts: [expired, unfinished, valid] });
  for (const label of ['needs a new sign-in', 'needs attention']) screen.getByLabelText(label);
  fireEvent.press(screen.getByText('Account 2'));
  fireEvent.press(screen.getByText('Account 0'));
  expect(phone.alert.open.map(({ title }) => title)).toEqual(['Authorization Error']);
  fireEvent.press(screen.getByText('Account 1'));
  expect(openScreens()?.at(-1)).toBe(ModalRoutes.LIVESTREAMING_INFO);
  expect(chosen()).toBe('2');
});

/**
 * Without restreams this is a recording that isn't livestreamed. The tests that need a livestream
 * add them below.
 */
const publishEvent = {
  publishEventId: 'soccer-final',
  publishEventType: PublishEventType.Game,
  teamId: '7201',
  startTime: '2031-05-04T12:00:00.000Z',
  stopTime: '2031-05-04T14:00:00.000Z',
};

/**
 * An id that none of the loaded accounts has. Whether it counts as unlinked or just as unknown
 * depends on whether the team's school has accounts.
 */
const restreams = [{ authenticationId: 'not-listed', platform: 1 }];
const editLivestreamed: AppAction = {
  type: EDIT_RECORDING_BEGIN,
  payload: { installationId, publishEvent: { ...publishEvent, restreams } },
};

// The school has no accounts in the state, so the unknown id can't be taken for an unlinked one,
// and the switch stays on. In the second row the list beside the warning is empty, yet the switch
// must still be there to end the livestream.
test.each<[string, Situation]>([
  ['the camera may livestream', {}],
  ['the camera may not livestream now', { connection: NetworkInterfaceType.Unknown }],
])('before the accounts are loaded, a livestream can be switched off when %s', (_when, situation) => {
  const { session } = openSelector({ ...situation, accounts: [] });
  act(() => void session.dispatch(editLivestreamed));
  expect(screen.getByTestId('livestream-toggle')).toHaveProp('value', true);
  turn(false);
  expect(session.getState().editRecording.selectedLivestreamAccountId).toBeNull();
});

// Here the school does have an account, "0", so an id missing from the list means that it was
// unlinked. The switch then shows off, and turning it on replaces the old id.
test('a livestream to an account that the school has unlinked is off, and can go to another one', () => {
  const { session } = openSelector();
  act(() => void session.dispatch(editLivestreamed));
  expect(screen.getByTestId('livestream-toggle')).toHaveProp('value', false);
  turn(true);
  expect(session.getState().editRecording.selectedLivestreamAccountId).toBe('0');
});

// A new recording has no livestream yet that would need ending, so an id that isn't among the
// loaded accounts simply counts as off.
test('a new recording of a team whose school lacks the chosen account can get another one', () => {
  const { session, chosen } = openSelector();
  act(() => void session.dispatch({ type: NEW_RECORDING_SET_LIVE_STREAM_ACCOUNT, payload: 'not-loaded' }));
  expect(screen.getByTestId('livestream-toggle')).toHaveProp('value', false);
  turn(true);
  expect(chosen()).toBe('0');
});

// Both forms are in the state at once. The edited recording is the open one, so the choice must
// land there and leave the new recording untouched.
test('a recording that a notification opened above a new one gets what is chosen', () => {
  const { session, chosen } = openSelector();
  act(() => void session.dispatch({ type: EDIT_RECORDING_BEGIN, payload: { installationId, publishEvent } }));
  turn(true);
  expect(session.getState().editRecording.selectedLivestreamAccountId).toBe('0');
  expect(chosen()).toBeNull();
});

test('a linked account belongs to the school of the team, is chosen, and is explained once', async () => {
  const { openScreens, chosen } = openSelector();
  simulator.world.termsAcceptances.push({ termsType: 1, installationId });
  simulator.world.people[0]?.schoolRoles.push({ schoolId: '502', roles: [] });

  fireEvent.press(screen.getByText('Link a YouTube Account'));
  await settle();
  fireEvent.press(screen.getByText('Connect Youtube Account'));
  await settle();
  // The newest account is last in the simulated world, so this is the one that the sign-in has
  // just created.
  const linked = simulator.world.livestreamAccounts.at(-1);
  expect(linked).toMatchObject({ name: 'New channel', schoolId: '502' });
  expect(chosen()).toBe(linked?.id);
  screen.getByText('Control which games you livestream');

  fireEvent.press(screen.getByText('Okay'));
  await settle();
  screen.getByText('New channel');
  // Closing the explanation leads straight back to the chooser, with no second explanation on top.
  expect(openScreens()?.at(-1)).toBe(RecordingDataRoutes.LIVESTREAM_SELECTOR);
});
