/*
 * Checks which flow is chosen for each kind of news about a camera. The clock stands still during
 * a test, so ages in seconds are exact and rows can sit close to either side of a limit. An update
 * still counts at 599 seconds but not at 601, a status at 180 but not at 181, and a look at the
 * heartbeat at 3 but not at 6.
 */
import { CameraOsUpdateStatus } from '@/app/state/records/CameraOsUpdate';
import { ConnectionFlow } from '@/app/state/records/ConnectionFlow';
import type { Heartbeat } from '@/app/state/records/Heartbeat';
import type { InstallationRecord } from '@/app/state/records/InstallationRecord';
import { determineConnectionFlow } from './determineConnectionFlow';

const { Cloud, Local } = ConnectionFlow;

beforeEach(() => jest.useFakeTimers({ now: new Date('2024-05-04T12:00:00Z') }));
afterEach(() => jest.useRealTimers());

const secondsAgo = (seconds: number) => new Date(Date.now() - seconds * 1000).toISOString();

/**
 * `age` is in seconds before the frozen time, and `from` is the flow by which the status came.
 */
type Status = { age: number; from?: ConnectionFlow; canPingOstrel?: boolean; update?: CameraOsUpdateStatus };

/**
 * Without a status, `latestStatus` stays undefined, like that of a camera that has sent no news.
 */
function camera(series: number, status?: Status): InstallationRecord {
  const latestStatus = status && {
    installationId: 'north',
    createdAt: secondsAgo(status.age),
    connectionFlow: status.from,
    detailedStatus: {
      canPingOstrel: status.canPingOstrel,
      lastCameraOsUpdate: { status: status.update },
    },
  };
  const installationModelSummary = { series };
  return {
    installationId: 'north',
    name: 'North',
    schoolId: 'central',
    installationModelSummary,
    latestStatus,
  };
}

/**
 * The series alone makes the difference here: 100 stands for a fixed camera and 400 for a portable
 * one.
 */
const fixed = () => camera(100);
const portable = (status?: Status) => camera(400, status);
/**
 * The last heartbeat is 60 seconds old in each case; what varies is how long ago the app looked
 * and what it found.
 */
const heartbeat = (checked: number, isOnline: boolean): Heartbeat => ({
  lastHeartbeat: secondsAgo(60),
  lastChecked: secondsAgo(checked),
  isOnline,
});

// The arguments come from functions because the table is built before `beforeEach` sets the clock;
// dates made at that moment would follow the real time. In the row with an older look, the offline
// result of 6 seconds ago is ignored and the cloud status of 60 seconds ago decides, so the flow
// is Cloud.
test.each<[string, ConnectionFlow, () => Parameters<typeof determineConnectionFlow>]>([
  ['no installation', Local, () => [null, false, heartbeat(1, true)]],
  ['a fixed camera without any news', Cloud, () => [fixed()]],
  ['a fixed camera whose Wi-Fi the phone is on', Local, () => [fixed(), true]],
  ['a fresh look that found it online', Cloud, () => [portable(), false, heartbeat(3, true)]],
  [
    'a fresh look that found it offline',
    Local,
    () => [portable({ age: 60, from: Cloud }), false, heartbeat(3, false)],
  ],
  [
    'a fresh look that found it offline for an update',
    Cloud,
    () => [portable({ age: 599, update: CameraOsUpdateStatus.Started }), false, heartbeat(3, false)],
  ],
  [
    'an update that never ended',
    Local,
    () => [portable({ age: 601, update: CameraOsUpdateStatus.Started }), false, heartbeat(3, false)],
  ],
  ['an older look', Cloud, () => [portable({ age: 60, from: Cloud }), false, heartbeat(6, false)]],
  [
    'a look that found no heartbeat',
    Local,
    () => [portable(), false, { lastChecked: secondsAgo(1), isOnline: true }],
  ],
  ['a status at the end of its grace period', Cloud, () => [portable({ age: 180, from: Cloud })]],
  ['a status past it', Local, () => [portable({ age: 181, from: Cloud })]],
  [
    'its own status, with the cloud in reach',
    Cloud,
    () => [portable({ age: 1, from: Local, canPingOstrel: true })],
  ],
  ['its own status, with the cloud out of reach', Local, () => [portable({ age: 1, from: Local })]],
])('with %s the flow is %i', (_news, flow, call) => {
  expect(determineConnectionFlow(...call())).toBe(flow);
});
