/*
 * Tests the recording list as a whole, with a real store and simulated servers behind it. A test
 * first changes the simulated world, then opens the list, which fetches that world, and finally
 * reads the screen or presses its buttons. Later changes on the server reach the screen through
 * another fetch, and what the buttons do is checked on the simulator, in alerts or in toasts. The
 * clock is faked, so times on screen are fixed and minutes pass at once.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import type { ScreenProps } from '@/app/components/screen/ScreenRegistration';
import { ActionSheetHost } from '@/app/components/sheet/ActionSheet';
import { Toast } from '@/app/components/Toast';
import {
  fetchLivestreamingAccountList,
  getDeviceStatus,
  getPublishEventsForInstallation,
  updateLatestStatus,
} from '@/app/connectivity';
import { openCamera } from '@/app/connectivity/recordings/openCamera.fixture';
import { showScreen } from '@/app/start/showScreen.fixture';
import { InstallationRoutes, SlideFromRightModalRoutes } from '@/app/state/navigation/routes';
import { getInstallation } from '@/app/state/selectors/installations';
import { getPublishEvents } from '@/app/state/selectors/publishEvents';
import { phone } from '@/platform/phone.web';
import { simulateServers } from '@/simulator/simulateServers';
import AvatarTeam from '@/sylvo/components/avatar/AvatarTeam.component';
import { PublishEventListWrapper } from './PublishEventListWrapper';

// Draws what it always does, and counts how often.
jest.mock('@/sylvo/components/avatar/AvatarTeam.component', () => {
  // The plain import would give the mock itself here, so the real component has to be asked for
  // explicitly.
  const actual = jest.requireActual('@/sylvo/components/avatar/AvatarTeam.component');
  return { __esModule: true, default: jest.fn(actual.default) };
});

// The world begins at noon: towards midnight its recordings spread over more days than the list draws at first.
beforeEach(() => {
  // setHours returns the timestamp that the fake clock starts from: today at twelve, in local
  // time.
  jest.useFakeTimers({ now: new Date().setHours(12, 0) });
});
const simulator = simulateServers();
/**
 * Without an implementation of its own the spy returns undefined: no toast is drawn, but its
 * arguments are kept for the tests to read.
 */
const showToast = jest.spyOn(Toast, 'show').mockImplementation();
const MINUTE = 60_000;
const gym = 'larkmoor-gym';
const running = 'basketball-rivals';
const { EDIT_RECORDING } = SlideFromRightModalRoutes;

// Clears the recorded calls and keeps the empty implementation, so each test sees its own toasts
// only.
beforeEach(() => showToast.mockClear());
afterEach(() => jest.useRealTimers());

/**
 * Reads camera and recordings from the store as a screen would, so whatever a test dispatches
 * arrives in the list through new props. The action sheet needs its host beside the list, or the
 * choices for extending would never appear.
 */
function Home({ route }: ScreenProps<typeof InstallationRoutes.HOME>) {
  const installation = useAppSelector(state => getInstallation(state, gym));
  const publishEvents = useAppSelector(state => getPublishEvents(state, gym));
  return (
    <>
      <PublishEventListWrapper
        installation={installation}
        publishEvents={publishEvents}
        scrollToPublishEventId={route.params.scrollToPublishEventId}
      />
      <ActionSheetHost />
    </>
  );
}

/**
 * Loads accounts and camera status before the screen is shown, so the first drawing already knows
 * them. Anything a test wants to be different from the start must be changed in the simulator
 * before this call.
 */
async function openList(scrollToPublishEventId?: string) {
  const session = await openCamera(gym);
  await session.dispatch(fetchLivestreamingAccountList());
  await session.dispatch(getDeviceStatus());

  const screens = { [InstallationRoutes.HOME]: () => ({ component: Home }) };
  const { openScreens } = showScreen(session, screens, InstallationRoutes.HOME, {
    installationId: gym,
    scrollToPublishEventId,
  });
  return { ...session, openScreens };
}

