/*
 * Drives the joining and forgetting of a Wi-Fi network against a simulated camera, and checks the
 * workflow state, the usage events and the pauses that come of it. The sleep function is replaced
 * by one that returns at once, notes its length and runs the happening of that number, so a test
 * can change the world between two checks. Most tests begin with startOnCamera, which must run
 * before the camera or the phone is altered, because it sets both up. The join table and the
 * single tests share the happenings and pauses, which are renewed before each test.
 */
import { setInstallationInStack } from '@/app/connectivity/installation/installationActions';
import { sleep } from '@/app/connectivity/sleep';
import { noticeJoin } from '@/app/services/api/networkChange';
import { CameraListService } from '@/app/services/device/cameraList/CameraListService';
import { installationId, startSession } from '@/app/start/session.fixture';
import { HARVO_INSTALLATION_LOADED, LOGOUT } from '@/app/state/actionTypes';
import { ConnectDeviceToNetworkWorkflowState as WorkflowState } from '@/app/state/records/ConnectDeviceToNetworkWorkflowState';
import { NetworkDto } from '@/app/state/records/NetworkDto';
import { phone } from '@/platform/phone.web';
import { simulateServers } from '@/simulator/simulateServers';
import {
  connectDeviceToNetwork,
  disconnectDeviceFromNetwork,
  getAvailableNetworks,
  resetConnectingDeviceToNetworkWorkflowState,
  setAvailableNetworks,
  setSelectedNetwork,
} from './cameraNetworkActions';
import { getDeviceStatus } from './deviceStatusActions';

jest.mock('@/app/connectivity/sleep');

const simulator = simulateServers();
const ssid = 'Larkmoor Staff';
const passphrase = 'chalk-and-cheese';
const cameraSsid = 'OSTREL-KIVO-7F3A19C2';
const onNetwork = { wifi: ssid, knownNetworks: [ssid] };
/**
 * The end anchor limits this to addresses that stop here. The tests of forgetting use a pattern
 * without it, which also matches longer ones.
 */
const joinRequest = /wireless-connections$/;

/** What happens in the pauses, by their number. */
let happenings: Record<number, () => void>;
let pauses: number[];

beforeEach(() => {
  happenings = {};
  pauses = [];
  jest.mocked(sleep).mockImplementation(async milliseconds => {
    // Noted before the lookup, so the first pause has number 1. A happening thus takes effect for
    // the check that follows its pause.
    pauses.push(milliseconds);
    happenings[pauses.length]?.();
  });
});

afterEach(() => jest.restoreAllMocks());

type Session = ReturnType<typeof startSession>;

/**
 * A row without a password uses the right one, and a row without pauses expects none at all.
 */
type Row = {
  behaviour: string;
  password?: string;
  before?: () => void;
  meanwhile?: Record<number, () => void>;
  end: WorkflowState;
  events: string;
  pauses?: number[];
};

