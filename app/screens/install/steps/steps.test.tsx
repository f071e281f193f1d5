/*
 * Drives the connection check and the end of the installation through real screens, with a
 * simulated phone and simulated servers behind them. Both groups start from the same guest
 * session, open one route and then wait for the name of the front screen to change. Outcomes are
 * steered by setting fields of the phone or by making server calls fail. Besides the route names,
 * the tests look at the phone's Wi-Fi, the store and the native log.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { saveCameras, saveJPGImageForPosition } from '@/app/connectivity';
import { startConnectionCheck } from '@/app/screens/install/wifiErrors/startConnectionCheck';
import { installationId as openCamera, startSession } from '@/app/start/session.fixture';
import { showScreen } from '@/app/start/showScreen.fixture';
import { INSTALLATION_OUT_OF_STACK, LOGOUT, NAVIGATION_STARTED } from '@/app/state/actionTypes';
import { NavigationService } from '@/app/state/navigation/NavigationService';
import {
  AppRoutes,
  InstallationInstallRoutes,
  InstallationModalRoutes,
  SettingsRoutes,
  TabbedInstallationRoutes,
} from '@/app/state/navigation/routes';
import { Journey } from '@/app/state/records/Journey';
import { VEYRA_CAMERA_WIFI_PWD, VEYRA_CAMERA_WIFI_SSID } from '@/app/state/tables/constants';
import { phone } from '@/platform/phone.web';
import { simulateServers } from '@/simulator/simulateServers';
import { CheckConnection, CheckConnectionOptions } from './CheckConnection';
import { CompleteInstallation, CompleteInstallationOptions } from './CompleteInstallation';
import { FinalizingInstall, FinalizingInstallOptions } from './FinalizingInstall';
import { PicUploadFailed, PicUploadFailedOptions } from './PicUploadFailed';

// Resolves at once, so pauses taken through this module cost the tests no time. Jest hoists the
// call above the imports, and the screens get the replacement.
jest.mock('@/app/connectivity/sleep', () => ({ sleep: async () => {} }));

const simulator = simulateServers();
const {
  INSTALL_CHECK_CONNECTION,
  INSTALL_CONNECT_WIFI,
  INSTALL_CAMERA_POSITIONING_START,
  INSTALL_CAMERA_CHECK_PICTURES,
  INSTALL_CAMERA_FINALIZING,
  INSTALL_CAMERA_COMPLETE_INSTALLATION,
} = InstallationInstallRoutes;
const { INSTALL_CAMERA_UPLOAD_FAILED } = InstallationModalRoutes;

/**
 * Four routes are given with their real components and header options. Others, such as the
 * positioning, are checked by route name alone.
 */
const screens = {
  [INSTALL_CHECK_CONNECTION]: () => ({ component: CheckConnection, options: CheckConnectionOptions }),
  [INSTALL_CAMERA_FINALIZING]: () => ({ component: FinalizingInstall, options: FinalizingInstallOptions }),
  [INSTALL_CAMERA_UPLOAD_FAILED]: () => ({ component: PicUploadFailed, options: PicUploadFailedOptions }),
  [INSTALL_CAMERA_COMPLETE_INSTALLATION]: () => ({
    component: CompleteInstallation,
    options: CompleteInstallationOptions,
  }),
};

// Makes the camera's network known to the simulated phone along with its password, before each
// test of both groups.
beforeEach(() => {
  phone.wifi.networks[VEYRA_CAMERA_WIFI_SSID] = VEYRA_CAMERA_WIFI_PWD;
});

/**
 * The order of the actions matters: the installation is dispatched first, then the logout, and the
 * install journey last, so that it begins in a session already logged out.
 */
function startGuest() {
  const session = startSession();
  session.dispatch({ type: INSTALLATION_OUT_OF_STACK, payload: openCamera });
  session.dispatch({ type: LOGOUT });
  session.dispatch({ type: NAVIGATION_STARTED, payload: { journeyType: Journey.CameraInstall } });
  return session;
}

