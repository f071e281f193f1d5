/*
 * Runs finalizeInstall against simulated servers, a simulated phone and a real sequence of store
 * actions. Each test gets its starting point from photographCamera, whose `finalize` makes one run
 * and returns what the callbacks were told. Most tests then break something, run again or change
 * the store midway, and compare the recorded steps, the uploaded positions and the state of the
 * simulated cloud. A second `finalize` in the same session resumes from the step that the store
 * remembers.
 */
import {
  resetCameraStatus,
  saveCameraStatus,
  saveCameras,
  saveDeviceToken,
  saveJPGImageForPosition,
} from '@/app/connectivity/camera/cameraActions';
import { getDeviceStatus } from '@/app/connectivity/camera/deviceStatusActions';
import { CameraListService } from '@/app/services/device/cameraList/CameraListService';
import { installationId as portableInstallationId, startSession } from '@/app/start/session.fixture';
import type { AppAction } from '@/app/state/actions';
import {
  CAMERA_INSTALL_LOG_STEP_UPDATED,
  CAMERA_RAW_IMAGE_UPLOAD,
  HARVO_INSTALLATION_LOADED,
  LOGOUT,
  NAVIGATION_STARTED,
} from '@/app/state/actionTypes';
import { Journey } from '@/app/state/records/Journey';
import { getImageName } from '@/app/state/rules/rawImages';
import { getIsCameraStatusHealthy } from '@/app/state/selectors/cameraStatus';
import { phone } from '@/platform/phone.web';
import { simulateServers } from '@/simulator/simulateServers';
import { setupStatus } from '@/simulator/world/setupStatus';
import { finalizeInstall } from './finalizeInstall';
import { beginCameraSetup, setInstallationInStack, setInstallationOutOfStack } from './installationActions';

// The pauses between two looks for the internet, which the phone lacks for some seconds when it leaves a camera.
jest.mock('@/app/connectivity/sleep', () => ({ sleep: jest.advanceTimersByTimeAsync }));

const simulator = simulateServers();
/**
 * Has to be an installation of the simulated world, or cameraInstallation throws.
 */
const installationId = 'larkmoor-practice-field';
const loaded: AppAction = {
  type: HARVO_INSTALLATION_LOADED,
  payload: { installationId, name: 'Practice Field', schoolId: '501' },
};
/**
 * The steps in the order in which finalizeInstall records them. The closing -1 is the reset to
 * UNKNOWN, dispatched after `onSuccess`, so that a later run starts from the beginning.
 */
const allSteps = [0, 1, 2, 3, 4, 5, -1];

let consoleLines: jest.SpyInstance[];

beforeEach(() => {
  // The mocked `sleep` advances Jest's fake clock, so that clock has to be in place before a run
  // waits.
  jest.useFakeTimers();
  // The spies keep the output quiet and also collect it, so that a test can search what was
  // written for secrets.
  consoleLines = (['debug', 'log', 'warn', 'error'] as const).map(level =>
    jest.spyOn(console, level).mockImplementation(() => {}),
  );
});

afterEach(() => {
  // Also removes the spies that single tests put on CameraListService.prototype, which would
  // otherwise reach into the next test.
  jest.restoreAllMocks();
  jest.useRealTimers();
});

// Each row holds the reason for the title, the arguments for `simulator.fail` and the message
// expected from the first run. The rows follow the order of the steps, so the second run resumes a
// little further on as the table goes down.
test.each<[string, Parameters<typeof simulator.fail>, string]>([
  ['the camera refuses', [500, ':8000/complete-install'], 'Failed with Status Code: 500'],
  [
    'the camera names no token',
    ['notJson', /:8000\/(complete-install|is-alive)/],
    'Token should be available',
  ],
  [
    'the phone finds no internet',
    ['offline', /example\/$/],
    'Timed out while attempting to verify internet connection',
  ],
  [
    'the cloud does not know the camera',
    [404, /harvo\/installation$/],
    'Unable to find the installation of the camera',
  ],
  [
    'the position is not saved',
    ['notJson', 'add-positioned-flag'],
    `Failed to update camera as positioned: ${installationId}`,
  ],
  [
    'the cloud takes no picture',
    [500, 'generate-upload-credentials'],
    `Failed to get upload url for ${installationId}-left`,
  ],
  [
    'the last picture does not arrive',
    [403, `${installationId}-right.jpg?`],
    `Failed to upload image for ${installationId}-right: {"statusCode":403}`,
  ],
  [
    'a picture is not confirmed',
    [500, /stream-thumbnails$/],
    `Failed to confirm uploaded image for cameraId: ${installationId}-left`,
  ],
  [
    'the end is not saved',
    [500, `${installationId}/complete-install`],
    `Failed to update camera as installed ${installationId}`,
  ],
])(
  'a guest whose installation stops because %s goes on where it stopped',
  async (_reason, failure, message) => {
    const { dispatched, finalize } = await photographCamera();

    // Set only after the pictures are taken, so the failure strikes the finalizing alone.
    simulator.fail(...failure);
    expect(await finalize()).toEqual([`failed: ${message}`]);
    simulator.endFailures();
    expect(await finalize()).toEqual([`installed: ${installationId}`]);

    // Covers both runs together, so a step done twice would show. If the position is not saved,
    // the first run records 0, 1, 2 and the second 3, 4, 5, -1.
    expect(finishedSteps(dispatched)).toEqual(allSteps);
    // A picture already sent is not sent again: when the last one fails, the first run marks 0 and
    // 1, and the second only 2.
    expect(uploadedPositions(dispatched)).toEqual([0, 1, 2]);
    expect(installed()).toMatchObject({ isInstalled: true, isPositioned: true });
    expect(phone.wifi.current).toBe('Home');
    // The upload address and the device token must appear neither in the native log nor on the
    // console, even when a run fails.
    const written = JSON.stringify([phone.nativeLogger.records, consoleLines.map(({ mock }) => mock.calls)]);
    expect(written).not.toMatch(/Signature|device-token-of/);
  },
);