test.each<Row>([
  {
    behaviour: 'a camera that joins at once is not asked twice',
    end: WorkflowState.ConnectDeviceToNetworkSuccess,
    events: 'Begin Measured:Success Completed',
  },
  {
    behaviour: 'a wrong password is told at once',
    password: 'guess',
    end: WorkflowState.ConnectDeviceToNetworkInvalidPasswordError,
    events: 'Begin Measured:InvalidPassword Failed',
  },
  {
    behaviour: 'a join whose answer was cut off shows in the reports of the camera',
    // The answer is unreadable, so the camera's reports decide. Pass 0 finds nothing and doesn't
    // pause; pass 1 finds nothing, and its pause puts the camera on the network; pass 2 finds it.
    // A pass that succeeds still logs its retry and pauses before it returns, hence two of each.
    before: () => simulator.fail('notJson', joinRequest),
    meanwhile: { 1: () => Object.assign(camera(), onNetwork) },
    end: WorkflowState.ConnectDeviceToNetworkSuccess,
    events: 'Begin Retried:1 Retried:2 Measured:Success Completed',
    pauses: [500, 500],
  },
  {
    behaviour: 'a camera that joins while the app sleeps is found afterwards',
    // The clock jumps 90 seconds during the first check. That check counts for 10 seconds at most,
    // so the limit of 60 isn't reached and pass 1 can still find the camera. Counted in full, the
    // jump would end the watch at once.
    before: () => {
      simulator.fail('notJson', joinRequest);
      jest.spyOn(CameraListService.prototype, 'get').mockImplementationOnce(async () => {
        Object.assign(camera(), onNetwork);
        jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 90_000);
        throw new Error('Cut off');
      });
    },
    end: WorkflowState.ConnectDeviceToNetworkSuccess,
    events: 'Begin Retried:1 Measured:Success Completed',
    pauses: [500],
  },
  {
    behaviour: 'a camera that does not answer for a while may find out later that the password is wrong',
    // Pass 1 is followed by the outage, so pass 2 learns nothing, and its pause ends the outage
    // and makes the camera refuse the network. Pass 3 then reads the refusal. A failed check must
    // not end the watch.
    before: () => simulator.fail('notJson', joinRequest),
    meanwhile: {
      1: () => simulator.fail('offline', '/status'),
      2: () => {
        simulator.endFailures();
        camera().refusedNetworks.push(ssid);
      },
    },
    end: WorkflowState.ConnectDeviceToNetworkInvalidPasswordError,
    events: 'Begin Retried:1 Retried:2 Retried:3 Measured:InvalidPassword Failed',
    pauses: [500, 500, 500],
  },
  {
    behaviour: 'a phone that gets back to the camera goes on',
    // The phone is found off the camera's Wi-Fi, so the wait for its return comes first. Three
    // checks fail, each with a pause of 2500 ms, and the third pause brings it back. The fourth
    // check succeeds, and the first look at the camera's network needs no retry.
    before: () => {
      simulator.fail('notJson', joinRequest);
      Object.assign(camera(), onNetwork);
      loseCameraWifi();
    },
    meanwhile: { 3: () => Object.assign(phone.wifi, { current: cameraSsid }) },
    end: WorkflowState.ConnectDeviceToNetworkSuccess,
    events: 'Begin Measured:Success Completed',
    pauses: [2500, 2500, 2500],
  },
  {
    behaviour: 'a phone that does not get back has lost the camera',
    // All ten checks fail and each is followed by a pause, 25 seconds in all. Neither Completed
    // nor Failed is logged, because the camera may have joined unseen.
    before: () => {
      simulator.fail('notJson', joinRequest);
      loseCameraWifi();
    },
    end: WorkflowState.AppDisconnectedFromDevice,
    events: 'Begin Measured:AppFailedToReconnect',
    pauses: Array(10).fill(2500),
  },
  {
    behaviour: 'a phone that may not know its Wi-Fi cannot tell',
    // This ends in the catch block, which logs Failed before it closes the measurement. The
    // ordinary endings do it the other way round.
    before: () => Object.assign(phone.location, { permission: 'refused' }),
    end: WorkflowState.ConnectDeviceToNetworkFailed,
    events: 'Begin Failed Measured:Error',
  },
])('$behaviour', async row => {
  // The session comes first: it takes the camera off its network, which would undo what a row's
  // before has arranged.
  const session = startOnCamera();
  row.before?.();
  happenings = row.meanwhile ?? {};

  await session.dispatch(connectDeviceToNetwork(row.password ?? passphrase));

  expect(session.getState().appConnectivity.connectDeviceToNetworkWorkflowState).toBe(row.end);
  expect(usageEvents()).toBe(row.events);
  expect(pauses).toEqual(row.pauses ?? []);
  // Holds for wrong passwords too: whatever was typed must not reach the log.
  expect(JSON.stringify(phone.nativeLogger.records)).not.toContain(row.password ?? passphrase);
});

test('a camera that failed to join and is out of reach is forgotten', async () => {
  const session = startOnCamera();
  // Loaded while the phone is still on the camera's Wi-Fi. Without a status to lose, the null at
  // the end would prove nothing.
  await session.dispatch(getDeviceStatus());
  expect(session.getState().cameraStatus.status).not.toBeNull();
  simulator.fail(500, joinRequest);
  phone.wifi.current = 'Home';

  await session.dispatch(connectDeviceToNetwork(passphrase));

  const { appConnectivity, cameraStatus } = session.getState();
  expect(appConnectivity.connectDeviceToNetworkWorkflowState).toBe(WorkflowState.AppDisconnectedFromDevice);
  expect(cameraStatus.status).toBeNull();
});

