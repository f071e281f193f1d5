/*
 * Runs the form for a camera's name against simulated servers and a simulated phone, from typing
 * to the page closing. openForm loads the installation, puts the phone on the camera's Wi-Fi if
 * asked, and shows the form above the home page. type and save then act as a person would. The
 * tests judge the outcome by the open screens, the name on the simulated server and the Wi-Fi that
 * the phone ends up on.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Toast } from '@/app/components/Toast';
import { loadInstallation, startPollingInstallationHeartbeat } from '@/app/connectivity';
import { heartbeatSagaWatcher } from '@/app/connectivity/loops/heartbeatLoop';
import { startSession } from '@/app/start/session.fixture';
import { showScreen } from '@/app/start/showScreen.fixture';
import { closeRoute } from '@/app/state/navigation/closeRoute';
import { NavigationService } from '@/app/state/navigation/NavigationService';
import type { ConnectionErrorParams } from '@/app/state/navigation/routeParameters';
import { SettingsRoutes, TabbedInstallationRoutes } from '@/app/state/navigation/routes';
import { VEYRA_CAMERA_WIFI_PWD, VEYRA_CAMERA_WIFI_SSID } from '@/app/state/tables/constants';
import { phone } from '@/platform/phone.web';
import { simulateServers } from '@/simulator/simulateServers';
import { SetName } from './SetName';

const { CAMERA_NAME_SETTINGS } = SettingsRoutes;
const { WIFI_DISABLED_ERROR, ADDITIONAL_NETWORK_HELP } = TabbedInstallationRoutes;
const cameraWifi = 'OSTREL-KIVO-7F3A19C2';
const simulator = simulateServers();
/**
 * A function, so that each check looks the installation up anew instead of relying on an object
 * fetched earlier.
 */
const camera = () => simulator.installation('larkmoor-kivo');

// The pages' ways onto the screen and off it.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// Adds the networks to those the phone already has in range. Both the camera's own name and the
// general one take the same password.
beforeEach(() => {
  const inRange = { [cameraWifi]: VEYRA_CAMERA_WIFI_PWD, [VEYRA_CAMERA_WIFI_SSID]: VEYRA_CAMERA_WIFI_PWD };
  Object.assign(phone.wifi.networks, inRange);
});

/** Closes itself when the name is saved. */
const Page = () => (
  <SetName onComplete={() => closeRoute(NavigationService.navigatorRef, CAMERA_NAME_SETTINGS)} />
);

async function openForm({ isOnCameraWifi = false } = {}) {
  const session = startSession();
  await session.dispatch(loadInstallation('larkmoor-kivo'));
  if (isOnCameraWifi) session.joinCamera();
  // Empties the session's own array in place, so that what the tests find in it comes from the
  // form and not from the loading above.
  session.dispatched.length = 0;
  const screens = { [CAMERA_NAME_SETTINGS]: () => ({ component: Page }) };
  return { ...session, ...showScreen(session, screens, CAMERA_NAME_SETTINGS) };
}

const type = (name: string) => fireEvent.changeText(screen.getByLabelText('Camera Name'), name);
const save = () => fireEvent.press(screen.getByRole('button', { name: 'Done' }));

test('a name that could not be saved stays in the form, and can be saved again', async () => {
  const { openScreens } = await openForm();
  type('');
  expect(screen.getByRole('button', { name: 'Done' })).toBeDisabled();

  type('Sideline');
  // The failure lasts until the returned function is called, which lets the second attempt
  // succeed.
  const endFailure = simulator.fail(500, '/name');
  save();
  await screen.findByText('Unable to save changes, please try again.');
  expect(screen.getByDisplayValue('Sideline')).toBeOnTheScreen();

  endFailure();
  // The second attempt goes through the keyboard's submit key instead of the button, so both ways
  // of saving are covered.
  fireEvent(screen.getByLabelText('Camera Name'), 'submitEditing');
  await waitFor(() => expect(openScreens()).toEqual(['home']));
  expect(camera().name).toBe('Sideline');
});

test('who has left the form hears that the name was not saved', async () => {
  const { openScreens } = await openForm();
  const showToast = jest.spyOn(Toast, 'show').mockImplementation();
  type('Sideline');
  simulator.fail(500, '/name');
  save();
  // Leaves before the answer can arrive. The form is no longer there to show the message, so a
  // toast has to.
  act(() => NavigationService.back());
  await waitFor(() =>
    expect(showToast.mock.lastCall?.[0].text).toBe('Unable to save changes, please try again.'),
  );
  expect(openScreens()).toEqual(['home']);
});

