/*
 * Tests the update journey against simulated servers and a simulated phone: the requirements, the
 * request with its repeats, and the pages that follow. Most tests start a session whose camera
 * lags behind the newest software, set up a failure or a camera state, then press buttons or
 * dispatch actions and look at the open screens, the store or the simulated camera. The pauses
 * between retries are mocked, so a test can count them, skip them or act during them. Failures and
 * network delays must be set before the step that meets them.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import {
  getInstallationStatusHistory,
  getLatestVersion,
  loadInstallation,
  resetCameraStatus,
  updateLatestStatus,
} from '@/app/connectivity';
import { cameraStatusPollingSagaWatcher } from '@/app/connectivity/loops/cameraStatusLoop';
import { heartbeatSagaWatcher } from '@/app/connectivity/loops/heartbeatLoop';
import { sleep } from '@/app/connectivity/sleep';
import { installationId, startSession } from '@/app/start/session.fixture';
import { showScreen } from '@/app/start/showScreen.fixture';
import { CAMERA_FETCHED_STATUS, HARVO_PUBLISH_EVENTS_LOADED } from '@/app/state/actionTypes';
import { NavigationService } from '@/app/state/navigation/NavigationService';
import {
  InstallationInitializationRoutes,
  InstallationUpdateRoutes,
  SettingsRoutes,
} from '@/app/state/navigation/routes';
import { PublishEventStatus, PublishEventType } from '@/app/state/records/PublishEvent';
import { getInstallation } from '@/app/state/selectors/installations';
import { phone } from '@/platform/phone.web';
import { simulateServers } from '@/simulator/simulateServers';
import { CameraIsUpdating } from './CameraIsUpdating';
import { ConfirmCameraUpdateRequirements } from './ConfirmCameraUpdateRequirements';
import { requestUpdate } from './requestUpdate';
import { UnableToInitializeKivo } from './UnableToInitializeKivo';
import { UpdateComplete } from './UpdateComplete';
import { getMayUpdateStart } from './updateRequirements';

const simulator = simulateServers();
const {
  UPDATE_CAMERA_IS_UPDATING,
  UPDATE_COMPLETE,
  UPDATE_CONFIRM_CAMERA_UPDATE_REQUIREMENTS,
  UPDATE_UNABLE_TO_INITIALIZE_KIVO,
} = InstallationUpdateRoutes;
// In tests the toolkit can't follow a transition from a screen without gestures.
const options = { headerShown: false };
/**
 * Only these four routes get a component here. A test that goes beyond them checks the route's
 * name or its parameters instead of the page's content.
 */
const screens = {
  [UPDATE_CONFIRM_CAMERA_UPDATE_REQUIREMENTS]: () => ({
    component: ConfirmCameraUpdateRequirements,
    options,
  }),
  [UPDATE_CAMERA_IS_UPDATING]: () => ({ component: CameraIsUpdating, options }),
  [UPDATE_COMPLETE]: () => ({ component: UpdateComplete, options }),
  [UPDATE_UNABLE_TO_INITIALIZE_KIVO]: () => ({ component: UnableToInitializeKivo, options }),
};

// Jest lifts this call above the imports, so requestUpdate's retries already get the mocked pause.
jest.mock('@/app/connectivity/sleep');
// Forgets recorded calls, which the checks that sleep was not called rely on. It keeps mock
// implementations, so a test that needs a certain behaviour of sleep has to set it itself.
beforeEach(() => jest.clearAllMocks());

const MINUTE_MS = 60_000;

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

/**
 * The newest version must be set before getLatestVersion fetches it. Both loads are awaited,
 * because requestUpdate returns null without an installation or a version in the store.
 */
async function startWithOldSoftware() {
  simulator.world.newestCameraSoftware = '99.0.0';
  const session = startSession();
  await session.dispatch(loadInstallation(installationId));
  await session.dispatch(getLatestVersion());
  return session;
}

test('a camera that the cloud doesn’t take as set up can be tried again', async () => {
  const session = await startWithOldSoftware();
  const { openScreens } = showScreen(session, screens, UPDATE_COMPLETE, { isFirstUpdate: true });
  // Must be in place before Continue is pressed, as that press sends the request.
  const endFailure = simulator.fail(500, '/initialize');
  press('Continue');
  await screen.findByText('Camera Not Ready');
  // Try Again only navigates; the second Continue sends the next request, which now gets through.
  // In between, the stack must hold UPDATE_COMPLETE just once, not a second copy on top of the
  // failure page.
  endFailure();
  press('Try Again');
  await waitFor(() => expect(openScreens()).toEqual(['home', UPDATE_COMPLETE]));
  press('Continue');
  await waitFor(() =>
    expect(openScreens()?.at(-1)).toBe(InstallationInitializationRoutes.INIT_ALLOW_NOTIFICATIONS),
  );
});

