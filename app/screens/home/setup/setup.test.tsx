import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import {
  loadAccounts,
  loadInstallation,
  loadUserData,
  saveCameraStatus,
  updateLastAccount,
  updateLastAccountWithNewAccount,
  viewedKivoOnboarding,
} from '@/app/connectivity';
import { InstallationInitializationScreens } from '@/app/screens/home/homeScreens';
import { startSession } from '@/app/start/session.fixture';
import { showScreen } from '@/app/start/showScreen.fixture';
import { NavigationService } from '@/app/state/navigation/NavigationService';
import {
  InstallationInitializationRoutes,
  InstallationUpdateRoutes,
  OnboardingRoutes,
  TabbedInstallationRoutes,
} from '@/app/state/navigation/routes';
import { SetupStatus } from '@/app/state/records/InstallationRecord';
import { LivestreamAccountStatus } from '@/app/state/records/LivestreamAccount';
import { getInstallation } from '@/app/state/selectors/installations';
import { phone } from '@/platform/phone.web';
import { simulateServers } from '@/simulator/simulateServers';

const {
  INIT_START,
  INIT_NAME_INSTALLATION,
  INIT_TEAM_SELECTION,
  INIT_LIVESTREAMING,
  INIT_LIVESTREAMING_SUCCESS,
  INIT_LIVESTREAMING_SETUP_ISSUE,
} = InstallationInitializationRoutes;
const { UPDATE_CAMERA_IS_UPDATING, UPDATE_CONFIRM_CAMERA_UPDATE_REQUIREMENTS, UPDATE_COMPLETE } =
  InstallationUpdateRoutes;
const portable = 'larkmoor-kivo';
const gym = 'larkmoor-gym';

const simulator = simulateServers();
// The pages' ways onto the screen and off it.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

async function startWith(...installationIds: string[]) {
  const session = startSession();
  for (const id of installationIds) await session.dispatch(loadInstallation(id));
  session.dispatched.length = 0;
  return session;
}

type Situation = { newest: string; isPluggedIn?: boolean; isFromBox?: boolean };

/** The welcome to a portable camera that nobody has set up, after another one that could be updated. */
async function welcome({ newest, isPluggedIn = false, isFromBox = false }: Situation) {
  simulator.world.newestCameraSoftware = newest;
  const installation = simulator.installation(portable);
  installation.setupStatus = SetupStatus.Ordered | SetupStatus.Delivered;
  installation.camera.battery = { stateOfCharge: 0.5, isPluggedIn: true };
  const session = await startWith(portable);
  const ready = getInstallation(session.getState(), portable)?.latestStatus ?? null;
  session.dispatch(saveCameraStatus('larkmoor-away-kivo', ready));
  installation.camera.battery.isPluggedIn = isPluggedIn;
  if (isFromBox) installation.camera.offlineSince = 0;
  // Until the camera reports anew.
  jest.advanceTimersByTime(20_000);
  const params = { installationId: portable };
  return { ...session, ...showScreen(session, InstallationInitializationScreens(), INIT_START, params) };
}

test.each<[string, Situation, string]>([
  ['is up to date', { newest: '12.13.0-ostrel2' }, UPDATE_COMPLETE],
  ['runs whatever there is, since nothing newer was published', { newest: '' }, UPDATE_COMPLETE],
  ['has never been online, beside a pitch', { newest: '12.14.0-ostrel2', isFromBox: true }, UPDATE_COMPLETE],
  ['can be updated at once', { newest: '12.14.0-ostrel2', isPluggedIn: true }, UPDATE_CAMERA_IS_UPDATING],
  [
    'can’t be updated, though the one before could',
    { newest: '12.14.0-ostrel2' },
    UPDATE_CONFIRM_CAMERA_UPDATE_REQUIREMENTS,
  ],
])('the set-up of a portable camera that %s', async (_which, situation, next) => {
  const { openScreens, paramsInFront } = await welcome(situation);
  press('Get Started');
  await waitFor(() => expect(openScreens()).toEqual(['home', INIT_START, next]));
  expect(paramsInFront()).toEqual({ isFirstUpdate: true });
  screen.unmount();
});

test('a new camera doesn’t count as up to date because an answer was lost', async () => {
  const { openScreens } = await welcome({ newest: '12.14.0-ostrel2' });
  const endFailure = simulator.fail(503, 'device-versions');
  press('Get Started');
  await screen.findByText('Unable to Connect');
  expect(openScreens()).toEqual(['home', INIT_START]);
  endFailure();
  press('Get Started');
  await waitFor(() => expect(openScreens()?.at(-1)).toBe(UPDATE_CONFIRM_CAMERA_UPDATE_REQUIREMENTS));
  screen.unmount();
});

