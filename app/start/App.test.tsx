/*
 * Renders the whole app against simulated servers and a simulated phone, and checks what happens
 * across log-in, log-out, a return from the background and failing requests. The store and the
 * phone are shared objects: tests change them directly and then read screens, state or the
 * simulated world. `start` brings the app to a guest's first screen and `logIn` goes on from
 * there. Tests about retries switch to fake timers only after the app has started, and then move
 * the clock in steps.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { DeviceEventEmitter, KeyboardAvoidingView, Platform, StyleSheet } from 'react-native';
import { Toast } from '@/app/components/Toast';
import {
  allowVeyraNotifications,
  loadUserData,
  logout,
  onLogin,
  requestedSystemPermission,
  requestSystemPermission,
} from '@/app/connectivity';
import { HarvoApi } from '@/app/services/api/HarvoApi';
import { CONNECTED_TO_DEVICE } from '@/app/state/actionTypes';
import { NavigationService } from '@/app/state/navigation/NavigationService';
import { AppRoutes, InstallationInstallRoutes, InstallationRoutes } from '@/app/state/navigation/routes';
import { Journey } from '@/app/state/records/Journey';
import { VEYRA_INSTALL_INDOOR_HELP_URL, VEYRA_INSTALL_OUTDOOR_HELP_URL } from '@/app/state/tables/constants';
import type { ForegroundState } from '@/platform/foreground.types';
import type { Os } from '@/platform/os.types';
import { phone } from '@/platform/phone.web';
import { simulateServers } from '@/simulator/simulateServers';
import { InnerApp } from './InnerApp';
import { store } from './store';
import { appStart } from './TopStack';

// The library's own mock replaces the native part, which doesn't exist in Node.
jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);

const simulator = simulateServers();
const coach = { userId: '1001', token: 'session-of-1001' };

beforeEach(() => {
  // The flag belongs to a module and outlasts a test, so it is set back for each to begin like a
  // fresh launch.
  appStart.isOver = false;
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

async function start() {
  // The store outlives a test as well, and a user left over from the one before would skip the
  // guest's screen.
  store.dispatch(logout());
  render(<InnerApp />);
  await screen.findByText('Log in to Ostrel');
}

async function logIn() {
  await act(async () => store.dispatch(onLogin({ user: coach })));
  // Fits an account that lands on the general home. The test with an installation ends up on
  // another screen and so logs in by itself.
  await waitFor(() => expect(openScreens()).toEqual([AppRoutes.HOME]));
}

/**
 * From the bottom of the stack to its top; undefined as long as no navigator is mounted.
 */
const openScreens = () => NavigationService.navigatorRef.getRootState()?.routes.map(({ name }) => name);

const goThrough = (...states: ForegroundState[]) =>
  act(() => {
    // The states are set one by one, so the app passes through each of them as on a real phone.
    for (const state of states) phone.foreground.state = state;
  });

test('a log-in and a log-out exchange the screens, and a screen of both stays with a way back', async () => {
  await start();
  expect(phone.orientation.wish).toBe('portrait');
  await logIn();
  act(() => void Toast.show({ text: 'Not saved', duration: 0 }));
  expect(screen.getByText('Not saved')).toBeOnTheScreen();
  await act(async () => store.dispatch(logout()));
  expect(openScreens()).toEqual(['select_app_mode']);
  expect(screen.queryByText('Not saved')).toBeNull();

  await logIn();
  act(() => NavigationService.navigate(InstallationInstallRoutes.WIFI_UNABLE_TO_CONNECT));
  await act(async () => store.dispatch(logout()));
  // The open screen exists for guests too and stays on top, while the guest's first screen is put
  // beneath it for the way back.
  expect(openScreens()).toEqual(['select_app_mode', 'installation/install/wifi_unable_to_connect']);
  // Its screens would go on moving after the test.
  screen.unmount();
});

test('a screen that Android builds anew beside a pitch without internet logs nobody out', async () => {
  await start();
  await logIn();
  // Before the second render, so that the app starts again without any server while the store
  // still holds the user.
  simulator.fail('offline');
  screen.unmount();
  render(<InnerApp />);
  await waitFor(() => expect(openScreens()).toEqual([AppRoutes.HOME]));
  expect(store.getState().auth.user).toMatchObject(coach);
  screen.unmount();
});

