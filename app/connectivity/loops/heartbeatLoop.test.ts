/*
 * Drives the heartbeat watcher with a fake phone, a fake clock and a mocked cloud, to pin down
 * when the phone joins the camera's own Wi-Fi and when it must not. A test sets what the cloud
 * answers and how the next joins end, dispatches starts and stops, and moves the clock. It then
 * looks at the phone's network, the dispatched actions and the screens that were opened. Passes
 * come every 4 seconds as long as their requests and joins take no time.
 */
import type { Task } from 'redux-saga';
import {
  setInstallationInStack,
  setInstallationOutOfStack,
} from '@/app/connectivity/installation/installationActions';
import { HttpError } from '@/app/services/api/HttpError';
import { HeartbeatService } from '@/app/services/device/heartbeat/HeartbeatService';
import { installationId, startSession } from '@/app/start/session.fixture';
import {
  CONNECTING_TO_DEVICE,
  DISCONNECTED_FROM_DEVICE,
  INSTALLATION_OUT_OF_STACK,
  LOGOUT,
  SET_INSTALLATION_LATEST_STATUS,
  SET_ORIGINAL_CONNECTION_FLOW,
  VEYRA_WIFI_CONNECTION_START_POLLING,
} from '@/app/state/actionTypes';
import { NavigationService } from '@/app/state/navigation/NavigationService';
import { CameraOsUpdateStatus } from '@/app/state/records/CameraOsUpdate';
import { ConnectionFlow } from '@/app/state/records/ConnectionFlow';
import type { Heartbeat } from '@/app/state/records/Heartbeat';
import { getLatestHeartbeatForInstallation } from '@/app/state/selectors/heartbeat';
import { VEYRA_CAMERA_WIFI_PWD, VEYRA_CAMERA_WIFI_SSID } from '@/app/state/tables/constants';
import { phone } from '@/platform/phone.web';
import { heartbeatSagaWatcher } from './heartbeatLoop';
import {
  startPollingInstallationHeartbeat as start,
  stopPollingInstallationHeartbeat as stop,
} from './pollingActions';

const beat = { lastHeartbeat: '2026-05-01T18:00:00Z', lastChecked: '2026-05-01T19:00:00Z' };
const offline: Heartbeat = { ...beat, isOnline: false };
/**
 * A function, because the time of the check has to come from the fake clock of the running test.
 */
const online = (): Heartbeat => ({ ...beat, isOnline: true, lastChecked: new Date().toISOString() });

let session: ReturnType<typeof startSession>;
let loop: Task;
/**
 * Spying on the prototype reaches the service whichever instance the loop uses.
 */
const fetchHeartbeat = jest.spyOn(HeartbeatService.prototype, 'getLatest');
const navigation = {
  navigate: jest.spyOn(NavigationService, 'navigate'),
  reset: jest.spyOn(NavigationService, 'reset'),
};

// An offline camera is the default answer, so a test that changes nothing gets a join in the first
// pass.
beforeEach(() => {
  jest.useFakeTimers();
  phone.reset();
  phone.wifi.networks[VEYRA_CAMERA_WIFI_SSID] = VEYRA_CAMERA_WIFI_PWD;
  fetchHeartbeat.mockReset().mockResolvedValue(offline);
  for (const method of Object.values(navigation)) method.mockReset();
  session = startSession();
  loop = session.runLoop(heartbeatSagaWatcher);
});

afterEach(() => loop.cancel());

test('an offline camera makes the phone join its Wi-Fi, and the watchdog keeps it there', async () => {
  session.dispatch(start('connecting screen'));
  // Advancing by nothing still lets pending promises settle, which is enough for the first pass
  // and its join.
  await jest.advanceTimersByTimeAsync(0);

  expect(phone.wifi.current).toBe(VEYRA_CAMERA_WIFI_SSID);
  expect(session.dispatched.slice(-2)).toEqual([
    { type: SET_ORIGINAL_CONNECTION_FLOW, payload: ConnectionFlow.Local },
    { type: VEYRA_WIFI_CONNECTION_START_POLLING },
  ]);
});

// In the second case the camera counts as not online either; what holds the join back is that it
// has no heartbeat. In the third, one subscriber's refusal outweighs the other's consent.
test.each<[string, Heartbeat, boolean]>([
  ['the camera is online', { ...beat, isOnline: true }, true],
  ['the cloud has never heard of the camera', { ...offline, lastHeartbeat: null }, true],
  ['one of the screens needs the internet', offline, false],
])('the phone stays where it is when %s', async (_reason, heartbeat, mayJoin) => {
  fetchHeartbeat.mockResolvedValue(heartbeat);
  session.dispatch(start('connecting screen'));
  session.dispatch(start('another screen', mayJoin));
  await jest.advanceTimersByTimeAsync(9000);

  // Passes at 0, 4000 and 8000 ms: the loop goes on although it joins nothing.
  expect(fetchHeartbeat).toHaveBeenCalledTimes(3);
  expect(getLatestHeartbeatForInstallation(session.getState(), installationId)).toEqual(heartbeat);
  expect(phone.wifi.current).toBe('Home');
});

