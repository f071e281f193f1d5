import type { DetailedStatus, DeviceStatus } from '@/app/state/records/DeviceStatus';
import type { Heartbeat } from '@/app/state/records/Heartbeat';
import type { Sent } from '@/simulator/sent';
import { calibrationAt } from './calibration';
import type { Camera, Installation, UpdateStage } from './model';
import { world } from './world';

/** How often a camera reports its status to the cloud, and how often it sends a sign of life. */
const REPORT_INTERVAL_MS = 15_000;
const HEARTBEAT_INTERVAL_MS = 2_000;
/** How often a camera looks at itself without being asked. */
const SELF_CHECK_INTERVAL_MS = 5_000;

/** How an update goes by itself, in milliseconds after it was asked for. */
const updatePlan: [UpdateStage, number][] = [
  ['Queued', 0],
  ['Started', 20_000],
  ['Restarting', 40_000],
  ['Completed', 60_000],
];

const FULL_BATTERY_LASTS_SECONDS = 6 * 60 * 60;

const networkInterface = { none: 0, ethernet: 1, wireless: 2, sim: 3 };
const powerSource = { usbC: 1, battery: 2 };
const calibrationStatus = { RUNNING: 1, NOT_STARTED: 2, STARTED: 3, FINISHED: 4, FAILED: 5 };
const basicStatus = { green: 1, yellow: 2, red: 3 };

type UpdateState = { version: string; target: string; status: Exclude<UpdateStage, 'Restarting'> };

/** What a camera says about itself at a point in time. */
export function detailedStatus(installation: Installation, at = Date.now()): Sent<DetailedStatus> {
  const { camera } = installation;
  const isOnline = wasOnline(camera, at);
  const update = updateAt(camera, at);
  return {
    version: update.version,
    lastCameraOsUpdate: {
      status: update.status,
      packages: [{ name: 'ostrel-camera-os', version: update.target }],
    },
    isRecording: world.recordings.some(
      ({ installationId, startsAt, stopsAt }) =>
        installationId === installation.installationId && startsAt < at && at < stopsAt,
    ),
    diskCapacityGb: 476.9,
    diskUsedGb: 83.4,
    canAccessS3Updates: isOnline,
    canAccessS3Uploads: isOnline,
    canAuthenticateWithOstrel: isOnline,
    canPerformUpload: isOnline,
    canPingDebianRepos: isOnline,
    canPingOstrel: isOnline,
    canPingIoT: isOnline,
    canPingS3: isOnline,
    isIoTConnected: isOnline,
    battery: camera.battery && {
      stateOfCharge: camera.battery.stateOfCharge,
      powerSource: camera.battery.isPluggedIn ? powerSource.usbC : powerSource.battery,
      timeToEmptyDuringRecording: Math.round(camera.battery.stateOfCharge * FULL_BATTERY_LASTS_SECONDS),
    },
    portableCalibrationStatus: calibrationStatus[calibrationAt(camera, at)],
    ...network(installation, isOnline),
  };
}

/** What a camera answers while nobody asks it to look anew. */
export function lastReport(installation: Installation) {
  const now = Date.now();
  return detailedStatus(installation, now - (now % SELF_CHECK_INTERVAL_MS));
}

/** The reports that the cloud has of a camera, the newest first. */
export function statusHistory(installation: Installation, count: number, skip: number): Sent<DeviceStatus>[] {
  const { installationId, camera } = installation;
  const latest = latestBefore(camera, REPORT_INTERVAL_MS);
  if (latest === 0) return [];
  return Array.from({ length: count }, (_, index) => {
    const at = latest - (skip + index) * REPORT_INTERVAL_MS;
    return {
      installationStatusHistoryId: `${installationId}-${at}`,
      installationId,
      createdAt: new Date(at).toISOString(),
      basicStatus: severity(camera),
      detailedStatus: detailedStatus(installation, at),
      statusCodes: Object.fromEntries(camera.statusCodes.map(code => [code.statusCode, code])),
    };
  });
}

export function heartbeat({ camera }: Installation): Omit<Heartbeat, 'lastChecked'> {
  return {
    lastHeartbeat: new Date(latestBefore(camera, HEARTBEAT_INTERVAL_MS)).toISOString(),
    isOnline: offlineSince(camera) === null,
  };
}

export function startUpdate(camera: Camera, version: string) {
  const now = Date.now();
  camera.software = updateAt(camera, now).version;
  camera.update = { version, stages: updatePlan.map(([stage, afterMs]) => ({ stage, at: now + afterMs })) };
  return camera.update;
}

/** From now on the update is at this stage, until the next call. It begins if nobody has asked for one. */
export function moveUpdateTo(camera: Camera, stage: UpdateStage) {
  const update = camera.update ?? startUpdate(camera, world.newestCameraSoftware);
  const now = Date.now();
  update.stages = [...update.stages.filter(({ at }) => at < now), { stage, at: now }];
}

function latestBefore(camera: Camera, intervalMs: number) {
  const last = offlineSince(camera) ?? Date.now();
  return last - (last % intervalMs);
}

function wasOnline(camera: Camera, at: number) {
  const since = offlineSince(camera);
  return since === null || at <= since;
}

function offlineSince(camera: Camera) {
  const reached = stageAt(camera, Date.now());
  return camera.offlineSince ?? (reached?.stage === 'Restarting' ? reached.at : null);
}

function severity({ statusCodes }: Camera) {
  if (statusCodes.some(({ type }) => type === 2)) return basicStatus.red;
  return statusCodes.length > 0 ? basicStatus.yellow : basicStatus.green;
}

function updateAt(camera: Camera, at: number): UpdateState {
  const { software, update } = camera;
  const stage = stageAt(camera, at)?.stage;
  if (!update || !stage) return { version: software, target: software, status: 'Completed' };
  return {
    version: stage === 'Completed' ? update.version : software,
    target: update.version,
    status: stage === 'Restarting' ? 'Started' : stage,
  };
}

function stageAt({ update }: Camera, time: number) {
  return update?.stages.findLast(({ at }) => at <= time);
}

function network(installation: Installation, isOnline: boolean) {
  const { isEthernetConnected, wifi, knownNetworks, battery } = installation.camera;
  const number = world.installations.indexOf(installation) + 1;
  const address = `10.20.0.${number}`;
  const isOnSim = isOnline && !isEthernetConnected && !wifi;

  function interfaceInUse() {
    if (isEthernetConnected) return networkInterface.ethernet;
    if (wifi) return networkInterface.wireless;
    return isOnSim ? networkInterface.sim : networkInterface.none;
  }
  const describe = (networkInterfaceName: string, index: number, isInUse: boolean) => ({
    networkInterfaceName,
    ipAddress: isInUse ? address : '',
    macAddress: `02:00:00:00:0${number}:0${index}`,
  });
  return {
    isEthernetConnected,
    wifiSsid: wifi ?? '',
    wirelessConnections: knownNetworks.map(ssid => ({ ssid, state: ssid === wifi ? 'activated' : '' })),
    ipAddress: isOnline ? `203.0.113.${number}` : '',
    privateIpAddress: isEthernetConnected || wifi || isOnSim ? address : '',
    defaultNetworkInterface: interfaceInUse(),
    networkInterfacesInformation: [
      describe('eth0', 1, isEthernetConnected),
      ...(battery
        ? [
            describe('wlan0', 2, !isEthernetConnected && wifi !== null),
            // The second one carries the camera's own Wi-Fi.
            describe('mlan0', 3, false),
            describe('wwan0', 4, isOnSim),
          ]
        : []),
    ],
  };
}
