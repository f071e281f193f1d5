/*
 * Takes the waiting screen through whole calibrations, on a faked clock and against simulated
 * servers. calibrate() prepares a session with plotted corners and one camera status from before
 * the screen opens, then shows the screen. The tests go on by reporting further statuses and
 * moving the clock, and judge the result by the route that lies on top. Success has to end at the
 * connecting route of the installation, failure at the failed screen.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import {
  loadInstallation,
  saveCameraStatus,
  setOriginalConnectionFlow,
  setSensorImagePoints,
} from '@/app/connectivity';
import { installationId, startSession } from '@/app/start/session.fixture';
import { showScreen } from '@/app/start/showScreen.fixture';
import { InstallationInstallRoutes, TabbedInstallationRoutes } from '@/app/state/navigation/routes';
import { CalibrationStatus } from '@/app/state/records/CalibrationStatus';
import { ConnectionFlow } from '@/app/state/records/ConnectionFlow';
import { PanoWorldPointType } from '@/app/state/records/PanoWorldPointType';
import { PositionType } from '@/app/state/records/PositionType';
import { getLastCalibrated } from '@/app/state/selectors/calibration';
import { phone } from '@/platform/phone.web';
import { simulateServers } from '@/simulator/simulateServers';
import { CalibrationFailed } from './CalibrationFailed';
import { CalibrationInProgress } from './CalibrationInProgress';

const simulator = simulateServers();
const {
  INSTALL_CAMERA_CALIBRATION_IN_PROGRESS: IN_PROGRESS,
  INSTALL_CAMERA_CALIBRATION_FAILED: FAILED,
  INSTALL_CAMERA_CALIBRATION_KIVO: PLOTTING,
} = InstallationInstallRoutes;
const { Running, NotStarted, Finished, Failed, Unknown } = CalibrationStatus;
// In tests the toolkit can't follow a transition from a screen without gestures.
const options = { headerShown: false };
/**
 * Just these two routes get a component here. The tests recognise PLOTTING and CLOUD_CONNECTING by
 * their route names alone.
 */