/**
 * Finds a row by a text inside its touchable part. The stop, extend and share buttons lie outside
 * that part, so they are looked up on the whole screen instead.
 */
function row(title: string) {
  const rows = screen.getAllByTestId('edit-recording-button');
  const found = rows.find(candidate => within(candidate).queryByText(title));
  // Fails with the title in the message, rather than later with an undefined row.
  if (!found) throw new Error(`No recording is called "${title}".`);
  return found;
}

const press = (testID: string) => fireEvent.press(screen.getByTestId(testID));
/**
 * Takes the text from the first argument of every call, in the order in which the toasts were
 * shown.
 */
const toasts = () => showToast.mock.calls.map(([{ text }]) => text);

/**
 * Moves all restreams of the running recording to another account. It changes the simulator's
 * objects in place, so it has to run before the list fetches them.
 */
function streamTo(authenticationId: string) {
  for (const restream of simulator.recording(running).restreams)
    Object.assign(restream, { authenticationId });
}

// Each case is the expected text, the title of the row that must show it, and a change to the
// world made before the list opens. An empty function means that the world already shows this text
// as it is.
test.each<[string, string, () => void]>([
  ['Uploading 60%', 'Shooting drills', () => {}],
  [
    'Failed',
    'Shooting drills',
    () => Object.assign(simulator.recording('basketball-drills'), { hasFailed: true }),
  ],
  ['Streaming on Larkmoor Athletics', 'Rivalry Night', () => {}],
  ['Error: Unable to stream', 'Rivalry Night', () => streamTo('larkmoor-boosters')],
  [
    'Error: Waiting for YouTube to enable livestreaming',
    'Rivalry Night',
    () => {
      for (const restream of simulator.world.restreams) restream.destinationState = 7;
    },
  ],
  [
    'Microphone Muted',
    'Rivalry Night',
    () => {
      // All streams are set to zero, so the case doesn't show whether a single muted one would be
      // enough.
      for (const stream of simulator.recording(running).streams) stream.internalMicVolume = 0;
    },
  ],
])('says "%s"', async (text, title, arrange) => {
  arrange();
  await openList();
  expect(within(row(title)).getByText(text)).toBeOnTheScreen();
});

// No account has this id, so the search comes back empty although the restream itself is still
// active. The pattern ignores case and would catch the streaming line as well as its errors.
test('says nothing of a livestream to an account that the school no longer has', async () => {
  streamTo('removed');
  await openList();
  expect(within(row('Rivalry Night')).queryByText(/stream/i)).toBeNull();
});

// Both rows that must stay closed are pressed first, so the editor's absence is checked before the
// third press opens it. The key in the store shows that the editor was given the right recording.
test('opens the recordings that its user may change, unless they are being uploaded', async () => {
  const { openScreens, getState } = await openList();
  for (const title of ['Volleyball practice', 'Shooting drills']) fireEvent.press(row(title));
  expect(openScreens()).not.toContain(EDIT_RECORDING);
  fireEvent.press(row('Basketball practice'));
  expect(openScreens()).toContain(EDIT_RECORDING);
  expect(getState().editRecording.publishEventKey).toBe('basketball-practice');
});

// With a foreign team the user no longer manages the recording, so stopping is gone, while sharing
// depends on the stream and remains.
test('a strange team can only share what it streams', async () => {
  Object.assign(simulator.recording(running), { teamId: '7104' });
  await openList();
  expect(screen.queryByTestId('stop-button')).toBeNull();
  expect(screen.getByTestId('share-restream-button')).toBeOnTheScreen();
});