test('a guest gets the help for the camera they chose, and goes back before they log in', async () => {
  await start();
  const journey = () => store.getState().navigationStatus.journeyType;
  fireEvent.press(screen.getByText('Install a Camera'));
  // No model has been chosen yet, and the address opened is the indoor one. The choice below
  // changes what the same button opens later.
  fireEvent.press(screen.getByText('Help'));
  fireEvent.press(screen.getByText('Outdoor Camera'));
  expect(openScreens()?.at(-1)).toBe('installation/install/start');
  expect(journey()).toBe(Journey.CameraInstall);

  act(() => NavigationService.back());
  expect(journey()).toBeUndefined();
  // The choice of the outdoor camera survives going back, although the journey has ended.
  fireEvent.press(screen.getByText('Help'));
  await waitFor(() =>
    expect(phone.opener.opened).toEqual([VEYRA_INSTALL_INDOOR_HELP_URL, VEYRA_INSTALL_OUTDOOR_HELP_URL]),
  );
  fireEvent.press(screen.getByText('Log In to Set Up'));
  expect(openScreens()).toEqual(['select_app_mode', 'installation/install/choose_camera_model', 'login']);
  screen.unmount();
});

// The last column says whether the return reloads the installations: for a logged-in user it does,
// except while they install a camera.
test.each<[string, { isLoggedIn: boolean; journey?: Journey }, boolean]>([
  ['a user', { isLoggedIn: true }, true],
  ['a user who sets a camera up', { isLoggedIn: true, journey: Journey.CameraSetup }, true],
  ['a user who installs a camera', { isLoggedIn: true, journey: Journey.CameraInstall }, false],
  ['a guest', { isLoggedIn: false }, false],
])('%s comes back to the app', async (_who, { isLoggedIn, journey }, isReloaded) => {
  await start();
  if (isLoggedIn) await logIn();
  NavigationService.resetJourney(journey);
  phone.push.badgeCount = 3;
  goThrough('background', 'active');
  expect(phone.push.badgeCount).toBe(0);
  // Read at once, while the request is still under way; a moment later the flag would be false in
  // every case.
  expect(store.getState().harvo.installationsLoading).toBe(isReloaded);
  // Lets the reload finish, so that it doesn't run on into the next test.
  await waitFor(() => expect(store.getState().harvo.installationsLoading).toBe(false));
});

// An iPhone turns 'inactive' on the way to the background, but also under its control centre. So
// that state alone must not cost the connection to the camera.
test.each<[string, Os['name'], ForegroundState[], string]>([
  ['an iPhone leaves the camera with the app', 'ios', ['inactive', 'background'], 'Home'],
  ['an iPhone stays while its control centre is open', 'ios', ['inactive'], 'OSTREL-VEYRA'],
  ['an Android phone stays', 'android', ['background'], 'OSTREL-VEYRA'],
])('%s', async (_what, system, states, network) => {
  await start();
  phone.os.name = system;
  Object.assign(phone.wifi, { current: 'OSTREL-VEYRA', saved: ['Home', 'OSTREL-VEYRA'] });
  goThrough(...states);
  expect(phone.wifi.current).toBe(network);
});

test.each<[string, Os['name'], string, number[]]>([
  ['Android has the whole app make room for the keyboard', 'android', 'Did', [300, 0]],
  ['iOS leaves that to the log-in form', 'ios', 'Will', [0, 300]],
])('%s', async (_what, system, moment, room) => {
  phone.os.name = system;
  // The app asks `phone.os`, while React Native's own keyboard view asks `Platform`. Both must be
  // set before the start, because that view chooses its keyboard events when it mounts.
  jest.replaceProperty(Platform, 'OS', system);
  await start();
  fireEvent.press(screen.getByText('Log in to Ostrel'));
  // Finds the outermost native view of each keyboard view, since that one carries the padding. The
  // whole app comes first and the log-in form second, the order of `room`.
  const pages = screen
    .UNSAFE_getAllByType(KeyboardAvoidingView)
    .flatMap(page => page.findAll(({ type }) => typeof type === 'string').slice(0, 1));
  const roomBelow = () => pages.map(page => StyleSheet.flatten(page.props.style).paddingBottom);
  const layout = { x: 0, y: 0, width: 360, height: 640 };
  // Without a layout the keyboard view doesn't know its own frame. The component calls `persist`
  // on the event, so the fake has to offer it.
  for (const page of pages) fireEvent(page, 'layout', { nativeEvent: { layout }, persist() {} });

  // The phone's own bar is no part of the height.
  const endCoordinates = { screenX: 0, screenY: 340, width: 360, height: 252 };
  // The frame ends at 640 and the keyboard begins at 340, so 300 must be kept free. The keyboard's
  // height of 252 would be 48 too little.
  await act(async () => DeviceEventEmitter.emit(`keyboard${moment}Show`, { endCoordinates }));
  expect(roomBelow()).toEqual(room);
  await act(async () => DeviceEventEmitter.emit(`keyboard${moment}Hide`, {}));
  expect(roomBelow()).toEqual([0, 0]);
  screen.unmount();
});