// The heartbeat read at 0 is the last one. The two looks at the phone, after 179 and 184 seconds,
// enclose the moment at which it becomes too old.
test.each<[string, boolean, string]>([
  ['joins the camera', true, VEYRA_CAMERA_WIFI_SSID],
  ['stays away from a camera that is being updated', false, 'Home'],
])('without internet the phone %s once the last heartbeat is too old', async (_behaviour, mayJoin, wifi) => {
  fetchHeartbeat.mockResolvedValueOnce(online()).mockResolvedValue(null);
  session.dispatch(start('home'));
  session.dispatch(start('update', mayJoin));
  await jest.advanceTimersByTimeAsync(179_000);
  expect(phone.wifi.current).toBe('Home');
  // What was read on the camera's own Wi-Fi meanwhile tells nothing of the cloud.
  const latestStatus = { installationId, createdAt: new Date().toISOString() };
  // The status is brand-new, so the join would come later than expected if it counted as contact
  // with the cloud.
  session.dispatch({ type: SET_INSTALLATION_LATEST_STATUS, payload: { installationId, latestStatus } });
  await jest.advanceTimersByTimeAsync(5000);
  expect(phone.wifi.current).toBe(wifi);
});

test('a phone that wakes up and needs a moment to be online is not without internet', async () => {
  fetchHeartbeat.mockResolvedValue(online()).mockResolvedValueOnce(null);
  session.dispatch(start('home'));
  await jest.advanceTimersByTimeAsync(1000);
  // Moves the clock without firing timers, like a phone that slept for ten minutes. The passes at
  // 4, 8 and 12 seconds then find nothing, and the one at 16 gets an answer again.
  jest.setSystemTime(Date.now() + 600_000);
  for (let misses = 0; misses < 3; misses++) fetchHeartbeat.mockResolvedValueOnce(null);
  await jest.advanceTimersByTimeAsync(20_000);
  expect(phone.wifi.saved).toEqual(['Home']);
});

// The new visit starts with misses at 0, 4 and 8 seconds, which are not yet enough. By 16 seconds
// the phone has joined, so the long silence before the pause shortens the wait but doesn't remove
// it.
test('a phone whose internet was long gone joins the camera soon after a pause, but not at once', async () => {
  fetchHeartbeat.mockResolvedValue(null);
  session.dispatch(start('update', false));
  await jest.advanceTimersByTimeAsync(50_000);
  session.dispatch(stop('update'));
  await jest.advanceTimersByTimeAsync(240_000);
  session.dispatch(start('home'));
  await jest.advanceTimersByTimeAsync(8000);
  expect(phone.wifi.current).toBe('Home');
  await jest.advanceTimersByTimeAsync(8000);
  expect(phone.wifi.current).toBe(VEYRA_CAMERA_WIFI_SSID);
});

test('what the cloud tells late of one camera joins no other', async () => {
  // The current camera changes while the request is under way, so the answer belongs to a camera
  // that is no longer open.
  fetchHeartbeat.mockImplementation(async () => {
    session.dispatch(setInstallationInStack('quillhaven-kivo'));
    return offline;
  });
  session.dispatch(start('connecting screen'));
  await jest.advanceTimersByTimeAsync(9000);
  expect(phone.wifi.saved).toEqual(['Home']);
});

// The first pass seems to have taken 600 seconds, far more than the 45 the loop accepts, so its
// offline answer is dropped. The next pass hears that the camera is online.
test('what the cloud was asked before the phone was in a pocket joins no camera that is online by now', async () => {
  fetchHeartbeat.mockResolvedValue(online()).mockImplementationOnce(async () => {
    jest.setSystemTime(Date.now() + 600_000);
    return offline;
  });
  session.dispatch(start('home'));
  await jest.advanceTimersByTimeAsync(9000);
  expect(phone.wifi.saved).toEqual(['Home']);
});

test('an iPhone joins no camera while the app is in the background', async () => {
  phone.foreground.state = 'background';
  session.dispatch(start('connecting screen'));
  await jest.advanceTimersByTimeAsync(20_000);
  expect(phone.wifi.saved).toEqual(['Home']);

  // The loop has kept polling in the background, so the next pass, at most 4 seconds away, makes
  // the join.
  phone.foreground.state = 'active';
  await jest.advanceTimersByTimeAsync(4000);
  expect(phone.wifi.current).toBe(VEYRA_CAMERA_WIFI_SSID);
});

