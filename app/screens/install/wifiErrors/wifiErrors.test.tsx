import { act, fireEvent, screen } from '@testing-library/react-native';
import { setOriginalConnectionFlow } from '@/app/connectivity';
import { WifiErrorScreens } from '@/app/screens/install/installScreens';
import { installationId as kivo, startSession } from '@/app/start/session.fixture';
import { showScreen } from '@/app/start/showScreen.fixture';
import {
  HARVO_INSTALLATION_LOADED,
  HEARTBEAT_SET_LATEST,
  INSTALLATION_IN_STACK,
  LOGOUT,
} from '@/app/state/actionTypes';
import { NavigationService } from '@/app/state/navigation/NavigationService';
import type { ConnectionErrorParams } from '@/app/state/navigation/routeParameters';
import {
  AppRoutes,
  AuthRoutes,
  InstallationInstallRoutes,
  SlideFromRightModalRoutes,
  TabbedInstallationRoutes,
} from '@/app/state/navigation/routes';
import { ConnectionFlow } from '@/app/state/records/ConnectionFlow';
import { AppConnectivitySelectors } from '@/app/state/selectors/appConnectivity';
import { phone } from '@/platform/phone.web';

const { INSTALL_CHECK_CONNECTION, INSTALL_CONNECT_WIFI, WIFI_UNABLE_TO_CONNECT } = InstallationInstallRoutes;
const {
  ADDITIONAL_NETWORK_HELP,
  ALLOW_SUGGESTED_NETWORKS_ERROR,
  KIVO_CONNECTION_ERROR,
  LOCAL_CONNECTING,
  LOCATION_SERVICES_ANDROID_ERROR,
  MANUALLY_CONNECT_WIFI_ERROR,
} = TabbedInstallationRoutes;
const { HOME } = AppRoutes;
const { EDIT_RECORDING } = SlideFromRightModalRoutes;

/**
 * These params ask for the camera's own Wi-Fi, so the page must not close by itself when the cloud
 * reaches the camera.
 */
const toCalibration = { installationId: kivo, shouldNavigateToSetupTripodScreen: true };

// The phone is one object shared by the tests, so refusals and opened pages would otherwise carry
// over.
beforeEach(() => phone.reset());
// Gives back the real clock after the test that fixes Date.now.
afterEach(() => jest.restoreAllMocks());

/**
 * Opens one page for the portable camera and adds helpers that change the session behind it.
 */
function open(
  route: typeof ALLOW_SUGGESTED_NETWORKS_ERROR | typeof KIVO_CONNECTION_ERROR | typeof WIFI_UNABLE_TO_CONNECT,
  params?: ConnectionErrorParams,
) {
  const session = startSession();
  const opened = showScreen(session, WifiErrorScreens(), route, params);
  // Starts from the local flow, so that a change to the cloud can be seen.
  session.dispatch(setOriginalConnectionFlow(ConnectionFlow.Local));
  return {
    ...opened,
    getFlow: () => AppConnectivitySelectors.originalConnectionFlow(session.getState()),
    hearOfCamera(afterMs: number) {
      // The hook compares this as text with the moment the page was opened. That works because
      // toISOString writes both in the same form, in UTC.
      const lastChecked = new Date(Date.now() + afterMs).toISOString();
      const payload = { installationId: kivo, heartbeat: { isOnline: true, lastChecked } };
      act(() => void session.dispatch({ type: HEARTBEAT_SET_LATEST, payload }));
    },
    // Loads the camera before it is made the current one. From then on a retry takes the way of a
    // fixed camera.
    installFixedCamera() {
      const payload = { installationId: 'north', installationModelSummary: { series: 200 } };
      act(() => {
        session.dispatch({ type: HARVO_INSTALLATION_LOADED, payload });
        session.dispatch({ type: INSTALLATION_IN_STACK, payload: 'north' });
      });
    },
  };
}

const press = (text: string) => fireEvent.press(screen.getByText(text));

