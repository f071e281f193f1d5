/*
 * Checks what the selectors make of a camera's reports: software, storage, readiness for updates,
 * Wi-Fi and network interfaces. The states aren't written by hand: actions run through the real
 * rootReducer, so a change in a reducer can fail these tests too. Tables of cases feed their
 * actions to after(), then ask the selectors. The clock stands still, because some answers depend
 * on the age of a report.
 */
import type { AppAction } from '@/app/state/actions';
import {
  CAMERA_FETCHED_STATUS,
  HARVO_INSTALLATION_LOADED,
  INSTALLATION_BEGIN_CAMERA_SETUP,
  INSTALLATION_IN_STACK,
  LOGOUT,
  SET_SELECTED_NETWORK,
} from '@/app/state/actionTypes';
import type { RootState } from '@/app/state/RootState';
import { PowerSource } from '@/app/state/records/BatteryStatus';
import { type DetailedStatus, NetworkInterfaceType } from '@/app/state/records/DeviceStatus';
import { DeviceCondition } from '@/app/state/records/InstallationRecord';
import { NetworkDto } from '@/app/state/records/NetworkDto';
import { rootReducer } from '@/app/state/rootReducer';
import { MD2_INSTALLATION_MODEL_ID } from '@/app/state/tables/constants';
import {
  deviceHasWifiInterface,
  getActiveEthernetMACAddress,
  getActiveWirelessMACAddress,
  getToWhitelistEthernetMACAddress,
  getToWhitelistWirelessMACAddress,
  isCellularNetworkInterfaceConnected,
} from './cameraNetworkInterfaces';
import {
  getCamOSVersionSupportsKivoCloudCalibrationFlow,
  getCamOSVersionSupportsPitchSizeSelection,
} from './cameraSoftware';
import { getStorageString } from './cameraStorage';
import { getIsCameraAbleToUpdate } from './cameraUpdateReadiness';
import { getIsWifiConnected, getWifiSsid, tryGetTargetWifiConnection } from './cameraWirelessConnections';

/**
 * One fixed moment serves both as the faked clock and as the base for createdAt, so a report's age
 * is exact to the millisecond.
 */
const now = Date.parse('2026-05-04T12:00:00Z');
beforeEach(() => jest.useFakeTimers({ now }));
afterEach(() => jest.useRealTimers());

/**
 * The inner rootReducer call starts from undefined, so no state leaks from one case to the next.
 * The actions then apply from left to right.
 */
const after = (...actions: AppAction[]) =>
  actions.reduce<RootState>(rootReducer, rootReducer(undefined, { type: LOGOUT }));

/**
 * With the default age of 0 the report was made at the frozen moment. The id is the same as in
 * camera() and open, so that report and installation belong together.
 */
const reports = (detailedStatus: DetailedStatus, ageInSeconds = 0): AppAction => {
  const createdAt = new Date(now - ageInSeconds * 1000).toISOString();
  const status = { installationId: 'north', createdAt, detailedStatus };
  return { type: CAMERA_FETCHED_STATUS, payload: { installationId: 'north', status } };
};

// The columns after the version are the two expected answers. 11.5.0 is too old for pitch sizes,
// yet the lower 11.4.0-dev-main-17 has them, since development versions are judged by a rule of
// their own.
test.each<[string | undefined, boolean, boolean]>([
  [undefined, true, true],
  ['12.12.0-ostrel2', true, true],
  ['12.12.0', true, false],
  ['12.11.3-dev-main-17', true, true],
  ['12.11.9-ostrel2', true, false],
  ['11.5.0', false, false],
  ['11.4.0-dev-main-17', true, false],
  ['unreadable', false, false],
])('software %s offers pitch sizes: %s, and calibrates in the cloud: %s', (version, pitchSizes, cloud) => {
  const state = after(reports({ version }));
  expect(getCamOSVersionSupportsPitchSizeSelection(state)).toBe(pitchSizes);
  expect(getCamOSVersionSupportsKivoCloudCalibrationFlow(state)).toBe(cloud);
});

test('a camera that has told nothing yet can do nothing', () => {
  expect(getCamOSVersionSupportsPitchSizeSelection(after())).toBe(false);
});

