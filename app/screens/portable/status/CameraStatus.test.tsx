/*
 * Checks which blocks the camera's status tab shows, in what order and with what words, for
 * various states of battery and network. Statuses are dispatched straight into the store by
 * openStatus and its tell function, while the latest network test comes from the simulated cloud.
 * That makes the connection quality arrive later than the rest, so some checks have to wait for
 * it. The last group drives the repeated requests for that test with a fake clock.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { TabbedInstallationCloudScreens } from '@/app/screens/portable/portableScreens';
import { installationId, startSession } from '@/app/start/session.fixture';
import { showScreen } from '@/app/start/showScreen.fixture';
import {
  CAMERA_FETCHED_STATUS,
  HARVO_INSTALLATION_LOADED,
  NETWORK_TESTS_LATEST_LOADING,
} from '@/app/state/actionTypes';
import { NavigationService } from '@/app/state/navigation/NavigationService';
import { TabbedInstallationRoutes } from '@/app/state/navigation/routes';
import { PowerSource } from '@/app/state/records/BatteryStatus';
import { type DetailedStatus, NetworkInterfaceType } from '@/app/state/records/DeviceStatus';
import type { InstallationRecord } from '@/app/state/records/InstallationRecord';
import { getInstallation } from '@/app/state/selectors/installations';
import { MD2_INSTALLATION_MODEL_ID } from '@/app/state/tables/installationModels';
import { simulateServers } from '@/simulator/simulateServers';

const simulator = simulateServers();

const wifiInterfaces = [{ networkInterfaceName: 'wlan0' }, { networkInterfaceName: 'mlan0' }];
const cellular = (ipAddress = '10.20.0.4') => ({ networkInterfaceName: 'wwan0', ipAddress });
const onWifi: DetailedStatus = {
  canPingOstrel: true,
  defaultNetworkInterface: NetworkInterfaceType.Wireless,
  wifiSsid: 'Larkmoor Staff',
  networkInterfacesInformation: wifiInterfaces,
};
const onEthernet = { ...onWifi, defaultNetworkInterface: NetworkInterfaceType.Ethernet };
const onCellular = {
  ...onWifi,
  defaultNetworkInterface: NetworkInterfaceType.Sim,
  wifiSsid: '',
  networkInterfacesInformation: [...wifiInterfaces, cellular()],
};
/**
 * Without the second argument the remaining time is undefined, which the recording time block
 * words as 'Unknown'.
 */
const onBattery = (stateOfCharge: number, timeToEmptyDuringRecording?: number) => ({
  stateOfCharge,
  powerSource: PowerSource.Battery,
  timeToEmptyDuringRecording,
});
const pluggedIn = (stateOfCharge: number) => ({ stateOfCharge, powerSource: PowerSource.UsbC });

type Installation = Partial<InstallationRecord>;
/**
 * The two mobile data cases in the table differ in this record alone: with it the cellular block
 * is expected, without it not.
 */
const paysForCellular: Installation = { featureFlags: 8 };
/**
 * Makes the camera one that needs an external battery, so the request to plug one in takes the
 * place of the recording time and low battery blocks.
 */
const small: Installation = {
  deviceCondition: 0,
  installationModelSummary: { series: 400, installationModelId: MD2_INSTALLATION_MODEL_ID },
};

/**
 * Puts the installation and its first status in the store before anything is rendered, then opens
 * the tab. The returned tell sends further statuses to the screen that is already open.
 */
