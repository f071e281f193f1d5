/*
 * Runs the connect and disconnect actions in a session whose store knows one portable camera, with
 * a simulated phone that can join that camera's network. The tests compare the actions dispatched,
 * the events logged and the callbacks called with where the phone ends up and which networks it
 * still has saved. `startPortableSession` has to come first in each, because the network's name is
 * worked out from the camera it puts into the store.
 */
import { installationId, startSession } from '@/app/start/session.fixture';
import {
  CAMERA_FETCHED_STATUS,
  CONNECTED_TO_DEVICE,
  CONNECTING_TO_DEVICE,
  DISCONNECTED_FROM_DEVICE,
  DISCONNECTING_FROM_DEVICE,
  HARVO_INSTALLATION_LOADED,
  LOGOUT,
  SET_CONNECTING_DEVICE_TO_NETWORK_WORKFLOW_STATE,
  VEYRA_WIFI_CONNECTION_STOP_POLLING,
} from '@/app/state/actionTypes';
import type { DetailedStatus } from '@/app/state/records/DeviceStatus';
import { VEYRA_CAMERA_WIFI_PWD } from '@/app/state/tables/constants';
import { phone } from '@/platform/phone.web';
import { wifi } from '@/platform/wifi';
import { connectToWifi, disconnectFromCameraWifi, disconnectFromWifiIfOnline } from './connectionActions';
import { leaveLastCameraWifi } from './joinCamera';

/**
 * Has to be the name that `getVeyraWifiCredentials` derives from the camera in
 * `startPortableSession`; its device id returns here in capitals. Change one and the other must
 * follow, or the phone knows no such network.
 */
const camera = 'OSTREL-KIVO-7F3A19C2';

beforeEach(() => {
  phone.reset();
  phone.wifi.networks[camera] = VEYRA_CAMERA_WIFI_PWD;
});

afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

// CONNECTING_TO_DEVICE and 'Connecting' both come from `onJoin`, so they are absent when the phone
// is already there. A join that ends elsewhere is turned into an error, and so reaches `onError`
// instead of `onCanceled`.
test.each([
  {
    phoneIs: 'already on the camera',
    wifi: { current: camera, saved: ['Home', camera] },
    actions: [CONNECTED_TO_DEVICE],
    events: ['Begin', 'AlreadyConnected', 'End', 'Measured'],
    outcome: 'success',
  },
  {
    phoneIs: 'at home',
    wifi: {},
    actions: [CONNECTING_TO_DEVICE, CONNECTED_TO_DEVICE],
    events: ['Begin', 'Connecting', 'Connected', 'End', 'Measured'],
    outcome: 'success',
  },
  {
    phoneIs: 'told not to join',
    wifi: { nextJoins: ['dismissed'] },
    actions: [CONNECTING_TO_DEVICE, DISCONNECTED_FROM_DEVICE],
    events: ['Begin', 'Connecting', 'Canceled', 'End', 'Measured'],
    outcome: 'canceled',
  },
  {
    phoneIs: 'still at home after the join',
    wifi: { nextJoins: ['lost'] },
    actions: [CONNECTING_TO_DEVICE, DISCONNECTED_FROM_DEVICE],
    events: ['Begin', 'Connecting', 'Failed', 'End', 'Measured'],
    outcome: 'Failed to connect to camera for unspecified reason.',
  },
])('connecting a phone that is $phoneIs', async ({ wifi, actions, events, outcome }) => {
  const session = startPortableSession();
  // Here `wifi` is the row's partial phone state, which hides the imported module of that name.
  Object.assign(phone.wifi, wifi);
  const outcomes: string[] = [];

  await session.dispatch(
    connectToWifi({
      onSuccess: () => outcomes.push('success'),
      onCanceled: () => outcomes.push('canceled'),
      onError: error => outcomes.push(error instanceof Error ? error.message : 'no error'),
    }),
  );

  expect(session.dispatched.map(({ type }) => type)).toEqual(actions);
  expect(phone.nativeLogger.records.flatMap(record => (record.kind === 'usage' ? record.func : []))).toEqual(
    events,
  );
  // Comparing the whole list also proves that exactly one callback ran, and only once.
  expect(outcomes).toEqual([outcome]);
  // What an iPhone has not been told to forget, it joins later by itself.
  expect(phone.wifi.saved.includes(camera)).toBe(phone.wifi.current === camera);
});