describe('the connection check', () => {
  const open = () => {
    const session = startGuest();
    const shown = showScreen(session, screens, INSTALL_CHECK_CONNECTION, { requestedAt: 1 });
    // A function and not a value, because waitFor has to read the top of the stack afresh on each
    // attempt.
    const front = () => shown.openScreens()?.at(-1);
    return { ...session, ...shown, front };
  };

  test('leads to the positioning, and stays on the camera until it closes', async () => {
    const { front, openScreens } = open();
    await waitFor(() => expect(front()).toBe(INSTALL_CAMERA_POSITIONING_START));
    // The check has ended by now, yet the phone must still be on the camera's network for the
    // positioning.
    expect(phone.wifi.current).toBe(VEYRA_CAMERA_WIFI_SSID);

    // Only somebody who asks gets another check: this is a way back.
    await act(async () => NavigationService.back());
    await waitFor(() => expect(front()).toBe(INSTALL_CONNECT_WIFI));
    await act(async () => NavigationService.back());
    expect(openScreens()).not.toContain(INSTALL_CAMERA_POSITIONING_START);
    // Taking the check out of the stack is what sends the phone back to its own network. Going
    // back from the positioning alone isn't expected to do so.
    await act(async () => NavigationService.reset(0, [{ routeName: INSTALL_CONNECT_WIFI }]));
    await waitFor(() => expect(phone.wifi.current).toBe('Home'));
  });

  test('goes back to the page before when the join is dismissed', async () => {
    // Scripts the result of the coming join. The flag is checked along with the route because
    // ConnectWifi reads it to show its retry state.
    phone.wifi.nextJoins = ['dismissed'];
    const { front, getState } = open();
    await waitFor(() => expect(front()).toBe(INSTALL_CONNECT_WIFI));
    expect(getState().cameraStatus.connectionIssue).toBe(true);
  });

  test('opens the page that helps, whose retry begins anew', async () => {
    phone.wifi.isOn = false;
    const { front } = open();
    await waitFor(() => expect(front()).toBe(TabbedInstallationRoutes.WIFI_DISABLED_ERROR));
    phone.wifi.isOn = true;
    // Starts the check the way a retry does, from whichever page is in front, and expects it to
    // get past the error page.
    act(() => startConnectionCheck(NavigationService.navigatorRef));
    await waitFor(() => expect(front()).toBe(INSTALL_CAMERA_POSITIONING_START));
  });

  test('that ends behind another screen opens nothing over it', async () => {
    const { front } = open();
    act(() => NavigationService.navigate(SettingsRoutes.USER_SETTINGS));
    // The front screen must not change here, so there is nothing on it to wait for. The logged
    // success tells that the check is over.
    await waitFor(() =>
      expect(phone.nativeLogger.records).toContainEqual(
        expect.objectContaining({
          func: 'Measured',
          attributes: expect.objectContaining({ Result: 'Success' }),
        }),
      ),
    );
    // Lets pending promises settle, so that a late navigation would show up before the
    // expectation.
    await act(async () => {});
    expect(front()).toBe(SettingsRoutes.USER_SETTINGS);
  });

  test('that is left during the join takes the phone home and opens nothing', async () => {
    // Gives the join a length, or there would be no moment in which to leave during it.
    phone.wifi.joinDurationMs = 50;
    const { openScreens } = open();
    // Waits for the record of the beginning join, so that the reset falls into those 50 ms and not
    // before them.
    await waitFor(() =>
      expect(
        phone.nativeLogger.records.some(record => record.kind === 'usage' && record.func === 'Connecting'),
      ).toBe(true),
    );
    await act(async () => NavigationService.reset(0, [{ routeName: AppRoutes.HOME }]));
    // The camera's network must not stay among the saved ones after the join was abandoned.
    await waitFor(() => expect(phone.wifi.saved).toEqual(['Home']));
    expect(openScreens()).toEqual(['home']);
  });
});

describe('ending the installation', () => {
  // Prepares what the finishing run works on before the page is shown, because the run starts as
  // soon as the page has focus. The phone is put on the camera's access point directly, the heads
  // are stored by their virtcamName, and the pictures are saved one after the other.
  async function open() {
    const session = startGuest();
    const { accessPoint, heads } = simulator.installation('larkmoor-practice-field').camera;
    phone.wifi.current = accessPoint;
    session.dispatch(saveCameras(Object.fromEntries(heads.map(head => [head.virtcamName, head]))));
    for (const { position } of heads) await session.dispatch(saveJPGImageForPosition(position));
    const shown = showScreen(session, screens, INSTALL_CAMERA_FINALIZING);
    return { front: () => shown.openScreens()?.at(-1) };
  }

  beforeEach(() => {
    jest.spyOn(console, 'error').mockReturnValue();
  });

  test('can be tried again, also when that fails at once, and never waits for nothing', async () => {
    simulator.fail(500, 'generate-upload-credentials');
    const { front } = await open();
    await waitFor(() => expect(front()).toBe(INSTALL_CAMERA_UPLOAD_FAILED));
    const tryAgain = () => fireEvent.press(screen.getByText('Try Again'));
    // The next line checks without waiting: the press itself must already have closed the failure
    // page. If the callback ran before goBack, a run failing at once could meet the old page still
    // in front.
    tryAgain();
    expect(front()).toBe(INSTALL_CAMERA_FINALIZING);
    await waitFor(() => expect(front()).toBe(INSTALL_CAMERA_UPLOAD_FAILED));

    simulator.endFailures();
    tryAgain();
    // Which last page comes depends on the camera's health, so the test accepts either and
    // remembers it for the comparison below.
    await waitFor(() => expect(front()).not.toBe(INSTALL_CAMERA_FINALIZING));
    const end = front();

    // Behind the last page there is only the waiting one.
    await act(async () => NavigationService.back());
    // Going back uncovers the waiting page in its installed stage, which sends the installer
    // forward again to the same end.
    await waitFor(() => expect(front()).toBe(end));
  });

  test('leads to the pictures when somebody goes back from its failure', async () => {
    simulator.fail(500, ':8000/complete-install');
    const { front } = await open();
    await waitFor(() => expect(front()).toBe(INSTALL_CAMERA_UPLOAD_FAILED));
    // Goes back without pressing the button, so the run isn't repeated and the stage is still
    // failed when the waiting page shows again.
    await act(async () => NavigationService.back());
    await waitFor(() => expect(front()).toBe(INSTALL_CAMERA_CHECK_PICTURES));
  });
});
