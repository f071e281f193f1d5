/*
 * Walks through the set-up and onboarding screens against simulated servers, pressing what a user
 * would press. Each test starts its own session, brings the store into the state it needs, shows
 * one screen, and then checks the opened routes, the stored values or the texts. Preparing the
 * store comes before showScreen where the first render depends on it.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { loadInstallation, saveCameraStatus } from '@/app/connectivity';
import {
  KivoInstallAndCalibrateScreens,
  KivoOnboardingScreens,
} from '@/app/screens/portable/portableScreens';
import { installationId, startSession } from '@/app/start/session.fixture';
import { showScreen } from '@/app/start/showScreen.fixture';
import { NavigationService } from '@/app/state/navigation/NavigationService';
import {
  InstallationInstallRoutes,
  KivoCalibrationRoutes,
  ModalRoutes,
  OnboardingRoutes,
  TabbedInstallationRoutes,
} from '@/app/state/navigation/routes';
import { PowerSource } from '@/app/state/records/BatteryStatus';
import { parseVersion } from '@/app/state/rules/versions';
import { simulateServers } from '@/simulator/simulateServers';

simulateServers();
const { INSTALL_CAMERA_POSITIONING_VERIFY_KIVO_ANGLE: VERIFY_ANGLE } = InstallationInstallRoutes;
const { SETUP_TRIPOD, SELECT_PITCH_SIZE } = KivoCalibrationRoutes;
/**
 * The angle screen is taken out of the set given to showScreen. The tests check just that its
 * route was opened last, not what it shows.
 */
const { [VERIFY_ANGLE]: _angle, ...screens } = KivoInstallAndCalibrateScreens();

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const goOn = () => fireEvent.press(screen.getByText('Continue'));

/**
 * The version is stored both as text and parsed, under the id of the session's installation.
 */
function startWithSoftware(version: string) {
  const session = startSession();
  const status = {
    installationId,
    createdAt: new Date().toISOString(),
    detailedStatus: { version, detailedVersion: parseVersion(version) },
  };
  session.dispatch(saveCameraStatus(installationId, status));
  return session;
}

// The two versions lie on either side of the point where the pitch size can be chosen.
test.each([
  ['11.4.9-ostrel2', VERIFY_ANGLE],
  ['11.5.0-ostrel2', SELECT_PITCH_SIZE],
])('software %s leads from the tripod to %s', (version, next) => {
  const session = startWithSoftware(version);
  const { openScreens } = showScreen(session, screens, SETUP_TRIPOD);
  goOn();
  expect(openScreens()?.at(-1)).toBe(next);
  // For 11.4.9 these dimensions are dispatched by the tripod screen. For 11.5.0 it dispatches
  // none, so the same 105 by 68 has to be there without its help, before the user has chosen
  // anything.
  expect(session.getState().calibration.fieldDimensions).toEqual({ lengthInMeters: 105, widthInMeters: 68 });
});

test('the chosen pitch size is kept for the calibration', () => {
  const session = startSession();
  const { openScreens } = showScreen(session, screens, SELECT_PITCH_SIZE);
  fireEvent.press(screen.getByText('Mini (5 v 5)'));
  goOn();
  expect(openScreens()?.at(-1)).toBe(VERIFY_ANGLE);
  // These differ from the 105 by 68 expected above, so the check fails if the choice is not
  // stored.
  expect(session.getState().calibration.fieldDimensions).toEqual({
    lengthInMeters: 36.5,
    widthInMeters: 27.5,
  });
});

test('the external battery is found when it is plugged in, and missed when it is pulled', async () => {
  const session = startSession();
  // Sends a fresh status inside act, so the screen has rendered it before the next expectation.
  const report = (powerSource: PowerSource) =>
    act(() => {
      const createdAt = new Date().toISOString();
      const detailedStatus = { battery: { powerSource, stateOfCharge: 0.5 } };
      session.dispatch(saveCameraStatus(installationId, { installationId, createdAt, detailedStatus }));
    });
  showScreen(session, screens, ModalRoutes.EXTERNAL_BATTERY_CONNECTION_CHECK);
  report(PowerSource.Battery);
  expect(screen.getByText('Detecting Power')).toBeOnTheScreen();
  report(PowerSource.UsbC);
  expect(screen.getByText('Connected to Battery')).toBeOnTheScreen();
  report(PowerSource.Battery);
  // After the plug is pulled the way on must vanish again, though the battery had been found once.
  expect(screen.queryByText('Continue')).toBeNull();
});

test('the film about the tripod waits while another page is in front, and then goes on', () => {
  const session = startSession();
  showScreen(session, KivoOnboardingScreens(), OnboardingRoutes.ONBOARDING_KIVO_TRIPOD_SETUP, {
    installationId,
  });
  // The film's page stays mounted behind the next one but counts as hidden there, so a query
  // without this option would miss its button.
  const button = (name: string) => screen.queryByLabelText(name, { includeHiddenElements: true });
  expect(button('Pause')).not.toBeNull();
  goOn();
  expect(button('Play')).not.toBeNull();
  act(() => NavigationService.back());
  expect(button('Pause')).not.toBeNull();
});

test('the onboarding ends in the camera, by way of the notifications', async () => {
  const session = startSession();
  await session.dispatch(loadInstallation(installationId));
  const { openScreens } = showScreen(
    session,
    KivoOnboardingScreens(),
    OnboardingRoutes.ONBOARDING_KIVO_UPLOAD,
    { installationId },
  );
  goOn();
  expect(session.getState().preferences.viewedKivoOnboardingAt).toBeGreaterThan(0);
  expect(openScreens()?.at(-1)).toBe(OnboardingRoutes.ONBOARDING_KIVO_NOTIFICATIONS);
  fireEvent.press(screen.getByText('Not Right Now'));
  // Lets promises started by the press settle before the routes are read.
  await act(async () => {});
  // The whole stack is compared, which also proves that no onboarding page is left to go back to.
  expect(openScreens()).toEqual(['home', TabbedInstallationRoutes.CLOUD_CONNECTING]);
});
