/*
 * Runs the networking service against simulated servers, with the phone joined to a camera. The
 * first test follows one network from a wrong password to being forgotten; the second checks what
 * each kind of failure becomes. Both look at the simulator's world or at the returned status, so
 * they cover the service, its local strategy and the building of addresses together.
 */
import { installationId, startSession } from '@/app/start/session.fixture';
import { phone } from '@/platform/phone.web';
import type { Failure } from '@/simulator/failures';
import { simulateServers } from '@/simulator/simulateServers';
import { DeviceNetworkingService } from './DeviceNetworkingService';
import {
  CheckConnectionErrorResponseStatus as CheckStatus,
  ConnectDeviceToNetworkResponseStatus as JoinStatus,
} from './DeviceNetworkingStrategy';

const simulator = simulateServers();
const service = new DeviceNetworkingService();

afterEach(() => jest.useRealTimers());

function startOnCamera() {
  const store = startSession();
  store.joinCamera();
  return store.getState();
}

/**
 * A function, because the value changes during the test and must be read from the simulated world
 * each time.
 */
const cameraWifi = () =>
  simulator.world.installations.find(other => other.installationId === installationId)?.camera.wifi;

test('a camera joins, checks and forgets a network, whatever its name and password', async () => {
  const state = startOnCamera();
  // The quotes, slashes, spaces and percent sign would break the path of a check or a disconnect
  // if they were not escaped.
  const ssid = "Coach's Wi-Fi (5/6) *new!* 100%";
  const passphrase = 'Größe & Länge';
  simulator.world.wifiNetworks.push({ ssid, passphrase, rate: '54 Mbit/s', signal: 60, security: 'WPA2' });

  expect(await service.connectDeviceToNetwork(state, installationId, ssid, 'guess')).toBe(
    JoinStatus.InvalidPassword,
  );
  expect(await service.checkConnectionStatus(state, ssid)).toBe(CheckStatus.InvalidPassword);
  expect(await service.connectDeviceToNetwork(state, installationId, ssid, passphrase)).toBe(
    JoinStatus.Success,
  );
  expect(cameraWifi()).toBe(ssid);
  expect(await service.checkConnectionStatus(state, ssid)).toBe(CheckStatus.Unknown);
  expect(await service.disconnectDeviceFromNetwork(state, ssid)).toBe(true);
  expect(cameraWifi()).toBeNull();

  // An empty password counts as none, so this join goes out without encryption.
  expect(await service.connectDeviceToNetwork(state, installationId, 'Larkmoor Guests', '')).toBe(
    JoinStatus.Success,
  );
  // The join has been logged by now, and the password must not have reached the phone's native
  // log.
  expect(JSON.stringify(phone.nativeLogger.records)).not.toContain(passphrase);
});

// A 500 still brings a body that can be parsed, so the check finds no password error and gives
// Unknown. A body that is not JSON makes the parser throw, which a join reads as a lost connection
// and a check as a failure.
test.each<[Failure, JoinStatus, CheckStatus]>([
  [500, JoinStatus.Failed, CheckStatus.Unknown],
  ['silent', JoinStatus.TimedOut, CheckStatus.Failed],
  ['offline', JoinStatus.Failed, CheckStatus.Failed],
  ['notJson', JoinStatus.TimedOut, CheckStatus.Failed],
])('when the camera answers like this: %j, a join ends with %i and a check with %i', async (...row) => {
  const [failure, joined, checked] = row;
  jest.useFakeTimers();
  const state = startOnCamera();
  simulator.fail(failure);
  const join = service.connectDeviceToNetwork(state, installationId, 'Larkmoor Staff', 'chalk-and-cheese');
  const check = service.checkConnectionStatus(state, 'Larkmoor Staff');
  // Both calls are already waiting, so one advance ends them together. It must cover the 30
  // seconds that a join waits.
  if (failure === 'silent') await jest.advanceTimersByTimeAsync(30_000);
  expect([await join, await check]).toEqual([joined, checked]);
});