test('the settings come first, and the retry also when the phone refuses to open them', async () => {
  showScreen(startSession(), WifiErrorScreens(), LOCATION_SERVICES_ANDROID_ERROR, {});
  // Makes the first attempt to open the settings fail.
  phone.opener.refused = ['settings:'];
  expect(screen.queryByText('Retry Connection')).toBeNull();
  press('Go to Phone Settings');
  // getByRole throws if there is no such button, so this line is a check in itself.
  screen.getByRole('button', { name: 'Retry Connection' });

  // Waiting here lets the refused attempt end before the link is pressed.
  await act(async () => {
    phone.opener.refused = [];
  });
  fireEvent.press(screen.getByRole('link', { name: 'Go to Phone Settings' }));
  screen.getByRole('button', { name: 'Retry Connection' });
  await act(async () => {});
  // One entry, because the first of the two presses was refused.
  expect(phone.opener.opened).toEqual(['settings:location']);
});

// Without params the retry falls back on the id of the current installation. With
// localConnectingParams it passes them on unchanged, including the wish to go on to the
// calibration.
test.each([
  ['the current one', undefined, { installationId: kivo }],
  ['on the way that was broken off', { localConnectingParams: toCalibration }, toCalibration],
])('a retry connects to the portable camera: %s', (_which, params, expected) => {
  const { openScreens, paramsInFront } = open(KIVO_CONNECTION_ERROR, params);
  press('Retry Connection');
  // The connecting screen replaces the error page, so the way back from it doesn't lead to an old
  // error.
  expect(openScreens()).toEqual([HOME, LOCAL_CONNECTING]);
  expect(paramsInFront()).toEqual(expected);
  expect(phone.nativeLogger.records).toContainEqual(
    expect.objectContaining({ func: 'Retried', op: 'ConnectingToCamera' }),
  );
});

// The number is how many milliseconds after now the camera was last seen. 1000 lies after the
// opening of the page and counts, while -60,000 is a minute before it and proves nothing about the
// present.
test.each<[string, ConnectionErrorParams | undefined, number, boolean]>([
  ['closes the help', undefined, 1000, true],
  ['long ago leaves the help', undefined, -60_000, false],
  ['leaves the help to whoever wants the camera’s own Wi-Fi', { onRetryConnection() {} }, 1000, false],
  ['leaves the help on the way to a calibration', { localConnectingParams: toCalibration }, 1000, false],
])('a portable camera that the cloud reached %s', (_behaviour, params, afterMs, isClosed) => {
  const { openScreens, getFlow, hearOfCamera } = open(KIVO_CONNECTION_ERROR, params);
  hearOfCamera(afterMs);
  expect(openScreens()).toEqual(isClosed ? [HOME] : [HOME, KIVO_CONNECTION_ERROR]);
  // Otherwise "Recalibrate" would take the phone to the camera's Wi-Fi again.
  expect(getFlow()).toBe(isClosed ? ConnectionFlow.Cloud : ConnectionFlow.Local);
});

test('who closes the help, and with it the camera, is asked before a changed recording is lost', async () => {
  const form = { installationId: kivo, publishEventKey: 'final', hasPendingUpdate: true };
  const { openScreens } = showScreen(startSession(), WifiErrorScreens(), EDIT_RECORDING, form);
  // Without leavesCamera the close button would just go back to the recording, and nobody would be
  // asked.
  act(() => NavigationService.navigate(KIVO_CONNECTION_ERROR, { leavesCamera: true }));
  press('Close');
  // Nothing has closed yet, as the step back is held up until the question is answered.
  expect(openScreens()).toEqual([HOME, EDIT_RECORDING, KIVO_CONNECTION_ERROR]);
  await act(async () => phone.alert.press('No'));
  expect(openScreens()).toEqual([HOME, EDIT_RECORDING, KIVO_CONNECTION_ERROR]);
  press('Close');
  await act(async () => phone.alert.press('Yes'));
  // Agreeing closes the recording together with the help, down to the bottom of the stack.
  expect(openScreens()).toEqual([HOME]);
});

