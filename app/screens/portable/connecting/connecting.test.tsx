import { act, waitFor } from '@testing-library/react-native';
import type { Task } from 'redux-saga';
import { loadInstallation } from '@/app/connectivity';
import { heartbeatSagaWatcher } from '@/app/connectivity/loops/heartbeatLoop';
import { installationId, startSession } from '@/app/start/session.fixture';
import { showScreen } from '@/app/start/showScreen.fixture';
import { VEYRA_CAMERA_WIFI_PWD } from '@/app/state/constants';
import {
  InstallationUpdateRoutes,
  KivoCalibrationRoutes,
  TabbedInstallationRoutes,
} from '@/app/state/navigation/routes';
import { ConnectionFlow } from '@/app/state/records/ConnectionFlow';
import { phone } from '@/platform/phone.web';
import { simulateServers } from '@/simulator/simulateServers';
import { TabbedInstallationCloudConnecting } from './CloudConnecting';
import { TabbedInstallationLocalConnecting } from './LocalConnecting';

const simulator = simulateServers();
const { CLOUD_CONNECTING, LOCAL_CONNECTING, HOME, KIVO_CONNECTION_ERROR, WIFI_DISABLED_ERROR } =
  TabbedInstallationRoutes;
const cameraWifi = 'OSTREL-KIVO-7F3A19C2';
// In tests the toolkit can't follow a transition from a screen without gestures.
const options = { headerShown: false };
const screens = {
  [CLOUD_CONNECTING]: () => ({ component: TabbedInstallationCloudConnecting, options }),
  [LOCAL_CONNECTING]: () => ({ component: TabbedInstallationLocalConnecting, options }),
};

jest.mock('@/app/connectivity/sleep', () => ({ sleep: async () => {} }));

beforeEach(() => {
  phone.wifi.networks[cameraWifi] = VEYRA_CAMERA_WIFI_PWD;
});

test('a camera that reports to the cloud is entered there, off its own Wi-Fi', async () => {
  const session = startSession();
  await session.dispatch(loadInstallation(installationId));
  session.joinCamera();
  const { openScreens } = showScreen(session, screens, CLOUD_CONNECTING, { hasUpdate: true });
  await waitFor(() =>
    expect(openScreens()?.slice(-2)).toEqual([
      HOME,
      InstallationUpdateRoutes.UPDATE_CONFIRM_CAMERA_UPDATE_REQUIREMENTS,
    ]),
  );
  expect(session.getState().appConnectivity.originalConnectionFlow).toBe(ConnectionFlow.Cloud);
  expect(phone.wifi.current).toBe('Home');
});

describe('on the camera’s own Wi-Fi', () => {
  let heartbeats: Task | undefined;
  afterEach(() => heartbeats?.cancel());

  const open = async (params = {}) => {
    const session = startSession();
    heartbeats = session.runLoop(heartbeatSagaWatcher);
    await session.dispatch(loadInstallation(installationId));
    const shown = showScreen(session, screens, LOCAL_CONNECTING, { installationId, ...params });
    return { ...session, front: () => shown.openScreens()?.at(-1), openScreens: shown.openScreens };
  };

  test('a camera is entered once it has told its heads', async () => {
    const { front, getState } = await open({ entryPoint: true });
    await waitFor(() => expect(front()).toBe(HOME), { timeout: 5000 });
    expect(phone.wifi.current).toBe(cameraWifi);
    expect(getState().appConnectivity.originalConnectionFlow).toBe(ConnectionFlow.Local);
  });

  test('the calibration keeps the way by which the camera was entered', async () => {
    const { front, getState } = await open({ shouldNavigateToSetupTripodScreen: true });
    const before = getState().appConnectivity.originalConnectionFlow;
    await waitFor(() => expect(front()).toBe(KivoCalibrationRoutes.SETUP_TRIPOD), { timeout: 5000 });
    expect(getState().appConnectivity.originalConnectionFlow).toBe(before);
  });

  test('a dismissed join leads back, and leaves the camera that was being entered', async () => {
    phone.wifi.nextJoins = ['dismissed'];
    const { openScreens, getState } = await open({ entryPoint: true });
    await waitFor(() => expect(openScreens()).toEqual(['home']), { timeout: 5000 });
    expect(getState().installation.installationId).toBeNull();
  });

  test('an offline camera that the phone can’t join opens the page that helps, once', async () => {
    phone.wifi.isOn = false;
    phone.os.name = 'android';
    simulator.installation(installationId).camera.offlineSince = Date.now() - 60_000;
    const { openScreens } = await open();
    await waitFor(() => expect(openScreens()).toEqual(['home', WIFI_DISABLED_ERROR]), { timeout: 5000 });
  });

  test('a camera that never answers is left', async () => {
    simulator.fail(500, ':8000/camera-list');
    const { front } = await open();
    await waitFor(() => expect(front()).toBe(KIVO_CONNECTION_ERROR), { timeout: 5000 });
    await waitFor(() => expect(phone.wifi.current).toBe('Home'));
  });

  test('who goes back takes the phone home', async () => {
    simulator.installation(installationId).camera.heads = [];
    const { openScreens } = await open({ entryPoint: true });
    await waitFor(() => expect(phone.wifi.current).toBe(cameraWifi), { timeout: 5000 });
    await act(async () => {
      phone.backKey.press();
    });
    expect(openScreens()).toEqual(['home']);
    await waitFor(() => expect(phone.wifi.current).toBe('Home'));
  });
});
