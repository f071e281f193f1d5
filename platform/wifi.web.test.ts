import { phone } from './phone.web';
import { wifi } from './wifi.web';

beforeEach(() => {
  phone.reset();
  phone.wifi.networks.camera = 'secret';
});

test('the phone joins a camera, and goes home when it forgets it', async () => {
  await expect(wifi.getSSID(2000)).resolves.toBe('Home');

  await wifi.connectSecure('camera', 'secret');
  await expect(wifi.getSSID(2000)).resolves.toBe('camera');

  jest.useFakeTimers();
  await wifi.remove('camera');
  await expect(wifi.getSSID(2000)).rejects.toThrow('Could not get current SSID');
  jest.advanceTimersByTime(3000);
  await expect(wifi.getSSID(2000)).resolves.toBe('Home');
  jest.useRealTimers();
});

test('no app takes the phone off a network that its owner has chosen', async () => {
  phone.wifi.current = 'camera';
  await wifi.remove('camera');
  await expect(wifi.getSSID(2000)).resolves.toBe('camera');
});

test('without a known network in range the phone is on none', async () => {
  await wifi.connectSecure('camera', 'secret');
  delete phone.wifi.networks.Home;

  await wifi.remove('camera');

  await expect(wifi.getSSID(2000)).rejects.toThrow('Could not get current SSID');
});

test.each([
  ['a wrong passphrase', { networks: { camera: 'other' } }, 'Unable to join the network "camera".'],
  ['a camera out of range', { networks: {} }, 'Unable to join the network "camera".'],
  ['a dismissed question', { nextJoins: ['dismissed' as const] }, 'Error applying configuration'],
  ['Wi-Fi that is off', { isOn: false }, 'WiFi is not enabled on this device'],
])('%s leaves the phone where it was', async (_cause, change, message) => {
  Object.assign(phone.wifi, change);

  await expect(wifi.connectSecure('camera', 'secret')).rejects.toThrow(message);

  expect(phone.wifi.current).toBe('Home');
});

test.each([
  ['ios', 'Location permission has been denied. Can not access current Wi-Fi SSID'],
  ['android', 'Location permission has not been granted'],
] as const)('on %s nobody learns the network without the location', async (name, message) => {
  phone.os.name = name;
  phone.location.permission = 'refused';

  await expect(wifi.getSSID(2000)).rejects.toMatchObject({ code: 'getSSID', message });
});