test('a log-out on the way still makes the phone forget its own camera', async () => {
  const session = startPortableSession();
  await session.dispatch(connectToWifi());

  // Not awaited on purpose: the call reads the network's name before its first await, so the
  // log-out on the next line comes just after that. Awaiting here would finish the disconnect
  // before the log-out.
  const disconnected = session.dispatch(disconnectFromCameraWifi());
  session.dispatch({ type: LOGOUT });
  await disconnected;

  expect(phone.wifi).toMatchObject({ current: 'Home', saved: ['Home'] });
  expect(session.getState().appConnectivity.connectedToLocalDevice).toBe(false);
  // Nor has the next start anything to do.
  await expect(leaveLastCameraWifi()).resolves.toBe(false);
});

test('an Android 13 phone by Google is to forget the suggestion too, but not before its owner could take it', async () => {
  jest.useFakeTimers();
  Object.assign(phone.os, { name: 'android', apiLevel: 33, maker: 'Google' });
  const withdraw = jest.spyOn(wifi, 'removeSuggestedConnection');
  const session = startPortableSession();

  session.dispatch(connectToWifi());
  // Ten seconds is the longest that `suggestNetwork` waits for an answer. The attempt has failed
  // by now, yet on these phones `connectToWifi` skips `leaveCameraWifi`, so the suggestion stands.
  await jest.advanceTimersByTimeAsync(10_000);
  expect(phone.wifi.suggested).toEqual([camera]);
  expect(withdraw).not.toHaveBeenCalled();

  await session.dispatch(disconnectFromCameraWifi());
  expect(withdraw).toHaveBeenCalledWith(camera, VEYRA_CAMERA_WIFI_PWD);
});

test.each([
  ['over Ethernet', { isEthernetConnected: true }, true],
  ['over Wi-Fi', { wifiSsid: 'Larkmoor-Guest' }, true],
  ['only over this phone', {}, false],
])('a camera that is online %s', async (_connection, status, isLeft) => {
  const session = startPortableSession(status);
  await session.dispatch(connectToWifi());
  // Empties the same array in place, so that the connect's own actions don't count below.
  session.dispatched.length = 0;

  await expect(session.dispatch(disconnectFromWifiIfOnline())).resolves.toBe(isLeft);

  expect(phone.wifi.current).toBe(isLeft ? 'Home' : camera);
  // DISCONNECTED_FROM_DEVICE comes twice: once from `disconnectFromCameraWifi` when the phone has
  // left, and once from `disconnectFromWifi`, which awaits it.
  expect(session.dispatched.map(({ type }) => type)).toEqual(
    isLeft
      ? [
          SET_CONNECTING_DEVICE_TO_NETWORK_WORKFLOW_STATE,
          VEYRA_WIFI_CONNECTION_STOP_POLLING,
          DISCONNECTING_FROM_DEVICE,
          DISCONNECTED_FROM_DEVICE,
          DISCONNECTED_FROM_DEVICE,
        ]
      : [],
  );
});

/** With a camera that has a Wi-Fi name of its own. */
function startPortableSession(detailedStatus: DetailedStatus = {}) {
  const session = startSession();
  const camera = { installationId, name: 'Larkmoor Kivo', schoolId: '501', deviceId: 'kivo-7f3a19c2' };
  session.dispatch({
    type: HARVO_INSTALLATION_LOADED,
    payload: { ...camera, installationModelSummary: { series: 400 } },
  });
  // An empty `detailedStatus` stands for a camera with neither Ethernet nor Wi-Fi, which is what
  // makes `disconnectFromWifiIfOnline` give false.
  session.dispatch({
    type: CAMERA_FETCHED_STATUS,
    payload: {
      installationId,
      status: { installationId, createdAt: '2026-05-01T10:00:00Z', detailedStatus },
    },
  });
  session.dispatched.length = 0;
  return session;
}
