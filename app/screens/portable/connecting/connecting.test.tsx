/*
 * Runs the screens that lead into a camera, by the cloud or by the camera's own Wi-Fi, against a
 * simulated phone and simulated servers. A test starts a session, sets up the camera, the phone or
 * the store, shows a screen, and then checks the stack of open routes and often the Wi-Fi that the
 * phone ends on. In the stacks, 'home' is the list at the bottom and HOME is the home of one
 * camera. The phone and the simulator are shared by the whole module, so failures and join results
 * have to be set before the step that meets them.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { Task } from 'redux-saga';
import { loadInstallation } from '@/app/connectivity';
import { heartbeatSagaWatcher } from '@/app/connectivity/loops/heartbeatLoop';
import { startPollingVeyraWifiConnection } from '@/app/connectivity/loops/pollingActions';
import { veyraWifiConnectionSagaWatcher } from '@/app/connectivity/loops/wifiWatchdog';
import { WifiErrorScreens } from '@/app/screens/install/installScreens';
import { TabbedInstallationHome } from '@/app/screens/portable/home/TabbedInstallationHome';
import { installationId, startSession } from '@/app/start/session.fixture';
import { showScreen } from '@/app/start/showScreen.fixture';
import {
  CONNECTING_TO_DEVICE,
  HEARTBEAT_SET_LATEST,
  HEARTBEAT_UNANSWERED,
  SET_INSTALLATION_LATEST_STATUS,
  VEYRA_WIFI_CONNECTION_STOP_POLLING,
} from '@/app/state/actionTypes';
import { NavigationService } from '@/app/state/navigation/NavigationService';
import {
  InstallationUpdateRoutes,
  KivoCalibrationRoutes,
  ModalRoutes,
  type RouteName,
  SettingsRoutes,
  TabbedInstallationRoutes,
} from '@/app/state/navigation/routes';
import { ConnectionFlow } from '@/app/state/records/ConnectionFlow';
import { getLatestHeartbeatForInstallation } from '@/app/state/selectors/heartbeat';
import { VEYRA_CAMERA_WIFI_PWD } from '@/app/state/tables/constants';
import { phone } from '@/platform/phone.web';
import { wifi } from '@/platform/wifi';
import { simulateServers } from '@/simulator/simulateServers';
import { CloudConnectingOptions, TabbedInstallationCloudConnecting } from './CloudConnecting';
import { TabbedInstallationLocalConnecting } from './LocalConnecting';

const simulator = simulateServers();
const {
  CLOUD_CONNECTING,
  LOCAL_CONNECTING,
  HOME,
  KIVO_CONNECTION_ERROR,
  LOCAL_NETWORK_ERROR,
  MANUALLY_CONNECT_WIFI_ERROR,
  WIFI_DISABLED_ERROR,
} = TabbedInstallationRoutes;
const { UPDATE_CONFIRM_CAMERA_UPDATE_REQUIREMENTS } = InstallationUpdateRoutes;
const cameraWifi = 'OSTREL-KIVO-7F3A19C2';
// In tests the toolkit can't follow a transition from a screen without gestures.
const options = { headerShown: false };
/**
 * Screens by route, for showScreen. Tests in which a help page has to work add WifiErrorScreens()
 * to this map; a page such as the update confirmation is checked by its route name alone.
 */
const screens = {
  [CLOUD_CONNECTING]: () => ({ component: TabbedInstallationCloudConnecting, options }),
  [LOCAL_CONNECTING]: () => ({ component: TabbedInstallationLocalConnecting, options }),
  [HOME]: () => ({ component: TabbedInstallationHome, options }),
};

// Waits made with sleep end at once, on the real clock and on a fake one. Jest lifts this call
// above the imports, so the connectivity code already gets this sleep when it loads. Waits made
// with timers still have to be advanced.
jest.mock('@/app/connectivity/sleep', () => ({ sleep: async () => {} }));

/**
 * Kept outside the tests so that afterEach can stop the loop even when an expectation has thrown.
 * A loop left running would go on asking during the next test.
 */
let heartbeats: Task | undefined;
afterEach(() => {
  // The task may be missing, or left from an earlier test that started one. Cancelling a saga task
  // that has already ended does nothing.
  heartbeats?.cancel();
  jest.restoreAllMocks();
});

beforeEach(() => {
  // The phone has to know the camera's network and its password before a screen tries to join it.
  // Tests that want a join to go wrong queue the outcome in nextJoins instead.
  phone.wifi.networks[cameraWifi] = VEYRA_CAMERA_WIFI_PWD;
});

