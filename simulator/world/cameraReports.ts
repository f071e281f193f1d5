import type { DetailedStatus, DeviceStatus } from '@/app/state/records/DeviceStatus';
import type { Heartbeat } from '@/app/state/records/Heartbeat';
import type { Sent } from '@/simulator/sent';
import { calibrationAt } from './calibration';
import type { Camera, Installation } from './model';
import { world } from './world';

/** How often a camera reports its status to the cloud, and how often it sends a sign of life. */
const REPORT_INTERVAL_MS = 15_000;
const HEARTBEAT_INTERVAL_MS = 2_000;
/** How often a camera looks at itself without being asked. */
const SELF_CHECK_INTERVAL_MS = 5_000;

/** An update waits until the first of these times after it was asked for, and is done at the second. */
const UPDATE_STARTS_AFTER_MS = 20_000;
const UPDATE_TAKES_MS = 60_000;

const FULL_BATTERY_LASTS_SECONDS = 6 * 60 * 60;

const networkInterface = { none: 0, ethernet: 1, wireless: 2, sim: 3 };
const powerSource = { usbC: 1, battery: 2 };
const calibrationStatus = { RUNNING: 1, NOT_STARTED: 2, STARTED: 3, FINISHED: 4, FAILED: 5 };
const basicStatus = { green: 1, yellow: 2, red: 3 };

type UpdateState = { version: string; target: string; status: 'Queued' | 'Started' | 'Completed' };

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
    isOnline: camera.offlineSince === null,
  };
}

export function startUpdate(camera: Camera, version: string) {
  const askedAt = Date.now();
  camera.software = updateAt(camera, askedAt).version;
  camera.update = { version, askedAt };
}

function latestBefore({ offlineSince }: Camera, intervalMs: number) {
  const last = offlineSince ?? Date.now();
  return last - (last % intervalMs);
}

function wasOnline({ offlineSince }: Camera, at: number) {
  return offlineSince === null || at <= offlineSince;
}

function severity({ statusCodes }: Camera) {
  if (statusCodes.some(({ type }) => type === 2)) return basicStatus.red;
  return statusCodes.length > 0 ? basicStatus.yellow : basicStatus.green;
}

function updateAt({ software, update }: Camera, at: number): UpdateState {
  if (!update || at < update.askedAt) return { version: software, target: software, status: 'Completed' };
  const elapsedMs = at - update.askedAt;
  if (elapsedMs >= UPDATE_TAKES_MS) {
    return { version: update.version, target: update.version, status: 'Completed' };
  }
  const status = elapsedMs < UPDATE_STARTS_AFTER_MS ? 'Queued' : 'Started';
  return { version: software, target: update.version, status };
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
