/*
 * Takes the app's store through a whole visit to a camera: login, user data, joining its Wi-Fi,
 * reading its status, then losing that Wi-Fi twice. Polling is driven by fake time, and the
 * simulated phone's Wi-Fi is changed by hand to cause the losses. The first loss has to heal by
 * itself without any navigation; the second has to end on an error screen that depends on the
 * platform.
 */
import { setInstallationInStack } from '@/app/connectivity/installation/installationActions';
import { startPollingVeyraWifiConnection } from '@/app/connectivity/loops/pollingActions';
import { logout, onLogin } from '@/app/connectivity/user/sessionActions';
import { loadUserData } from '@/app/connectivity/user/userDataActions';
import { BaseAPI } from '@/app/services/api/BaseAPI';
import { createAppStore } from '@/app/start/createAppStore';
import { NavigationService } from '@/app/state/navigation/NavigationService';
import { ConnectionFlow } from '@/app/state/records/ConnectionFlow';
import { phone } from '@/platform/phone.web';
import { simulateServers } from '@/simulator/simulateServers';
import { connectToWifi } from './connectionActions';
import { getDeviceStatus } from './deviceStatusActions';

simulateServers();

const installationId = 'larkmoor-kivo';
const cameraWifi = 'OSTREL-KIVO-7F3A19C2';

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'error').mockReturnValue();
});

afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test.each([
  ['android', 'tabbed_installation/wifi_disabled_error'],
  ['ios', 'tabbed_installation/kivo_connection_error'],
] as const)(
  'on %s the phone stays with the camera until its Wi-Fi is switched off',
  async (os, errorScreen) => {
    phone.os.name = os;
    const navigate = jest.spyOn(NavigationService, 'navigate').mockReturnValue();
    const store = await startApp();
    const isOnCamera = () => store.getState().appConnectivity.connectedToLocalDevice;

    store.dispatch(onLogin({ user: { userId: '1001', token: 'session-of-1001' } }));
    await store.dispatch(loadUserData());
    store.dispatch(setInstallationInStack(installationId));
    await store.dispatch(connectToWifi());
    expect(phone.wifi.current).toBe(cameraWifi);

    await store.dispatch(getDeviceStatus());
    expect(store.getState().cameraStatus).toMatchObject({
      deviceToken: `device-token-of-${installationId}`,
      status: { connectionFlow: ConnectionFlow.Local, detailedStatus: { battery: { stateOfCharge: 0.86 } } },
    });

    store.dispatch(startPollingVeyraWifiConnection());
    await secondsPass(1);
    phone.wifi.current = 'Home';
    await secondsPass(4);
    expect(isOnCamera()).toBe(false);

    // Subscribed before time moves on, so that the moment of the return can't be missed.
    const isBack = new Promise<void>(resolve => {
      store.subscribe(() => isOnCamera() && resolve());
    });
    await secondsPass(0.5);
    // The fake clock stands still during this wait: what is left of the return has to finish
    // without another timer.
    await isBack;
    expect(phone.wifi.current).toBe(cameraWifi);
    expect(navigate).not.toHaveBeenCalled();

    // With Wi-Fi off the phone can't rejoin as it did from the other network. Exactly one
    // navigation is expected, although polling goes on for several seconds.
    phone.wifi.isOn = false;
    await secondsPass(5.5);
    expect(isOnCamera()).toBe(false);
    const localConnectingParams = { installationId, shouldNavigateToSetupTripodScreen: false };
    expect(navigate.mock.calls).toEqual([[errorScreen, { localConnectingParams, leavesCamera: true }]]);
  },
);

async function startApp() {
  const { store, persistor } = createAppStore();
  BaseAPI.registerStore(store, logout);
  // Holds the test back until the persistor has given its first notice.
  await new Promise<void>(resolve => persistor.subscribe(resolve));
  return store;
}

/**
 * The async variant lets promises settle between timers. Polling that awaits its requests would
 * otherwise not get on.
 */
const secondsPass = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);