test.each([
  ['the retry', 'generic-connection-retry-connection-button', KIVO_CONNECTION_ERROR],
  ['the help page', 'additional-network-help-retry-connection-button', ADDITIONAL_NETWORK_HELP],
] as const)(
  'once the log-in has ended, %s of a portable camera leads to the first screen',
  (_by, retry, route) => {
    const session = startSession();
    // The flow's own retry is passed on purpose, to show that the ended log-in goes before it.
    const { openScreens } = showScreen(session, WifiErrorScreens(), route, { onRetryConnection: jest.fn() });
    // The help page has its retry button only after a press on the one for the settings.
    if (route === ADDITIONAL_NETWORK_HELP) press('Device Settings');
    // Comes after the page was opened, because the hook remembers from its first drawing that the
    // camera was portable.
    act(() => session.dispatch({ type: LOGOUT }));
    fireEvent.press(screen.getByTestId(retry));
    expect(openScreens()?.at(-1)).toBe(AuthRoutes.SELECT_APP_MODE);
  },
);

test('each retry for a fixed camera is a new check, on the screen that is open below', () => {
  const { installFixedCamera, openScreens, paramsInFront } = open(ALLOW_SUGGESTED_NETWORKS_ERROR);
  installFixedCamera();
  // A fixed clock makes the time of each request known, and so tells the first check from the
  // second.
  const now = jest.spyOn(Date, 'now').mockReturnValue(1000);
  press('Retry Connection');
  expect(paramsInFront()).toEqual({ requestedAt: 1000 });

  // Covers the check with another error page. The wizard is now open below, so the second retry
  // returns to it instead of building the stack anew.
  act(() => NavigationService.navigate(MANUALLY_CONNECT_WIFI_ERROR, {}));
  press('Device Settings');
  now.mockReturnValue(2000);
  press('Retry Connection');
  // Without the step below it, the check would have no way back.
  expect(openScreens()).toEqual([HOME, INSTALL_CONNECT_WIFI, INSTALL_CHECK_CONNECTION]);
  // The screen is the same but the time is new, which is how it learns that a new check is wanted.
  expect(paramsInFront()).toEqual({ requestedAt: 2000 });
});

test('a retry of the flow’s own keeps the button busy until it ends', async () => {
  // Replaced by the resolve of the latest promise, so that the test can end the retry when it
  // likes.
  let fail = () => {};
  const onRetryConnection = jest.fn(
    () =>
      new Promise<void>(resolve => {
        fail = resolve;
      }),
  );
  const { openScreens } = open(KIVO_CONNECTION_ERROR, { onRetryConnection });
  press('Retry Connection');
  // Falls on a locked button and must not start a second retry.
  press('Retry Connection');
  expect(onRetryConnection).toHaveBeenCalledTimes(1);
  // The awaited act also lets the button's own cleanup run, which unlocks it for the next press.
  await act(async () => fail());
  press('Retry Connection');
  expect(onRetryConnection).toHaveBeenCalledTimes(2);
  // A retry of the flow's own leaves the page open, as moving on is up to the flow.
  expect(openScreens()).toEqual([HOME, KIVO_CONNECTION_ERROR]);
});

test('the help page goes on with the connection that is open below', () => {
  const { openScreens, paramsInFront } = open(KIVO_CONNECTION_ERROR);
  // Puts a connection on its way to a calibration below the error page, which itself is opened
  // without params.
  act(() => NavigationService.navigate(LOCAL_CONNECTING, toCalibration));
  act(() => NavigationService.navigate(MANUALLY_CONNECT_WIFI_ERROR, {}));
  expect(phone.orientation.wish).toBe('portrait');
  press('Need Additional Help?');
  // The page is still open below the help but has lost the focus, and with it the hold on the
  // orientation.
  expect(phone.orientation.wish).toBe('any');
  expect(openScreens()?.at(-1)).toBe(ADDITIONAL_NETWORK_HELP);

  fireEvent.press(screen.getByTestId('additional-network-help-go-to-phone-settings-button'));
  press('Retry Connection');
  // The pages above the connection are gone and it isn't opened twice. It also keeps its own
  // params, instead of getting just the id of the current installation.
  expect(openScreens()).toEqual([HOME, KIVO_CONNECTION_ERROR, LOCAL_CONNECTING]);
  expect(paramsInFront()).toEqual(toCalibration);
});

test('who loses a fixed camera while installing it returns to the step that joins it', () => {
  const { openScreens } = open(WIFI_UNABLE_TO_CONNECT);
  press('Try Again');
  // The error page stays open below the step, as the button opens a screen and doesn't replace
  // one.
  expect(openScreens()).toEqual([HOME, WIFI_UNABLE_TO_CONNECT, INSTALL_CONNECT_WIFI]);
});