const screens = {
  [IN_PROGRESS]: () => ({ component: CalibrationInProgress, options }),
  [FAILED]: () => ({ component: CalibrationFailed, options }),
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * The async act lets promises and state updates that the timers set off settle before the next
 * line looks at the screen.
 */
const pass = (ms: number) => act(async () => jest.advanceTimersByTime(ms));

type Scene = { before: CalibrationStatus; isOnCameraWifi?: boolean };

/**
 * The original connection flow is Cloud in both kinds of scene; isOnCameraWifi changes only
 * whether the phone joins the camera and through which flow report() speaks.
 */
async function calibrate({ before, isOnCameraWifi = false }: Scene) {
  const session = startSession();
  await session.dispatch(loadInstallation(installationId));
  session.dispatch(setOriginalConnectionFlow(ConnectionFlow.Cloud));
  const corners = [PanoWorldPointType.TopLeft, PanoWorldPointType.TopRight].map(pointType => ({
    pointType,
    point: { x: 0.4, y: 0.3 },
  }));
  session.dispatch(setSensorImagePoints(PositionType.Left2Sensor, corners));
  session.dispatch(setSensorImagePoints(PositionType.Right2Sensor, corners));
  // createdAt comes from the faked clock, so a status reported after pass(5000) is stamped five
  // seconds later than one reported before it.
  const reportThrough = (connectionFlow: ConnectionFlow, portableCalibrationStatus: CalibrationStatus) => {
    const createdAt = new Date().toISOString();
    const detailedStatus = { portableCalibrationStatus };
    const status = { installationId, createdAt, connectionFlow, detailedStatus };
    return act(async () => session.dispatch(saveCameraStatus(installationId, status)));
  };
  const report = (status: CalibrationStatus) =>
    reportThrough(isOnCameraWifi ? ConnectionFlow.Local : ConnectionFlow.Cloud, status);
  if (isOnCameraWifi) session.joinCamera();
  // This has to come before showScreen(), so that the screen finds the status already in the store
  // when it opens and the tests can tell old news from new.
  await report(before);
  const shown = showScreen(session, screens, IN_PROGRESS, { installationId });
  await pass(100);
  // front() reads the open screens anew at each call and gives the topmost route.
  return { ...session, report, reportThrough, front: () => shown.openScreens()?.at(-1) };
}

test('a camera that is done is opened, and the day is kept', async () => {
  const { report, front, getState } = await calibrate({ before: Failed });
  await report(Running);
  // With the 100 ms that calibrate() lets pass, the screen has been open for 20,100 ms here, just
  // beyond the 20,000 after which its text changes.
  await pass(20_000);
  expect(screen.getByText('Calibration is almost finished.')).toBeOnTheScreen();
  expect(front()).toBe(IN_PROGRESS);
  await report(Finished);
  await waitFor(() => expect(front()).toBe(TabbedInstallationRoutes.CLOUD_CONNECTING));
  // The day is stored because the original connection flow of the session is Cloud.
  expect(getLastCalibrated(getState(), installationId)).not.toBeNull();
});

test.each([
  ['is over', Finished],
  ['still ran', Running],
])(
  'the end of an earlier calibration that %s is no news until the camera repeats it',
  async (_state, before) => {
    const { report, front } = await calibrate({ before });
    await pass(5000);
    // This first Finished comes 5.1 seconds after the opening and could still belong to the
    // earlier run. At 11.1 seconds the screen is still waiting, and only the second Finished,
    // reported then, is believed.
    await report(Finished);
    expect(front()).toBe(IN_PROGRESS);
    await pass(6000);
    expect(front()).toBe(IN_PROGRESS);
    await report(Finished);
    await waitFor(() => expect(front()).toBe(TabbedInstallationRoutes.CLOUD_CONNECTING));
  },
);

test('what the cloud knows says nothing of a calibration on the camera’s own Wi-Fi', async () => {
  const { report, reportThrough, front } = await calibrate({ before: NotStarted, isOnCameraWifi: true });
  await report(Running);
  await pass(12_000);
  // At 12.1 seconds a Finished would be late enough to count, but it came through the cloud while
  // the phone is on the camera's Wi-Fi. The Failed that follows comes through the local flow and
  // ends the wait.
  await reportThrough(ConnectionFlow.Cloud, Finished);
  await pass(1000);
  expect(front()).toBe(IN_PROGRESS);
  await report(Failed);
  await waitFor(() => expect(front()).toBe(FAILED));
});

describe('a calibration has failed', () => {
  // Unknown ends the wait just as Failed does.
  test.each([Failed, Unknown])('when the camera says so (%s)', async status => {
    const { report, front } = await calibrate({ before: NotStarted });
    await report(status);
    await waitFor(() => expect(front()).toBe(FAILED));
  });

  test('when the request is refused; the button and the back key lead to the corners', async () => {
    // The failure has to be set up before calibrate(), because the screen opens in there.
    simulator.fail(500, /calibration/i);
    const { front } = await calibrate({ before: Running });
    await waitFor(() => expect(front()).toBe(FAILED));
    act(() => {
      expect(phone.backKey.press()).toBe(true);
    });
    await waitFor(() => expect(front()).toBe(PLOTTING));
  });

  test.each([false, true])('when it never ends (on the camera’s own Wi-Fi: %s)', async isOnCameraWifi => {
    const { report, front } = await calibrate({ before: NotStarted, isOnCameraWifi });
    // Three rounds of 59 seconds bring the clock to 177.1 seconds, where the screen still waits;
    // five more make 182.1, past three minutes. Running is reported in each round, so that silence
    // can't be what ends the wait.
    for (let minutes = 0; minutes < 3; minutes++) {
      await report(Running);
      await pass(59_000);
    }
    await report(Running);
    expect(front()).toBe(IN_PROGRESS);
    await pass(5000);
    await report(Running);
    await waitFor(() => expect(front()).toBe(FAILED));
  });

  test('when the camera falls silent for longer than a phone without internet needs to join it', async () => {
    const { front } = await calibrate({ before: Running });
    // Silence is given more time than a camera that keeps reporting Running: the screen still
    // waits at 230.1 seconds and has given up by 241.1.
    await pass(230_000);
    expect(front()).toBe(IN_PROGRESS);
    await pass(11_000);
    await waitFor(() => expect(front()).toBe(FAILED));
    fireEvent.press(screen.getByTestId('connect-wifi'));
    await waitFor(() => expect(front()).toBe(PLOTTING));
  });
});
