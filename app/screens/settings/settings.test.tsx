import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import {
  connectToWifi,
  fetchLivestreamingAccountList,
  getDeviceStatus,
  loadMissingUserData,
  loadUserData,
} from '@/app/connectivity';
import { settle } from '@/app/connectivity/recordings/openCamera.fixture';
import { startSession } from '@/app/start/session.fixture';
import { showScreen } from '@/app/start/showScreen.fixture';
import {
  INSTALLATION_IN_STACK,
  INSTALLATION_OUT_OF_STACK,
  LOADED_ALL_TEAMS,
  LOGIN_SUCCESS,
} from '@/app/state/actionTypes';
import { NavigationService } from '@/app/state/navigation/NavigationService';
import { InstallationUpdateRoutes, SettingsRoutes } from '@/app/state/navigation/routes';
import { LiveStreamPlatforms } from '@/app/state/records/LivestreamAccount';
import { getSchools } from '@/app/state/selectors/schools';
import { phone } from '@/platform/phone.web';
import { simulateServers } from '@/simulator/simulateServers';
import { SettingsScreens } from './settingsScreens';

const simulator = simulateServers();

// The pages' ways onto the screen and off it.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** With the cameras and teams that the cloud knows of the user. */
async function logIn(userId: string, installationId: string | null, isSysAdmin = false) {
  const session = startSession();
  session.dispatch({ type: INSTALLATION_OUT_OF_STACK, payload: 'larkmoor-kivo' });
  session.dispatch({ type: LOGIN_SUCCESS, payload: { userId, token: `session-of-${userId}`, isSysAdmin } });
  await session.dispatch(loadUserData());
  if (installationId) session.dispatch({ type: INSTALLATION_IN_STACK, payload: installationId });
  return session;
}

const help = ['getting-started-with-ostrel-veyra-button', 'help-and-support-button', 'privacy-policy-button'];
const camera = ['camera-name-button', 'network-information-button'];
const portable = ['camera-version-button', 'device-id'];
const fixed = 'synced-team-schedules-button';

test.each<[string, string, string | null, { shown: string[]; hidden: string[] }]>([
  [
    'a coach at the list of cameras',
    '1001',
    null,
    { shown: [...help, 'app-version-info'], hidden: [...camera, fixed, 'settings-livestreaming-section'] },
  ],
  [
    'a coach at a fixed camera',
    '1001',
    'larkmoor-stadium',
    { shown: [...help, ...camera, fixed], hidden: [...portable, 'app-version-info', 'system-admin-button'] },
  ],
  [
    'a coach at a portable camera',
    '1001',
    'larkmoor-kivo',
    { shown: [...camera, ...portable, 'help-and-support-button'], hidden: [fixed, 'privacy-policy-button'] },
  ],
  ['a system administrator', '1003', null, { shown: ['system-admin-button'], hidden: camera }],
])('%s finds what there is to set', async (_who, userId, installationId, { shown, hidden }) => {
  const session = await logIn(userId, installationId, userId === '1003');
  showScreen(session, SettingsScreens(), SettingsRoutes.USER_SETTINGS);
  for (const row of [...shown, 'log-out-button']) expect(screen.queryByTestId(row)).toBeOnTheScreen();
  for (const row of hidden) expect(screen.queryByTestId(row)).toBeNull();
  await act(async () => {});
});

test('on a camera’s Wi-Fi no livestream accounts open, and a log-out takes the phone home', async () => {
  const session = await logIn('1001', 'larkmoor-kivo');
  await session.dispatch(connectToWifi());
  expect(phone.wifi.current).toBe('OSTREL-KIVO-7F3A19C2');
  showScreen(session, SettingsScreens(), SettingsRoutes.USER_SETTINGS);
  expect(screen.getByTestId('livestreamConnectSettingsTestID')).toBeOnTheScreen();
  for (const platform of ['ostrelTVSettings', 'youTubeLiveSettings']) {
    expect(screen.getByTestId(platform)).toBeDisabled();
  }
  fireEvent.press(screen.getByTestId('log-out-button'));
  expect(session.getState().auth.user).toBeFalsy();
  await waitFor(() => expect(phone.wifi.current).toBe('Home'));
});

