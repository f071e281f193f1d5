/*
 * Checks what happens to requests while the phone moves between a camera's Wi-Fi and the internet:
 * which ones wait, which are given up, and how long a leaving phone stays for them. Each test
 * begins with startOnCamera, which leaves the phone joined and the count of requests at zero. Then
 * it leaves or rejoins, and moves a fake clock forward to see what was sent and which network the
 * phone is on. Actions that need time are dispatched without await, because their timers only run
 * when the test moves the clock.
 */
import { setInstallationInStack } from '@/app/connectivity/installation/installationActions';
import {
  loadInstallation,
  setInstallationName,
} from '@/app/connectivity/installation/installationDataActions';
import { BaseAPI } from '@/app/services/api/BaseAPI';
import { CameraApi } from '@/app/services/api/CameraApi';
import { getLinkedScheduleEntryData } from '@/app/services/api/getLinkedScheduleEntryData';
import { HTTPMethod } from '@/app/services/api/HTTPMethod';
import { installationId, startSession } from '@/app/start/session.fixture';
import { getBaseUrlV2 } from '@/app/state/selectors/cloudAddress';
import { CameraEndpoint } from '@/app/state/tables/cameraEndpoints';
import { VEYRA_CAMERA_WIFI_PWD } from '@/app/state/tables/constants';
import { phone } from '@/platform/phone.web';
import { wifi } from '@/platform/wifi';
import { simulateServers } from '@/simulator/simulateServers';
import { connectToWifi, disconnectFromCameraWifi } from './connectionActions';

const simulator = simulateServers();
const cameraWifi = 'OSTREL-KIVO-7F3A19C2';
const cloud = 'ostrel.example';

let send: jest.SpyInstance<unknown, Parameters<typeof fetch>>;

beforeEach(() => {
  jest.useFakeTimers();
  // The spy still calls through to the fetch it wraps, so it only counts what goes to the
  // simulator.
  send = jest.spyOn(globalThis, 'fetch');
  // The simulated phone can join the camera only if this network is there with the password that
  // the app uses.
  phone.wifi.networks[cameraWifi] = VEYRA_CAMERA_WIFI_PWD;
});

afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

/**
 * The async variant lets promise callbacks run between timers, which chains of awaited steps need
 * in order to go on.
 */
const secondsPass = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);

/** What was sent to addresses that end like this, refused or not. */
const countSent = (end: string) =>
  send.mock.calls.filter(([request]) =>
    (request instanceof Request ? request.url : String(request)).endsWith(end),
  ).length;

async function startOnCamera() {
  const session = startSession();
  await session.dispatch(loadInstallation(installationId));
  session.dispatch(connectToWifi());
  await secondsPass(1);
  expect(phone.wifi.current).toBe(cameraWifi);
  // Forgets the requests of loading and joining but keeps the spy, so countSent starts from zero
  // in each test.
  send.mockClear();
  return session;
}

test('what is sent to the cloud right after the phone has left a camera waits for the network, and goes out once', async () => {
  const { dispatch, getState } = await startOnCamera();
  await dispatch(disconnectFromCameraWifi());
  // The function that comes back ends the failure, which stands for the phone finding its network.
  const findNetwork = simulator.fail('offline', cloud);
  dispatch(setInstallationName(installationId, 'Sideline'));
  const onFailure = jest.fn();
  // A second request, made directly and not through an action, has to wait in the same way instead
  // of failing.
  getLinkedScheduleEntryData(getBaseUrlV2(getState()), 'token', 'game', 'team', 'season').catch(onFailure);
  await secondsPass(4);
  // Refused requests count too, so zero means that the name was held back, not that it was tried
  // in vain.
  expect(countSent('/name')).toBe(0);
  findNetwork();
  await secondsPass(4);
  expect(simulator.installation(installationId).name).toBe('Sideline');
  expect(countSent('/name')).toBe(1);
  expect(onFailure).not.toHaveBeenCalled();
});

test('an iPhone that is just leaving a camera, where its owner wants it again, comes back', async () => {
  const { dispatch } = await startOnCamera();
  await dispatch(disconnectFromCameraWifi());
  // The first reading still names the camera's network although the phone is leaving it. Taking
  // that for a finished join would leave the phone without the camera.
  jest.spyOn(wifi, 'getSSID').mockResolvedValueOnce(cameraWifi);
  dispatch(connectToWifi());
  await secondsPass(5);
  expect(phone.wifi.current).toBe(cameraWifi);
});

