/*
 * Runs the device services against simulated servers, over the cloud and on the camera. Single
 * tests cover the change from one way to the other, a guest's access and a camera that sends false
 * fields. A table then puts each operation through a normal answer and three failures, both ways.
 * The store decides which way a call takes, so the tests steer the services by changing its state.
 */
import { installationId, startSession } from '@/app/start/session.fixture';
import { HEARTBEAT_SET_LATEST, LOGOUT } from '@/app/state/actionTypes';
import type { RootState } from '@/app/state/RootState';
import type { CalibrationConfig } from '@/app/state/records/CalibrationConfig';
import { ConnectionFlow } from '@/app/state/records/ConnectionFlow';
import { Sport } from '@/app/state/records/Sport';
import { phone } from '@/platform/phone.web';
import { simulateServers } from '@/simulator/simulateServers';
import { CalibrationService } from './calibration/CalibrationService';
import { CameraListService } from './cameraList/CameraListService';
import { ConnectionQualityService } from './connectionQuality/ConnectionQualityService';
import { DeviceNetworkingService } from './deviceNetworking/DeviceNetworkingService';
import { DeviceStatusService } from './deviceStatus/DeviceStatusService';
import { DeviceTokenService } from './deviceToken/DeviceTokenService';
import { HeartbeatService } from './heartbeat/HeartbeatService';
import { PublishEventService } from './publishEvent/PublishEventService';
import { WebRtcService } from './webRtc/WebRtcService';

const simulator = simulateServers();

const calibration: CalibrationConfig = {
  cameras: ['image0', 'image1'].map(name => ({
    name,
    imageTexturePointMappings: [{ imagePoint: [0.4, 0.3], weights: [1, 1], worldPoint: [-50, 30] }],
    focalLength: 2.7,
    tiltShift: [0, 0],
    upVector: [0, 0.5, 0.866],
    positionVector: [0.052, -35, 5],
  })),
  sportInfo: { metricFieldHalfDimensions: [50, 30], type: Sport.Soccer },
};

// Some tests fake the timers or spy on global functions. Both are undone here, also after a failed
// test, so that the next one starts with the real ones.
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('a camera that loses the cloud is asked directly from the next call on', async () => {
  phone.launchArguments.names = ['ostrel-veyra:connection-flow'];
  // The spy has no implementation of its own, so the lines are recorded and still printed.
  const debug = jest.spyOn(console, 'debug');
  const store = startSession();
  const heartbeats = new HeartbeatService();
  const statuses = new DeviceStatusService();
  // Takes the state from the store at every call. A state kept from the start would hide the
  // heartbeat that is dispatched later, and the service would stay with the cloud.
  const readStatus = () => statuses.get(store.getState(), installationId, { refresh: true });
  const { Cloud, Local } = ConnectionFlow;

  // Being on the camera's Wi-Fi is not enough to leave the cloud: the next read still goes there.
  phone.wifi.current = 'OSTREL-KIVO-7F3A19C2';
  expect(await readStatus()).toMatchObject({ connectionFlow: Cloud, installationId });
  await readStatus();

  const kivo = simulator.world.installations.find(other => other.installationId === installationId);
  // The camera is cut off in the simulated world, but the service learns of it through the store.
  // The heartbeat must therefore be read and dispatched before the next status is asked for.
  if (kivo) kivo.camera.offlineSince = Date.now();
  const heartbeat = await heartbeats.getLatest(store.getState(), installationId);
  if (heartbeat) store.dispatch({ type: HEARTBEAT_SET_LATEST, payload: { installationId, heartbeat } });
  expect(await readStatus()).toMatchObject({
    connectionFlow: Local,
    installationId,
    detailedStatus: { canPingOstrel: false },
  });

  // `exec` gives an array with the one match, or null for other lines, so `flatMap` leaves a flat
  // list of the marked messages.
  const changes = debug.mock.calls.flatMap(([line]) => /\*\* .* \*\*/.exec(line) ?? []);
  // Four status and heartbeat calls give three messages. The second status read adds none, since
  // the way has not changed, and the heartbeat service announces its own start.
  expect(changes).toEqual([
    '** initiating cloud flow in device-status service **',
    '** initiating cloud flow in heartbeat service **',
    '** switching to local flow in device-status service **',
  ]);
});

test('a guest reaches a camera directly, and the cloud not at all', async () => {
  const store = startSession();
  store.joinCamera();
  const heartbeats = new HeartbeatService();
  expect(await heartbeats.getLatest(store.getState(), installationId)).toMatchObject({ isOnline: true });
  // The same service that has just reached the camera must now give null and not throw.
  store.dispatch({ type: LOGOUT });
  expect(await heartbeats.getLatest(store.getState(), installationId)).toBeNull();
});

test('a false camera says nothing of the pictures on the phone', async () => {
  const store = startSession();
  store.joinCamera();
  const told = { cameraId: 'left', position: 0, virtcamName: 'virtcam0' };
  // These are fields that the app fills in itself. If one of them came through, the comparison
  // below would fail, since it expects the three fields of `told` alone.
  const claimed = { imageName: '../databases/RKStorage', isDownloaded: true, isUploaded: false };
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async () => Response.json({ virtcam0: { ...told, ...claimed } }));
  expect(await new CameraListService().get(store.getState(), installationId)).toEqual({ virtcam0: told });
});