test('a join that never shows has failed, after a limited time', async () => {
  const session = startOnCamera();
  jest.spyOn(CameraListService.prototype, 'get').mockRejectedValue(new Error('Out of reach'));

  await session.dispatch(connectDeviceToNetwork(passphrase));

  expect(session.getState().appConnectivity.connectDeviceToNetworkWorkflowState).toBe(
    WorkflowState.ConnectDeviceToNetworkFailed,
  );
  // There are 50 checks, and the first has no pause after it. They fail at once, so their number
  // ends the watch and not the time limit.
  expect(pauses).toEqual(Array(49).fill(500));
});

test('a camera that falls silent while it joins holds nobody for minutes', async () => {
  // Fake time also moves Date.now, by which the watch adds up how long its checks took.
  jest.useFakeTimers();
  const session = startOnCamera();
  simulator.fail('notJson', joinRequest);
  simulator.fail('silent', '/camera-list');

  const join = session.dispatch(connectDeviceToNetwork(passphrase));
  // The limit of 60 seconds is tested only before a check begins, so the last check may run past
  // it. The extra 10 seconds leave room for that.
  await jest.advanceTimersByTimeAsync(70_000);

  expect(session.getState().appConnectivity.connectDeviceToNetworkWorkflowState).toBe(
    WorkflowState.ConnectDeviceToNetworkFailed,
  );
  // Awaited only after the state was read. Fake time no longer moves by now, so a join that still
  // needed a timer would hang here.
  await join;
  jest.useRealTimers();
});

describe.each([
  ['joins', connectDeviceToNetwork(passphrase)],
  ['forgets', disconnectDeviceFromNetwork(ssid)],
])('a camera that %s a network is asked no more, and nothing is told,', (_change, changeNetwork) => {
  test.each<[string, (session: Session) => void]>([
    ['the person logs out', ({ dispatch }) => dispatch({ type: LOGOUT })],
    ['another camera is open', ({ dispatch }) => dispatch(setInstallationInStack('quillhaven-kivo'))],
    ['the page opens anew', ({ dispatch }) => dispatch(resetConnectingDeviceToNetworkWorkflowState())],
  ])('once %s', async (_event, leave) => {
    const session = startOnCamera();
    Object.assign(camera(), onNetwork);
    // With its reports failing, the camera's network stays unknown, and both changes keep on
    // checking until the third pause.
    const requests = jest.spyOn(CameraListService.prototype, 'get').mockRejectedValue(new Error('Silent'));
    let stateWhenLeft: unknown;
    happenings[3] = () => {
      leave(session);
      // Taken after leaving, which may itself change this part of the state. The comparison by
      // identity below then shows that the abandoned run has changed nothing more.
      stateWhenLeft = session.getState().appConnectivity;
      requests.mockClear();
    };

    await session.dispatch(changeNetwork);

    expect(requests).not.toHaveBeenCalled();
    expect(session.getState().appConnectivity).toBe(stateWhenLeft);
  });
});

// The join waits for the phone's arrival before it sends anything. Since the page is reset during
// that wait, the check right after it throws, and the camera never hears of the network.
test('a camera to which the phone is still on its way joins nothing once the page has been left', async () => {
  const session = startOnCamera();
  let arrive = () => {};
  noticeJoin(
    new Promise<void>(resolve => {
      arrive = resolve;
    }),
  );
  const join = session.dispatch(connectDeviceToNetwork(passphrase));
  session.dispatch(resetConnectingDeviceToNetworkWorkflowState());
  arrive();
  await join;
  expect(camera().knownNetworks).toEqual([]);
});

test('without a selected network nothing happens', async () => {
  const session = startOnCamera();
  session.dispatch(setSelectedNetwork(null));
  const before = session.getState();

  await session.dispatch(connectDeviceToNetwork(passphrase));

  // The same object, not just an equal one: the action returns before it logs or dispatches.
  expect(session.getState()).toBe(before);
  expect(usageEvents()).toBe('');
});