test('a camera that reports to the cloud is entered there, off its own Wi-Fi', async () => {
  const session = startSession();
  await session.dispatch(loadInstallation(installationId));
  // The phone starts on the camera's Wi-Fi, so finding it on 'Home' at the end shows that entering
  // by the cloud took it off.
  session.joinCamera();
  const { openScreens } = showScreen(session, screens, CLOUD_CONNECTING, { hasUpdate: true });
  // The order matters: enterCamera puts the camera's home on the stack first and the waiting
  // update above it, so closing the update leaves the user in the camera.
  await waitFor(() =>
    expect(openScreens()?.slice(-2)).toEqual([HOME, UPDATE_CONFIRM_CAMERA_UPDATE_REQUIREMENTS]),
  );
  expect(session.getState().appConnectivity.originalConnectionFlow).toBe(ConnectionFlow.Cloud);
  expect(phone.wifi.current).toBe('Home');
});

test('a camera that the cloud has lost is entered on its own Wi-Fi, where the phone is', async () => {
  const session = startSession();
  await session.dispatch(loadInstallation(installationId));
  // The cloud's last answer is a minute old and says offline. Since the phone is already on the
  // camera's Wi-Fi, the camera is entered there and the phone stays.
  const heartbeat = { isOnline: false, lastChecked: new Date(Date.now() - 60_000).toISOString() };
  session.dispatch({ type: HEARTBEAT_SET_LATEST, payload: { installationId, heartbeat } });
  session.joinCamera();
  const { openScreens } = showScreen(session, screens, CLOUD_CONNECTING);
  await waitFor(() => expect(openScreens()).toEqual(['home', HOME]));
  expect(phone.wifi.current).toBe(cameraWifi);
});

test('a phone that can’t be taken off the camera’s Wi-Fi leads back to the list', async () => {
  const session = startSession();
  session.joinCamera();
  // Redux calls its subscribers inside dispatch, so this error comes out of the very dispatch that
  // stops the polling. That makes leaving the camera's Wi-Fi fail halfway, and the user must still
  // end on the list.
  session.subscribe(() => {
    if (session.dispatched.at(-1)?.type === VEYRA_WIFI_CONNECTION_STOP_POLLING) throw new Error('Broken');
  });
  const { openScreens } = showScreen(session, screens, CLOUD_CONNECTING);
  await waitFor(() => expect(openScreens()).toEqual(['home']));
  screen.unmount();
});

test('who waits for an offline camera to report joins it by the screen that tells what goes wrong', async () => {
  // Offline for an hour, by the simulated camera itself. The store holds no heartbeat yet, so the
  // screen has to wait until the loop brings the first one.
  simulator.installation(installationId).camera.offlineSince = Date.now() - 3_600_000;
  const session = startSession();
  heartbeats = session.runLoop(heartbeatSagaWatcher);
  await session.dispatch(loadInstallation(installationId));
  const { openScreens } = showScreen(session, screens, CLOUD_CONNECTING);
  await waitFor(() =>
    expect(getLatestHeartbeatForInstallation(session.getState(), installationId)).not.toBeNull(),
  );
  // An empty async act lets pending promises and renders finish, so the checks below see where the
  // answer has led and not the moment before.
  await act(async () => {});
  // The local screen has taken the place of the cloud screen instead of lying above it, so going
  // back from it leads to the list.
  expect(openScreens()).toEqual(['home', LOCAL_CONNECTING]);
  expect(screen.getByText('Connecting to camera')).toBeOnTheScreen();
  expect(session.dispatched).not.toContainEqual({ type: CONNECTING_TO_DEVICE });
});

test('a camera that was offline just before the internet went is joined at once', async () => {
  const session = startSession();
  await session.dispatch(loadInstallation(installationId));
  // The last status is two and a half minutes old, and the cloud said offline ten seconds ago. The
  // unanswered question just now doesn't outweigh so fresh an answer, so the way by Wi-Fi is
  // taken.
  const latestStatus = { installationId, createdAt: new Date(Date.now() - 150_000).toISOString() };
  session.dispatch({ type: SET_INSTALLATION_LATEST_STATUS, payload: { installationId, latestStatus } });
  const heartbeat = { isOnline: false, lastChecked: new Date(Date.now() - 10_000).toISOString() };
  session.dispatch({ type: HEARTBEAT_SET_LATEST, payload: { installationId, heartbeat } });
  session.dispatch({ type: HEARTBEAT_UNANSWERED, payload: { at: Date.now() } });
  const { openScreens } = showScreen(session, screens, CLOUD_CONNECTING);
  // Checked without waiting: the stored heartbeats alone must decide, before any new answer could
  // arrive.
  expect(openScreens()).toEqual(['home', LOCAL_CONNECTING]);
  screen.unmount();
});

