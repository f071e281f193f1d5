/*
 * Checks the selectors for update readiness, battery charge, latest status and card display
 * against states built by the real root reducer. A case describes its camera as a small situation,
 * mostly ages in seconds; stateWith turns that into actions and reduces them, and a selector is
 * then asked about the installation 'north'. What a case leaves out falls back to a camera that is
 * fit to update except for its heartbeat, so the field it does name decides the result. The clock
 * is frozen, which makes the ages exact.
 */
import type { AppAction } from '@/app/state/actions';
import {
  CONNECTED_TO_DEVICE,
  HARVO_INSTALLATION_LOADED,
  HARVO_PUBLISH_EVENTS_LOADED,
  HEARTBEAT_SET_LATEST,
  INSTALLATION_SET_STATUS_HISTORY,
} from '@/app/state/actionTypes';
import { type BatteryStatus, PowerSource } from '@/app/state/records/BatteryStatus';
import { ConnectionFlow } from '@/app/state/records/ConnectionFlow';
import {
  type DetailedStatus,
  type DeviceStatus,
  NetworkInterfaceType,
} from '@/app/state/records/DeviceStatus';
import {
  DeviceCondition,
  type InstallationRecord,
  SetupStatus,
} from '@/app/state/records/InstallationRecord';
import { KivoInstallationCardDisplayState } from '@/app/state/records/KivoInstallationCardDisplayState';
import { PublishEventType } from '@/app/state/records/PublishEvent';
import { rootReducer } from '@/app/state/rootReducer';
import { MD2_INSTALLATION_MODEL_ID } from '@/app/state/tables/constants';
import { getKivoDisplayState } from './heartbeat';
import { getLatestStatus } from './installationStatus';
import {
  getInstallationBatteryStateOfChargeAsPercent,
  getIsInstallationAbleToUpdate,
} from './updateReadiness';

// With the clock standing still, the ages written into the state are still the same when the
// selector reads the time, so cases one second apart can't flicker.
beforeEach(() => jest.useFakeTimers({ now: new Date('2024-05-04T12:00:00Z') }));
afterEach(() => jest.useRealTimers());

/**
 * A negative number gives a time to come: secondsAgo(-900) is 12:15:00, a quarter of an hour after
 * the frozen noon.
 */
const secondsAgo = (seconds: number) => new Date(Date.now() - seconds * 1000).toISOString();

const { Initialized, Installed, CamerasConfigured } = SetupStatus;

/**
 * Enough for an update over the cloud. The failing network cases spread this and change a single
 * field.
 */
const canUpdate: DetailedStatus = {
  canAccessS3Updates: true,
  canPingDebianRepos: true,
  canPingOstrel: true,
  canPingS3: true,
  defaultNetworkInterface: NetworkInterfaceType.Ethernet,
};
/**
 * Needed where a camera is judged by its health instead of its heartbeat; the cases that use it
 * give no heartbeat.
 */
const healthy: DetailedStatus = {
  ...canUpdate,
  canAccessS3Uploads: true,
  canAuthenticateWithOstrel: true,
  canPerformUpload: true,
  canPingIoT: true,
  isIoTConnected: true,
};

type Situation = {
  status?: DetailedStatus;
  statusAge?: number;
  /**
   * Left out, the battery is charged and plugged in; null stands for a camera that reports no
   * battery.
   */
  battery?: BatteryStatus | null;
  /**
   * Left out, no heartbeat is put into the state at all.
   */
  heartbeatAge?: number;
  installation?: Partial<InstallationRecord>;
  /** A recording, by how many seconds ago it began and ended. */
  recorded?: [startAge: number, stopAge: number];
  /**
   * Reduced last, after the heartbeat and the recording.
   */
  actions?: AppAction[];
};

/** A portable camera that is set up, plugged in, charged and on a cable. */
function stateWith({
  status = canUpdate,
  statusAge = 60,
  battery,
  heartbeatAge,
  installation,
  recorded,
  actions,
}: Situation) {
  const charged = { stateOfCharge: 0.8, powerSource: PowerSource.UsbC };
  // The given status replaces the default one whole. Its battery is set after the spread, and the
  // test is for undefined, so that an explicit null gets through.
  const latestStatus: DeviceStatus = {
    installationId: 'north',
    createdAt: secondsAgo(statusAge),
    connectionFlow: ConnectionFlow.Cloud,
    detailedStatus: { ...status, battery: battery === undefined ? charged : battery },
  };
  // The case's own installation fields are spread last and win over the defaults. Refurbished
  // keeps the default camera out of the stricter charge limit for new ones.
  const loaded: AppAction = {
    type: HARVO_INSTALLATION_LOADED,
    payload: {
      installationId: 'north',
      name: 'North',
      schoolId: 'central',
      setupStatus: Initialized | Installed | CamerasConfigured,
      installationModelSummary: { series: 400, installationModelId: MD2_INSTALLATION_MODEL_ID },
      deviceCondition: DeviceCondition.Refurbished,
      latestStatus,
      ...installation,
    },
  };
  const heartbeat = {
    lastHeartbeat: secondsAgo(heartbeatAge ?? 0),
    lastChecked: secondsAgo(4),
    isOnline: true,
  };
  const beat: AppAction = { type: HEARTBEAT_SET_LATEST, payload: { installationId: 'north', heartbeat } };
  const news: AppAction[] = heartbeatAge === undefined ? [] : [beat];
  if (recorded) news.push(recordingLoaded(...recorded));
  // The installation is loaded first, onto the reducer's initial state; the news then follows in
  // order.
  return [...news, ...(actions ?? [])].reduce(rootReducer, rootReducer(undefined, loaded));
}