test('a new camera that isn’t online can be brought there, and is noticed when it is', async () => {
  const { camera } = simulator.installation(installationId);
  // 40 days, that is 57,600 minutes, so the camera counts as long offline.
  camera.offlineSince = Date.now() - 40 * 24 * 60 * MINUTE_MS;
  for (const level of ['error', 'warn'] as const) jest.spyOn(console, level).mockReturnValue();
  const session = await startWithOldSoftware();
  // Drops what the store knows of the camera's own status, so the page has to rely on what the
  // loops find out.
  session.dispatch(resetCameraStatus());
  const loops = [heartbeatSagaWatcher, cameraStatusPollingSagaWatcher].map(session.runLoop);
  jest.useFakeTimers();
  showScreen(session, screens, UPDATE_CONFIRM_CAMERA_UPDATE_REQUIREMENTS, { isFirstUpdate: true });
  // Moves the fake clock ten seconds on inside act, so that the loops can poll and the page can
  // render the result.
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect(screen.getByRole('button', { name: 'Connect Camera to Wi-Fi' })).toBeOnTheScreen();

  camera.offlineSince = null;
  await act(() => jest.advanceTimersByTimeAsync(30_000));
  expect(screen.getByText('Camera is connected to internet')).toBeOnTheScreen();
  // The loops and the page are stopped while the clock is still fake, so none of their timers
  // carries over into the tests that follow.
  for (const loop of loops) loop.cancel();
  screen.unmount();
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('who comes back from the camera’s networks is off its Wi-Fi when the camera has found one', async () => {
  const session = await startWithOldSoftware();
  session.joinCamera();
  const detailedStatus = { wifiSsid: 'Larkmoor Staff' };
  const status = { installationId, createdAt: new Date().toISOString(), detailedStatus };
  // Puts a status into the store in which the camera already names a Wi-Fi network, the sign that
  // it has found one.
  session.dispatch({ type: CAMERA_FETCHED_STATUS, payload: { installationId, status } });
  const name = UPDATE_CONFIRM_CAMERA_UPDATE_REQUIREMENTS;
  const { openScreens, paramsInFront } = showScreen(session, screens, name, {});
  press('Connect Camera to Wi-Fi');
  // The page for the camera's networks isn't among the registered screens, so its onBack is taken
  // from the route's parameters and called directly.
  const { onBack } = paramsInFront() as { onBack: () => Promise<void> };
  await act(onBack);
  expect(openScreens()).toEqual(['home', name]);
  expect(phone.wifi.current).toBe('Home');
  screen.unmount();
});

test('the phone leaves the camera’s Wi-Fi before it asks for the update, and a refusal ends nothing', async () => {
  const session = await startWithOldSoftware();
  session.joinCamera();
  // The phone drops the camera's Wi-Fi without delay, so this test is about the order of steps and
  // not about waiting.
  phone.wifi.leavingMs = 0;
  simulator.fail(409, '/update-device');
  const { openScreens } = showScreen(session, screens, UPDATE_CAMERA_IS_UPDATING, {});
  // A function, because the list of dispatched actions keeps growing and each check needs its
  // current state.
  const types = () => session.dispatched.map(({ type }) => type);
  await waitFor(() => expect(types()).toContain('installation_status_history_start_polling'));
  expect(session.getState().appConnectivity.connectedToLocalDevice).toBe(false);
  // requestUpdate logs a warning for a request that fails, so this record proves that the 409 has
  // arrived.
  await waitFor(() =>
    expect(phone.nativeLogger.records).toContainEqual(expect.objectContaining({ method: 'requestUpdate' })),
  );
  // Lets pending promises finish, so that a retry would have called sleep before the next check. A
  // 409 isn't among the errors that requestUpdate throws on, so the task ends after one attempt.
  await act(async () => {});
  // It isn't repeated either.
  expect(sleep).not.toHaveBeenCalled();
  expect(openScreens()).toEqual(['home', UPDATE_CAMERA_IS_UPDATING]);
  // Leaving the page must also end the polling that it started.
  screen.unmount();
  expect(types()).toContain('installation_status_history_stop_polling');
});

test('a phone that takes a while from the camera back to the internet still asks for the update', async () => {
  const session = await startWithOldSoftware();
  session.joinCamera();
  // Getting off the camera's Wi-Fi takes twelve seconds, during which the cloud can't be reached.
  phone.wifi.leavingMs = 12_000;
  jest.useFakeTimers();
  // Each pause moves the fake clock on by its own length, so the twelve seconds pass without real
  // waiting.
  jest.mocked(sleep).mockImplementation(jest.advanceTimersByTimeAsync);
  await session.dispatch(requestUpdate(() => true));
  const { camera } = simulator.installation(installationId);
  await waitFor(() => expect(camera.update).toMatchObject({ version: '99.0.0' }));
  jest.useRealTimers();
});

// Each row gives the kind of failure, what happens during the third pause, and the update the
// camera should have in the end. Opening another page on top doesn't end the repeats, but going
// back from the update page does, hence null in the last row.
test.each<[string, Parameters<typeof simulator.fail>[0], () => void, object | null]>([
  ['got no answer is sent again', 'offline', () => {}, { version: '99.0.0' }],
  ['met a cloud in trouble is sent again', 500, () => {}, { version: '99.0.0' }],
  ['met the log-in page of a Wi-Fi is sent again', 'notJson', () => {}, { version: '99.0.0' }],
  [
    'got no answer is sent again behind another page',
    'offline',
    () => act(() => NavigationService.navigate(SettingsRoutes.USER_SETTINGS)),
    { version: '99.0.0' },
  ],
  ['got no answer is over with the page', 'offline', () => act(() => NavigationService.back()), null],
])('a request for an update that %s', async (_behaviour, failure, meanwhile, update) => {
  const session = await startWithOldSoftware();
  simulator.fail(failure, '/update-device');
  let pauses = 0;
  // The first two pauses end at once with the failure still in force. In the third the row's
  // action runs first and then the failure ends, so the next attempt would succeed, and only the
  // missing wish for it can keep the camera without an update.
  jest.mocked(sleep).mockImplementation(async () => {
    pauses += 1;
    if (pauses !== 3) return;
    meanwhile();
    simulator.endFailures();
  });
  showScreen(session, screens, UPDATE_CAMERA_IS_UPDATING, {});
  await waitFor(() => expect(pauses).toBe(3));
  await act(async () => {});
  const { camera } = simulator.installation(installationId);
  // A camera without an update may hold undefined, which is turned into null to match the last
  // row. For the other rows only the version is compared, as the simulator may add more.
  await waitFor(() => expect(camera.update ?? null).toEqual(update && expect.objectContaining(update)));
  screen.unmount();
});

test('an update that has begun is not asked for again because the answer was lost', async () => {
  const session = await startWithOldSoftware();
  const stages = [{ stage: 'Started' as const, at: Date.now() - 60_000 }];
  // The camera began a minute ago. The history has to be loaded before the request, because
  // requestUpdate looks in the store to see whether an update is under way.
  simulator.installation(installationId).camera.update = { version: '99.0.0', stages };
  await session.dispatch(getInstallationStatusHistory(installationId));
  // Being offline would normally bring a retry; here the update under way prevents it.
  simulator.fail('offline', '/update-device');
  await session.dispatch(requestUpdate(() => true));
  await waitFor(() =>
    expect(phone.nativeLogger.records).toContainEqual(expect.objectContaining({ method: 'requestUpdate' })),
  );
  await act(async () => {});
  expect(sleep).not.toHaveBeenCalled();
});

// The number is the start in minutes from now. The limit is two hours, so a scheduled recording at
// 119 blocks the update and one at 121 doesn't. A null status stands for an empty list.
test.each<[string, PublishEventStatus | null, number, boolean]>([
  ['no recordings', null, 0, true],
  ['a recording that runs', PublishEventStatus.Recording, -10, false],
  ['a recording that should have begun', PublishEventStatus.Scheduled, -1, false],
  ['a recording in less than two hours', PublishEventStatus.Scheduled, 119, false],
  ['a recording later than that', PublishEventStatus.Scheduled, 121, true],
  ['an upload that waits', PublishEventStatus.Recorded, -90, false],
  ['recordings that are done', PublishEventStatus.Uploaded, -90, true],
])('whether an update may start with %s', async (_recordings, status, startsInMinutes, mayStart) => {
  const session = await startWithOldSoftware();
  // On a slow network the camera's own status comes long before them.
  expect(getMayUpdateStart(session.getState(), false)).toBe(false);
  const minutesFromNow = (minutes: number) => new Date(Date.now() + minutes * MINUTE_MS).toISOString();
  // Lasts an hour: with -10 it still runs for 50 minutes, with -90 it ended 30 minutes ago.
  const recording = {
    publishEventId: 'final',
    publishEventType: PublishEventType.Game,
    status,
    startTime: minutesFromNow(startsInMinutes),
    stopTime: minutesFromNow(startsInMinutes + 60),
  };
  session.dispatch({
    type: HARVO_PUBLISH_EVENTS_LOADED,
    payload: { installationId, publishEvents: status ? [recording] : [] },
  });
  expect(getMayUpdateStart(session.getState(), false)).toBe(mayStart);
  // A first update skips the checks on recordings, so it may start in every row.
  expect(getMayUpdateStart(session.getState(), true)).toBe(true);
});

test('an update waits for a game that only the camera knows of', async () => {
  const session = await startWithOldSoftware();
  session.dispatch({ type: HARVO_PUBLISH_EVENTS_LOADED, payload: { installationId, publishEvents: [] } });
  // Shows that nothing else blocks the update, so the refusal below can only come from the
  // camera's isRecording.
  expect(getMayUpdateStart(session.getState(), false)).toBe(true);
  const latestStatus = getInstallation(session.getState(), installationId)?.latestStatus;
  if (!latestStatus) throw new Error('The camera has told nothing yet.');
  const detailedStatus = { ...latestStatus.detailedStatus, isRecording: true };
  session.dispatch(updateLatestStatus(installationId, { ...latestStatus, detailedStatus }));
  expect(getMayUpdateStart(session.getState(), false)).toBe(false);
});