test('without any network a request fails after seconds', async () => {
  const { dispatch } = await startOnCamera();
  simulator.fail('offline', cloud);
  await dispatch(disconnectFromCameraWifi());
  const onError = jest.fn();
  dispatch(setInstallationName(installationId, 'Sideline', { onError }));
  // The cloud stays offline to the end, so the waiting has to give up within these 8 s, and report
  // it once.
  await secondsPass(8);
  expect(onError).toHaveBeenCalledTimes(1);
});

test.each([
  ['goes out when the phone is back there', installationId, 1],
  ['is given up when another camera is open by then', 'larkmoor-away-kivo', 0],
])('what a camera is told during a rejoin %s', async (_behaviour, openId, count) => {
  const { dispatch } = await startOnCamera();
  await dispatch(disconnectFromCameraWifi());
  // The join lasts 20 s. The camera is told something after 1 s, nothing has gone out at 11 s, and
  // by 31 s the join is over and the request has been sent or dropped.
  phone.wifi.joinDurationMs = 20_000;
  dispatch(connectToWifi());
  await secondsPass(1);
  // In the case that is given up the promise may reject, and an unhandled rejection would fail the
  // test.
  CameraApi.completeInstall().catch(() => {});
  await secondsPass(10);
  expect(countSent('/complete-install')).toBe(0);
  dispatch(setInstallationInStack(openId));
  await secondsPass(20);
  expect(countSent('/complete-install')).toBe(count);
});

test('an iPhone that has yet to get its address from the camera is not taken for one that may not ask it', async () => {
  // Requests to the camera are refused from before the join until 8 s after the question. The
  // question must outlast that and still get its number.
  const getAddress = simulator.fail('offline', ':8000');
  await startOnCamera();
  const status = CameraApi.getCalibrationStatus();
  await secondsPass(8);
  getAddress();
  await secondsPass(1);
  await expect(status).resolves.toEqual(expect.any(Number));
});

describe('a phone that is told something by the camera or tells it something', () => {
  const isThere = () => phone.wifi.current === cameraWifi;
  // A locked phone is simulated by an app in the background.
  const lock = () => {
    phone.foreground.state = 'background';
  };
  const startRecording = () =>
    BaseAPI.makeNoAuthAPICall({
      url: CameraEndpoint.CAMERA_CREATE_PUBLISH_EVENT_URL,
      method: HTTPMethod.POST,
    });

  // The columns are the request, whether the phone is locked, and after how many seconds it leaves
  // the camera.
  test.each<[string, () => Promise<unknown>, boolean, number]>([
    ['a locked one stays until a change has arrived', CameraApi.syncCurrentTime, true, 2],
    ['a locked one stays for an answer, which may lead to a change', CameraApi.getCalibrationStatus, true, 2],
    ['whoever leaves takes a change along', startRecording, false, 2],
    ['whoever leaves doesn’t wait until the clock is set', CameraApi.syncCurrentTime, false, 0],
    ['whoever leaves waits for no answer', CameraApi.getCalibrationStatus, false, 0],
    ['a camera that is silent is left after 4 s', CameraApi.completeInstall, true, 4],
  ])('%s', async (_behaviour, ask, isLocked, seconds) => {
    const { dispatch } = await startOnCamera();
    // An answer takes 1.95 s, just under the 2 s in the table. In the 4 s case none comes at all,
    // so the limit on waiting decides.
    simulator.fail(seconds === 4 ? 'silent' : { slowMs: 1950 }, ':8000');
    // The request has to be under way before the disconnect, which otherwise would find nothing to
    // wait for.
    ask().catch(() => {});
    if (isLocked) lock();
    dispatch(disconnectFromCameraWifi({ staysWithCamera: isLocked }));
    if (seconds > 0) {
      // The departure is pinned to 0.2 s on either side: for 2 s the phone is still there at 1.8 s
      // and gone at 2.2 s. For 0 s it must be gone at 0.4 s.
      await secondsPass(seconds - 0.2);
      expect(isThere()).toBe(true);
    }
    await secondsPass(0.4);
    expect(isThere()).toBe(false);
  });

  test('who unlocks the phone before that is still with the camera', async () => {
    const { dispatch, getState } = await startOnCamera();
    simulator.fail({ slowMs: 2000 }, ':8000');
    CameraApi.syncCurrentTime();
    lock();
    dispatch(disconnectFromCameraWifi({ staysWithCamera: true }));
    await secondsPass(1);
    // The unlock comes at 1 s, while the 2 s request still holds the phone. At 6 s the departure
    // must have been called off, in the store as well as on the phone.
    phone.foreground.state = 'active';
    await secondsPass(5);
    expect(isThere()).toBe(true);
    expect(getState().appConnectivity.connectedToLocalDevice).toBe(true);
  });
});
