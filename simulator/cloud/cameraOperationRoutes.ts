import { checkCalibration } from '@/simulator/calibrationRequest';
import { Refusal } from '@/simulator/refusal';
import { wholeNumber } from '@/simulator/server';
import { pointDetectionReport, startCalibration, startPointDetection } from '@/simulator/world/calibration';
import type { Camera } from '@/simulator/world/model';
import { pictureAddress } from './installationRecord';
import { manager } from './rules';
import { cloud } from './servers';

const NETWORK_TEST_TAKES_MS = 8_000;
const CREDENTIALS_LAST_MS = 60 * 60_000;

const testStatus = { running: 2, finished: 3, failed: 4 };
const quality = { weak: 2, strong: 3 };

/** What users do with a camera that reaches the cloud, apart from recording. */
export const cameraOperationRoutes = [
  cloud.get('/harvo/installations/:installationId/network-tests', manager, ({ installation, query }) => {
    const { camera } = installation;
    return camera.networkTests.slice(0, Number(query.get('count') ?? 10)).map(test => report(test, camera));
  }),

  cloud.post('/harvo/installations/:installationId/network-tests', manager, ({ installation }) => {
    const { camera } = installation;
    const test = { networkTestId: crypto.randomUUID(), startedAt: Date.now() };
    camera.networkTests.unshift(test);
    return report(test, camera);
  }),

  /** "latest" stands for the id of the latest one. */
  cloud.get(
    '/harvo/installations/:installationId/network-tests/:networkTestId',
    manager,
    ({ installation: { camera }, params: { networkTestId } }) => {
      const test = camera.networkTests.find(
        (candidate, index) =>
          candidate.networkTestId === networkTestId || (networkTestId === 'latest' && index === 0),
      );
      if (!test) throw new Refusal(404, 'No such test');
      return report(test, camera);
    },
  ),

  cloud.post('/harvo/calibration/:installationId/point-detection', manager, call => {
    const { camera } = call.installation;
    requireOnline(camera);
    const imageQuality = wholeNumber(call, 'imageQuality');
    if (imageQuality < 1 || imageQuality > 100) throw new Refusal(400, '"imageQuality" must be a percentage');
    const pointDetection = startPointDetection(camera);
    const { pointDetectionId } = pointDetection;
    return { pointDetectionId, ...pointDetectionReport(pointDetection) };
  }),

  cloud.get(
    '/harvo/calibration/:installationId/point-detection/:pointDetectionId',
    manager,
    ({ installation, params: { pointDetectionId } }) => {
      const { installationId, camera } = installation;
      const { pointDetection } = camera;
      if (!pointDetection || pointDetection.pointDetectionId !== pointDetectionId)
        throw new Refusal(404, 'No such detection');
      return {
        pointDetectionId,
        ...pointDetectionReport(pointDetection),
        syncScreenshots: camera.heads.map(({ cameraId }) => ({
          cameraId,
          fileInfo: { url: pictureAddress(installationId, cameraId) },
        })),
      };
    },
  ),

  cloud.post('/harvo/calibration/:installationId/run-kivo-calibration', manager, call => {
    const { camera } = call.installation;
    requireOnline(camera);
    checkCalibration(call);
    startCalibration(camera);
  }),

  cloud.get('/harvo/webrtc/viewer/get-credentials/:installationId', manager, ({ installation }) => ({
    accessKey: `viewer-of-${installation.installationId}`,
    secretKey: crypto.randomUUID(),
    sessionToken: crypto.randomUUID(),
    expiresAt: new Date(Date.now() + CREDENTIALS_LAST_MS).toISOString(),
  })),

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
      camera.isPreviewing = false;
    },
  ),
];

function requireOnline({ offlineSince }: Camera) {
  if (offlineSince !== null) throw new Refusal(409, 'The camera is offline');
}

function report({ networkTestId, startedAt }: Camera['networkTests'][number], camera: Camera) {
  if (Date.now() - startedAt < NETWORK_TEST_TAKES_MS) return { networkTestId, status: testStatus.running };
  if (camera.offlineSince !== null) return { networkTestId, status: testStatus.failed };
  const connectionQuality = camera.isEthernetConnected || camera.wifi ? quality.strong : quality.weak;
  return { networkTestId, status: testStatus.finished, connectionQuality };
}
