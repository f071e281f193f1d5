/*
 * Runs saveJPGImageForPosition against simulated servers and an in-memory phone, and checks what
 * becomes of a picture in the store. The tests start from startWithLeftHead, which joins the
 * camera and stores a left head only, then save and read the store afresh through camera().
 */
import { startSession } from '@/app/start/session.fixture';
import { PositionType } from '@/app/state/records/PositionType';
import { files } from '@/platform/files';
import { phone } from '@/platform/phone.web';
import { simulateServers } from '@/simulator/simulateServers';
import { saveCameras, saveJPGImageForPosition } from './cameraActions';

const simulator = simulateServers();
const { Left2Sensor, Right2Sensor } = PositionType;

afterEach(() => jest.restoreAllMocks());

test('a picture is saved when the camera gives it at the third attempt', async () => {
  const { camera, save } = startWithLeftHead();
  const download = jest.spyOn(files, 'download');
  // Only two answers are queued, so the third call falls through to the real download and uses up
  // the last of the three attempts.
  download.mockRejectedValueOnce(new Error('Broken off')).mockResolvedValueOnce({ status: 500 });

  await save(Left2Sensor);

  expect(camera()?.isDownloaded).toBe(true);
  expect([...phone.files.contents.keys()]).toEqual([`/caches/${camera()?.imageName}`]);
});

test('a picture that cannot be replaced counts as missing', async () => {
  const { camera, save } = startWithLeftHead();
  await save(Left2Sensor);
  // The first save has set isDownloaded to true. The second sets it to false under a new name
  // before it asks, and with a 500 each time nothing sets it back.
  simulator.fail(500, 'camera-view');

  await save(Left2Sensor);

  expect(camera()).toMatchObject({ isDownloaded: false });
  expect(phone.nativeLogger.records.at(-1)).toMatchObject({
    kind: 'error',
    method: 'saveJPGImageForPosition',
    text: expect.stringContaining('Failed to download JPG for Position=Left2Sensor'),
  });
});

test('of two pictures of one head the newer stays, whichever arrives last', async () => {
  const { camera, save } = startWithLeftHead();
  const arrivals: (() => void)[] = [];
  jest
    .spyOn(files, 'download')
    .mockImplementation(() => new Promise(resolve => arrivals.push(() => resolve({ status: 200 }))));
  const older = save(Left2Sensor);
  const newer = save(Left2Sensor);
  const newerName = camera()?.imageName;

  // The newer picture lands first and is marked as downloaded. When the older one lands, the store
  // holds another imageName, so its success is dropped.
  arrivals[1]?.();
  await newer;
  arrivals[0]?.();
  await older;
  expect(camera()).toMatchObject({ imageName: newerName, isDownloaded: true });
});

test('a position without a camera changes nothing', async () => {
  const { dispatched, save } = startWithLeftHead();
  await save(Right2Sensor);
  expect(dispatched).toEqual([]);
});

function startWithLeftHead() {
  const { dispatch, dispatched, getState, joinCamera } = startSession();
  joinCamera();
  dispatch(saveCameras({ left: { cameraId: 'left', position: 0, virtcamName: 'virtcam0' } }));
  // Emptied in place, so that the array handed out below lists only what save dispatches.
  dispatched.length = 0;
  return {
    dispatched,
    camera: () => getState().cameraStatus.cameras?.left,
    save: (position: PositionType) => dispatch(saveJPGImageForPosition(position)),
  };
}
