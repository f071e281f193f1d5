/*
 * Runs the watcher of the camera's Wi-Fi connection against a simulated phone on a fake clock. A
 * test sets up the phone, dispatches the start action and lets seconds pass, then looks at the
 * phone's network, the toasts, the navigation and the actions sent to the store. `reports()`
 * empties the session's list of actions, so each look covers only what came since the last one.
 * Session and loop are new for each test, and the loop is cancelled after it.
 */
import type { Task } from 'redux-saga';
import { Toast } from '@/app/components/Toast';
import { setConnectingDeviceToNetworkWorkflowState } from '@/app/connectivity/camera/cameraNetworkActions';
import {
  disconnectFromCameraWifi,
  disconnectFromWifiIfOnline,
} from '@/app/connectivity/camera/connectionActions';
import { fetchCameraStatus } from '@/app/connectivity/camera/fetchCameraStatus';
import { setInstallationOutOfStack } from '@/app/connectivity/installation/installationActions';
import { HttpError } from '@/app/services/api/HttpError';
import { HeartbeatService } from '@/app/services/device/heartbeat/HeartbeatService';
import { installationId, startSession } from '@/app/start/session.fixture';
import {
  CONNECTED_TO_DEVICE,
  DISCONNECTED_FROM_DEVICE,
  HARVO_PUBLISH_EVENTS_LOADED,
  LOGOUT,
} from '@/app/state/actionTypes';
import { NavigationService } from '@/app/state/navigation/NavigationService';
import { TabbedInstallationRoutes } from '@/app/state/navigation/routes';
import { ConnectDeviceToNetworkWorkflowState as WorkflowState } from '@/app/state/records/ConnectDeviceToNetworkWorkflowState';
import type { PublishEvent } from '@/app/state/records/PublishEvent';
import { VEYRA_CAMERA_WIFI_PWD, VEYRA_CAMERA_WIFI_SSID } from '@/app/state/tables/constants';
import { phone } from '@/platform/phone.web';
import { startPollingVeyraWifiConnection, stopPollingVeyraWifiConnection } from './pollingActions';
import { veyraWifiConnectionSagaWatcher } from './wifiWatchdog';

jest.mock('@/app/connectivity/camera/fetchCameraStatus');

const camera = VEYRA_CAMERA_WIFI_SSID;
const { HOME, LOCAL_CONNECTING } = TabbedInstallationRoutes;

const showToast = jest.spyOn(Toast, 'show');
/**
 * Given out by the mocked `Toast.show`, so that a test can tell whether the toast was closed.
 */
const closeToast = jest.fn();
const reset = jest.spyOn(NavigationService, 'reset');
const navigate = jest.spyOn(NavigationService, 'navigate');
/**
 * Typed loosely, so that a test can answer with a plain boolean or throw.
 */
const fetchStatus = jest.mocked<() => unknown>(fetchCameraStatus);

let session: ReturnType<typeof startSession>;
let loop: Task;

beforeEach(() => {
  jest.useFakeTimers();
  phone.reset();
  phone.wifi.networks[camera] = VEYRA_CAMERA_WIFI_PWD;
  // Each test begins on the camera's network, with both networks saved. Most tests then move the
  // phone to 'Home' to make it lose the camera.
  Object.assign(phone.wifi, { current: camera, saved: ['Home', camera] });
  for (const mock of [showToast, closeToast, reset, navigate]) mock.mockReset();
  // `mockReset` has also removed the return value, so it has to be set again for each test.
  showToast.mockReturnValue(closeToast);
  fetchStatus.mockReset().mockReturnValue(true);
  jest.spyOn(console, 'error').mockReturnValue();
  session = startSession();
  // The watcher only waits here. Nothing is watched until a test dispatches the start.
  loop = session.runLoop(veyraWifiConnectionSagaWatcher);
});

afterEach(() => loop.cancel());

