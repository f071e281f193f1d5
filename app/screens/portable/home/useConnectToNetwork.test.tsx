/*
 * Plays the way out of the Wi-Fi page without showing the page. A test opens it from the camera
 * status tab, takes the onBack that useConnectToNetwork passes as a route parameter and calls it
 * by hand. What counts is the state left behind: open screens, the phone's Wi-Fi, connection flow,
 * workflow state and polling. Timers are fake, so the tests move the clock themselves.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { TabbedInstallationCloudScreens } from '@/app/screens/portable/portableScreens';
import { installationId, startSession } from '@/app/start/session.fixture';
import { showScreen } from '@/app/start/showScreen.fixture';
import {
  CAMERA_FETCHED_STATUS,
  HARVO_INSTALLATION_LOADED,
  VEYRA_WIFI_CONNECTION_START_POLLING,
  VEYRA_WIFI_CONNECTION_STOP_POLLING,
} from '@/app/state/actionTypes';
import {
  AppRoutes,
  ConnectDeviceToNetworkRoutes,
  TabbedInstallationRoutes,
} from '@/app/state/navigation/routes';
import { ConnectDeviceToNetworkWorkflowState as WorkflowState } from '@/app/state/records/ConnectDeviceToNetworkWorkflowState';
import { ConnectionFlow } from '@/app/state/records/ConnectionFlow';
import { getInstallation } from '@/app/state/selectors/installations';
import { phone } from '@/platform/phone.web';
import { simulateServers } from '@/simulator/simulateServers';

/**
 * Both lists run from the bottom of the stack to the screen in front.
 */
const home = [AppRoutes.HOME, TabbedInstallationRoutes.HOME];
const page = [...home, ConnectDeviceToNetworkRoutes.CONNECT];
const cameraWifi = 'OSTREL-KIVO-7F3A19C2';

const simulator = simulateServers();

// Who leaves the camera's Wi-Fi leaves a request behind that waits for more than a minute.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Tells the simulated camera and the store of the same network, so that both agree when the exit
 * looks at them.
 */
function visitPage({ isOnCameraWifi = false, wifiSsid = '' } = {}) {
  const session = startSession();
  const camera = { installationId, name: 'Larkmoor Kivo', schoolId: '501', deviceId: 'kivo-7f3a19c2' };
  const known = getInstallation(session.getState(), installationId);
  session.dispatch({ type: HARVO_INSTALLATION_LOADED, payload: { ...known, ...camera } });
  if (isOnCameraWifi) session.joinCamera();
  simulator.installation(installationId).camera.wifi = wifiSsid || null;
  const networkInterfacesInformation = [{ networkInterfaceName: 'wlan0' }, { networkInterfaceName: 'mlan0' }];
  const detailedStatus = { wifiSsid, networkInterfacesInformation };
  const status = { installationId, createdAt: new Date().toISOString(), detailedStatus };
  session.dispatch({ type: CAMERA_FETCHED_STATUS, payload: { installationId, status } });

  // Without the page itself, which would go on by itself.
  const { [ConnectDeviceToNetworkRoutes.CONNECT]: _page, ...screens } = TabbedInstallationCloudScreens();
  const { openScreens, paramsInFront } = showScreen(session, screens, TabbedInstallationRoutes.HOME);
  fireEvent.press(screen.getByTestId('camera-status-tab'));
  // May be called more than once per test. It makes sure that the page is in front before it reads
  // onBack, because paramsInFront belongs to whichever screen is on top.
  const open = () => {
    fireEvent.press(screen.getByTestId('wifi-block'));
    expect(openScreens()).toEqual(page);
    const { onBack } = paramsInFront() as { onBack: () => Promise<void> };
    return onBack;
  };
  return { ...session, open, openScreens };
}

// In the second row disconnectFromWifiIfOnline gives false, so the flow becomes Local and polling
// starts. In the other two it gives true, which makes the flow Cloud.
test.each([
  { phoneIs: 'at home', endsOn: 'Home', flow: ConnectionFlow.Cloud, isWatching: false },
  {
    phoneIs: 'on the camera, which has no network',
    isOnCameraWifi: true,
    endsOn: cameraWifi,
    flow: ConnectionFlow.Local,
    isWatching: true,
  },
  {
    phoneIs: 'on the camera, which has found one',
    isOnCameraWifi: true,
    wifiSsid: 'Larkmoor Staff',
    endsOn: 'Home',
    flow: ConnectionFlow.Cloud,
    isWatching: false,
  },
])('leaving the page with a phone that is $phoneIs', async ({ endsOn, flow, isWatching, ...situation }) => {
  const { open, openScreens, getState, dispatched } = visitPage(situation);
  await act(async () => {
    // Not awaited yet: the exit may wait for timers that move only with the next line, and
    // awaiting it here could hang the test.
    const end = open()();
    await jest.advanceTimersByTimeAsync(10_000);
    await end;
  });
  expect(openScreens()).toEqual(home);
  expect(phone.wifi.current).toBe(endsOn);
  expect(getState().appConnectivity).toMatchObject({
    originalConnectionFlow: flow,
    connectDeviceToNetworkWorkflowState: WorkflowState.AppDisconnectedFromDevice,
  });
  const watchdog = [VEYRA_WIFI_CONNECTION_START_POLLING, VEYRA_WIFI_CONNECTION_STOP_POLLING];
  // The last of the two actions decides whether polling still runs. If neither was dispatched,
  // last is undefined and the comparison gives false, as isWatching: false expects.
  const last = dispatched.findLast(({ type }) => watchdog.includes(type));
  expect(last?.type === VEYRA_WIFI_CONNECTION_START_POLLING).toBe(isWatching);
  screen.unmount();
});

test('a visit that ends late does not disturb the next one', async () => {
  const { open, openScreens, getState } = visitPage();
  // With answers three seconds late, the first exit has closed the page but still waits for the
  // camera's status when the second visit begins.
  simulator.fail({ slowMs: 3000 });
  const leaveFirst = open();
  let hasEnded: Promise<void> | undefined;
  await act(async () => {
    // Kept for later instead of awaited, since the clock has to move before it can end.
    hasEnded = leaveFirst();
  });
  expect(openScreens()).toEqual(home);

  open();
  // The first exit wakes up, sees through isPageOpen that the page is open again and leaves the
  // workflow state alone. The second call of leaveFirst returns at once because isLeaving is still
  // true, so it can't close the page of the new visit.
  await act(async () => {
    await jest.advanceTimersByTimeAsync(10_000);
    await hasEnded;
    // A join that the phone's owner refuses late asks to leave, too.
    await leaveFirst();
  });
  expect(openScreens()).toEqual(page);
  expect(getState().appConnectivity.connectDeviceToNetworkWorkflowState).toBe(WorkflowState.Initializing);
  screen.unmount();
});
