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
    isRemoveWifiNetwork: jest.fn(),
    forceWifiUsageWithOptions: jest.fn(),
  },
}));
const mockSaved = new Map<string, string>();
jest.mock('./savedState', () => ({
  savedState: {
    read: async (name: string) => mockSaved.get(name) ?? null,
    write: async (name: string, text: string) => void mockSaved.set(name, text),
    remove: async (name: string) => void mockSaved.delete(name),
  },
}));
jest.mock('./location', () => ({ location: { requestPermission: jest.fn(async () => true) } }));

const read = jest.mocked(WifiManager.getCurrentWifiSSID);
const join = jest.mocked(WifiManager.connectToProtectedWifiSSID);
const remove = jest.mocked(WifiManager.isRemoveWifiNetwork);
const forceWifi = jest.mocked(WifiManager.forceWifiUsageWithOptions);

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

test('who tries a suggested network again has not refused it, until they take the Wi-Fi control away', async () => {
  const heard: number[] = [];
  const unsubscribe = wifi.subscribeToSuggestionApproval(status => heard.push(status));

  await wifi.suggestConnection('camera', 'secret');
  await wifi.suggestConnection('other camera', 'secret');
  expect(heard).toEqual([]);
  await wifi.suggestConnection('camera', 'secret');
  expect(heard).toEqual([2]);

  await takeWifiControlAway();
  await wifi.suggestConnection('camera', 'secret');
  expect(heard).toEqual([2, 3]);
  unsubscribe();
});

test('who was on a suggested network has allowed them all, also for the next start of the app', async () => {
  jest.replaceProperty(os, 'name', 'android');
  await wifi.suggestConnection('chosen camera', 'secret');
  // The question may still be open.
  expect(await reportsAfterRestart('chosen camera')).toEqual([]);

  read.mockResolvedValueOnce('chosen camera');
  await wifi.getSSID(2000);
  expect(await reportsAfterRestart('other camera')).toEqual([2]);

  await takeWifiControlAway();
  expect(await reportsAfterRestart('other camera')).toEqual([]);
});

async function takeWifiControlAway() {
  jest
    .mocked(WifiManager.suggestWifiNetwork)
    .mockRejectedValueOnce(new Error('App is not allowed to add network suggestions.'));
  await wifi.suggestConnection('camera', 'secret').catch(() => {});
}

/** What a new start of the app hears when it suggests this network first. */
async function reportsAfterRestart(ssid: string) {
  const heard: number[] = [];
  await jest.isolateModulesAsync(async () => {
    const { wifi: restarted }: typeof import('./wifi') = require('./wifi');
    restarted.subscribeToSuggestionApproval(status => heard.push(status));
    await restarted.suggestConnection(ssid, 'secret');
  });
  return heard;
}

describe('the requests of an Android app', () => {
  type Phone = ReturnType<typeof androidPhone>;
  const secondsPass = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);

  test.each<[string, (phone: Phone) => Promise<void>, string]>([
    [
      'the internet after the camera',
      async () => {
        await wifi.connectSecure('camera', 'secret');
        await wifi.remove('camera');
      },
      'the internet',
    ],
    [
      'the internet after a camera that the phone can’t forget',
      async () => {
        await wifi.connectSecure('camera', 'secret');
        remove.mockRejectedValueOnce(libraryError('locationPermissionMissing'));
        await wifi.remove('camera').catch(() => {});
      },
      'the internet',
    ],
    [
      'the camera that was chosen by hand',
      async phone => {
        phone.goTo('camera');
        await wifi.sendRequestsOver('camera');
      },
      'camera',
    ],
    [
      'the camera that the phone has found again by itself',
      async phone => {
        phone.goTo('camera');
        await wifi.sendRequestsOver('camera');
        phone.goTo('camera');
        await wifi.getSSID(2000);
      },
      'camera',
    ],
    [
      'the internet after a refused join',
      async phone => {
        phone.goTo('camera');
        await wifi.sendRequestsOver('camera');
        phone.goTo('Home');
        join.mockRejectedValueOnce(libraryError('didNotFindNetwork'));
        await wifi.connectSecure('camera', 'secret').catch(() => {});
      },
      'the internet',
    ],
    [
      'the internet after a camera that was left by hand',
      async phone => {
        phone.goTo('camera');
        await wifi.sendRequestsOver('camera');
        phone.goTo('Home');
        await wifi.getSSID(2000);
      },
      'the internet',
    ],
    [
      'the internet while a person is asked to go back to a camera that was lost',
      async phone => {
        phone.goTo('camera');
        await wifi.sendRequestsOver('camera');
        phone.goTo(null);
        join.mockReturnValueOnce(new Promise(() => {}));
        wifi.connectSecure('camera', 'secret');
        await secondsPass(1);
      },
      'the internet',
    ],
    [
      'the internet at home, after a camera that was lost at once',
      async phone => {
        phone.goTo(null);
        const isOver = wifi.sendRequestsOver('camera');
        await secondsPass(2);
        await isOver;
        await wifi.remove('camera');
        phone.goTo('Home');
        await secondsPass(0);
      },
      'the internet',
    ],
  ])('reach %s', async (_place, go, reached) => {
    jest.useFakeTimers();
    jest.replaceProperty(os, 'name', 'android');
    const phone = androidPhone();

    await go(phone);

    expect(phone.reached()).toBe(reached);
  });
});

/**
 * The phone as the library leaves it. Requests go to the network that they are bound to, even when the phone has
 * left it, and otherwise to one with internet.
 */
function androidPhone() {
  type Network = { ssid: string };
  let [current, joined, bound]: (Network | null)[] = [{ ssid: 'Home' }, null, null];
  const waiting: (() => void)[] = [];

  const phone = {
    /** A network that the phone comes back to is another one than before. */
    goTo(ssid: string | null) {
      current = ssid === null ? null : { ssid };
      joined = null;
      if (current) for (const bind of waiting.splice(0)) bind();
    },
    reached() {
      if (!bound) return 'the internet';
      return bound === current ? bound.ssid : 'nothing';
    },
  };

  read.mockImplementation(async () => {
    if (!current) throw libraryError('couldNotDetectSSID');
    return current.ssid;
  });
  join.mockImplementation(async ({ ssid }) => {
    phone.goTo(ssid);
    joined = current;
    bound = current;
  });
  remove.mockImplementation(async () => {
    if (joined) phone.goTo('Home');
    return true;
  });
  forceWifi.mockImplementation(
    isForced =>
      new Promise(resolve => {
        const bind = () => {
          bound = isForced ? current : null;
          resolve();
        };
        // Without a Wi-Fi the library waits for the next one, however long.
        if (isForced && !current) waiting.push(bind);
        else bind();
      }),
  );
  return phone;
}

function libraryError(code: string) {
  return Object.assign(new Error('as the library says it'), { code });
}