test('a phone that drops off the camera is brought back', async () => {
  session.dispatch(startPollingVeyraWifiConnection());
  // No time passes, but promises that are ready run, which is enough for the first look at the
  // network.
  await secondsPass(0);
  expect(reports()).toEqual([CONNECTED_TO_DEVICE]);

  phone.wifi.current = 'Home';
  // Within 5 s the loss is noticed and reported, while the rejoin is still under way.
  await secondsPass(5);
  expect(reports()).toEqual([DISCONNECTED_FROM_DEVICE]);
  expect(showToast).toHaveBeenCalledWith({
    text: 'Veyra Wi-Fi Connection Lost\nTap “Join” when prompted.',
    mode: 'critical',
    position: 'bottom',
  });
  expect(closeToast).not.toHaveBeenCalled();

  await secondsPass(0.5);
  expect(phone.wifi.current).toBe(camera);
  // The camera is asked for its status once, after the rejoin. Finding the phone already on the
  // camera at the start took no such question.
  expect(fetchStatus).toHaveBeenCalledTimes(1);
  expect(reports()).toEqual([CONNECTED_TO_DEVICE]);
  expect(phone.nativeLogger.records).toMatchObject([
    { func: 'Disconnected' },
    { func: 'Measured', attributes: { Result: 'Success' } },
    { func: 'Connected' },
  ]);

  // The next look finds the phone still connected and reports so again, without a second toast.
  await secondsPass(5);
  expect(reports()).toEqual([CONNECTED_TO_DEVICE]);
  expect(showToast).toHaveBeenCalledTimes(1);
});

test('a camera that tells no status is tried again, without an error screen', async () => {
  fetchStatus.mockReturnValue(false);
  phone.wifi.current = 'Home';
  session.dispatch(startPollingVeyraWifiConnection());
  await secondsPass(1);
  // The loss, the rejoin, and then the status that doesn't come, which counts as a new loss
  // although the phone is on the camera's network.
  expect(reports()).toEqual([DISCONNECTED_FROM_DEVICE, CONNECTED_TO_DEVICE, DISCONNECTED_FROM_DEVICE]);

  await secondsPass(5);
  expect(reports()).toEqual([CONNECTED_TO_DEVICE]);
  expect(navigate).not.toHaveBeenCalled();
});

// Each row gives the open pages from bottom to top, the cloud's answer about the camera and the
// network the phone should end on. `null` means that no answer could be had, 'silent' a request
// that never ends. An online camera lets the phone go only where no calibration is open or on its
// way.
test.each<[string, string[], boolean | null | 'silent', string]>([
  ['left where it is, in the home, once the cloud reaches the camera', [HOME], true, 'Home'],
  ['left where it is in a form above the home, too', [HOME, 'modal/new_recording'], true, 'Home'],
  ['brought back while the camera is offline', [HOME], false, camera],
  ['brought back without internet', [HOME], null, camera],
  ['brought back when the cloud keeps silent', [HOME], 'silent', camera],
  [
    'brought back to a calibration',
    [HOME, 'installation/calibration/setup_tripod', 'installation/calibration/select_pitch_size'],
    true,
    camera,
  ],
  ['brought back on the way to a calibration', [HOME, LOCAL_CONNECTING], true, camera],
])('a phone that drops off the camera is %s', async (_behaviour, names, isOnline, wifi) => {
  const close = openPages(names, isOnline);
  phone.wifi.current = 'Home';
  session.dispatch(startPollingVeyraWifiConnection());
  // Long enough for several looks, and for a cloud that keeps silent to be given up on.
  await secondsPass(20);
  expect(phone.wifi.current).toBe(wifi);
  // The toast announces a rejoin, so a phone that is left on its network shows none.
  expect(showToast).toHaveBeenCalledTimes(wifi === camera ? 1 : 0);
  expect(navigate).not.toHaveBeenCalled();
  close();
});