// The avatar is drawn once per drawing of a row, so its calls count the rows drawn. First nothing
// may be drawn for unchanged data, then exactly one row for one changed name.
test('a poll without news draws no recording anew, not even with another report of the camera', async () => {
  const { dispatch, getState } = await openList();
  const drawn = jest.mocked(AvatarTeam);
  const latestStatus = getInstallation(getState(), gym)?.latestStatus;
  if (!latestStatus) throw new Error('The camera has told nothing yet.');
  // Forgets the drawings made while the list opened; the counting starts here.
  drawn.mockClear();

  act(() => {
    // The copy makes a new status object in which only the time differs, so a row that selected
    // the whole camera would be drawn again.
    dispatch(updateLatestStatus(gym, { ...latestStatus, createdAt: new Date().toISOString() }));
  });
  await act(() => dispatch(getPublishEventsForInstallation(gym)));
  expect(drawn).not.toHaveBeenCalled();

  // Changed on the server only; the screen learns of it through the fetch that follows.
  simulator.recording('basketball-practice').publishEventName = 'Free throws';
  await act(() => dispatch(getPublishEventsForInstallation(gym)));
  expect(row('Free throws')).toBeOnTheScreen();
  expect(drawn).toHaveBeenCalledTimes(1);
});

// The list grows in steps, as it does while rows are being drawn. With a content height of 300 the
// wanted row hasn't reported its place, so nothing may scroll. Then it reports y = 500 and a
// height of 78, ending at 578, and the growth to 600 triggers the one scroll. Growing on to 700
// must not trigger another.
test('scrolls once to the recording that it was opened for, when that is drawn', async () => {
  await openList('basketball-practice');
  const list = screen.UNSAFE_getByType(ScrollView);
  const { scrollTo } = list.instance;
  const grow = (height: number) => fireEvent(list, 'contentSizeChange', 360, height);
  // Lets timers of up to 5 ms run, so a scroll that is put off briefly has happened before the
  // check.
  const settle = () => act(() => jest.advanceTimersByTime(5));

  grow(300);
  settle();
  expect(scrollTo).not.toHaveBeenCalled();

  const layout = { x: 0, y: 500, width: 360, height: 78 };
  fireEvent(row('Basketball practice'), 'layout', { nativeEvent: { layout } });
  for (const height of [600, 700]) {
    grow(height);
    settle();
    expect(scrollTo).toHaveBeenCalledTimes(1);
  }
});

// The camera's report says that it isn't recording while the recording's own time goes on. So the
// row falls back to its plain times and sharing disappears, but the stop button stays.
test('a camera that has stopped by itself records nothing, but its recording can be ended', async () => {
  const { dispatch, getState } = await openList();
  const latestStatus = getInstallation(getState(), gym)?.latestStatus;
  if (!latestStatus) throw new Error('The camera has told nothing yet.');
  const detailedStatus = { ...latestStatus.detailedStatus, isRecording: false };
  act(() => void dispatch(updateLatestStatus(gym, { ...latestStatus, detailedStatus })));
  // getByText throws when the text is missing, so this line is a check even without expect.
  within(row('Rivalry Night')).getByText('11:35 a.m. - 1:35 p.m.');
  expect(screen.queryByTestId('share-restream-button')).toBeNull();
  press('stop-button');
  act(() => phone.alert.press('Stop'));
  await waitFor(() => expect(simulator.recording(running).stopsAt).toBeLessThanOrEqual(Date.now()));
});

test('a recording ends by the clock, without a word from the cloud', async () => {
  await openList();
  expect(screen.getByTestId('stop-button')).toBeOnTheScreen();
  // The clock starts at noon and the recording lasts until 1:35 p.m., which is 95 minutes; the
  // 96th puts it safely past the end.
  act(() => jest.advanceTimersByTime(96 * MINUTE));
  expect(screen.queryByTestId('stop-button')).toBeNull();
});

