/*
 * Follows what happens when a user leaves a portable camera from the third screen of a stack. The
 * main test records each dispatched action with the screen shown at that moment, which checks the
 * order of the steps and the time of the return at once. The others hold back the Wi-Fi removal to
 * test a double press, and press the phone's back key.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { setInstallationOutOfStack } from '@/app/connectivity';
import { installationId, startSession } from '@/app/start/session.fixture';
import { SettingsRoutes } from '@/app/state/navigation/routes';
import { phone } from '@/platform/phone.web';
import { wifi } from '@/platform/wifi';
import { simulateServers } from '@/simulator/simulateServers';
import { showOnThirdScreen } from './headerButton.fixture';
import { TabbedBackButton } from './TabbedBackButton';

type Session = ReturnType<typeof startSession>;

simulateServers();

// Some cases replace wifi.remove, and the next test must get the real one again.
afterEach(() => jest.restoreAllMocks());

/**
 * Each step reads "action type on screen". The first three must come while the third screen still
 * shows, and the loading only after the return to the first.
 */
const stopsWatchdog = 'veyra_wifi_polling_stop on third';
const leavesWifi = 'disconnected_from_device on third';
const closesInstallation = 'installation_out_of_stack on third';
const loadsUserData = 'harvo_installations_loading on first';
const allSteps = [stopsWatchdog, leavesWifi, closesInstallation, loadsUserData];

test.each<[string, (session: Session) => void, string[]]>([
  ['leaves the camera, then its screens', () => {}, allSteps],
  [
    'needs no open installation',
    session => session.dispatch(setInstallationOutOfStack(installationId)),
    [stopsWatchdog, leavesWifi, loadsUserData],
  ],
  [
    'gets back though the phone keeps the Wi-Fi',
    () => jest.spyOn(wifi, 'remove').mockRejectedValue(new Error('Not now')),
    allSteps,
  ],
  [
    'gets back though leaving the camera breaks down',
    session =>
      session.subscribe(() => {
        // This subscriber stands before the recording one. Its error keeps the stop of the polling
        // from being recorded, which is why that step is absent from the expected list, along with
        // the leaving of the Wi-Fi.
        if (session.dispatched.at(-1)?.type === 'veyra_wifi_polling_stop') throw new Error('Broken');
      }),
    [closesInstallation, loadsUserData],
  ],
])('%s', async (_behaviour, prepare, expected) => {
  // The order matters: the camera is joined before the screens are drawn, and the recording starts
  // after prepare, so that actions dispatched by prepare don't count as steps.
  const session = startSession();
  session.joinCamera();
  const { shownScreen } = showOnThirdScreen(<TabbedBackButton />, session);
  const steps: string[] = [];
  act(() => prepare(session));
  session.subscribe(() => steps.push(`${session.dispatched.at(-1)?.type} on ${shownScreen()}`));

  fireEvent.press(screen.getByTestId('back-button'));
  await waitFor(() => expect(session.getState().harvo.installations).toHaveProperty('larkmoor-gym'));
  // Only the beginning is compared, since the loading of the user's data may dispatch more
  // actions.
  expect(steps.slice(0, expected.length)).toEqual(expected);
});

test('a late second press closes nothing that was opened since', async () => {
  // Collects the resolve functions, so the test decides when each removal ends.
  const endRemoval: (() => void)[] = [];
  jest.spyOn(wifi, 'remove').mockImplementation(() => new Promise(resolve => endRemoval.push(resolve)));
  const { navigation, shownScreen } = showOnThirdScreen(<TabbedBackButton />);
  fireEvent.press(screen.getByTestId('back-button'));
  fireEvent.press(screen.getByTestId('back-button'));

  await act(async () => endRemoval[0]?.());
  expect(shownScreen()).toBe('first');
  act(() => navigation.navigate(SettingsRoutes.USER_SETTINGS));
  // The button ignores a press while it is still leaving, so there may be no second removal to
  // end. The optional call allows for that.
  await act(async () => endRemoval[1]?.());
  expect(shownScreen()).toBe('settings/user');
});

test("the phone's back key does the same, but not for the screens above", () => {
  const onBackPress = jest.fn();
  const { navigation, shownScreen } = showOnThirdScreen(<TabbedBackButton onBackPress={onBackPress} />);
  // Pairs the result of the key press with the number of calls so far. With the settings on top it
  // gives [false, 1]: the press isn't handled and the count stays.
  const pressBackKey = () => [phone.backKey.press(), onBackPress.mock.calls.length];

  expect(pressBackKey()).toEqual([true, 1]);
  act(() => navigation.navigate(SettingsRoutes.USER_SETTINGS));
  expect(pressBackKey()).toEqual([false, 1]);
  act(() => navigation.goBack());
  expect(pressBackKey()).toEqual([true, 2]);
  // The handler replaced the leaving, so the stack is untouched.
  expect(shownScreen()).toBe('third');
});