test('an unlocked iPhone is back at once, and to a game that the cloud doesn’t know until it is stopped', async () => {
  const setRecordings = (...publishEvents: PublishEvent[]) =>
    session.dispatch({ type: HARVO_PUBLISH_EVENTS_LOADED, payload: { installationId, publishEvents } });
  // A game that began a minute ago and ends in 90 minutes, so it is under way during the whole
  // test.
  const [startTime, stopTime] = [-1, 90].map(minutes =>
    new Date(Date.now() + minutes * 60_000).toISOString(),
  );
  const close = openPages([HOME], true);
  session.dispatch(startPollingVeyraWifiConnection());
  await secondsPass(0);
  setRecordings({ offlineEventId: 'game', startTime, stopTime } as PublishEvent);
  phone.foreground.state = 'background';
  await session.dispatch(disconnectFromCameraWifi({ staysWithCamera: true }));
  // Loads an empty list, so the cloud's recordings no longer include the game.
  setRecordings();
  await secondsPass(21);
  // While the app is in the background, the phone stays where it is, even after 21 s.
  expect(phone.wifi.current).toBe('Home');

  phone.foreground.state = 'active';
  // Sooner than the 5.5 s that a lost connection takes in the first test.
  await secondsPass(0.6);
  expect(phone.wifi.current).toBe(camera);
  await secondsPass(5);
  phone.wifi.current = 'Home';
  await secondsPass(10);
  // The same pages and the same answer from the cloud as before, but this time the phone is left
  // on 'Home'.
  expect(phone.wifi.current).toBe('Home');
  close();
});

describe('a phone that can’t be brought back', () => {
  const wifiIsOff = () => {
    phone.wifi.isOn = false;
  };
  const wifiIsOffOnAndroid = () => {
    phone.os.name = 'android';
    wifiIsOff();
  };
  const locationIsRefused = () => {
    phone.location.permission = 'refused';
  };
  // The join itself works here. It is the request for the status that fails, and its message tells
  // the cause.
  const localNetworkIsForbidden = () => {
    phone.wifi.current = 'Home';
    fetchStatus.mockImplementation(() => {
      throw new HttpError('BadRequestError', 'Local network is unreachable');
    });
  };

  // Each row gives what is wrong with the phone, the screen that should open and the results that
  // should be measured. The same cause can lead to another screen on another system: Wi-Fi that is
  // off has its own screen on Android, but not on an iPhone.
  test.each<[string, () => void, errorScreen: string, string[]]>([
    [
      'whose Wi-Fi is off',
      wifiIsOffOnAndroid,
      'tabbed_installation/wifi_disabled_error',
      ['WifiDisabledAndroid'],
    ],
    [
      'whose Wi-Fi is off, of somebody without an account',
      () => {
        becomeGuest();
        wifiIsOffOnAndroid();
      },
      'tabbed_installation/wifi_disabled_error',
      ['WifiDisabledAndroid'],
    ],
    ['whose Wi-Fi is off, an iPhone', wifiIsOff, 'tabbed_installation/kivo_connection_error', ['Error']],
    ['that won’t name its network', locationIsRefused, 'tabbed_installation/location_services_error', []],
    [
      'that may not use the local network',
      localNetworkIsForbidden,
      'tabbed_installation/local_network_error',
      ['LocalNetworkErrorIOS'],
    ],
  ])('%s: the screen that helps opens', async (_phone, cause, errorScreen, measured) => {
    // Runs inside the test because a cause may need the session, which is made just before it.
    cause();
    session.dispatch(startPollingVeyraWifiConnection());
    await secondsPass(1);

    const localConnectingParams = {
      installationId: session.getState().installation.installationId,
      shouldNavigateToSetupTripodScreen: false,
    };
    // With an installation, the screen opens on top of the current page. A guest has none, so the
    // whole stack is replaced, with the choice of the app mode below the error screen to go back
    // to.
    if (localConnectingParams.installationId) {
      expect(navigate.mock.calls).toEqual([[errorScreen, { localConnectingParams, leavesCamera: true }]]);
      expect(reset).not.toHaveBeenCalled();
    } else {
      const params = { localConnectingParams };
      expect(reset.mock.calls).toEqual([
        [1, [{ routeName: 'select_app_mode' }, { routeName: errorScreen, params }]],
      ]);
    }
    // Giving up also removes the camera's network from the saved ones, so the phone doesn't return
    // to it by itself.
    expect(phone.wifi.saved).not.toContain(camera);
    expect(measuredResults()).toEqual(measured);
    // It would cover the button of the screen.
    expect(closeToast).toHaveBeenCalledTimes(showToast.mock.calls.length);

    session.dispatched.length = 0;
    // A minute without a report shows that the watch has ended and not merely paused.
    await secondsPass(60);
    expect(reports()).toEqual([]);
  });

  test('while a fixed camera is installed: the wizard stays, and tells it', async () => {
    becomeGuest();
    // The next join ends as if the user had dismissed the system's question. Joins after those
    // listed go through.
    Object.assign(phone.wifi, { current: 'Home', nextJoins: ['dismissed'] });
    session.dispatch(startPollingVeyraWifiConnection());
    await secondsPass(1);

    // A guest gets a page of the wizard here, and the stack isn't reset as it is for Wi-Fi that is
    // off.
    expect(navigate.mock.calls).toEqual([['installation/install/wifi_unable_to_connect']]);
    expect(reset).not.toHaveBeenCalled();
  });
});

