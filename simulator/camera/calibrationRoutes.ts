/*
 * Answers the calibration requests that the phone sends straight to the camera it has joined. Each
 * route passes signedApp first, which supplies the camera that the handlers read and change.
 * Screenshots come before points: one route sets hasScreenshots, and requireScreenshots refuses
 * with 409 while it is unset, both for listing points and for starting a detection.
 */
import { calibrationRequest, checkCalibration } from '@/simulator/calibrationRequest';
import { writtenNumber } from '@/simulator/fields';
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

  cameraApi.post('/calibration', signedApp, { body: calibrationRequest }, ({ camera, body }) => {
    // Comes before the start, so a body that is refused here leaves the camera's calibration as it
    // was.
    checkCalibration(body);
    startCalibration(camera);
  }),

  cameraApi.post(
    '/take-synchronized-screenshots',
    signedApp,
    { query: { quality: writtenNumber(1, 100) } },
    ({ camera }) => {
      camera.hasScreenshots = true;
    },
  ),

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
