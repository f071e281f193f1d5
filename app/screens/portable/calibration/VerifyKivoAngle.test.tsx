/*
 * Runs the screen for checking the camera's angle against simulated servers and a faked clock.
 * open() builds a session for a camera over the cloud and shows the screen; look() presses its
 * button, which starts the search for corners, and a finished search leads to the plotting route.
 * Around this path the tests check what stays in the store, when pictures are asked for, when the
 * user is offered another connection and how the wait for a picture is measured.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { saveCameraStatus, saveCameras, setOriginalConnectionFlow } from '@/app/connectivity';
import { cameraStatusPollingSagaWatcher } from '@/app/connectivity/loops/cameraStatusLoop';
import { installationId, startSession } from '@/app/start/session.fixture';
import { showScreen } from '@/app/start/showScreen.fixture';
import { HARVO_INSTALLATION_LOADED } from '@/app/state/actionTypes';
import { NavigationService } from '@/app/state/navigation/NavigationService';
import { InstallationInstallRoutes } from '@/app/state/navigation/routes';
import { ConnectionFlow } from '@/app/state/records/ConnectionFlow';
import { PointDetectionStatus } from '@/app/state/records/PointDetection';
import { parseVersion } from '@/app/state/rules/versions';
import { getCurrentInstallation } from '@/app/state/selectors/currentInstallation';
import { phone } from '@/platform/phone.web';
import { simulateServers } from '@/simulator/simulateServers';
import * as calibration from '@/simulator/world/calibration';
import { SetupContext } from './SetupContext';
import { VerifyKivoAngle, VerifyKivoAngleOptions } from './VerifyKivoAngle';

const simulator = simulateServers();
const {
  INSTALL_CAMERA_POSITIONING_VERIFY_KIVO_ANGLE: VERIFY_ANGLE,
  INSTALL_CAMERA_CALIBRATION_KIVO: PLOTTING,
} = InstallationInstallRoutes;
/**
 * The plotting route has no component here; the tests only check that it lies on top.
 */
const screens = { [VERIFY_ANGLE]: () => ({ component: VerifyKivoAngle, options: VerifyKivoAngleOptions }) };

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** A camera that is calibrated over the cloud. */
function open() {
  const session = startSession();
  const version = '12.13.0-ostrel2';
  const detailedStatus = { version, detailedVersion: parseVersion(version) };
  const createdAt = new Date().toISOString();
  session.dispatch(saveCameraStatus(installationId, { installationId, createdAt, detailedStatus }));
  session.dispatch(setOriginalConnectionFlow(ConnectionFlow.Cloud));
  const installation = getCurrentInstallation(session.getState());
  // Stops at once if the fixture has no current installation, and lets TypeScript treat it as
  // present below.
  if (!installation) throw new Error('No camera');
  const payload = { ...installation, deviceId: 'kivo-7f3a19c2' };
  // Loads the same installation once more, now with a deviceId.
  session.dispatch({ type: HARVO_INSTALLATION_LOADED, payload });
  const shown = showScreen(session, screens, VERIFY_ANGLE);
  return { ...session, front: () => shown.openScreens()?.at(-1) };
}

const look = () => fireEvent.press(screen.getByTestId('continue-button'));
const pass = (ms: number) => act(async () => jest.advanceTimersByTime(ms));
/**
 * Counts the sessions that began, whether or not a picture ever came. The tests compare this
 * number before and after a detection.
 */
const timesAskedForPictures = () =>
  phone.nativeLogger.records.filter(
    record => record.kind === 'usage' && record.op === 'StartWebRtcViewerSession' && record.func === 'Begin',
  ).length;

test('the corners that the camera finds are there when the plotting opens', async () => {
  const { front, getState } = open();
  look();
  // Under fake timers waitFor moves the faked clock itself, so the long timeout costs hardly any
  // real time.
  await waitFor(() => expect(front()).toBe(PLOTTING), { timeout: 60_000 });
  expect(Object.values(getState().calibration.lineDetectionPoints).flat().length).toBeGreaterThan(0);
});

test('what the camera had found before the tripod was turned is gone, also when it finds nothing now', async () => {
  const { front, getState } = open();
  look();
  await waitFor(() => expect(front()).toBe(PLOTTING), { timeout: 60_000 });
  // Back to the angle screen, with the corners of the first search already in the store.
  act(() => NavigationService.back());
  const failed = { status: PointDetectionStatus.Failed, cameras: [] };
  // The second search ends without any corners and still leads to the plotting. Nothing new can
  // overwrite the old finds, so an empty list at the end proves that they were cleared.
  const report = jest.spyOn(calibration, 'pointDetectionReport').mockReturnValue(failed);
  look();
  await waitFor(() => expect(front()).toBe(PLOTTING), { timeout: 60_000 });
  report.mockRestore();
  const { lineDetectionPoints, syncedScreenshots } = getState().calibration;
  expect(Object.values(lineDetectionPoints).flat()).toEqual([]);
  expect(syncedScreenshots).toBeNull();
});