describe('an operation that is answered, refused, unanswered, or without a network', () => {
  // The errors are compared as text, in the form that `String(error)` gives. The second message
  // holds the default timeout of 5 seconds; operations with a longer one spell out their own
  // message in the table.
  const refused = 'BadRequestError: Failed with Status Code: 500';
  const unanswered = 'RequestTimeoutError: Network call timed out after 5000ms';
  const noNetwork = 'BadRequestError: Local network is unreachable';
  const failures = [refused, unanswered, noNetwork];
  // For an operation that sends no request this way, so that no failure of the servers can change
  // its answer.
  const nothing = [null, null, null, null];

  // Each row has a name, an operation, and the expected endings over the cloud and on the camera.
  // Both lists follow the order of the runs: answered, 500, silent, offline. Every operation
  // creates a new service, so nothing a service remembers passes from one run to the next. Listing
  // networks over the cloud gives undefined, because `?.map` is applied to null.
  test.each<[string, (state: RootState) => Promise<unknown>, unknown[], unknown[]]>([
    [
      'reading the status',
      state => new DeviceStatusService().get(state, installationId),
      [expect.objectContaining({ connectionFlow: ConnectionFlow.Cloud }), null, null, null],
      [expect.objectContaining({ connectionFlow: ConnectionFlow.Local }), ...failures],
    ],
    [
      'reading the heartbeat',
      state => new HeartbeatService().getLatest(state, installationId),
      [expect.objectContaining({ isOnline: true }), null, null, null],
      [expect.objectContaining({ isOnline: true }), null, null, null],
    ],
    [
      'listing the camera heads',
      state => new CameraListService().get(state, installationId),
      nothing,
      [expect.objectContaining({ virtcam0: expect.anything() }), ...failures],
    ],
    [
      'reading the device token',
      state => new DeviceTokenService().get(state, installationId),
      nothing,
      ['device-token-of-larkmoor-kivo', ...failures],
    ],
    [
      'testing the connection',
      state => new ConnectionQualityService().getLatestTestResult(state, installationId),
      [
        { networkTestId: 'test-after-unpacking', status: 3, connectionQuality: 3 },
        refused,
        'RequestTimeoutError: Network call timed out after 20000ms',
        noNetwork,
      ],
      nothing,
    ],
    [
      'listing the networks',
      async state =>
        (await new DeviceNetworkingService().getAvailableNetworks(state))?.map(({ ssid }) => ssid),
      [undefined, undefined, undefined, undefined],
      [
        ['Larkmoor Staff', 'Café Touchline 5', 'Larkmoor Guests'],
        refused,
        'RequestTimeoutError: Network call timed out after 30000ms',
        noNetwork,
      ],
    ],
    [
      'looking for the lines of the field',
      state => new CalibrationService().startPointDetection(state, installationId),
      [expect.objectContaining({ pointDetectionId: expect.any(String), status: 2 }), null, null, null],
      [{ status: 3, cameras: [expect.anything(), expect.anything()] }, null, null, null],
    ],
    [
      'calibrating',
      state => new CalibrationService().startKivoCalibration(state, installationId, calibration),
      [true, false, false, false],
      [true, false, false, false],
    ],
    [
      'starting the live view',
      state => new WebRtcService().startSession(state, installationId),
      [true, false, false, false],
      [false, false, false, false],
    ],
    [
      'loading the recordings',
      async state => (await new PublishEventService().getAllPublishEvents(state, installationId)).length,
      [2, refused, 'RequestTimeoutError: Network call timed out after 20000ms', noNetwork],
      [3, ...failures],
    ],
    [
      'loading one recording',
      state => new PublishEventService().getPublishEvent(state, 'soccer-final'),
      [expect.objectContaining({ publishEventName: 'Final', status: 'Scheduled' }), null, null, null],
      [expect.objectContaining({ publishEventName: 'Final', status: 'Scheduled' }), null, null, null],
    ],
    [
      'extending a recording',
      state => new PublishEventService().extendPublishEvent(state, 'soccer-final', null, 30),
      [true, false, false, false],
      [true, false, false, false],
    ],
  ])('%s', async (_operation, operate, overCloud, onCamera) => {
    // This must come before the operations start, or their timeouts would be set on the real clock
    // and the advance below would not reach them.
    jest.useFakeTimers();
    const store = startSession();
    const endings = async () => {
      // Read inside the function, so that the second round sees the store after `joinCamera`.
      const state = store.getState();
      const ended = [await endingOf(operate(state))];
      for (const failure of [500, 'silent', 'offline'] as const) {
        const endFailure = simulator.fail(failure);
        // `endingOf` attaches its `catch` at once. The operation may fail while the clock is being
        // advanced, and without a handler that would be an unhandled rejection.
        const pending = endingOf(operate(state));
        // 30 seconds is the longest timeout in the table, that of listing the networks. A silent
        // server never answers, so without the advance the await below would hang.
        if (failure === 'silent') await jest.advanceTimersByTimeAsync(30_000);
        ended.push(await pending);
        // The failure ends after the operation has, so it covers all its requests and does not mix
        // with the next one.
        endFailure();
      }
      return ended;
    };
    expect(await endings()).toEqual(overCloud);
    // From here on the same store leads to the camera, so the cloud's round must come first.
    store.joinCamera();
    expect(await endings()).toEqual(onCamera);
  });
});

/** What an operation gives, or the name and message of its error. */
function endingOf(operation: Promise<unknown>) {
  // A result passes through unchanged and an error becomes a string, so the endings fit into one
  // list and a failure does not stop the loop.
  return operation.catch(String);
}