test('a guest goes on with the token that the camera told before', async () => {
  const { dispatch, finalize } = await photographCamera();
  dispatch(saveDeviceToken(`device-token-of-${installationId}`));
  // The camera's answer now yields no token, so the run has to use the one saved above. Failing at
  // the position, a later step, shows that it got past the check for a token.
  simulator.fail('notJson', ':8000/complete-install');
  simulator.fail(500, 'add-positioned-flag');

  expect(await finalize()).toEqual([`failed: Failed to update camera as positioned: ${installationId}`]);
  simulator.endFailures();
  expect(await finalize()).toEqual([`installed: ${installationId}`]);
});

test('every step is reported, and the success before the last of them', async () => {
  const { finalize } = await photographCamera();

  // The callback runs before the reset is reported, hence no -1 yet. finalizeInstall would catch
  // an error thrown by this `expect`; the run would then end without the -1, and the check below
  // would fail.
  await finalize(() => expect(reportedSteps()).toEqual(['0', '1', '2', '3', '4', '5']));

  expect(reportedSteps()).toEqual(allSteps.map(String));
});

test('a user finishes the installation that the journey began with', async () => {
  const { dispatch, finalize } = await photographCamera({ isGuest: false });

  // The journey names the installation, so it is looked up in the store and not requested from the
  // cloud. Until `loaded` is dispatched, the lookup finds nothing.
  expect(await finalize()).toEqual(['failed: Unable to find the installation of the camera']);
  dispatch(loaded);
  expect(await finalize()).toEqual([`installed: ${installationId}`]);
});

test('the camera that is installed is finished, whatever another one has told since', async () => {
  const { dispatch, finalize } = await photographCamera({ isGuest: false });
  dispatch(loaded);
  dispatch(saveCameraStatus(portableInstallationId, null));
  expect(await finalize()).toEqual([`installed: ${installationId}`]);
});

test.each<[string, AppAction]>([
  ['opens another camera', setInstallationInStack(portableInstallationId)],
  ['logs out', { type: LOGOUT }],
])('nothing is done or told for a user who %s', async (_departure, departure) => {
  const { dispatch, dispatched, subscribe, finalize } = await photographCamera({ isGuest: false });
  dispatch(loaded);
  const unsubscribe = subscribe(() => {
    if (finishedSteps(dispatched).length < 3) return;
    // Has to come before the dispatch, which notifies the subscribers again while three steps are
    // still recorded.
    unsubscribe();
    dispatch(departure);
  });

  // The next `ensureWanted` throws, and finalizeInstall drops the error because the camera is no
  // longer the same one. So neither callback is called, and step 3 is not recorded.
  expect(await finalize()).toEqual([]);
  expect(finishedSteps(dispatched)).toEqual([0, 1, 2]);
  expect(installed().isInstalled).toBe(false);
});

test('the installer is told of a network that the camera has lost since it was last asked', async () => {
  const { dispatch, getState, finalize } = await photographCamera();
  const { camera } = cameraInstallation();
  camera.offlineSince = null;
  await dispatch(getDeviceStatus(true));
  expect(getIsCameraStatusHealthy(getState())).toBe(true);
  // Changes the simulated camera behind the store's back. The store learns of it only because
  // finalizing asks for the device status again before it completes the installation on the
  // camera.
  camera.offlineSince = Date.now() - 60_000;
  await finalize();
  expect(getIsCameraStatusHealthy(getState())).toBe(false);
});

test('the picture of a head that the camera does not list in the end is sent all the same', async () => {
  const { dispatched, finalize } = await photographCamera();
  const [left] = cameraInstallation().camera.heads;
  // The list shrinks to one head. finalizeInstall lays the new list over the one it started with,
  // so the other two heads keep their pictures.
  jest.spyOn(CameraListService.prototype, 'get').mockResolvedValue(left ? { virtcam0: left } : {});
  await finalize();
  expect(uploadedPositions(dispatched)).toEqual([0, 1, 2]);
});