test('a join that ends with the lock of an iPhone doesn’t go on by itself where the camera is online', async () => {
  // The join takes 3 seconds, so the app goes to the background in the middle of it.
  phone.wifi.joinDurationMs = 3000;
  session.dispatch(start('home'));
  await jest.advanceTimersByTimeAsync(1000);
  phone.foreground.state = 'background';
  await jest.advanceTimersByTimeAsync(5000);
  fetchHeartbeat.mockResolvedValue(online());
  phone.foreground.state = 'active';
  await jest.advanceTimersByTimeAsync(30_000);
  expect(phone.wifi.saved).toEqual(['Home']);
});

describe('a join that fails', () => {
  const dismissed = () => phone.wifi.nextJoins.push('dismissed');
  const failed = () => phone.wifi.nextJoins.push('failed');
  const wifiOff = () => {
    phone.wifi.isOn = false;
  };

  // The heartbeat here is offline and not merely missing, which is why a refusal closes the camera
  // and leads home. The other two outcomes open help above the current screen and keep the camera.
  test.each([
    ['leads home when the person refuses it', dismissed, { reset: [0, [{ routeName: 'home' }]] }, 'Canceled'],
    [
      'leads to the screen that helps',
      wifiOff,
      { navigate: ['tabbed_installation/wifi_disabled_error'] },
      'WifiDisabledAndroid',
    ],
    [
      'leads to general help otherwise',
      failed,
      { navigate: ['tabbed_installation/kivo_connection_error'] },
      'Error',
    ],
  ])('%s', async (_behaviour, cause, expected, reported) => {
    cause();
    session.dispatch(start('connecting screen'));
    await jest.advanceTimersByTimeAsync(0);

    expect(navigationCalls()).toEqual(expected);
    expect(session.getState().installation.installationId).toBe(
      reported === 'Canceled' ? null : installationId,
    );
    expect(phone.nativeLogger.records).toContainEqual(
      expect.objectContaining({
        func: 'Measured',
        attributes: expect.objectContaining({ Caller: 'HeartbeatSaga', Result: reported }),
      }),
    );
  });
});

// The help keeps the loop from joining, and each pass meanwhile moves the rest to 30 seconds
// ahead. The pass at 100 seconds sets it to 130, so nothing happens by 125 and the second join
// fails before 135. An attempt or a refusal at 100 seconds makes it 160 instead, between 155 and
// 165.
test.each([
  ['half a minute after the person has closed the help', 25_000, () => {}],
  ['a minute after the person has tried it', 55_000, () => session.dispatch({ type: CONNECTING_TO_DEVICE })],
  [
    'a minute after the person has refused a question that was open for long',
    55_000,
    () => session.dispatch({ type: DISCONNECTED_FROM_DEVICE }),
  ],
])('a join that has failed comes again %s', async (_moment, restMs, leaveHelp) => {
  phone.wifi.nextJoins = ['failed', 'failed'];
  session.dispatch(start('home'));
  await jest.advanceTimersByTimeAsync(0);
  session.dispatch(start('help', false));
  // A missing answer must not clear the memory of the failed join; only an online heartbeat does
  // that.
  fetchHeartbeat.mockResolvedValueOnce(null);
  await jest.advanceTimersByTimeAsync(100_000);
  leaveHelp();
  session.dispatch(stop('help'));
  await jest.advanceTimersByTimeAsync(restMs);
  expect(navigation.navigate).toHaveBeenCalledTimes(1);
  await jest.advanceTimersByTimeAsync(10_000);
  expect(navigation.navigate).toHaveBeenCalledTimes(2);
});

// The refusal falls within the first 50 seconds. The minute of rest after it lasts beyond 100
// seconds, and the next join, which nobody refuses, is done by 130.
test('who refuses a join when only the internet is missing stays in the form, and is asked again later', async () => {
  phone.wifi.nextJoins = ['dismissed'];
  fetchHeartbeat.mockResolvedValue(null);
  session.dispatch(start('home'));
  await jest.advanceTimersByTimeAsync(50_000);
  expect(phone.wifi.nextJoins).toEqual([]);
  expect(navigationCalls()).toEqual({});
  expect(session.getState().installation.installationId).toBe(installationId);

  await jest.advanceTimersByTimeAsync(50_000);
  expect(phone.wifi.current).toBe('Home');
  await jest.advanceTimersByTimeAsync(30_000);
  expect(phone.wifi.current).toBe(VEYRA_CAMERA_WIFI_SSID);
});

