/*
 * Shows the real page for joining a network against a simulated camera and phone, and plays visits
 * that succeed, fail or are broken off. open sets the camera's network, loads the installation and
 * passes a mock as onBack, so the page's wish to leave shows as a call. sleep is mocked as well:
 * tests count its calls to measure the retries, or use it to step in between two attempts.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { loadInstallation, setConnectingDeviceToNetworkWorkflowState } from '@/app/connectivity';
import { sleep } from '@/app/connectivity/sleep';
import { installationId, startSession } from '@/app/start/session.fixture';
import { showScreen } from '@/app/start/showScreen.fixture';
import { NavigationService } from '@/app/state/navigation/NavigationService';
import {
  AppRoutes,
  ConnectDeviceToNetworkRoutes,
  TabbedInstallationRoutes,
} from '@/app/state/navigation/routes';
import { ConnectDeviceToNetworkWorkflowState as WorkflowState } from '@/app/state/records/ConnectDeviceToNetworkWorkflowState';
import { VEYRA_CAMERA_WIFI_PWD } from '@/app/state/tables/constants';
import { phone } from '@/platform/phone.web';
import { simulateServers } from '@/simulator/simulateServers';
import { ConnectDeviceToNetwork } from './ConnectDeviceToNetwork';

const simulator = simulateServers();
const { CONNECT } = ConnectDeviceToNetworkRoutes;
const cameraWifi = 'OSTREL-KIVO-7F3A19C2';
// In tests the toolkit can't follow a transition from a screen without gestures.
const screens = { [CONNECT]: () => ({ component: ConnectDeviceToNetwork, options: { headerShown: false } }) };

jest.mock('@/app/connectivity/sleep');

// Gives the phone the camera's own Wi-Fi and its password, so that it can be joined.
beforeEach(() => {
  phone.wifi.networks[cameraWifi] = VEYRA_CAMERA_WIFI_PWD;
});
// Drops the implementations that single tests set and the calls counted so far. The exact counts
// of sleep below depend on it.
afterEach(() => jest.mocked(sleep).mockReset());

async function open({ wifi = null as string | null } = {}) {
  // Set before the installation is loaded, so that the session never hears of another network.
  // null stands for none.
  simulator.installation(installationId).camera.wifi = wifi;
  const session = startSession();
  await session.dispatch(loadInstallation(installationId));
  const onBack = jest.fn();
  const shown = showScreen(session, screens, CONNECT, { onBack });
  // This and front are functions so that each call reads the present state, not the one at the
  // time of opening.
  const workflowState = () => session.getState().appConnectivity.connectDeviceToNetworkWorkflowState;
  return {
    ...session,
    onBack,
    workflowState,
    paramsInFront: shown.paramsInFront,
    front: () => shown.openScreens()?.at(-1),
  };
}

/**
 * Waits until the button is there, then presses it inside an async act, so that promises started
 * by the press can run before the test goes on.
 */
async function press(testID: string) {
  const button = await screen.findByTestId(testID);
  await act(async () => fireEvent.press(button));
}
const choose = async (ssid: string) => fireEvent.press(await screen.findByText(ssid));
const type = async (password: string) =>
  fireEvent.changeText(await screen.findByTestId('password-text-input'), password);

test('a wrong password is asked for again, then the camera is on the network and the page left', async () => {
  const { onBack } = await open();
  await choose('Larkmoor Staff');
  await press('continue-button');
  // A WPA passphrase has 8 to 63 characters, so 7 and 64 lie just outside on either side.
  for (const tooShortOrLong of ['1234567', 'x'.repeat(64)]) {
    await type(tooShortOrLong);
    expect(screen.getByTestId('connect-device-button')).toBeDisabled();
  }
  // Long enough for the button, yet wrong, so this time the error comes from the attempt to join.
  await type('12345678');
  await press('connect-device-button');
  await screen.findByTestId('password-error-content');
  // Typing alone has to clear the error, before the button is pressed again.
  await type('chalk-and-cheese');
  expect(screen.queryByTestId('password-error-content')).toBeNull();
  await press('connect-device-button');
  await waitFor(() => expect(onBack).toHaveBeenCalledTimes(1));
  expect(simulator.installation(installationId).camera.wifi).toBe('Larkmoor Staff');
});

test('who goes back after the phone has lost the camera is not brought to its Wi-Fi again', async () => {
  const { getState } = await open();
  await choose('Larkmoor Guests');
  // From here on, requests for the networks get an answer that isn't JSON, and the phone is moved
  // to another Wi-Fi by hand. The page has to notice by itself that the camera is gone.
  simulator.fail('notJson', /wireless/);
  phone.wifi.current = 'Home';
  await press('continue-button');
  await screen.findByTestId('disconnected-from-device-error-view');
  await waitFor(() => expect(getState().appConnectivity.connectedToLocalDevice).toBe(false));
  // The camera's network must not be among the saved ones any more.
  expect(phone.wifi.saved).toEqual(['Home']);
});