test.each([
  [3.04, 58.6, '3.0 of 59 GB (5%) Used'],
  [12.345, 31.9, '12.3 of 32 GB (38%) Used'],
  [9.2, 16, '9.2 of 16 GB (58%) Used'],
  [0, 32, '0.0 of 32 GB (0%) Used'],
  [0, 0.4, null],
  [-0.1, 32, null],
  [undefined, 32, null],
])('%s GB used of %s GB shows as %s', (diskUsedGb, diskCapacityGb, text) => {
  expect(getStorageString(after(reports({ diskUsedGb, diskCapacityGb })))).toBe(text);
});

const { New, Refurbished } = DeviceCondition;
const { UsbC, Battery } = PowerSource;

/** Its battery has a limited capacity while it is new. */
const camera = (deviceCondition: DeviceCondition): AppAction => ({
  type: HARVO_INSTALLATION_LOADED,
  payload: {
    installationId: 'north',
    name: 'North',
    schoolId: 'central',
    deviceCondition,
    installationModelSummary: { series: 400, installationModelId: MD2_INSTALLATION_MODEL_ID },
  },
});
const open: AppAction = { type: INSTALLATION_IN_STACK, payload: 'north' };
const setUp: AppAction = { type: INSTALLATION_BEGIN_CAMERA_SETUP, payload: 'north' };

/**
 * Meets every condition for an update, with the lowest charge that still passes. The cases below
 * spoil one thing at a time, so a failure points to a single condition.
 */
const ready: DetailedStatus = {
  canAccessS3Updates: true,
  canPingDebianRepos: true,
  canPingOstrel: true,
  canPingS3: true,
  defaultNetworkInterface: NetworkInterfaceType.Wireless,
  battery: { stateOfCharge: 0.15, powerSource: UsbC },
};
/**
 * The spread is shallow: battery is replaced as a whole, so both of its fields must be given
 * again.
 */
const charged = (stateOfCharge: number, powerSource = UsbC) => ({
  ...ready,
  battery: { stateOfCharge, powerSource },
});

// The charge limit depends on the camera. Usually 0.15 is enough, but a new one of this model that
// is open needs 0.5. The same new camera in set-up passes with 0.15, because it isn't the open
// one. The ages of 119 and 121 seconds lie on either side of the limit for a recent report.
test.each<[string, AppAction[], boolean]>([
  ['with just enough charge', [reports(ready)], true],
  ['with too little charge', [reports(charged(0.149))], false],
  ['without a battery report', [reports({ ...ready, battery: null })], false],
  ['that isn’t plugged in', [reports(charged(0.9, Battery))], false],
  ['with a small battery, half full', [camera(New), open, reports(charged(0.5))], true],
  ['with a small battery, less than half full', [camera(New), open, reports(charged(0.49))], false],
  ['with a large battery', [camera(Refurbished), open, reports(ready)], true],
  ['that is still being set up', [camera(New), setUp, reports(ready)], true],
  ['heard of 119 seconds ago', [reports(ready, 119)], true],
  ['heard of 121 seconds ago', [reports(ready, 121)], false],
  ['on the cellular network', [reports({ ...ready, defaultNetworkInterface: 3 })], false],
  ['that can’t reach the updates', [reports({ ...ready, canPingS3: false })], false],
  ['that has told nothing yet', [], false],
])('whether a camera %s can take an update', (_which, actions, isAble) => {
  expect(getIsCameraAbleToUpdate(after(...actions))).toBe(isAble);
});

/**
 * Only the state "activated" marks a connection as the one in use; office is merely saved.
 */
const gym = { ssid: 'Gym', state: 'activated' };
const office = { ssid: 'Office' };