test('a camera that changes its network is waited for, and given up only afterwards', async () => {
  const setNetworkState = (state: WorkflowState) =>
    session.dispatch(setConnectingDeviceToNetworkWorkflowState(state));
  setNetworkState(WorkflowState.ConnectDeviceToNetwork);
  // Three joins in a row fail in different ways. While the camera is changing its network none of
  // them opens a screen, and the fourth brings the phone back within the 20 s.
  Object.assign(phone.wifi, { current: 'Home', nextJoins: ['dismissed', 'failed', 'lost'] });
  session.dispatch(startPollingVeyraWifiConnection());
  await secondsPass(20);
  expect(phone.wifi.current).toBe(camera);
  expect(navigate).not.toHaveBeenCalled();

  setNetworkState(WorkflowState.ConnectDeviceToNetworkSuccess);
  Object.assign(phone.wifi, { current: 'Home', nextJoins: ['dismissed'] });
  // Once the change has succeeded, a single dismissed join is enough to give up: up to 5 s until
  // the loss is noticed, then the join.
  await secondsPass(6);
  expect(navigate).toHaveBeenCalledTimes(1);
});

test('the page stays on which a camera changes its network, also when a phone by Google may not rejoin', async () => {
  // System, API level and maker together make this a phone that isn't brought back by a rejoin.
  Object.assign(phone.os, { name: 'android', apiLevel: 34, maker: 'Google' });
  session.dispatch(setConnectingDeviceToNetworkWorkflowState(WorkflowState.ConnectDeviceToNetwork));
  phone.wifi.current = 'Home';
  session.dispatch(startPollingVeyraWifiConnection());
  await secondsPass(60);
  expect(navigate).not.toHaveBeenCalled();
  // Nor is its owner asked again and again.
  expect(showToast).toHaveBeenCalledTimes(1);
});