test.each([
  ['without internet', 'offline'],
  ['on a Wi-Fi that wants a log-in', 'notJson'],
] as const)('who waits for the cloud %s goes on by the camera’s own Wi-Fi', async (_place, failure) => {
  // The fake clock also replaces Date, so it has to start before Date.now() is read below.
  // Otherwise the camera's times and the advanced timers would belong to different clocks.
  jest.useFakeTimers();
  simulator.installation(installationId).camera.offlineSince = Date.now() - 150_000;
  const session = startSession();
  heartbeats = session.runLoop(heartbeatSagaWatcher);
  await session.dispatch(loadInstallation(installationId));
  // Set after the installation has loaded, because loading needs the cloud too. The second
  // argument limits the failure to the cloud's servers, so the camera still answers on its own
  // Wi-Fi.
  simulator.fail(failure, 'harvo');
  const { openScreens } = showScreen(session, screens, CLOUD_CONNECTING, { hasUpdate: true });
  // The cloud gets its chance first: after 40 seconds the screen still waits, and after 60 the
  // camera has been entered by Wi-Fi. The switch falls somewhere between.
  await act(() => jest.advanceTimersByTimeAsync(40_000));
  expect(openScreens()).toEqual(['home', CLOUD_CONNECTING]);
  await act(() => jest.advanceTimersByTimeAsync(20_000));
  // The update page shows that hasUpdate was handed on when the cloud screen gave way to the local
  // one.
  expect(openScreens()).toEqual(['home', HOME, UPDATE_CONFIRM_CAMERA_UPDATE_REQUIREMENTS]);
  expect(phone.wifi.current).toBe(cameraWifi);
  screen.unmount();
  jest.useRealTimers();
});

test('a camera that is online, but reports late, can be used after a while', async () => {
  jest.useFakeTimers();
  const session = startSession();
  const latestStatus = { installationId, createdAt: new Date(Date.now() - 150_000).toISOString() };
  session.dispatch({ type: SET_INSTALLATION_LATEST_STATUS, payload: { installationId, latestStatus } });
  // When the cloud was last asked, the camera was still off, and then the phone had no internet for a minute.
  const askedAt = Date.now() - 600_000;
  const heartbeat = { isOnline: false, lastChecked: new Date(askedAt).toISOString() };
  session.dispatch({ type: HEARTBEAT_SET_LATEST, payload: { installationId, heartbeat } });
  // Four unanswered questions, from ten to nine minutes ago. They are too old to say that the
  // internet is gone now, so the screen must not turn to the camera's Wi-Fi because of them.
  for (const ms of [0, 20_000, 40_000, 60_000]) {
    session.dispatch({ type: HEARTBEAT_UNANSWERED, payload: { at: askedAt + ms } });
  }
  // Started after the old heartbeats are in the store, so the screen begins with that stale
  // picture and the loop then brings new answers.
  heartbeats = session.runLoop(heartbeatSagaWatcher);
  const { openScreens } = showScreen(session, screens, CLOUD_CONNECTING);
  // The screen still waits for a report after 44 seconds and has let the user in by 50, though no
  // new status was put in the store.
  await act(() => jest.advanceTimersByTimeAsync(44_000));
  expect(openScreens()).toEqual(['home', CLOUD_CONNECTING]);
  await act(() => jest.advanceTimersByTimeAsync(6000));
  expect(openScreens()).toEqual(['home', HOME]);
  screen.unmount();
  jest.useRealTimers();
});

test('who turns back while the camera is just being entered gets back to the list', async () => {
  const session = startSession();
  let endRemoval = () => {};
  // Removing the camera's Wi-Fi now hangs until endRemoval is called, which holds the moment open
  // in which going back and entering overlap.
  jest.spyOn(wifi, 'remove').mockImplementation(
    () =>
      new Promise(resolve => {
        endRemoval = resolve;
      }),
  );
  // This test presses the header's back button, so it needs the screen's real options and not the
  // ones above that hide the header.
  const headed = { component: TabbedInstallationCloudConnecting, options: CloudConnectingOptions };
  const { openScreens } = showScreen(
    session,
    { ...screens, [CLOUD_CONNECTING]: () => headed },
    CLOUD_CONNECTING,
  );
  fireEvent.press(screen.getByTestId('back-button'));
  // Back was pressed already, but its work waits for the removal. The installation arrives
  // meanwhile and the camera's home opens, which is the overlap that the test is after.
  await act(() => session.dispatch(loadInstallation(installationId)));
  expect(openScreens()).toEqual(['home', HOME]);
  // Once the removal ends, going back must win over the home that has opened since.
  await act(async () => endRemoval());
  expect(openScreens()).toEqual(['home']);
});