function openStatus(detailedStatus: DetailedStatus, installation: Installation = {}) {
  const session = startSession();
  const tell = (news: DetailedStatus) =>
    act(() => {
      const status = { installationId, createdAt: new Date().toISOString(), detailedStatus: news };
      session.dispatch({ type: CAMERA_FETCHED_STATUS, payload: { installationId, status } });
    });
  const camera = { installationId, name: 'Larkmoor Kivo', schoolId: '501', ...installation };
  const known = getInstallation(session.getState(), installationId);
  // The known record is spread first, so the fields given by a test win over it and the rest stays
  // as the session made it.
  session.dispatch({ type: HARVO_INSTALLATION_LOADED, payload: { ...known, ...camera } });
  tell(detailedStatus);
  showScreen(session, TabbedInstallationCloudScreens(), TabbedInstallationRoutes.HOME);
  // The home first asks for the external battery of a camera that has only a small one.
  if (!screen.queryByTestId('camera-status-tab')) act(() => NavigationService.back());
  fireEvent.press(screen.getByTestId('camera-status-tab'));
  return { ...session, tell };
}

/**
 * Gives the names in the order in which they are rendered, 'wifi-block' becoming 'wifi'. Comparing
 * the list therefore checks the order as well as what is visible.
 */
const blocks = () =>
  screen.queryAllByTestId(/-block$/).map(({ props }) => props.testID.replace('-block', ''));

// The charge of 0.2 occurs twice: an ordinary camera gets the low battery block, one with a small
// battery the request to plug in. Both rows lack the network section, the first because its
// software knows no Wi-Fi, the second because it reports no interfaces, and neither has mobile
// data.
test.each<[string, DetailedStatus, Installation, string[]]>([
  ['that has told nothing yet', {}, {}, ['storage']],
  [
    'on Wi-Fi and on power',
    { ...onWifi, battery: pluggedIn(0.1) },
    {},
    ['battery', 'storage', 'wifi', 'connection-quality', 'connection-info'],
  ],
  [
    'on a cable and on battery',
    { ...onEthernet, battery: onBattery(0.6) },
    {},
    ['recording-time', 'battery', 'storage', 'ethernet', 'connection-quality', 'wifi', 'connection-info'],
  ],
  [
    'with a low battery, and software that knows no Wi-Fi',
    { ...onWifi, battery: onBattery(0.2), version: '10.12.0-ostrel2' },
    {},
    ['recording-time', 'battery', 'storage', 'low-battery'],
  ],
  [
    'with a small battery and nothing plugged in',
    { ...onWifi, networkInterfacesInformation: [], battery: onBattery(0.2) },
    small,
    ['battery', 'storage', 'please-plug-in-external-battery'],
  ],
  ['on mobile data', onCellular, paysForCellular, ['storage', 'wifi', 'cellular', 'connection-info']],
  ['on mobile data that nobody pays for', onCellular, {}, ['storage', 'wifi', 'connection-info']],
])('a camera %s', async (_case, detailedStatus, installation, expected) => {
  openStatus(detailedStatus, installation);
  // The quality block renders nothing until the network test has arrived, so the full list is not
  // there at once.
  await waitFor(() => expect(blocks()).toEqual(expected));
  screen.unmount();
});

test('what the camera tells is worded for its user', async () => {
  // 7325 seconds are 2 hours, 2 minutes and 5 seconds; the seconds are dropped. The used disk
  // space comes without a total, and so storage reads 'Unknown'.
  const { tell } = openStatus({ ...onWifi, battery: onBattery(0.29, 7325), diskUsedGb: 12.34 });
  expect(await screen.findByText('Strong')).toBeOnTheScreen();
  expect(screen.getByText('2hr 2min')).toBeOnTheScreen();
  expect(within(screen.getByTestId('storage-block')).getByText('Unknown')).toBeOnTheScreen();
  // Kept for the whole test, so the later checks also rely on this block staying mounted when a
  // cable moves it further down the list.
  const wifi = within(screen.getByTestId('wifi-block'));
  for (const text of ['Connected', 'Currently Using', 'Larkmoor Staff']) {
    expect(wifi.getByText(text)).toBeOnTheScreen();
  }

  // 59 seconds are less than a full minute and show as 0min. At a charge of 0.05 the advice says
  // 'now', at 0.2 further down it says 'soon'. The network's name is still reported but must be
  // hidden once the camera can't reach the cloud.
  tell({ ...onWifi, canPingOstrel: false, battery: onBattery(0.05, 59) });
  expect(screen.getByText('0min')).toBeOnTheScreen();
  expect(screen.getByText('Plug into an external battery or power source now.')).toBeOnTheScreen();
  expect(wifi.getByText('Not Connected')).toBeOnTheScreen();
  expect(wifi.queryByText('Larkmoor Staff')).toBeNull();
  expect(screen.queryByText('Currently Using')).toBeNull();

  tell({ ...onEthernet, wifiSsid: '', battery: onBattery(0.2) });
  expect(within(screen.getByTestId('recording-time-block')).getByText('Unknown')).toBeOnTheScreen();
  expect(screen.getByText('Plug into an external battery or power source soon.')).toBeOnTheScreen();
  expect(wifi.getByText('No Wi-Fi Connection')).toBeOnTheScreen();
  expect(within(screen.getByTestId('ethernet-block')).getByText('Currently Using')).toBeOnTheScreen();
  screen.unmount();
});