test.each([
  ['while the phone is on the camera', { current: camera }],
  ['during a rejoin', { current: 'Home' }],
])('a stop %s ends the watch without a word', async (_moment, wifi) => {
  // With a join of 3 s, the stop after 1 s falls in the middle of the rejoin. In the first row the
  // phone is already on the camera, so the duration plays no part.
  Object.assign(phone.wifi, wifi, { joinDurationMs: 3000 });
  session.dispatch(startPollingVeyraWifiConnection());
  await secondsPass(1);
  session.dispatched.length = 0;

  session.dispatch(stopPollingVeyraWifiConnection());
  await secondsPass(60);
  expect(navigate).not.toHaveBeenCalled();
  expect(reports()).toEqual([]);

  // The stop ended only the watch. The watcher is still there and answers the next start as usual.
  phone.wifi.current = camera;
  session.dispatch(startPollingVeyraWifiConnection());
  await secondsPass(0);
  expect(reports()).toEqual([CONNECTED_TO_DEVICE]);
});

test('who leaves a camera that the phone has just lost isn’t brought back to it', async () => {
  phone.wifi.current = 'Home';
  session.dispatch(startPollingVeyraWifiConnection());
  // Less than the half second a rejoin takes, so the user leaves while one is under way.
  await secondsPass(0.2);

  await session.dispatch(disconnectFromWifiIfOnline());
  await secondsPass(60);
  // The camera's network is no longer saved either, and the interrupted rejoin hasn't brought it
  // back.
  expect(phone.wifi).toMatchObject({ current: 'Home', saved: ['Home'] });
  expect(navigate).not.toHaveBeenCalled();
});

test('an iPhone is left alone while the app is in the background', async () => {
  phone.wifi.current = 'Home';
  phone.foreground.state = 'background';
  session.dispatch(startPollingVeyraWifiConnection());
  await secondsPass(20);
  // Nothing but the start was dispatched: in the background not even the loss is reported.
  expect(session.dispatched).toEqual([startPollingVeyraWifiConnection()]);

  phone.foreground.state = 'active';
  // Up to 5 s until the next look, and half a second for the join.
  await secondsPass(5.5);
  expect(phone.wifi.current).toBe(camera);
});

/** Somebody who installs a fixed camera without an account. */
function becomeGuest() {
  session.dispatch(setInstallationOutOfStack(installationId));
  session.dispatch({ type: LOGOUT });
}

/**
 * The async variant also lets promises settle between the timers. With the plain one, the loop
 * would stay stuck at its first awaited answer.
 */
const secondsPass = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);

/** With the cloud's answer about the camera. Gives what closes them. */
function openPages(names: string[], isOnline: boolean | null | 'silent') {
  // The spies sit on objects that all tests share, so a caller has to run the returned function
  // before it ends, or later tests would see these pages.
  const { navigatorRef } = NavigationService;
  const routes = names.map(name => ({ key: name, name }));
  const mocks = [
    jest.spyOn(navigatorRef, 'isReady').mockReturnValue(true),
    jest
      .spyOn(navigatorRef, 'getRootState')
      .mockReturnValue({ key: '', type: 'stack', stale: false, index: 0, routeNames: names, routes }),
    jest.spyOn(HeartbeatService.prototype, 'getLatest').mockImplementation(async () => {
      // This promise never settles, so only a time limit on the caller's side gets past it.
      if (isOnline === 'silent') await new Promise(() => {});
      return isOnline === null ? null : { isOnline: isOnline === true, lastChecked: '' };
    }),
  ];
  return () => {
    for (const mock of mocks) mock.mockRestore();
  };
}

/** What the store was told about the phone's connection since the last look. */
function reports() {
  // `splice(0)` empties the list in place and gives what was in it. Actions of other types are
  // removed as well, so a test that needs them has to look before it calls this.
  return session.dispatched
    .splice(0)
    .map(({ type }) => type)
    .filter(type => type === CONNECTED_TO_DEVICE || type === DISCONNECTED_FROM_DEVICE);
}

/**
 * Gives the `Result` of each usage record named 'Measured', in the order of logging. Nothing is
 * removed, so unlike `reports()` it covers everything the phone's log still holds.
 */
function measuredResults() {
  return phone.nativeLogger.records.flatMap(record =>
    record.kind === 'usage' && record.func === 'Measured' ? [record.attributes.Result] : [],
  );
}