// The open route claims an unsaved change, so the way home waits for the answer to the alert.
test('who refuses a join is asked before a changed recording is lost', async () => {
  const { navigatorRef } = NavigationService;
  const routes = [{ key: '', name: 'modal/edit_recording', params: { hasPendingUpdate: true } }];
  const mocks = [
    jest.spyOn(navigatorRef, 'isReady').mockReturnValue(true),
    jest
      .spyOn(navigatorRef, 'getRootState')
      .mockReturnValue({ key: '', type: 'stack', stale: false, index: 0, routeNames: [], routes }),
  ];
  phone.wifi.nextJoins = ['dismissed'];
  session.dispatch(start('home'));
  await jest.advanceTimersByTimeAsync(0);
  // The join has been refused by now, but nothing may be left before the person agrees.
  expect(navigationCalls()).toEqual({});
  phone.alert.press('Yes');
  await jest.advanceTimersByTimeAsync(0);
  expect(navigationCalls()).toEqual({ reset: [0, [{ routeName: 'home' }]] });
  for (const mock of mocks) mock.mockRestore();
});

// The status says that an update has started, and the cloud reports the camera offline throughout.
// Looks at 595 and 605 seconds enclose the end of the patience.
test('a camera that goes offline for an update is left alone, but not for ever', async () => {
  const detailedStatus = { lastCameraOsUpdate: { status: CameraOsUpdateStatus.Started } };
  const latestStatus = { installationId, createdAt: new Date().toISOString(), detailedStatus };
  session.dispatch({ type: SET_INSTALLATION_LATEST_STATUS, payload: { installationId, latestStatus } });
  session.dispatch(start('home'));
  await jest.advanceTimersByTimeAsync(595_000);
  expect(phone.wifi.saved).toEqual(['Home']);
  await jest.advanceTimersByTimeAsync(10_000);
  expect(phone.wifi.current).toBe(VEYRA_CAMERA_WIFI_SSID);
});

// The stop cancels the worker, but the promise of a running join goes on and settles 2 seconds
// later. Its outcome must then change nothing for a person who has left.
test.each([
  ['joined', { type: LOGOUT }],
  ['dismissed', setInstallationOutOfStack(installationId)],
  ['failed', setInstallationOutOfStack(installationId)],
] as const)('a join that ends after the person has gone opens nothing: %s', async (outcome, departure) => {
  phone.wifi.joinDurationMs = 3000;
  phone.wifi.nextJoins.push(outcome);
  session.dispatch(start('connecting screen'));
  await jest.advanceTimersByTimeAsync(1000);
  session.dispatch(departure);
  session.dispatch(stop('connecting screen'));
  // Forgets the departure itself, which would otherwise be found among the actions below.
  session.dispatched.length = 0;
  await jest.advanceTimersByTimeAsync(60_000);

  const types = session.dispatched.map(({ type }) => type);
  expect(types).not.toContain(VEYRA_WIFI_CONNECTION_START_POLLING);
  expect(types).not.toContain(INSTALLATION_OUT_OF_STACK);
  expect(navigationCalls()).toEqual({});
  expect(fetchHeartbeat).toHaveBeenCalledTimes(1);
});

// The first error comes before a join and so doesn't end the loop. Joins follow at about 4, 64,
// 124, 184 and 244 seconds, all within the five minutes.
test('a forbidden local network ends the joins, until the next visit', async () => {
  const consoleError = jest.spyOn(console, 'error').mockReturnValue();
  const forbidden = new HttpError('BadRequestError', 'Local network is unreachable');
  phone.wifi.nextJoins = Array(5).fill('failed');
  fetchHeartbeat.mockRejectedValueOnce(forbidden);
  session.dispatch(start('connecting screen'));
  // One failure before any join, then five joins.
  await jest.advanceTimersByTimeAsync(5 * 60_000);
  expect(phone.wifi.nextJoins).toEqual([]);

  // Clears the counted calls but keeps the offline answer as the default. A loop that went on
  // after this second error would ask again within the minute.
  fetchHeartbeat.mockClear().mockRejectedValueOnce(forbidden);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(fetchHeartbeat).toHaveBeenCalledTimes(1);
  expect(consoleError).toHaveBeenCalledTimes(2);

  // The subscriber is still counted although its worker has ended, so it has to stop before a
  // start can bring a new worker with a fresh count of joins.
  session.dispatch(stop('connecting screen'));
  session.dispatch(start('connecting screen'));
  await jest.advanceTimersByTimeAsync(0);
  expect(fetchHeartbeat).toHaveBeenCalledTimes(2);
  consoleError.mockRestore();
});

/** What the app was told to open, by the method that was called. */
function navigationCalls() {
  // A method that was not called is absent, so an empty object means that nothing was opened. Of
  // several calls to one method only the last remains.
  return Object.fromEntries(
    Object.entries(navigation).flatMap(([name, method]) => method.mock.calls.map(call => [name, call])),
  );
}