test('a camera isn’t called up to date before anybody knows', async () => {
  simulator.world.newestCameraSoftware = '99.0.0';
  const endFailure = simulator.fail(503, 'device-versions');
  const session = await logIn('1001', 'larkmoor-kivo');
  const { openScreens } = showScreen(session, SettingsScreens(), SettingsRoutes.CAMERA_VERSION_SETTINGS);
  expect(screen.queryByTestId('upToDateTitle')).toBeNull();
  endFailure();
  await act(() => session.dispatch(loadMissingUserData()));
  expect(openScreens()).toEqual(['home', InstallationUpdateRoutes.UPDATE_CONFIRM_CAMERA_UPDATE_REQUIREMENTS]);
});

test('a camera that has not told its addresses yet shows none of the one before it', async () => {
  const session = await logIn('1001', 'larkmoor-kivo');
  await session.dispatch(getDeviceStatus());
  showScreen(session, SettingsScreens(), SettingsRoutes.NETWORK_INFORMATION_SETTINGS);
  const wired = within(screen.getByTestId('ethernet-mac-info'));
  expect(wired.getByText(/^02:/)).toBeOnTheScreen();
  act(() => {
    session.dispatch({ type: INSTALLATION_IN_STACK, payload: 'larkmoor-stadium' });
  });
  expect(wired.queryByText(/^02:/)).toBeNull();
});

test('a school’s page keeps to its own accounts', async () => {
  const session = await logIn('1002', 'larkmoor-stadium');
  const school = getSchools(session.getState()).find(({ shortName }) => shortName?.startsWith('Quillhaven'));
  if (!school) throw new Error('The user has only one school.');
  showScreen(session, SettingsScreens(), SettingsRoutes.SCHOOL_LIVE_STREAMING_SETTINGS, {
    school,
    livestreamingPlatform: LiveStreamPlatforms.OstrelTV,
  });
  await screen.findByText(/^Quillhaven/);
  await act(async () => session.dispatch(fetchLivestreamingAccountList('501')));
  expect(screen.getByText(/^Quillhaven/)).toBeOnTheScreen();
  expect(screen.queryByText(/^Larkmoor/)).toBeNull();
});

const extraWideIsDefault = 4;

