import WifiManager from 'react-native-wifi-reborn';
import { location } from './location';
import { os } from './os';
import { wifi } from './wifi';

jest.mock('react-native-wifi-reborn', () => ({
  __esModule: true,
  default: {
    getCurrentWifiSSID: jest.fn(),
    connectToProtectedWifiSSID: jest.fn(),
    suggestWifiNetwork: jest.fn(),
  },
}));
jest.mock('./location', () => ({ location: { requestPermission: jest.fn(async () => true) } }));

const read = jest.mocked(WifiManager.getCurrentWifiSSID);
const join = jest.mocked(WifiManager.connectToProtectedWifiSSID);

afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test.each([
  ['android', 'locationPermissionMissing', 'Location permission has not been granted'],
  ['android', 'locationServicesOff', 'Location permission has not been granted'],
  ['android', 'couldNotDetectSSID', 'Could not get current SSID'],
  ['ios', 'couldNotDetectSSID', 'Could not get current SSID'],
] as const)('on %s the read failure %s becomes "%s"', async (name, libraryCode, message) => {
  jest.replaceProperty(os, 'name', name);
  read.mockRejectedValueOnce(libraryError(libraryCode));

  await expect(wifi.getSSID(2000)).rejects.toMatchObject({ code: 'getSSID', message });
});

test.each([
  ['ios', 'userDenied', 'Error applying configuration'],
  ['android', 'didNotFindNetwork', 'Network onUnavailable'],
  ['android', 'couldNotEnableWifi', 'WiFi is not enabled on this device'],
  ['android', 'timeoutOccurred', 'as the library says it'],
] as const)('on %s the join failure %s becomes "%s"', async (name, libraryCode, message) => {
  jest.replaceProperty(os, 'name', name);
  join.mockRejectedValueOnce(libraryError(libraryCode));

  await expect(wifi.connectSecure('camera', 'secret')).rejects.toMatchObject({
    code: 'connectToWifi',
    message,
  });
});

test('on iOS a refused location is known before the network is read', async () => {
  jest.mocked(location.requestPermission).mockResolvedValueOnce(false);
  read.mockClear();

  await expect(wifi.getSSID(2000)).rejects.toMatchObject({
    code: 'getSSID',
    message: 'Location permission has been denied. Can not access current Wi-Fi SSID',
  });
  expect(read).not.toHaveBeenCalled();
});

test('an Android phone that does not answer in time is on no network', async () => {
  jest.useFakeTimers();
  jest.replaceProperty(os, 'name', 'android');
  read.mockReturnValueOnce(new Promise(() => {}));

  const failure = expect(wifi.getSSID(2000)).rejects.toMatchObject({ message: 'Could not get current SSID' });
  jest.advanceTimersByTime(2000);

  await failure;
});

test.each([
  ['App is not allowed to add network suggestions.', [3]],
  ['Internal error occurred while adding network suggestions.', []],
])('a suggestion refused with "%s" reports %j', async (message, reports) => {
  jest.mocked(WifiManager.suggestWifiNetwork).mockRejectedValueOnce(new Error(message));
  const heard: number[] = [];
  const unsubscribe = wifi.subscribeToSuggestionApproval(status => heard.push(status));

  await expect(wifi.suggestConnection('camera', 'secret')).rejects.toThrow(message);
  unsubscribe();

  expect(heard).toEqual(reports);
});

function libraryError(code: string) {
  return Object.assign(new Error('as the library says it'), { code });
}