test('who has looked at the camera’s networks first is taken off its Wi-Fi, and goes on', async () => {
  const { joinCamera, openScreens } = await welcome({ newest: '12.13.0-ostrel2' });
  phone.network.hasMobileReception = false;
  act(joinCamera);
  press('Get Started');
  await waitFor(() => expect(openScreens()?.at(-1)).toBe(UPDATE_COMPLETE));
  screen.unmount();
});

test('a camera that the office has set up meanwhile opens', async () => {
  const { openScreens } = await welcome({ newest: '12.14.0-ostrel2' });
  simulator.installation(portable).setupStatus |=
    SetupStatus.Initialized | SetupStatus.Installed | SetupStatus.CamerasConfigured;
  press('Get Started');
  await waitFor(() => expect(openScreens()).toEqual(['home', TabbedInstallationRoutes.CLOUD_CONNECTING]));
  screen.unmount();
});

test.each([
  ['away from it', false, false, ['home', INIT_NAME_INSTALLATION, INIT_LIVESTREAMING]],
  ['on its Wi-Fi', true, false, ['home', OnboardingRoutes.ONBOARDING_KIVO_TRIPOD_SETUP]],
  ['on its Wi-Fi for the second time', true, true, ['home', TabbedInstallationRoutes.CLOUD_CONNECTING]],
])('what follows the name of a portable camera %s', async (_where, isOnCameraWifi, isKnown, screens) => {
  const session = await startWith(portable);
  if (isOnCameraWifi) session.joinCamera();
  if (isKnown) session.dispatch(viewedKivoOnboarding());
  const { openScreens } = showScreen(session, InstallationInitializationScreens(), INIT_NAME_INSTALLATION, {
    installationId: portable,
  });
  press('Not Right Now');
  expect(openScreens()).toEqual(screens);
});

test('who goes back while the teams are saved stays there', async () => {
  const session = await startWith(gym);
  const { openScreens } = showScreen(session, InstallationInitializationScreens(), INIT_TEAM_SELECTION, {
    installationId: gym,
  });
  // Without them it would be saved as a camera that records no games.
  expect(screen.queryByRole('button', { name: 'Save' })).toBeNull();
  await act(() => session.dispatch(loadUserData()));
  press('Save');
  act(() => NavigationService.back());
  await waitFor(() => expect(session.dispatched.at(-1)?.type).toBe('set_installation_initialized'));
  expect(openScreens()).toEqual(['home']);
});

test('each newly linked account is followed by its page, an older one that turns up by none', async () => {
  const session = await startWith(gym);
  const account = (id: string, status?: LivestreamAccountStatus) => ({
    id,
    name: `${id} channel`,
    platform: 1,
    schoolId: '501',
    status,
  });
  session.dispatch(updateLastAccount('tigers'));
  const { openScreens } = showScreen(session, InstallationInitializationScreens(), INIT_LIVESTREAMING, {
    installationId: gym,
  });
  const { Valid, Warning } = LivestreamAccountStatus;
  const accounts = [account('tigers', Valid), account('lions', Valid), account('bears', Warning)];
  act(() => void session.dispatch(loadAccounts(accounts)));
  expect(openScreens()).toEqual(['home', INIT_LIVESTREAMING]);

  act(() => void session.dispatch(updateLastAccountWithNewAccount('lions')));
  expect(openScreens()).toEqual(['home', INIT_LIVESTREAMING, INIT_LIVESTREAMING_SUCCESS]);
  expect(screen.getByText('lions channel')).toBeOnTheScreen();

  act(() => NavigationService.back());
  act(() => void session.dispatch(updateLastAccount('lions')));
  act(() => void session.dispatch(updateLastAccountWithNewAccount('lions')));
  expect(openScreens()).toEqual(['home', INIT_LIVESTREAMING, INIT_LIVESTREAMING_SUCCESS]);

  act(() => NavigationService.back());
  act(() => void session.dispatch(updateLastAccountWithNewAccount('bears')));
  expect(openScreens()).toEqual(['home', INIT_LIVESTREAMING, INIT_LIVESTREAMING_SETUP_ISSUE]);
  expect(screen.getByText(/There is an issue with your bears channel YouTube account/)).toBeOnTheScreen();
});
