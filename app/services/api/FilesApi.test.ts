/*
 * Takes files from the camera to the cloud against simulated servers, and checks how downloads and
 * uploads fail. The first test walks through a whole installation, in which each step needs what
 * an earlier one gave: the picture's path, the device token, the installation and the upload
 * address. The last test replaces the platform's upload and fakes time, to see when a silent
 * upload is given up.
 */
import { legacy_createStore as createStore } from 'redux';
import type { AppAction } from '@/app/state/actions';
import { LOGOUT } from '@/app/state/actionTypes';
import { SetupStatus } from '@/app/state/records/InstallationRecord';
import { rootReducer } from '@/app/state/rootReducer';
import { CameraEndpoint } from '@/app/state/tables/cameraEndpoints';
import { files } from '@/platform/files';
import { phone } from '@/platform/phone.web';
import { simulateServers } from '@/simulator/simulateServers';
import { BaseAPI } from './BaseAPI';
import { CameraApi } from './CameraApi';
import { FilesApi } from './FilesApi';
import { HarvoApi } from './HarvoApi';

const simulator = simulateServers();
const cloud = 'https://www.ostrel.example/api/v2';
const path = '/caches/left.png';
const still = `${CameraEndpoint.CAMERA_FETCH_IMAGE_URL}/virtcam0/jpg/85`;

beforeEach(() => {
  phone.wifi.current = 'OSTREL-VEYRA';
});
// The last test replaces `files.upload` and the timers; both must be real again for whatever runs
// next.
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test('a guest completes an installation and its pictures with nothing but the token of the camera', async () => {
  BaseAPI.registerStore(createStore(rootReducer), (): AppAction => ({ type: LOGOUT }));
  expect(await CameraApi.syncCurrentTime()).toBe(true);
  expect(await FilesApi.downloadImage(path, still)).toBe(true);
  // Every cloud call below is made with this token, and the store has no part in them. It also
  // finds the installation, whose ID is not known before.
  const token = await CameraApi.completeInstall();

  const installation = await HarvoApi.getInstallationForDeviceToken(cloud, token);
  if (!installation) throw new Error('The cloud does not know the camera');
  const { installationId } = installation;
  const cameraId = `${installationId}-left`;
  await HarvoApi.addPositionedFlag(installationId, cloud, token);
  const url = await HarvoApi.generateUploadCredentialsForThumbnail(installationId, cameraId, cloud, token);
  // `filepath` is where `downloadImage` saved the still image, so the upload depends on that step.
  const file = { name: 'left.png', filename: 'left.png', filepath: path };
  expect(await FilesApi.uploadFile(url ?? '', file)).toEqual({ statusCode: 200 });
  expect(await HarvoApi.updateRawImageUploadStatus(installationId, cameraId, cloud, token)).toBe(true);

  const completed = await HarvoApi.sendCompleteInstall(installationId, cloud, token);
  const { Positioned, Installed } = SetupStatus;
  // The status is a set of bits, and others may be set too. If the two flags were 2 and 4, a
  // status of 7 would give 6 and pass, while 2 alone would fail. A missing record counts as 0 and
  // fails.
  expect((completed?.setupStatus ?? 0) & (Positioned | Installed)).toBe(Positioned | Installed);
  expect(completed?.streamThumbnails).toContainEqual(expect.objectContaining({ cameraId }));
  // Calls that guests may not make are reported there.
  expect(phone.nativeLogger.records).toEqual([]);
});

test('a still image that cannot be had is no error, and logged only when the camera is out of reach', async () => {
  expect(await FilesApi.downloadImage(path, `${CameraEndpoint.CAMERA_FETCH_IMAGE_URL}/virtcam9/jpg/85`)).toBe(
    false,
  );
  expect(phone.nativeLogger.records).toEqual([]);
  // Comes after the first check of the log, because from here on a failed download does leave a
  // record.
  simulator.fail('offline');
  expect(await FilesApi.downloadImage(path, still)).toBe(false);
  expect(phone.nativeLogger.records).toMatchObject([
    { method: 'FilesApi.downloadImage', attributes: { downloadUrl: still } },
  ]);
});

// Both uploads would be answered after 50 seconds. Only the one that reported 600000 bytes lives
// to see it; the silent one is aborted earlier.
test.each([
  ['that a slow network is still sending goes on', 600_000, 50, 'uploaded'],
  ['that nothing is heard of is given up', 0, 50, 'given up'],
])('an upload %s', async (_case, sentBytes, seconds, outcome) => {
  jest.useFakeTimers();
  jest.spyOn(files, 'upload').mockImplementation(({ onProgress, signal }) => {
    // A phone takes over as much as it can at once, and then only the answer tells more.
    if (sentBytes > 0) onProgress?.({ sentBytes, totalBytes: sentBytes });
    return new Promise((resolve, reject) => {
      // Aborting rejects the promise, as a cancelled upload would. The timer still fires later,
      // but a settled promise ignores it.
      signal?.addEventListener('abort', reject);
      setTimeout(() => resolve({ status: 200 }), seconds * 1000);
    });
  });
  const upload = FilesApi.uploadFile('https://storage.example', { name: '', filename: '', filepath: path });
  // Both outcomes are handled before the clock moves. Otherwise the rejection would come during
  // the advance with nobody listening, and count as unhandled.
  const end = upload.then(
    () => 'uploaded',
    () => 'given up',
  );
  // 60 seconds cover the answer at 50, so both cases have ended by then.
  await jest.advanceTimersByTimeAsync(60_000);
  expect(await end).toBe(outcome);
});