test('whoever opens a camera that was just taken from the school is back on the list, not on its Wi-Fi', async () => {
  const session = startSession();
  heartbeats = session.runLoop(heartbeatSagaWatcher);
  // Changed on the server and not in the session, so the app learns of it while the screen is
  // open. The saved networks are checked below because the camera's must not be among them.
  simulator.installation(installationId).schoolId = '502';
  const { openScreens } = showScreen(session, screens, CLOUD_CONNECTING);
  await waitFor(() => expect(openScreens()).toEqual(['home']));
  expect(phone.wifi.saved).toEqual(['Home']);
});

test('a camera that is lost from its home is told of once, above what was open', async () => {
  jest.useFakeTimers();
  simulator.installation(installationId).camera.offlineSince = Date.now() - 30_000;
  // Far more failures than needed: a second try would fail too and shorten the queue. With 20
  // queued, the 19 left at the end prove that the phone tried to join once in 100 seconds.
  phone.wifi.nextJoins = Array(20).fill('failed');
  const session = startSession();
  heartbeats = session.runLoop(heartbeatSagaWatcher);
  await session.dispatch(loadInstallation(installationId));
  const { openScreens } = showScreen(session, { ...screens, ...WifiErrorScreens() }, CLOUD_CONNECTING);
  await act(() => jest.advanceTimersByTimeAsync(100_000));
  expect(openScreens()).toEqual(['home', HOME, KIVO_CONNECTION_ERROR]);
  expect(phone.wifi.nextJoins).toHaveLength(19);
  screen.unmount();
  jest.useRealTimers();
});

/**
 * The test below recognises its calibration case by comparing with this very array, so the table
 * has to hold the array itself and not a copy.
 */
const calibration = [KivoCalibrationRoutes.SETUP_TRIPOD, KivoCalibrationRoutes.SELECT_PITCH_SIZE];
// The columns are the pages opened above the camera's home, the pages expected above it when help
// appears, the button to press, and what is then left above the list. The last column names HOME
// itself, because closing the help removes that too.
test.each<[string, open: RouteName[], help: RouteName[], button: string, end: RouteName[]]>([
  [
    'the retry leads back to a form',
    [ModalRoutes.NEW_RECORDING],
    [ModalRoutes.NEW_RECORDING, KIVO_CONNECTION_ERROR],
    'Retry Connection',
    [HOME, ModalRoutes.NEW_RECORDING],
  ],
  [
    'the retry leads back to a calibration, also when the camera is online by then',
    calibration,
    [...calibration, KIVO_CONNECTION_ERROR],
    'Retry Connection',
    [HOME, ...calibration],
  ],
  [
    'other help makes room',
    [MANUALLY_CONNECT_WIFI_ERROR],
    [KIVO_CONNECTION_ERROR],
    'Retry Connection',
    [HOME],
  ],
  [
    'who closes the help gets to the list',
    [ModalRoutes.NEW_RECORDING],
    [ModalRoutes.NEW_RECORDING, KIVO_CONNECTION_ERROR],
    'Close',
    [],
  ],
])('a phone that can’t be brought back to the camera: %s', async (_behaviour, open, help, button, end) => {
  jest.useFakeTimers();
  jest.spyOn(console, 'error').mockReturnValue();
  const { camera } = simulator.installation(installationId);
  camera.offlineSince = Date.now() - 30_000;
  // A single failure: the first join leads to the help page, and a join after the retry can
  // succeed.
  phone.wifi.nextJoins = ['failed'];
  const session = startSession();
  await session.dispatch(loadInstallation(installationId));
  const { openScreens } = showScreen(session, { ...screens, ...WifiErrorScreens() }, HOME);
  for (const page of open) {
    // The cast is for the compiler alone, which can't match a mere RouteName to the parameters of
    // one route. The page that opens is still the one from the table.
    act(() => NavigationService.navigate(page as typeof SettingsRoutes.USER_SETTINGS));
  }
  // The watchers have to run before the polling is started, since a saga misses actions dispatched
  // before it listens. They are cancelled at the end of this test, because afterEach knows just
  // the one in heartbeats.
  const loops = [veyraWifiConnectionSagaWatcher, heartbeatSagaWatcher].map(session.runLoop);
  session.dispatch(startPollingVeyraWifiConnection());
  await act(() => jest.advanceTimersByTimeAsync(2000));
  // In the calibration case the camera comes back two seconds in, ten seconds before the help is
  // checked. The help must be there all the same, and the retry must return to both calibration
  // pages.
  if (open === calibration) camera.offlineSince = null;
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect(openScreens()).toEqual(['home', HOME, ...help]);
  fireEvent.press(screen.getByText(button));
  await act(() => jest.advanceTimersByTimeAsync(20_000));
  expect(openScreens()).toEqual(['home', ...end]);
  for (const loop of loops) loop.cancel();
  screen.unmount();
  jest.useRealTimers();
});