test('a picture that is retaken while the camera tells its state takes the place of the old one', async () => {
  const { dispatch, getState, finalize } = await photographCamera();
  const listed = getState().cameraStatus.cameras;
  const pictures = () => Object.values(getState().cameraStatus.cameras ?? {}).map(getImageName);
  let retaken: string[] = [];
  // Retakes a picture in the middle of the request and then answers with the list from before, as
  // a slow camera would. The old entry must not displace the new picture.
  jest.spyOn(CameraListService.prototype, 'get').mockImplementation(async () => {
    await dispatch(saveJPGImageForPosition(1));
    retaken = pictures();
    return listed;
  });
  await finalize();
  expect(pictures()).toEqual(retaken);
});

test('without all pictures nothing begins', async () => {
  const { dispatched, dispatch, finalize } = await photographCamera();
  simulator.fail(500, 'camera-view');
  await dispatch(saveJPGImageForPosition(1));

  expect(await finalize()).toEqual(['failed: Images are still downloading']);
  // Now no camera is listed at all. An empty list has to count as missing pictures too, not as
  // nothing left to wait for.
  dispatch(resetCameraStatus());
  expect(await finalize()).toEqual(['failed: Images are still downloading']);

  expect(finishedSteps(dispatched)).toEqual([]);
  expect(phone.nativeLogger.records.at(-1)).toMatchObject({
    func: 'Failed',
    op: 'FinalizeStep',
    attributes: { Reason: 'Images are still downloading' },
  });
});

/** A phone on the Wi-Fi of a camera that hangs where it should, with a picture of each of its heads. */
async function photographCamera({ isGuest = true } = {}) {
  const { dispatch, dispatched, getState, subscribe } = startSession();
  dispatch(setInstallationOutOfStack(portableInstallationId));
  // Without a user, getTokenToUse falls back on the token that the camera gave.
  dispatch(isGuest ? { type: LOGOUT } : beginCameraSetup(installationId));
  dispatch({
    type: NAVIGATION_STARTED,
    payload: { journeyType: Journey.CameraInstall, journeyParams: isGuest ? {} : { installationId } },
  });
  const { accessPoint, heads } = cameraInstallation().camera;
  // 'Home' is saved as well, so that the phone has a network to return to when it leaves the
  // camera.
  Object.assign(phone.wifi, { current: accessPoint, saved: ['Home', accessPoint] });
  // The heads have to be in the store first, since the state of each picture is kept in the entry
  // of its head.
  dispatch(saveCameras(Object.fromEntries(heads.map(head => [head.virtcamName, head]))));
  for (const { position } of heads) await dispatch(saveJPGImageForPosition(position));

  async function finalize(onInstalled?: () => void) {
    // New for each run, so an empty result means that this run called neither callback.
    const results: string[] = [];
    await dispatch(
      finalizeInstall({
        onSuccess: id => {
          results.push(`installed: ${id}`);
          onInstalled?.();
        },
        onError: message => results.push(`failed: ${message}`),
      }),
    );
    return results;
  }
  return { dispatch, dispatched, getState, subscribe, finalize };
}

/**
 * Returns the simulator's own record, not a copy: what a test assigns to it changes the simulated
 * world, and a later call shows what a run has done there.
 */
function cameraInstallation() {
  const installation = simulator.world.installations.find(other => other.installationId === installationId);
  if (!installation) throw new Error(`There is no ${installationId}.`);
  return installation;
}

const finishedSteps = (actions: AppAction[]) =>
  actions.flatMap(action =>
    action.type === CAMERA_INSTALL_LOG_STEP_UPDATED ? action.payload.lastFinalizeStep : [],
  );

/**
 * Each upload is announced with `isUploaded` false and confirmed with true. Only the confirmations
 * count here, or every position would appear twice.
 */
const uploadedPositions = (actions: AppAction[]) =>
  actions.flatMap(action =>
    action.type === CAMERA_RAW_IMAGE_UPLOAD && action.payload.isUploaded ? action.payload.position : [],
  );

/**
 * Reads the steps from the phone's usage log instead of the store's actions. They are strings
 * there, such as '0'.
 */
const reportedSteps = () =>
  phone.nativeLogger.records.flatMap(record =>
    record.kind === 'usage' && record.func === 'Completed' ? record.attributes.StepName : [],
  );

/**
 * Reads the cloud's side, where `setupStatus` packs several flags into one number; each mask picks
 * out one of them.
 */
function installed() {
  const { setupStatus: status } = cameraInstallation();
  return {
    isInstalled: Boolean(status & setupStatus.installed),
    isPositioned: Boolean(status & setupStatus.positioned),
  };
}
