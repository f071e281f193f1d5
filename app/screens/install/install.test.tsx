import { act, fireEvent, screen } from '@testing-library/react-native';
import { beginCameraSetup, setConnectionIssue, setOverrideInstallationIsOutdoor } from '@/app/connectivity';
import { installationId as openCamera, startSession } from '@/app/start/session.fixture';
import { showScreen } from '@/app/start/showScreen.fixture';
import {
  CAMERA_INSTALLATION_ID_UPDATED,
  HARVO_INSTALLATION_LOADED,
  INSTALLATION_OUT_OF_STACK,
  LOGOUT,
} from '@/app/state/actionTypes';
import { NavigationService } from '@/app/state/navigation/NavigationService';
import { InstallationInstallRoutes } from '@/app/state/navigation/routes';
import { Journey } from '@/app/state/records/Journey';
import {
  VEYRA_ACTIVATE_OUTDOOR_HELP_URL,
  VEYRA_PLACEMENT_REQUIREMENTS_OUTDOOR_HELP_URL,
} from '@/app/state/tables/helpLinks';
import { phone } from '@/platform/phone.web';
import { closeInstallWizard } from './closeInstallWizard';
import { InstallScreens } from './installScreens';

const { INSTALL_START, INSTALL_CONNECT_WIFI, INSTALL_CHECK_CONNECTION } = InstallationInstallRoutes;

beforeEach(() => {
  phone.reset();
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

// The check would start at once.
const { [INSTALL_CHECK_CONNECTION]: _check, ...screens } = InstallScreens();

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const isShown = (text: string) => expect(screen.getByText(text)).toBeOnTheScreen();

/** Nobody has opened a camera yet. */
function startInstaller() {
  const session = startSession();
  session.dispatch({ type: INSTALLATION_OUT_OF_STACK, payload: openCamera });
  return session;
}

function startGuest({ isOutdoor }: { isOutdoor: boolean }) {
  const session = startSession();
  session.dispatch({ type: LOGOUT });
  session.dispatch(setOverrideInstallationIsOutdoor(isOutdoor));
  return session;
}

test('an installer is led through the steps for their indoor camera', () => {
  const session = startInstaller();
  const { openScreens, paramsInFront } = showScreen(session, screens, INSTALL_START, {
    installationId: 'gym',
  });
  press('Get Started');
  expect(session.getState().installation.settingUpInstallationId).toBe('gym');
  expect(phone.orientation.wish).toBe('portrait');
  for (const title of ['Install the Mount', 'Mount the Camera', 'Plug In the Camera', 'Step 4 of 5']) {
    press('Continue');
    isShown(title);
  }

  const now = jest.spyOn(Date, 'now').mockReturnValue(1000);
  press('Connect to Wi-Fi');
  expect(openScreens()?.slice(-2)).toEqual([INSTALL_CONNECT_WIFI, INSTALL_CHECK_CONNECTION]);
  expect(paramsInFront()).toEqual({ requestedAt: 1000 });
  now.mockRestore();
  const leftSteps = phone.nativeLogger.records.flatMap(record =>
    record.kind === 'usage' && record.func === 'Dismissed' ? [record.op] : [],
  );
  expect(leftSteps).toEqual([
    'InstallStart',
    'InstallPluginStep',
    'InstallMountStep',
    'InstallInstallStep',
    'InstallPluginStep',
    'ConnectWifi',
  ]);
});

test('a guest with an outdoor camera gets its instructions, and a link in the one that needs it', async () => {
  const session = startGuest({ isOutdoor: true });
  showScreen(session, screens, INSTALL_START);
  press('Get Started');
  expect(session.getState().installation.settingUpInstallationId).toBeNull();
  press('Continue');
  isShown('Install the Mounting Plate');
  expect(screen.getAllByRole('link')).toHaveLength(1);
  await act(async () => {
    fireEvent.press(screen.getByRole('link', { name: 'height and distance requirements' }));
  });
  expect(phone.opener.opened).toEqual([VEYRA_PLACEMENT_REQUIREMENTS_OUTDOOR_HELP_URL]);
});

test('whoever comes back to the start begins without what was known of the camera', () => {
  const session = startGuest({ isOutdoor: false });
  showScreen(session, screens, INSTALL_START);
  press('Get Started');
  act(() => void session.dispatch(setConnectionIssue()));
  act(() => NavigationService.back());
  expect(session.getState().cameraStatus.connectionIssue).toBeNull();

  act(() => NavigationService.resetJourney(Journey.CameraInstall));
  press('Back');
  expect(session.getState().navigationStatus.journeyType).toBeFalsy();
});

test.each([
  ['ios', 'Join', /devices on your local network/],
  ['android', 'Allow', /wait 60 seconds, then try again/],
] as const)('connecting on %s, and again after it has failed', async (os, answer, reason) => {
  phone.os.name = os;
  const session = startGuest({ isOutdoor: true });
  const { openScreens } = showScreen(session, screens, INSTALL_CONNECT_WIFI);
  isShown(
    `Stay next to the camera and connect to its Wi-Fi network. You don't need a password to do this, just tap ${answer} when prompted.`,
  );
  act(() => void session.dispatch(setConnectionIssue()));
  isShown('Camera Connection Error');
  expect(screen.getByText(reason)).toBeOnTheScreen();
  await act(async () => {
    fireEvent.press(screen.getByRole('link', { name: 'support pages' }));
  });
  expect(phone.opener.opened).toEqual([VEYRA_ACTIVATE_OUTDOOR_HELP_URL]);
  press('Retry Connection');
  expect(openScreens()?.at(-1)).toBe(INSTALL_CHECK_CONNECTION);
});

test('closing the wizard leads to the installed camera, a guest to the first screen', () => {
  const session = startInstaller();
  const { openScreens, paramsInFront } = showScreen(session, screens, INSTALL_CONNECT_WIFI);
  act(() => {
    session.dispatch(beginCameraSetup('gym'));
    session.dispatch({ type: HARVO_INSTALLATION_LOADED, payload: { installationId: 'gym' } });
    session.dispatch({ type: CAMERA_INSTALLATION_ID_UPDATED, payload: { installationId: 'gym' } });
    session.dispatch(closeInstallWizard());
  });
  expect(openScreens()).toEqual(['home', 'installation/home']);
  expect(paramsInFront()).toEqual({ installationId: 'gym' });
  act(() => {
    session.dispatch({ type: LOGOUT });
    session.dispatch(closeInstallWizard());
  });
  expect(openScreens()).toEqual(['select_app_mode']);
});