test('a network is forgotten only when the camera agrees', async () => {
  const session = startOnCamera();
  const connectivity = () => session.getState().appConnectivity;

  Object.assign(camera(), onNetwork);
  // The phone is still on the camera's Wi-Fi, so the refusal is checked against the reports, with
  // 5 passes instead of 50. They go on naming the network, and the selection stays.
  const endFailure = simulator.fail(500, /wireless-connections/);
  await session.dispatch(disconnectDeviceFromNetwork(ssid));
  expect(connectivity()).toMatchObject({
    connectDeviceToNetworkWorkflowState: WorkflowState.DisconnectDeviceFromNetworkFailed,
    selectedNetwork: { ssid },
  });

  endFailure();
  // Drops the events of the failed run, so that only the second one is compared below.
  phone.nativeLogger.records.length = 0;
  await session.dispatch(disconnectDeviceFromNetwork(ssid));
  expect(connectivity()).toMatchObject({
    connectDeviceToNetworkWorkflowState: WorkflowState.DisconnectDeviceFromNetworkSuccess,
    selectedNetwork: null,
  });
  expect(usageEvents()).toBe('Begin Measured:Success Completed');
});

test('a network that the camera has left although its answer was lost is forgotten', async () => {
  const session = startOnCamera();
  Object.assign(camera(), onNetwork);
  // Without an answer only 5 passes are made. The second pause takes the camera off the network,
  // so pass 3 sees the change, one pass before the last.
  simulator.fail('offline', /wireless-connections/);
  // Its reports follow late.
  happenings[2] = () => Object.assign(camera(), { wifi: null });

  await session.dispatch(disconnectDeviceFromNetwork(ssid));

  expect(session.getState().appConnectivity).toMatchObject({
    connectDeviceToNetworkWorkflowState: WorkflowState.DisconnectDeviceFromNetworkSuccess,
    selectedNetwork: null,
  });
});

test('the networks that the camera sees are offered; a failure keeps the last ones', async () => {
  const session = startOnCamera();
  const [first] = simulator.world.wifiNetworks;
  // One that hides its name.
  if (first) simulator.world.wifiNetworks.unshift({ ...first, ssid: '' });
  session.dispatch(setAvailableNetworks(await session.dispatch(getAvailableNetworks())));
  const { appConnectivity } = session.getState();
  expect(appConnectivity.connectDeviceToNetworkWorkflowState).toBe(
    WorkflowState.FetchingNetworksAvailableToDeviceSuccess,
  );
  expect(appConnectivity.availableNetworks?.map(network => [network.ssid, network.isSecure()])).toEqual([
    [ssid, true],
    ['Café Touchline 5', true],
    ['Larkmoor Guests', false],
  ]);

  // Null stands for a failed fetch. Only the workflow state may change; the list from before has
  // to stay.
  session.dispatch(setAvailableNetworks(null));
  expect(session.getState().appConnectivity).toEqual({
    ...appConnectivity,
    connectDeviceToNetworkWorkflowState: WorkflowState.FetchingNetworksAvailableToDeviceFailed,
  });
});

function startOnCamera() {
  const session = startSession();
  session.dispatch({
    type: HARVO_INSTALLATION_LOADED,
    payload: {
      installationId,
      name: 'Larkmoor Kivo',
      schoolId: '501',
      deviceId: 'kivo-7f3a19c2',
      installationModelSummary: { series: 400 },
    },
  });
  session.joinCamera();
  session.dispatch(setSelectedNetwork(new NetworkDto(ssid, '270 Mbit/s', 82, 'WPA2')));
  // The simulated camera starts on no network and knows none, so a later success must come from
  // the test's own steps.
  Object.assign(camera(), { wifi: null, knownNetworks: [] });
  return session;
}

/** While the camera answers the last request. */
function loseCameraWifi() {
  Object.assign(phone.wifi, { current: 'Home', leavingMs: 0 });
}

/**
 * Gives the simulator's own object, not a copy, so that assigning to it changes what the camera
 * reports.
 */
function camera() {
  const installation = simulator.world.installations.find(other => other.installationId === installationId);
  if (!installation) throw new Error(`There is no ${installationId}.`);
  return installation.camera;
}

/** Measurements with their result, retries with their number. */
function usageEvents() {
  const events: string[] = [];
  for (const record of phone.nativeLogger.records) {
    if (record.kind !== 'usage') continue;
    // Retries are counted from 1, as pass 0 logs none, so the test for a detail below doesn't drop
    // a number.
    const detail = record.attributes.Result ?? record.attributes.retries;
    events.push(detail ? `${record.func}:${detail}` : record.func);
  }
  return events.join(' ');
}