test('a camera that looks for the corners is not asked for pictures too, even after a look at another app', async () => {
  const { front } = open();
  // The pictures have to be asked for before the search starts; otherwise the count of 1 at the
  // end would say nothing about the time after it.
  await waitFor(() => expect(timesAskedForPictures()).toBe(1), { timeout: 60_000 });
  look();
  // The app goes to the background and returns while the search runs, each change 100 ms after the
  // last step. The return must not start another session.
  for (const state of ['background', 'active'] as const) {
    await pass(100);
    act(() => {
      phone.foreground.state = state;
    });
  }
  await waitFor(() => expect(front()).toBe(PLOTTING), { timeout: 60_000 });
  expect(timesAskedForPictures()).toBe(1);
});

test('a detection that can’t be started leaves the button for another try, and the pictures come back', async () => {
  const { front } = open();
  await waitFor(() => expect(timesAskedForPictures()).toBe(1), { timeout: 60_000 });
  // Set only after the pictures were asked for, and limited to requests that match detection, so
  // the pictures can be asked for a second time.
  simulator.fail(500, /detection/i);
  look();
  await pass(100);
  await waitFor(() => expect(screen.getByTestId('continue-button')).toBeEnabled());
  expect(front()).toBe(VERIFY_ANGLE);
  await waitFor(() => expect(timesAskedForPictures()).toBe(2), { timeout: 60_000 });
});

test('a slow detection asks every half minute until it has ended, and not after that', async () => {
  const { front } = open();
  look();
  await pass(100);
  // The search has been given 100 ms to start. From here its requests are silent, so it stays
  // undecided and the screen has to go on waiting.
  simulator.fail('silent', /detection/i);
  // Goes in steps of one second so that React can render in between and timers set in one step can
  // run in a later one. The question is due after half a minute, and 31 seconds take the clock
  // past it.
  for (let second = 0; second < 31; second++) await pass(1000);
  fireEvent.press(screen.getByText('No, Keep Trying'));
  await pass(1000);
  expect(screen.queryByText('No, Keep Trying')).toBeNull();
  // With the second that passed after the answer, this makes 30 seconds, so the question is back.
  for (let second = 0; second < 29; second++) await pass(1000);
  expect(screen.getByText('No, Keep Trying')).toBeOnTheScreen();

  simulator.endFailures();
  // Once the search has ended, the question must be gone, also for a user who returns to this
  // screen.
  await waitFor(() => expect(front()).toBe(PLOTTING), { timeout: 60_000 });
  act(() => NavigationService.back());
  await pass(1000);
  expect(front()).toBe(VERIFY_ANGLE);
  expect(screen.queryByText('No, Keep Trying')).toBeNull();
});

test('only the first of the stills counts as the wait for the picture', async () => {
  const session = startSession();
  const head = (position: number) => ({
    cameraId: `head${position}`,
    position,
    virtcamName: `image${position}`,
  });
  session.dispatch(saveCameras({ image0: head(0), image1: head(1) }));
  // This scene doesn't use open(): the phone is on the camera's network before the screen is
  // shown.
  session.joinCamera();
  showScreen(session, screens, VERIFY_ANGLE);
  // Each round loads the stills after two more seconds. Only the first wait may count, so the
  // total is 2000 ms with a count of 1; if each round counted, the count would be 3.
  for (let pair = 0; pair < 3; pair++) {
    await pass(2000);
    for (const picture of screen.getAllByTestId('current-url')) fireEvent(picture, 'load');
  }
  expect(SetupContext.cumulate()).toEqual([{ key: 'VA-ImageLoad', dur: 2000, count: 1 }]);
});

test('a phone that joins the camera only now gets its stills', async () => {
  const { joinCamera, runLoop } = open();
  const loop = runLoop(cameraStatusPollingSagaWatcher);
  // The phone joins after the screen has opened, so the screen has to notice the change while it
  // is showing. The polling loop runs alongside and is cancelled at the end.
  act(() => joinCamera());
  await waitFor(() => expect(screen.getAllByTestId('current-url')).toHaveLength(2));
  loop.cancel();
});