test('a name that nobody has typed takes back none that somebody else has given meanwhile', async () => {
  const { openScreens, dispatch } = await openForm();
  // Changes the name behind the form's back, and the reload then brings it into the app. Saving
  // the untouched form must not send the name it was opened with.
  camera().name = 'Sideline';
  await act(() => dispatch(loadInstallation('larkmoor-kivo')));
  save();
  await waitFor(() => expect(openScreens()).toEqual(['home']));
  expect(camera().name).toBe('Sideline');
});

test('a phone on the camera’s Wi-Fi leaves it for the request and comes back', async () => {
  const { openScreens, dispatched } = await openForm({ isOnCameraWifi: true });
  type('Sideline');
  save();
  await waitFor(() => expect(openScreens()).toEqual(['home']));
  const steps = ['disconnected_from_device', 'set_installation_name', 'connected_to_device'];
  const taken = dispatched.map(action => action.type).filter(step => steps.includes(step));
  // The set drops repeats but keeps the order of first appearance: disconnected, disconnected,
  // set, connected still passes, while set before disconnected fails.
  expect([...new Set(taken)]).toEqual(steps);
  expect(dispatched).toContainEqual({ type: 'veyra_wifi_polling_start' });
  expect(phone.wifi.current).toBe(cameraWifi);
});

test('the phone isn’t taken back to an offline camera before the name is stored', async () => {
  const { dispatch, openScreens, runLoop } = await openForm({ isOnCameraWifi: true });
  // Offline for an hour by now, with the heartbeat loop running beside the form. That loop must
  // not bring the phone back to the camera while the request is under way.
  camera().camera.offlineSince = Date.now() - 3_600_000;
  const loop = runLoop(heartbeatSagaWatcher);
  type('Sideline');
  // The home below.
  dispatch(startPollingInstallationHeartbeat('home'));
  // The answer takes 6 seconds. The check at 5 falls before it, the one at 10 after it.
  simulator.fail({ slowMs: 6000 }, '/name');
  save();
  await act(() => jest.advanceTimersByTimeAsync(5000));
  // With a capital this is the Wi-Fi at home; 'home' in lower case is the page.
  expect(phone.wifi.current).toBe('Home');
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(camera().name).toBe('Sideline');
  expect(openScreens()).toEqual(['home']);
  expect(phone.wifi.current).toBe(cameraWifi);
  // The loop would otherwise outlast the test.
  loop.cancel();
});

test('a phone that can’t come back gets help, whose retry leads on', async () => {
  const { openScreens, paramsInFront } = await openForm({ isOnCameraWifi: true });
  type('Sideline');
  // Only the way back fails: the name still reaches the server, and the error page opens in the
  // form's place.
  phone.wifi.isOn = false;
  save();
  await waitFor(() => expect(openScreens()).toEqual(['home', WIFI_DISABLED_ERROR]));
  expect(camera().name).toBe('Sideline');

  // Reads the parameters anew at each call, because another page is in front by the second retry.
  const retry = () => act(async () => (paramsInFront() as ConnectionErrorParams).onRetryConnection?.());
  // The Wi-Fi is still off, so the same error page must stay, without a second one on top.
  await retry();
  expect(openScreens()).toEqual(['home', WIFI_DISABLED_ERROR]);

  const { onRetryConnection } = paramsInFront() as ConnectionErrorParams;
  // The help page gets the same retry and lies above the error page. A retry that works has to
  // close both.
  act(() => NavigationService.navigate(ADDITIONAL_NETWORK_HELP, { onRetryConnection }));
  phone.wifi.isOn = true;
  await retry();
  await waitFor(() => expect(openScreens()).toEqual(['home']));
  expect(phone.wifi.current).toBe(cameraWifi);
});

test('who has gone back to the list meanwhile stays off the camera’s Wi-Fi', async () => {
  const { openScreens, dispatch, dispatched } = await openForm({ isOnCameraWifi: true });
  type('Sideline');
  save();
  // Both happen right after the press, while the name is still being saved. The request must go
  // through all the same, but the return to the camera's Wi-Fi must not.
  act(() => {
    NavigationService.back();
    dispatch({ type: 'installation_out_of_stack', payload: 'larkmoor-kivo' });
  });
  await waitFor(() => expect(dispatched.map(action => action.type)).toContain('set_installation_name'));
  // Lets pending promises settle first, so that an unwanted return to the camera's Wi-Fi has a
  // chance to show up in the checks below.
  await act(async () => {});
  expect(openScreens()).toEqual(['home']);
  expect(phone.wifi.current).toBe('Home');
});