describe('on the camera’s own Wi-Fi', () => {
  // Opens the local screen directly, with the heartbeat loop running and the installation loaded.
  // Failures of the camera have to be set before this call. front reads the stack anew at each
  // call, so waitFor can poll it.
  const open = async (params = {}) => {
    const session = startSession();
    heartbeats = session.runLoop(heartbeatSagaWatcher);
    await session.dispatch(loadInstallation(installationId));
    const shown = showScreen(session, screens, LOCAL_CONNECTING, { installationId, ...params });
    return { ...session, front: () => shown.openScreens()?.at(-1), openScreens: shown.openScreens };
  };

  test('a camera is entered once it has told its heads, also one whose clock was off', async () => {
    // The camera's clock is an hour slow. Its reports look old by the phone's clock, and it must
    // be entered nonetheless.
    simulator.installation(installationId).camera.clockOffsetMs = -3_600_000;
    const { front, getState } = await open({ entryPoint: true });
    await waitFor(() => expect(front()).toBe(HOME));
    expect(phone.wifi.current).toBe(cameraWifi);
    expect(getState().appConnectivity.originalConnectionFlow).toBe(ConnectionFlow.Local);
  });

  test('an iPhone that asks about the local network has time for the answer', async () => {
    simulator.installation(installationId).camera.clockOffsetMs = -3_600_000;
    simulator.fail('offline', ':8000');
    // iOS makes an app inactive while a system question covers it. Calls to the camera fail until
    // it is answered, and that must not count as a lost camera.
    phone.foreground.state = 'inactive';
    const { front } = await open();
    // Waits until a call to the camera has been logged, so the failure has really been met before
    // it is lifted. Without this the test could pass without ever failing a call.
    await waitFor(() =>
      expect(phone.nativeLogger.records).toContainEqual(
        expect.objectContaining({ method: 'makeFetchCall', text: expect.stringContaining(':8000') }),
      ),
    );
    await act(async () => {});
    // Lifted before the app becomes active again, so that a call made on its return gets through.
    simulator.endFailures();
    act(() => {
      phone.foreground.state = 'active';
    });
    await waitFor(() => expect(front()).toBe(HOME));
  });

  test('the calibration keeps the way by which the camera was entered', async () => {
    const { front, getState } = await open({ shouldNavigateToSetupTripodScreen: true });
    // Read before the calibration opens. Comparing with this value, and not with a fixed one,
    // shows that entering for a calibration leaves the flow alone.
    const before = getState().appConnectivity.originalConnectionFlow;
    await waitFor(() => expect(front()).toBe(KivoCalibrationRoutes.SETUP_TRIPOD));
    expect(getState().appConnectivity.originalConnectionFlow).toBe(before);
  });

  test('a dismissed join leads back, and leaves the camera that was being entered', async () => {
    phone.wifi.nextJoins = ['dismissed'];
    const { openScreens, getState } = await open({ entryPoint: true });
    await waitFor(() => expect(openScreens()).toEqual(['home']));
    // Nothing but the list lay below, so the camera is given up. In the next test its home is open
    // underneath, and the same dismissal keeps it.
    expect(getState().installation.installationId).toBeNull();
  });

  test('who turns back to the camera’s home still has the camera', async () => {
    phone.wifi.nextJoins = ['dismissed'];
    const session = startSession();
    const { openScreens } = showScreen(session, screens, HOME);
    act(() => NavigationService.navigate(LOCAL_CONNECTING, { installationId, entryPoint: true }));
    // An empty queue shows that the join was asked for and dismissed. Only then does finding the
    // camera's home on top mean that the user was led back.
    await waitFor(() => expect(phone.wifi.nextJoins).toEqual([]));
    await waitFor(() => expect(openScreens()).toEqual(['home', HOME]));
    expect(session.getState().installation.installationId).toBe(installationId);
  });

  test('an offline camera that the phone can’t join opens the page that helps, once', async () => {
    phone.wifi.isOn = false;
    phone.os.name = 'android';
    simulator.installation(installationId).camera.offlineSince = Date.now() - 60_000;
    const { openScreens } = await open();
    // The whole stack is compared, so a second help page or a connecting screen left underneath
    // would fail the test.
    await waitFor(() => expect(openScreens()).toEqual(['home', WIFI_DISABLED_ERROR]));
  });

  test.each<[string, RouteName, () => void, RouteName]>([
    [
      'a form stays as it is',
      ModalRoutes.NEW_RECORDING,
      () => NavigationService.navigate(KIVO_CONNECTION_ERROR),
      ModalRoutes.NEW_RECORDING,
    ],
    [
      'a calibration stays as it is',
      KivoCalibrationRoutes.SETUP_TRIPOD,
      () => NavigationService.navigate(KIVO_CONNECTION_ERROR),
      KivoCalibrationRoutes.SETUP_TRIPOD,
    ],
    [
      'the help of Google’s phones still knows of the calibration',
      SettingsRoutes.USER_SETTINGS,
      () => {
        // The help page carries these parameters to the next attempt. Without them the retry would
        // enter the camera and forget that a calibration was wanted.
        const localConnectingParams = { installationId, shouldNavigateToSetupTripodScreen: true };
        NavigationService.navigate(MANUALLY_CONNECT_WIFI_ERROR, { localConnectingParams });
      },
      KivoCalibrationRoutes.SETUP_TRIPOD,
    ],
  ])('after a retry, %s', async (_behaviour, page, openHelp, expected) => {
    const session = startSession();
    await session.dispatch(loadInstallation(installationId));
    const { openScreens } = showScreen(session, { ...screens, ...WifiErrorScreens() }, HOME);
    act(() => NavigationService.navigate(page as typeof SettingsRoutes.USER_SETTINGS));
    act(openHelp);
    // The help pages don't all have the same buttons, so the ones that are there are pressed in
    // this order. Pages below stay mounted, and at(-1) takes the button of the topmost.
    for (const button of ['Need Additional Help?', 'Device Settings', 'Retry Connection']) {
      const found = screen.queryAllByText(button).at(-1);
      if (found) fireEvent.press(found);
    }
    await waitFor(() => expect(openScreens()?.at(-1)).toBe(expected));
    // The set drops the repeated name when the page itself is expected: a form gives 'home', HOME
    // and the form, while the settings case gives four entries with the calibration last.
    expect(openScreens()).toEqual([...new Set(['home', HOME, page, expected])]);
    // The home was open before the phone was on the camera's Wi-Fi.
    const isCalibrating = expected === KivoCalibrationRoutes.SETUP_TRIPOD;
    const { originalConnectionFlow } = session.getState().appConnectivity;
    expect(originalConnectionFlow).toBe(isCalibrating ? ConnectionFlow.Cloud : ConnectionFlow.Local);
  });

  test.each([
    ['never answers', 500, KIVO_CONNECTION_ERROR],
    ['an iPhone may not ask', 'offline', LOCAL_NETWORK_ERROR],
  ] as const)('a camera that %s is left', async (_case, failure, help) => {
    jest.useFakeTimers();
    // Limited to the camera's port, so loading the installation from the cloud in open() still
    // works.
    simulator.fail(failure, ':8000');
    const { front } = await open();
    await act(() => jest.advanceTimersByTimeAsync(30_000));
    expect(front()).toBe(help);
    expect(phone.wifi.current).toBe('Home');
    screen.unmount();
    jest.useRealTimers();
  });

  test('who goes back takes the phone home', async () => {
    // A camera is entered once it has told its heads. With none to tell, the screen keeps
    // connecting and leaves time to press back.
    simulator.installation(installationId).camera.heads = [];
    const { openScreens } = await open({ entryPoint: true });
    await waitFor(() => expect(phone.wifi.current).toBe(cameraWifi));
    await act(async () => {
      phone.backKey.press();
    });
    expect(openScreens()).toEqual(['home']);
    // Waited for separately, since the screen closes before the phone has changed its Wi-Fi.
    await waitFor(() => expect(phone.wifi.current).toBe('Home'));
  });
});
