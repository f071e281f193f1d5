import { checkCalibration } from '@/simulator/calibrationRequest';
import { Refusal } from '@/simulator/refusal';
import {
  calibrationAt,
  detectedPoints,
  pointDetectionReport,
  startCalibration,
  startPointDetection,
} from '@/simulator/world/calibration';
import type { Camera } from '@/simulator/world/model';
import { cameraApi, signedApp } from './rules';

export const cameraCalibrationRoutes = [
  cameraApi.get('/calibration', signedApp, ({ camera }) => ({ status: calibrationAt(camera, Date.now()) })),

  cameraApi.post('/calibration', signedApp, call => {
    checkCalibration(call);
    startCalibration(call.camera);
  }),

  cameraApi.post('/take-synchronized-screenshots', signedApp, ({ camera, query }) => {
    const quality = Number(query.get('quality'));
    if (!(quality > 0 && quality <= 100)) throw new Refusal(400, '"quality" must be a percentage');
    camera.hasScreenshots = true;
  }),

  cameraApi.get('/calibration-points', signedApp, ({ camera }) => {
    requireScreenshots(camera);
    return [{ cameras: detectedPoints }];
  }),

  cameraApi.post('/point-detection', signedApp, ({ camera }) => {
    requireScreenshots(camera);
    return pointDetectionReport(startPointDetection(camera));
  }),

  cameraApi.get(
    '/point-detection',
    signedApp,
    ({ camera: { pointDetection } }) => pointDetection && pointDetectionReport(pointDetection),
  ),
];

function requireScreenshots({ hasScreenshots }: Camera) {
  if (!hasScreenshots) throw new Refusal(409, 'There are no screenshots yet');
}