/**
 * A negative stop age means that the recording is still due to run: [900, -900] began 15 minutes
 * ago and ends in 15 minutes.
 */
function recordingLoaded(startAge: number, stopAge: number): AppAction {
  const publishEvent = {
    publishEventId: 'final',
    publishEventType: PublishEventType.Game,
    startTime: secondsAgo(startAge),
    stopTime: secondsAgo(stopAge),
  };
  return {
    type: HARVO_PUBLISH_EVENTS_LOADED,
    payload: { installationId: 'north', publishEvents: [publishEvent] },
  };
}

const battery = (stateOfCharge: number, powerSource = PowerSource.UsbC) => ({ stateOfCharge, powerSource });

// The pairs close in on each limit: a heartbeat passes at 11 seconds and fails at 13, a charge
// passes at 0.15 and fails at 0.149, and a new camera's passes at 0.5 and fails at 0.49. In
// set-up, a heartbeat one second old doesn't make up for a status that isn't healthy.
test.each<[string, Situation, boolean]>([
  ['that beats', { heartbeatAge: 11 }, true],
  ['without a recent heartbeat', { heartbeatAge: 13 }, false],
  [
    'on the cellular network',
    { heartbeatAge: 1, status: { ...canUpdate, defaultNetworkInterface: 3 } },
    false,
  ],
  ['that cannot reach the packages', { heartbeatAge: 1, status: { ...canUpdate, canPingS3: false } }, false],
  ['whose status is old', { heartbeatAge: 1, statusAge: 121 }, false],
  ['off the charger', { heartbeatAge: 1, battery: battery(1, PowerSource.Battery) }, false],
  ['with just enough charge', { heartbeatAge: 1, battery: battery(0.15) }, true],
  ['with too little charge', { heartbeatAge: 1, battery: battery(0.149) }, false],
  [
    'with a small battery half full',
    { heartbeatAge: 1, battery: battery(0.5), installation: { deviceCondition: DeviceCondition.New } },
    true,
  ],
  [
    'with a small battery less than half full',
    { heartbeatAge: 1, battery: battery(0.49), installation: { deviceCondition: DeviceCondition.New } },
    false,
  ],
  ['without a battery', { heartbeatAge: 1, battery: null }, false],
  ['in set-up that is healthy', { status: healthy, installation: { setupStatus: Installed } }, true],
  ['in set-up that is not', { heartbeatAge: 1, installation: { setupStatus: Installed } }, false],
  ['on whose Wi-Fi the phone is', { status: healthy, actions: [{ type: CONNECTED_TO_DEVICE }] }, true],
])('a camera %s can take an update: %#', (_which, situation, isAble) => {
  expect(getIsInstallationAbleToUpdate(stateWith(situation), 'north')).toBe(isAble);
});

// 0.29 * 100 is 28.999999999999996 in floating point, so cutting off the decimals would show 28.
// An empty charge gives null, not 0.
test.each([
  [0.5, 50],
  [0.29, 29],
  [0, null],
])('a charge of %d shows as %s percent', (stateOfCharge, percent) => {
  const state = stateWith({ battery: battery(stateOfCharge) });
  expect(getInstallationBatteryStateOfChargeAsPercent(state, 'north')).toBe(percent);
});

// The record's own status is 60 seconds old by default. At equal age the record wins; the history
// entry has to be newer, as at 59.
test.each([
  [61, 'record'],
  [60, 'record'],
  [59, 'history'],
])('beside a history entry %d seconds old, the latest status is that of the %s', (age, source) => {
  const entry = { installationId: 'north', createdAt: secondsAgo(age) };
  const state = stateWith({
    actions: [{ type: INSTALLATION_SET_STATUS_HISTORY, payload: { north: [entry] } }],
  });
  // Compared by identity: the entry has to come back from the state uncopied to count as history.
  expect(getLatestStatus(state, 'north') === entry ? 'history' : 'record').toBe(source);
});

const { Offline, Online, Recording } = KivoInstallationCardDisplayState;

/**
 * The status is 15 seconds old, so a recording event 2 seconds ago is newer than it and one 20 or
 * 60 seconds ago is older.
 */
const isRecording = { status: { isRecording: true }, statusAge: 15 };
const isIdle = { status: { isRecording: false }, statusAge: 15 };

// A status that says idle is not believed when the recording began just 5 seconds before it (20
// against 15), but is when it began 900 seconds ago. A status without isRecording leaves the
// decision to the recording's times.
test.each<[string, Situation, KivoInstallationCardDisplayState]>([
  ['an old status', { statusAge: 300 }, Offline],
  ['a fresh heartbeat beside it', { statusAge: 300, heartbeatAge: 20 }, Online],
  ['a recording', { status: { isRecording: true }, statusAge: 300, heartbeatAge: 20 }, Recording],
  ['a new status', {}, Online],
  ['a recording stopped since the status', { ...isRecording, recorded: [900, 2] }, Online],
  ['a recording stopped before the status', { ...isRecording, recorded: [900, 60] }, Recording],
  ['a recording begun since the status', { statusAge: 15, recorded: [2, -900] }, Recording],
  ['a recording that the camera may not have heard of yet', { ...isIdle, recorded: [20, -900] }, Recording],
  ['a recording that has ended by itself', { ...isIdle, recorded: [900, -900] }, Online],
  ['a recording that the camera says nothing of', { recorded: [900, -900] }, Recording],
  ['a recording to come', { statusAge: 15, recorded: [-60, -900] }, Online],
])('with %s the card shows %i', (_news, situation, display) => {
  expect(getKivoDisplayState(stateWith(situation), 'north')).toBe(display);
});
