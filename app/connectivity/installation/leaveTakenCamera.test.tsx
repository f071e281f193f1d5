/*
 * Opens a camera's screens in a simulated session, takes the camera from the coach's school or
 * from the list, and checks which screens remain. A camera that is really gone has its pages
 * closed, is left as the current one, and its Wi-Fi is given up. The other tests hold the
 * exceptions: an outdated list, no list at all, a running installation, and the support page. Each
 * begins by putting an installation in the stack, because without a current one leaveTakenCamera
 * returns at once.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { connectToWifi, setInstallationInStack } from '@/app/connectivity';
import { loadUserData } from '@/app/connectivity/user/userDataActions';
import { HomeScreens } from '@/app/screens/home/homeScreens';
import { startSession } from '@/app/start/session.fixture';
import { showScreen } from '@/app/start/showScreen.fixture';
import { HARVO_INSTALLATIONS_LOADED, NAVIGATION_STARTED } from '@/app/state/actionTypes';
import { NavigationService } from '@/app/state/navigation/NavigationService';
import {
  AppRoutes,
  InstallationRoutes,
  ModalRoutes,
  SettingsRoutes,
  TabbedInstallationRoutes,
} from '@/app/state/navigation/routes';
import { Journey } from '@/app/state/records/Journey';
import { getCurrentInstallationId } from '@/app/state/selectors/currentInstallation';
import { getInstallation } from '@/app/state/selectors/installations';
import { VEYRA_CAMERA_WIFI_PWD } from '@/app/state/tables/constants';
import { phone } from '@/platform/phone.web';
import { simulateServers } from '@/simulator/simulateServers';
import { leaveTakenCamera } from './leaveTakenCamera';

const simulator = simulateServers();
/**
 * The splash screen is left out of the screens that the tests can show.
 */
const { [AppRoutes.FULL_SCREEN_SPLASH]: _splash, ...screens } = HomeScreens();
const { CAMERA_NAME_SETTINGS, SYS_ADMIN_SETTINGS } = SettingsRoutes;
const gym = 'larkmoor-gym';
const kivo = 'larkmoor-kivo';
const kivoWifi = 'OSTREL-KIVO-7F3A19C2';

// A camera that the phone has left never answers, and nothing is to wait for that once the tests are done.
beforeEach(() => jest.useFakeTimers());

/** The coach is on the phone's own Wi-Fi with a fixed camera, and on the camera's with a portable one. */
async function openCamera(installationId: string) {
  phone.wifi.networks[kivoWifi] = VEYRA_CAMERA_WIFI_PWD;
  const session = startSession();
  // The cameras are loaded while the coach still has this one, so it is known before a test takes
  // it away.
  await session.dispatch(loadUserData());
  session.dispatch(setInstallationInStack(installationId));
  // Only the portable camera has a network to join, and the join must be over before the screens
  // are shown.
  if (installationId === kivo) await session.dispatch(connectToWifi());
  const home = installationId === kivo ? TabbedInstallationRoutes.HOME : InstallationRoutes.HOME;
  return { home, ...session, ...showScreen(session, screens, home, { installationId }) };
}

/** To a school that the coach has nothing to do with. */
function take(installationId: string) {
  simulator.installation(installationId).schoolId = '502';
}

test.each([
  ['the home of a fixed camera', gym, null],
  ['the settings of a fixed camera', gym, CAMERA_NAME_SETTINGS],
  ['a form of a portable camera', kivo, ModalRoutes.NEW_RECORDING],
])('%s that was taken from the school gives way to the list', async (_page, installationId, page) => {
  const { dispatch, getState, openScreens } = await openCamera(installationId);
  // Makes sure of the starting point. Without it, the last check would also pass for a portable
  // camera whose network was never joined.
  expect(phone.wifi.current).toBe(installationId === kivo ? kivoWifi : 'Home');
  if (page) act(() => NavigationService.navigate(page));
  take(installationId);
  // The test itself doesn't dispatch leaveTakenCamera, so the leaving has to follow from loading
  // the user's data.
  await act(() => dispatch(loadUserData()));
  // The three waits follow the order of the work: pages first, then the current camera, then the
  // Wi-Fi. With a page opened above the camera's home, two routes have to go and the list remains.
  await waitFor(() => expect(openScreens()).toEqual([AppRoutes.HOME]));
  await waitFor(() => expect(getCurrentInstallationId(getState())).toBeNull());
  await waitFor(() => expect(phone.wifi.current).toBe('Home'));
  screen.unmount();
});

test('a camera that is missing only from a list older than itself stays open', async () => {
  const { dispatch, getState, home, openScreens } = await openCamera(kivo);
  // Empties the list in the store only. The server still has the camera, so asking for it alone
  // brings it back, and nothing is closed.
  act(() => dispatch({ type: HARVO_INSTALLATIONS_LOADED, payload: [] }));
  await act(() => dispatch(leaveTakenCamera()));
  expect(getInstallation(getState(), kivo)).not.toBeNull();
  expect(openScreens()).toEqual([AppRoutes.HOME, home]);
  screen.unmount();
});

test('a camera that is opened before any list could be loaded stays open', async () => {
  const session = startSession();
  // No list was loaded before, so the store lacks this camera just as it would lack one that was
  // taken.
  session.dispatch(setInstallationInStack(gym));
  const { openScreens } = showScreen(session, screens, CAMERA_NAME_SETTINGS);
  simulator.fail('offline');
  await act(() => session.dispatch(loadUserData()));
  // Gives work that is still pending a chance to run, so that a late closing of the page would be
  // noticed.
  await act(async () => {});
  expect(openScreens()).toEqual([AppRoutes.HOME, CAMERA_NAME_SETTINGS]);
  screen.unmount();
});

test('the installation of a fixed camera goes on, whoever may see it', async () => {
  const { dispatch, home, openScreens } = await openCamera(gym);
  const journeyType = Journey.CameraInstall;
  // In this journey a camera missing from the store doesn't count as taken, so leaveTakenCamera
  // returns before it loads or closes anything.
  act(() => dispatch({ type: NAVIGATION_STARTED, payload: { journeyType } }));
  take(gym);
  await act(() => dispatch(loadUserData()));
  // Called directly as well and awaited, so the check below comes after a finished run.
  await act(() => dispatch(leaveTakenCamera()));
  expect(openScreens()).toEqual([AppRoutes.HOME, home]);
  screen.unmount();
});

test('support, signed in as somebody without the camera, stays on the page that tells so', async () => {
  const { dispatch, openScreens } = await openCamera(gym);
  act(() => NavigationService.navigate(SYS_ADMIN_SETTINGS));
  take(gym);
  await act(() => dispatch(loadUserData()));
  // The camera's home between the two is gone: of three routes, the first and the last stay and
  // one is popped.
  await waitFor(() => expect(openScreens()).toEqual([AppRoutes.HOME, SYS_ADMIN_SETTINGS]));
  screen.unmount();
});