test('a start without a user ends notifications that the log-out could not end', async () => {
  store.dispatch(requestedSystemPermission());
  phone.push.holdsToken = true;
  phone.network.isOnline = false;
  store.dispatch(logout());
  // Lets the failed attempt run to its end, so the next line doesn't merely look too early.
  await act(async () => {});
  expect(phone.push.holdsToken).toBe(true);

  phone.network.isOnline = true;
  // Rendered directly, because `start()` would log out once more, now with a network.
  render(<InnerApp />);
  await waitFor(() => expect(phone.push.holdsToken).toBe(false));
  screen.unmount();
});

test('notifications that the user allows in the phone’s settings arrive', async () => {
  await start();
  await logIn();
  store.dispatch(allowVeyraNotifications());
  store.dispatch(requestedSystemPermission());
  goThrough('background');
  // Granted while the app is in the background, as happens when the user is in the phone's
  // settings.
  phone.push.permission = 'granted';
  jest.useFakeTimers();
  const endFailure = simulator.fail(503, 'push-notifications');
  goThrough('active');
  // Ten steps of five seconds, each in its own `act`, so that answers and renders are worked off
  // between the timers.
  for (let seconds = 0; seconds < 50; seconds += 5) await act(() => jest.advanceTimersByTimeAsync(5000));
  await waitFor(() =>
    expect(phone.nativeLogger.records).toContainEqual(
      expect.objectContaining({ method: 'registerDeviceToken' }),
    ),
  );
  // The log shows that the registration was attempted, and this that none got through.
  expect(simulator.world.pushRegistrations).toEqual([]);

  // The next return makes up for what the cloud didn't hear.
  endFailure();
  goThrough('background', 'active');
  await waitFor(() => expect(simulator.world.pushRegistrations).toHaveLength(1));
});

test('a registration for notifications that fails is tried again', async () => {
  await start();
  await logIn();
  store.dispatch(allowVeyraNotifications());
  phone.push.permission = 'granted';
  jest.useFakeTimers();
  const endFailure = simulator.fail(503, 'push-notifications');
  await act(() => store.dispatch(requestSystemPermission()));
  // Time for attempts while the service still fails, so the registration below must come from a
  // later one.
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(simulator.world.pushRegistrations).toEqual([]);
  endFailure();
  // The app stays in the foreground this time: the timer alone has to bring the next attempt.
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  await waitFor(() => expect(simulator.world.pushRegistrations).toHaveLength(1));
  screen.unmount();
});

test('one lost answer at the start costs seconds, whichever screen is open', async () => {
  simulator.world.installations = [simulator.installation('larkmoor-gym')];
  await start();
  jest.useFakeTimers();
  // The pattern ends in '$', so it hits addresses that end with this name; the rest of the log-in
  // succeeds.
  const endFailure = simulator.fail(503, /get-teams-for-user$/);
  await act(async () => store.dispatch(onLogin({ user: coach })));
  await waitFor(() => expect(openScreens()).toContain(InstallationRoutes.HOME));
  // Nothing is loading and the roles are noted as missing, which is the state a later attempt
  // starts from.
  await waitFor(() => expect(store.getState().userData).toEqual({ missing: ['roles'], loading: [] }));
  // A tour lies over the camera's home.
  const recordButton = () => screen.queryByTestId('record-button', { includeHiddenElements: true });
  // The button waits for the roles, so its appearance below proves that they arrived.
  expect(recordButton()).toBeNull();

  await act(() => jest.advanceTimersByTimeAsync(10_000));
  // Ten seconds of failures don't make the app give up. After the failure ends, another ten must
  // be enough.
  expect(store.getState().userData.missing).toEqual(['roles']);
  endFailure();
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect(recordButton()).not.toBeNull();
  screen.unmount();
});

test.each<[string, number, () => void]>([
  ['once while the cloud doesn’t answer', 1, () => {}],
  ['not after a log-out', 0, () => store.dispatch(logout())],
  ['not with the phone in a pocket', 0, () => goThrough('background')],
  ['not on the camera’s Wi-Fi', 0, () => store.dispatch({ type: CONNECTED_TO_DEVICE })],
])('what is missing is asked for %s', async (_when, times, change) => {
  await start();
  await logIn();
  jest.useFakeTimers();
  simulator.fail(503, 'get-teams-for-user');
  await act(() => store.dispatch(loadUserData()));
  // From here on requests get no answer at all, so a repeated one stays open.
  simulator.fail('silent');
  // Set up after the first load, so it counts the repetitions alone.
  const ask = jest.spyOn(HarvoApi, 'getTeamsForUser');
  await act(async () => change());
  // 24 seconds would leave room for a second attempt, but none may start while the first is still
  // waiting.
  for (const _tick of [1, 2]) await act(() => jest.advanceTimersByTimeAsync(12_000));
  expect(ask).toHaveBeenCalledTimes(times);
  screen.unmount();
});
