/*
 * Tries out joining a network, and telling whether the phone is on it, against a simulated phone
 * held in the shared `phone` object. Each test changes a few of its fields, makes the call, then
 * checks the result or error and often where the phone ended up. Every test starts from a Samsung
 * at API level 33, so it states only what differs; the last block turns it into a Google phone,
 * for which a network may be suggested instead of joined.
 */
import {
  AllowSuggestedNetworksAndroid,
  ChangeWifiStateAndroid,
  LocationPermissionsDeniedAndroid,
  LocationPermissionsDeniedIOS,
  ManuallyConnectWifiError,
  UserCanceledLocalConnection,
  WifiDisabledAndroid,
} from '@/app/services/api/errorTypes';
import { location } from '@/platform/location';
import { phone } from '@/platform/phone.web';
import { wifi } from '@/platform/wifi';
import { connectedToCamera, connectWifiSecurely } from './cameraWifi';

const camera = 'OSTREL-VEYRA';
const passphrase = 'secret';

/**
 * Each number is a position in `approvalStatuses`, so the order there has to agree: 3 is read as
 * APPROVAL_REJECTED_BY_USER.
 */
const approvals = { unknown: 0, pending: 1, approved: 2, rejected: 3, byCarrier: 4 };

beforeEach(() => {
  phone.reset();
  phone.wifi.networks[camera] = passphrase;
  Object.assign(phone.os, { name: 'android', apiLevel: 33, maker: 'Samsung' });
});

afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test.each([
  ['the camera', camera, true],
  ['another network', 'Home', false],
  ['a network whose name differs in one letter', 'Ostrel-VEYRA', false],
  ['no network', null, false],
])('on %s', async (_network, current, isConnected) => {
  phone.wifi.current = current;

  await expect(connectedToCamera(camera)).resolves.toBe(isConnected);
});

// Level 27 is the first at which location services are asked about. At 26 `ensureLocationEnabled`
// gives true without asking, so the refusal in that row never counts.
test.each([
  ['a refused location', 33, { permission: 'undecided', answer: 'refused' }, false],
  ['location services left off', 27, { areServicesOn: false, answer: 'refused' }, false],
  ['location services turned on', 27, { areServicesOn: false }, true],
  ['location services off on an old Android', 26, { areServicesOn: false, answer: 'refused' }, true],
] as const)('with %s', async (_location, apiLevel, change, isEnough) => {
  phone.os.apiLevel = apiLevel;
  Object.assign(phone.location, change);

  const joined = connectWifiSecurely(camera, passphrase);

  if (isEnough) await expect(joined).resolves.toBe(true);
  else await expect(joined).rejects.toThrow(LocationPermissionsDeniedAndroid);
  expect(phone.wifi.current).toBe(isEnough ? camera : 'Home');
});

test('a location prompt that breaks counts as a refusal', async () => {
  jest.spyOn(location, 'ensureServicesAreOn').mockRejectedValue(new Error('There is no activity.'));

  await expect(connectedToCamera(camera)).rejects.toThrow(LocationPermissionsDeniedAndroid);
});

test('on iOS the phone joins first, and the location is asked for when the network is read', async () => {
  phone.os.name = 'ios';
  phone.location.permission = 'refused';

  // On iOS `requireWifiAccess` lets the call through unasked, so the join succeeds and only
  // reading the network afterwards fails. An error here doesn't mean that the phone stayed where
  // it was.
  await expect(connectWifiSecurely(camera, passphrase)).rejects.toThrow(LocationPermissionsDeniedIOS);

  expect(phone.wifi.current).toBe(camera);
});

test.each([
  ['Wi-Fi that is off', { isOn: false }, WifiDisabledAndroid],
  ['a dismissed question', { nextJoins: ['dismissed'] }, UserCanceledLocalConnection],
  ['any other failure', { nextJoins: ['failed'] }, 'Unable to join the network "OSTREL-VEYRA".'],
])('%s ends the join', async (_cause, change, failure) => {
  Object.assign(phone.wifi, change);

  await expect(connectWifiSecurely(camera, passphrase)).rejects.toThrow(failure);
});

test('a join that leaves the phone where it was did not succeed', async () => {
  phone.wifi.nextJoins = ['lost'];

  await expect(connectWifiSecurely(camera, passphrase)).resolves.toBe(false);
});

describe('an Android 13 phone by Google', () => {
  beforeEach(() => {
    phone.os.maker = 'Google';
  });

  // With null the network's name can't be read, and `isOnAnotherNetwork` takes that as false, so
  // nothing is suggested.
  test.each([camera, null])('joins by itself when it is on %s', async current => {
    phone.wifi.current = current;

    await expect(connectWifiSecurely(camera, passphrase)).resolves.toBe(true);

    expect(phone.wifi.suggested).toEqual([]);
  });

  // Reports are handled in order until one settles the matter. In [1, 2] the pending one ends the
  // wait and the approval comes too late; in [0, 1, 2] the 0 marks a question as being asked, the
  // 1 is skipped and the 2 decides.
  test.each([
    ['an approval', [approvals.approved], ManuallyConnectWifiError],
    ['a rejection', [approvals.rejected], ChangeWifiStateAndroid],
    ['an old question left open', [approvals.pending, approvals.approved], AllowSuggestedNetworksAndroid],
    [
      'an approval of the question on the screen',
      [approvals.unknown, approvals.pending, approvals.approved],
      ManuallyConnectWifiError,
    ],
    [
      "the carrier's approval",
      [approvals.byCarrier],
      'Received unexpected network suggestion approval status: APPROVED_BY_CARRIER_PRIVILEGE',
    ],
  ])('on another network takes %s', async (_decision, reports, failure) => {
    // The reports arrive while the suggestion is still being made, so this works only because
    // `suggestNetwork` subscribes first.
    jest.spyOn(wifi, 'suggestConnection').mockImplementation(async () => {
      for (const status of reports) phone.wifi.reportApproval(status);
      return 0;
    });

    await expect(connectWifiSecurely(camera, passphrase)).rejects.toThrow(failure);

    expect(phone.wifi.current).toBe('Home');
  });

  test('waits ten seconds for a decision, even about a suggestion that Android refused', async () => {
    jest.useFakeTimers();
    jest.spyOn(wifi, 'suggestConnection').mockRejectedValue(new Error('Too many suggestions.'));
    const onFailure = jest.fn();

    connectWifiSecurely(camera, passphrase).catch(onFailure);

    // The async variant lets the awaited permission and network checks finish, as the ten-second
    // timer is set only after them.
    await jest.advanceTimersByTimeAsync(9999);
    expect(onFailure).not.toHaveBeenCalled();
    await jest.advanceTimersByTimeAsync(1);
    expect(onFailure).toHaveBeenCalledWith(expect.any(AllowSuggestedNetworksAndroid));
  });
});