test.each<[string, string, number, string[]]>([
  ['a hall', 'larkmoor-gym', 0, ['Basketball Events', 'tactical', 'Volleyball Events', 'panoramic']],
  [
    'a field',
    'larkmoor-stadium',
    0,
    ['Soccer Events', 'Default', 'tactical', 'Optional', 'extrawidetactical', 'Other Events', 'tactical'],
  ],
  [
    'a field that is filmed extra wide',
    'larkmoor-stadium',
    extraWideIsDefault,
    ['Soccer Events', 'Default', 'extrawidetactical', 'Optional', 'tactical', 'Other Events', 'tactical'],
  ],
  [
    'a portable camera',
    'larkmoor-kivo',
    0,
    ['Soccer Events', 'Default', 'tactical', 'Optional', 'extrawidetactical'],
  ],
])('broadcast software finds the streams of %s', async (_where, installationId, featureFlags, rows) => {
  Object.assign(simulator.installation(installationId), { featureFlags });
  simulator.installation(installationId).camera.isEthernetConnected = true;
  const session = await logIn('1001', installationId);
  showScreen(session, SettingsScreens(), SettingsRoutes.BROADCAST_SETTINGS);
  const shown = screen.getAllByText(/^(.* Events|Default|Optional|rtmp:.*)$/);
  expect(shown.map(({ props }) => props.children.replace(/^rtmp:.*\/live\//, ''))).toEqual(rows);
});

describe('synced teams', () => {
  const synced = () => simulator.installation('larkmoor-stadium').whitelistedTeamIds;
  const leave = () => act(async () => NavigationService.back());

  test('keep their sync when they load after the page has opened', async () => {
    const session = await logIn('1001', 'larkmoor-stadium');
    const teams = Object.values(session.getState().teams ?? {});
    const before = [...synced()];
    expect(before.length).toBeGreaterThan(0);
    session.dispatch({ type: LOADED_ALL_TEAMS, payload: [] });
    showScreen(session, SettingsScreens(), SettingsRoutes.SYNCED_TEAM_SCHEDULES_SETTINGS);
    act(() => {
      session.dispatch({ type: LOADED_ALL_TEAMS, payload: teams });
    });
    await leave();
    expect(synced()).toEqual(before);
  });

  test('are saved for the camera that the page was opened for', async () => {
    const session = await logIn('1001', 'larkmoor-stadium');
    showScreen(session, SettingsScreens(), SettingsRoutes.SYNCED_TEAM_SCHEDULES_SETTINGS);
    const list = within(screen.getByTestId('settings-page-scroll-view'));
    fireEvent.press(list.getByText('Varsity Football'));
    act(() => {
      session.dispatch({ type: INSTALLATION_IN_STACK, payload: 'larkmoor-gym' });
    });
    await leave();
    await waitFor(() => expect(synced()).toEqual([]));
  });

  test('are saved when the phone takes the app into the background', async () => {
    const session = await logIn('1001', 'larkmoor-stadium');
    showScreen(session, SettingsScreens(), SettingsRoutes.SYNCED_TEAM_SCHEDULES_SETTINGS);
    fireEvent.press(screen.getByRole('checkbox', { name: 'Varsity Football' }));
    phone.foreground.state = 'background';
    await waitFor(() => expect(synced()).toEqual([]));

    // Hours later, after somebody else has put the team back.
    await act(() => settle(1000));
    simulator.installation('larkmoor-stadium').whitelistedTeamIds = ['7102'];
    await leave();
    await act(() => settle(1000));
    expect(synced()).toEqual(['7102']);
  });

  test.each<[string, string[], string[]]>([
    ['who only looks at them', [], ['7101']],
    ['who changes another one', ['Varsity Football'], ['7101']],
  ])('stay as others have chosen them meanwhile, for %s', async (_who, pressed, expected) => {
    const session = await logIn('1001', 'larkmoor-stadium');
    showScreen(session, SettingsScreens(), SettingsRoutes.SYNCED_TEAM_SCHEDULES_SETTINGS);
    for (const name of pressed) fireEvent.press(screen.getByRole('checkbox', { name }));
    simulator.installation('larkmoor-stadium').whitelistedTeamIds = [
      ...expected,
      ...pressed.map(() => '7102'),
    ];
    await leave();
    await act(() => settle(1000));
    expect(synced()).toEqual(expected);
  });

  test('show the last choice when the page opens again before it is saved', async () => {
    const session = await logIn('1001', 'larkmoor-stadium');
    const openPage = () =>
      showScreen(session, SettingsScreens(), SettingsRoutes.SYNCED_TEAM_SCHEDULES_SETTINGS);
    const football = () => screen.getByRole('checkbox', { name: 'Varsity Football' });
    openPage();
    fireEvent.press(football());
    screen.unmount();
    openPage();
    expect(football()).not.toBeChecked();
    await leave();
    await waitFor(() => expect(synced()).toEqual([]));
  });

  test('of a page that opened again before they were saved stay as others have chosen them since', async () => {
    const session = await logIn('1001', 'larkmoor-stadium');
    const openPage = () =>
      showScreen(session, SettingsScreens(), SettingsRoutes.SYNCED_TEAM_SCHEDULES_SETTINGS);
    openPage();
    fireEvent.press(screen.getByRole('checkbox', { name: 'Varsity Football' }));
    screen.unmount();
    openPage();
    await act(() => settle(1000));
    expect(synced()).toEqual([]);

    simulator.installation('larkmoor-stadium').whitelistedTeamIds = ['7102'];
    await leave();
    await act(() => settle(1000));
    expect(synced()).toEqual(['7102']);
  });
});