// A reported wifiSsid goes before the saved connections: the first camera gives Hall although Gym
// is activated. The second reports no wifiSsid, so Gym is found by its state, though it comes
// after Office.
test.each<[string, DetailedStatus, string | null, boolean]>([
  ['names its network', { wifiSsid: 'Hall', wirelessConnections: [gym] }, 'Hall', true],
  ['uses a saved network', { wirelessConnections: [office, gym] }, 'Gym', true],
  ['only has one saved', { wifiSsid: '', wirelessConnections: [office] }, '', false],
  ['has none', {}, null, false],
])('a camera that %s', (_camera, status, ssid, isConnected) => {
  const state = after(reports(status));
  expect(getWifiSsid(state)).toBe(ssid);
  expect(getIsWifiConnected(state)).toBe(isConnected);
});

test('the camera needs no password for a network that it has saved', () => {
  const choose = (ssid: string): AppAction => ({ type: SET_SELECTED_NETWORK, payload: new NetworkDto(ssid) });
  const state = after(reports({ wirelessConnections: [gym, office] }));
  expect(tryGetTargetWifiConnection(state)).toBeNull();
  // Both choices start from the same state, since the reducer returns its result instead of
  // keeping it, so Office has no influence on the Cafeteria case.
  expect(tryGetTargetWifiConnection(rootReducer(state, choose('Office')))).toEqual(office);
  expect(tryGetTargetWifiConnection(rootReducer(state, choose('Cafeteria')))).toBeNull();
});

/**
 * Each tuple is name, IP address and MAC address, in that order; those left out become undefined.
 */
const withInterfaces = (...interfaces: [name: string, ipAddress?: string, macAddress?: string][]) =>
  reports({
    networkInterfacesInformation: interfaces.map(([networkInterfaceName, ipAddress, macAddress]) => ({
      networkInterfaceName,
      ipAddress,
      macAddress,
    })),
  });

// Different names are counted, not entries: wlan0 and mlan0 make two, while wlan0 listed twice
// makes one. eth0 counts in neither case.
test.each<[string[], boolean]>([
  [['wlan0', 'mlan0', 'eth0'], true],
  [['wlan0', 'wlan0', 'eth0'], false],
])('with the interfaces %j the camera can join a Wi-Fi network: %s', (names, can) => {
  expect(deviceHasWifiInterface(after(withInterfaces(...names.map((name): [string] => [name]))))).toBe(can);
});

// The name must match exactly, so wwan1 doesn't count as cellular even with an address.
test.each<[string, AppAction, boolean]>([
  ['an address', withInterfaces(['wwan0', '10.0.0.1']), true],
  ['no address', withInterfaces(['wwan0', '']), false],
  ['another name', withInterfaces(['wwan1', '10.0.0.1']), false],
])('a cellular interface with %s', (_which, status, isConnected) => {
  expect(isCellularNetworkInterfaceConnected(after(status))).toBe(isConnected);
});

test.each<[string | undefined, string | null, string | null]>([
  ['10.0.0.2', 'eth-second', null],
  ['10.0.0.3', null, 'wifi-second'],
  [undefined, null, null],
])('at the address %s the MAC addresses in use are %s and %s', (privateIpAddress, ethernet, wireless) => {
  // privateIpAddress is read from the installation's own latest status, but the interfaces from
  // the camera status. The state therefore needs the loaded record, the opening and the report.
  const latestStatus = { installationId: 'north', createdAt: '', detailedStatus: { privateIpAddress } };
  const state = after(
    {
      type: HARVO_INSTALLATION_LOADED,
      payload: { installationId: 'north', name: 'North', schoolId: 'central', latestStatus },
    },
    open,
    withInterfaces(
      ['eth0', undefined, 'eth-first'],
      ['eth1', '10.0.0.2', 'eth-second'],
      ['wlan0', undefined, ''],
      ['wlan1', undefined, 'wifi-first'],
      ['mlan0', '10.0.0.3', 'wifi-second'],
    ),
  );
  expect(getActiveEthernetMACAddress(state)).toBe(ethernet);
  expect(getActiveWirelessMACAddress(state)).toBe(wireless);
  // These two don't depend on the address in use, so they are the same in all cases: the first
  // interface of the kind that has a MAC address. For Wi-Fi that is wlan1, as wlan0 is passed
  // over.
  expect(getToWhitelistEthernetMACAddress(state)).toBe('eth-first');
  expect(getToWhitelistWirelessMACAddress(state)).toBe('wifi-first');
});
