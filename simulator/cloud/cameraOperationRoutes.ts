/*
 * Serves the cloud's side of network tests, calibration, live preview and viewer credentials. The
 * manager guard runs before each handler and supplies the installation, whose camera holds the
 * tests, the point detection and the preview flag. Starting a detection, a calibration or a
 * preview needs an online camera, which requireOnline checks before anything changes. Nothing runs
 * in the background for a network test: report derives its state from the start time whenever
 * somebody asks.
 */
import { calibrationRequest, checkCalibration } from '@/simulator/calibrationRequest';
import { percentage, writtenNumber } from '@/simulator/fields';
import { Refusal } from '@/simulator/refusal';
import { pointDetectionReport, startCalibration, startPointDetection } from '@/simulator/world/calibration';
import type { Camera } from '@/simulator/world/model';
import { world } from '@/simulator/world/world';
import { screenshotAddress } from './installationRecord';
import { manager } from './rules';
import { cloud } from './servers';

const NETWORK_TEST_TAKES_MS = 8_000;
/**
 * 60 times 60,000 ms, which is one hour.
 */
const CREDENTIALS_LAST_MS = 60 * 60_000;

const testStatus = { running: 2, finished: 3, failed: 4 };
const quality = { weak: 2, strong: 3 };

/** What users do with a camera that reaches the cloud, apart from recording. */
export const cameraOperationRoutes = [
  cloud.get(
    '/harvo/installations/:installationId/network-tests',
    manager,
    { query: { count: writtenNumber(1, 100) } },
    ({ installation: { camera }, query }) =>
      camera.networkTests.slice(0, query.count).map(test => report(test, camera)),
  ),

  cloud.post('/harvo/installations/:installationId/network-tests', manager, ({ installation }) => {
    const { camera } = installation;
    const test = { networkTestId: crypto.randomUUID(), startedAt: Date.now() };
    // Newest first: the list route cuts its count from the front, and "latest" means index 0.
    // Appending instead would make both return the oldest tests.
    camera.networkTests.unshift(test);
    return report(test, camera);
  }),

  /** "latest" stands for the id of the latest one. */
  cloud.get(
    '/harvo/installations/:installationId/network-tests/:networkTestId',
    manager,
    ({ installation: { camera }, params: { networkTestId } }) => {
      // The index is compared only for the word "latest", so an empty list finds nothing and ends
      // in the 404 below.
      const test = camera.networkTests.find(
        (candidate, index) =>
          candidate.networkTestId === networkTestId || (networkTestId === 'latest' && index === 0),
      );
      if (!test) throw new Refusal(404, 'No such test');
      return report(test, camera);
    },
  ),

  cloud.post(
    '/harvo/calibration/:installationId/point-detection',
    manager,
    { body: { imageQuality: percentage } },
    ({ installation: { camera } }) => {
      // Refuses before the start, so a request to an offline camera leaves an earlier detection in
      // place.
      requireOnline(camera);
      const pointDetection = startPointDetection(camera);
      const { pointDetectionId } = pointDetection;
      return { pointDetectionId, ...pointDetectionReport(pointDetection) };
    },
  ),

  cloud.get(
    '/harvo/calibration/:installationId/point-detection/:pointDetectionId',
    manager,
    ({ installation, params: { pointDetectionId } }) => {
      const { installationId, camera } = installation;
      const { pointDetection } = camera;
      // Only the detection that the camera holds at present can be read; any other id gets 404, as
      // does a camera that has none.
      if (!pointDetection || pointDetection.pointDetectionId !== pointDetectionId)
        throw new Refusal(404, 'No such detection');
      return {
        pointDetectionId,
        ...pointDetectionReport(pointDetection),
        syncScreenshots: camera.heads.map(({ cameraId }) => ({
          cameraId,
          fileInfo: { url: screenshotAddress(installationId, cameraId) },
        })),
      };
    },
  ),

  cloud.post(
    '/harvo/calibration/:installationId/run-kivo-calibration',
    manager,
    { body: calibrationRequest },
    ({ installation: { camera }, body }) => {
      requireOnline(camera);
      // Throws before the calibration starts if the body is not acceptable. The online check comes
      // first, so an offline camera answers 409 whatever its body holds.
      checkCalibration(body);
      startCalibration(camera);
    },
  ),

  cloud.get(
    '/harvo/webrtc/viewer/get-credentials/:installationId',
    manager,
    ({ installation: { installationId } }) => {
      const keys = {
        accessKey: `viewer-of-${installationId}`,
        secretKey: crypto.randomUUID(),
        sessionToken: crypto.randomUUID(),
      };
      const expiresAt = Date.now() + CREDENTIALS_LAST_MS;
      // The stored copy keeps the expiry in milliseconds, whereas the reply carries the same
      // moment as ISO text.
      world.viewerKeys.push({ ...keys, installationId, expiresAt });
      return { ...keys, expiresAt: new Date(expiresAt).toISOString() };
    },
  ),

  cloud.put(
    '/harvo/webrtc/session/calibration-preview/start/:installationId',
    manager,
    ({ installation: { camera } }) => {
      requireOnline(camera);
      camera.isPreviewing = true;
    },
  ),

  cloud.put(
    '/harvo/webrtc/session/calibration-preview/stop/:installationId',
    manager,
    ({ installation: { camera } }) => {
      // No online check here, so a preview can still be ended after the camera has dropped off the
      // network.
      camera.isPreviewing = false;
    },
  ),
];

/**
 * Going by offlineSince, not by wifi, covers a camera that is online through its cable.
 */
function requireOnline({ offlineSince }: Camera) {
  if (offlineSince !== null) throw new Refusal(409, 'The camera is offline');
}

/**
 * Works out a test's outcome on each call and stores nothing. For the first 8 seconds it is
 * running: 7,999 ms after the start still counts, 8,000 no longer does. After that the camera's
 * connection at the moment of asking decides, so an offline camera gives a failure, Ethernet or
 * Wi-Fi a strong connection, and an online camera with neither a weak one.
 */
function report({ networkTestId, startedAt }: Camera['networkTests'][number], camera: Camera) {
  if (Date.now() - startedAt < NETWORK_TEST_TAKES_MS) return { networkTestId, status: testStatus.running };
  if (camera.offlineSince !== null) return { networkTestId, status: testStatus.failed };
  const connectionQuality = camera.isEthernetConnected || camera.wifi ? quality.strong : quality.weak;
  return { networkTestId, status: testStatus.finished, connectionQuality };
}