describe('a test of the network', () => {
  const advice = 'For high quality livestreams we recommend a strong network connection.';

  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  test('is followed to its end while somebody looks', async () => {
    const { camera } = simulator.installation(installationId);
    // The test has started and has no result yet, so the block shows its spinner.
    camera.networkTests = [{ networkTestId: 'test-at-the-pitch', startedAt: Date.now() }];
    camera.wifi = null;
    const { dispatched } = openStatus(onWifi);
    // Counts the action that marks the start of loading, one for each request.
    const countRequests = () => dispatched.filter(({ type }) => type === NETWORK_TESTS_LATEST_LOADING).length;
    const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
    const quality = within(await screen.findByTestId('connection-quality-block'));
    expect(quality.getByRole('progressbar')).toBeOnTheScreen();

    fireEvent.press(screen.getByTestId('record-tab'));
    // At one request every 2 seconds, this minute would have brought about 30 more. The count
    // stays at the one made on mounting, because the interval rests while another tab is in front.
    await wait(60_000);
    expect(countRequests()).toBe(1);

    fireEvent.press(screen.getByTestId('camera-status-tab'));
    // One reload interval after the return, the second request fetches the finished test.
    await wait(2000);
    expect(await screen.findByText(advice)).toBeOnTheScreen();
    expect(quality.getByText('Weak')).toBeOnTheScreen();
    await wait(60_000);
    // A finished test ends the loading state and with it the interval, so another minute adds no
    // request.
    expect(countRequests()).toBe(2);
    screen.unmount();
  });

  test.each([500, 'notJson'] as const)('is asked for again when the cloud answers with %s', async failure => {
    const endFailure = simulator.fail(failure, 'network-tests');
    openStatus(onWifi);
    await act(() => jest.advanceTimersByTimeAsync(10_000));
    // The camera is on Wi-Fi, yet its quality block is missing: with no test in the store it
    // renders nothing, although it goes on asking.
    expect(blocks()).toEqual(['storage', 'wifi', 'connection-info']);
    endFailure();
    // Long enough for the next repeat, which now succeeds without anyone touching the screen.
    await act(() => jest.advanceTimersByTimeAsync(2000));
    expect(await screen.findByText('Strong')).toBeOnTheScreen();
    screen.unmount();
  });

  // An empty list is a valid answer and not a failure, so a single request is made and the block
  // stays away.
  test('counts as none when the camera was never tested', async () => {
    simulator.installation(installationId).camera.networkTests = [];
    const { dispatched } = openStatus(onWifi);
    await act(() => jest.advanceTimersByTimeAsync(60_000));
    expect(blocks()).toEqual(['storage', 'wifi', 'connection-info']);
    expect(dispatched.filter(({ type }) => type === NETWORK_TESTS_LATEST_LOADING)).toHaveLength(1);
    screen.unmount();
  });
});