test.each([
  ['a network', 'Larkmoor Staff'],
  ['a network that its search misses', 'Larkmoor Hidden'],
])('a camera on %s must leave it before it can join another', async (_behaviour, wifi) => {
  const { workflowState } = await open({ wifi });
  // The second network is missing from the search, but the page must list it all the same, since
  // it's chosen by its name below.
  simulator.installation(installationId).camera.knownNetworks = [wifi];
  await screen.findByTestId('network-connected-view');
  await choose('Larkmoor Guests');
  // Another network can be chosen, but not continued with while the camera is still on its own.
  expect(screen.getByTestId('continue-button')).toBeDisabled();
  await choose(wifi);
  await press('disconnect-button');
  await waitFor(() => expect(workflowState()).toBe(WorkflowState.FetchingNetworksAvailableToDeviceSuccess));
  expect(simulator.installation(installationId).camera.wifi).toBeNull();
});

test('a search that fails for good opens an error page, and its retry begins anew', async () => {
  simulator.fail(500, /wireless/);
  const { front, paramsInFront } = await open();
  await waitFor(() => expect(front()).toBe(TabbedInstallationRoutes.KIVO_CONNECTION_ERROR));
  // Counts the pauses until the page gives up: 44 when the server answers with an error, 4 when
  // requests don't get through at all, as in a test below. A change to the retries shows here.
  expect(sleep).toHaveBeenCalledTimes(44);
  // The retry should start with the phone back at home, so the test waits for that before the
  // servers work again.
  await waitFor(() => expect(phone.wifi.current).toBe('Home'));
  simulator.endFailures();
  // The error page is given its retry as a route parameter, so the test can call it without
  // pressing anything.
  const { onRetryConnection } = paramsInFront() as { onRetryConnection: () => void };
  act(onRetryConnection);
  expect(front()).toBe(CONNECT);
  await screen.findByText('Larkmoor Staff');
});

test('an iPhone that refuses the search may only be about to ask, and has time for the answer', async () => {
  simulator.fail('offline', /wireless/);
  let pauses = 0;
  // The pauses serve as a clock. In the third the phone turns inactive, as iOS makes an app while
  // a system question is in front of it.
  jest.mocked(sleep).mockImplementation(async () => {
    pauses++;
    if (pauses === 3) phone.foreground.state = 'inactive';
  });
  await open();
  await waitFor(() => expect(phone.foreground.state).toBe('inactive'));
  // Lets waiting promises run while the phone is inactive. The failures end before it's active
  // again, so the search that follows the answer can succeed.
  await act(async () => {});
  simulator.endFailures();
  act(() => {
    phone.foreground.state = 'active';
  });
  await screen.findByText('Larkmoor Staff');
});

test('an iPhone that goes on refusing has been told to, and the page says where to change it', async () => {
  // The same failure as in the test before, but the phone stays active throughout, so nothing
  // suggests that a question is still open.
  simulator.fail('offline', /wireless/);
  const { front } = await open();
  await waitFor(() => expect(front()).toBe(TabbedInstallationRoutes.LOCAL_NETWORK_ERROR));
  expect(sleep).toHaveBeenCalledTimes(4);
});

test('whoever has left the page is not followed by its errors', async () => {
  simulator.fail(500, /wireless/);
  let pauses = 0;
  // Goes back in the third pause, in the middle of the retries, when an attempt has failed and the
  // next is still to come.
  jest.mocked(sleep).mockImplementation(async () => {
    pauses++;
    if (pauses === 3) act(() => NavigationService.back());
  });
  const { front } = await open();
  await waitFor(() => expect(front()).toBe(AppRoutes.HOME));
  await act(async () => {});
  // At most two more pauses may follow the third. A search that ran on regardless would get past
  // that.
  expect(pauses).toBeLessThan(6);
  expect(front()).toBe(AppRoutes.HOME);
});

test('a phone that joins the camera after its owner has left goes back home', async () => {
  // Joining takes 5000 ms here. The owner leaves while it's under way, and the 6000 ms below carry
  // the clock past its end, so the join succeeds too late and has to be undone.
  jest.useFakeTimers();
  phone.wifi.joinDurationMs = 5000;
  const { getState } = await open();
  await waitFor(() => expect(getState().appConnectivity.connectingToLocalDevice).toBe(true));
  act(() => NavigationService.back());
  await act(() => jest.advanceTimersByTimeAsync(6000));
  expect(phone.wifi).toMatchObject({ current: 'Home', saved: ['Home'] });
  jest.useRealTimers();
});

test('a search that fails while the phone is still leaving the camera opens no error page', async () => {
  simulator.fail(500, /wireless/);
  const { front, dispatch } = await open();
  // Each pause from now on sets the state again, so the search finds the phone still leaving when
  // its attempts run out.
  jest.mocked(sleep).mockImplementation(async () => {
    act(() => dispatch(setConnectingDeviceToNetworkWorkflowState(WorkflowState.AppDisconnectingFromDevice)));
  });
  await screen.findByTestId('go-back-view');
  // Gives an error page the chance to open, so that the check below means something.
  await act(async () => {});
  expect(front()).toBe(CONNECT);
});