test('after a journey to another time zone the times are those of the phone again', async () => {
  await openList();
  within(row('Rivalry Night')).getByText('Recording until 1:35 p.m.');
  // Kept before the spy replaces it: calling the method by its name inside the mock would call the
  // mock again without end.
  const { getHours } = Date.prototype;
  const spies = [
    jest.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(-1234),
    jest.spyOn(Date.prototype, 'getHours').mockImplementation(function (this: Date) {
      // 1:35 p.m. has hour 13, and 13 + 3 = 16 gives the expected 4:35 p.m. The remainder keeps
      // late hours within 0 to 23.
      return (getHours.call(this) + 3) % 24;
    }),
  ];
  // The change of the app's state is the only event between the two readings, so it alone must
  // make the row write its times anew.
  act(() => {
    phone.foreground.state = 'background';
  });
  within(row('Rivalry Night')).getByText('Recording until 4:35 p.m.');
  for (const spy of spies) spy.mockRestore();
});

describe('while a recording runs', () => {
  // A function, because the end has to be read afresh after every step.
  const stopsAt = () => simulator.recording(running).stopsAt;
  // A button without any accessibility state counts as switched on.
  const areButtonsOn = () => screen.getByTestId('stop-button').props.accessibilityState?.disabled !== true;

  test('it can be extended, and tried again after a failure', async () => {
    await openList();
    const before = stopsAt();
    const endFailure = simulator.fail(500, '/extend');
    press('extend-button');
    expect(screen.getByText('vs Southgate High')).toBeOnTheScreen();
    fireEvent.press(screen.getByText('Extend by 60 Minutes'));
    // Checked right after the press, while the request is still on its way.
    expect(areButtonsOn()).toBe(false);
    await waitFor(() => expect(phone.alert.open).toMatchObject([{ title: 'Unable To Extend' }]));
    expect(stopsAt()).toBe(before);

    // The failure has to end before Retry is pressed, or the second attempt would fail like the
    // first.
    endFailure();
    act(() => phone.alert.press('Retry'));
    await waitFor(() => expect(toasts()).toEqual(['vs Southgate High recording extended']));
    // Retry keeps the choice of 60 minutes without asking again, and the failed attempt has added
    // nothing: the end moves by 60 minutes, not 120.
    expect(stopsAt()).toBe(before + 60 * MINUTE);
    expect(areButtonsOn()).toBe(true);
  });

  test('it stops only after a question, and can be tried again as well', async () => {
    await openList();
    press('stop-button');
    // The default turns a missing alert into an empty message, so the comparison fails readably
    // instead of the destructuring throwing.
    const [{ message } = { message: '' }] = phone.alert.open;
    expect(message).toBe('Are you sure you want to stop the recording of your game Rivalry Night?');
    act(() => phone.alert.press('Cancel'));
    // Cancelling must leave the buttons usable; the second press below relies on it.
    expect(areButtonsOn()).toBe(true);

    const endFailure = simulator.fail('offline', '/stop');
    press('stop-button');
    act(() => phone.alert.press('Stop'));
    await waitFor(() => expect(phone.alert.open).toMatchObject([{ title: 'Unable To Stop' }]));
    endFailure();
    act(() => phone.alert.press('Retry'));
    await waitFor(() => expect(toasts()).toEqual(['vs Southgate High recording stopped']));
    expect(stopsAt()).toBeLessThanOrEqual(Date.now());
    await waitFor(() => expect(screen.queryByTestId('stop-button')).toBeNull());
  });

  // The three presses follow each other without waiting, so the later two fall into the time when
  // the first share is still being prepared. One shared message and no open editor show that both
  // were ignored.
  test('two quick presses share it once, and a slip beside the button opens nothing', async () => {
    const { openScreens } = await openList();
    press('share-restream-button');
    press('share-restream-button');
    fireEvent.press(row('Rivalry Night'));
    await waitFor(() => expect(phone.opener.shared).toHaveLength(1));
    expect(phone.opener.shared).toMatchObject([
      { message: 'Check out  Rivalry Night livestreaming now at ', subject: 'Rivalry Night livestreaming' },
    ]);
    expect(openScreens()).not.toContain(EDIT_RECORDING);
  });
});
