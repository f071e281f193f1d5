import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { saveCameraStatus, setOriginalConnectionFlow } from '@/app/connectivity';
import { installationId, startSession } from '@/app/start/session.fixture';
import { showScreen } from '@/app/start/showScreen.fixture';
import { InstallationInstallRoutes } from '@/app/state/navigation/routes';
import { ConnectionFlow } from '@/app/state/records/ConnectionFlow';
import { parseVersion } from '@/app/state/rules/versions';
import { simulateServers } from '@/simulator/simulateServers';
import { VerifyKivoAngle, VerifyKivoAngleOptions } from './VerifyKivoAngle';

const simulator = simulateServers();
const {
  INSTALL_CAMERA_POSITIONING_VERIFY_KIVO_ANGLE: VERIFY_ANGLE,
  INSTALL_CAMERA_CALIBRATION_KIVO: PLOTTING,
} = InstallationInstallRoutes;
const screens = { [VERIFY_ANGLE]: () => ({ component: VerifyKivoAngle, options: VerifyKivoAngleOptions }) };

beforeEach(() => jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] }));
afterEach(() => jest.useRealTimers());

/** A camera that is calibrated over the cloud. */
function open() {
  const session = startSession();
  const version = '12.13.0-ostrel2';
  const detailedStatus = { version, detailedVersion: parseVersion(version) };
  const createdAt = new Date().toISOString();
  session.dispatch(saveCameraStatus(installationId, { installationId, createdAt, detailedStatus }));
  session.dispatch(setOriginalConnectionFlow(ConnectionFlow.Cloud));
  const shown = showScreen(session, screens, VERIFY_ANGLE);
  return { ...session, front: () => shown.openScreens()?.at(-1) };
}

const look = () => fireEvent.press(screen.getByTestId('continue-button'));
const pass = (ms: number) => act(async () => jest.advanceTimersByTime(ms));

test('the corners that the camera finds are there when the plotting opens', async () => {
  const { front, getState } = open();
  look();
  await waitFor(() => expect(front()).toBe(PLOTTING), { timeout: 60_000 });
  expect(Object.values(getState().calibration.lineDetectionPoints).flat().length).toBeGreaterThan(0);
});

test('a detection that can’t be started leaves the button for another try', async () => {
  const { front } = open();
  simulator.fail(500, /detection/i);
  look();
  await pass(100);
  await waitFor(() => expect(screen.getByTestId('continue-button')).toBeEnabled());
  expect(front()).toBe(VERIFY_ANGLE);
});

test('a slow detection asks after half a minute, and goes on when the user keeps trying', async () => {
  const { front } = open();
  look();
  await pass(100);
  simulator.fail('silent', /detection/i);
  for (let second = 0; second < 31; second++) await pass(1000);
  fireEvent.press(screen.getByText('No, Keep Trying'));
  simulator.endFailures();
  await waitFor(() => expect(front()).toBe(PLOTTING), { timeout: 60_000 });
});
