import type { CalibrationState, Camera } from './model';

const CALIBRATION_TAKES_MS = 15_000;
const POINT_DETECTION_TAKES_MS = 6_000;

const pointDetectionStatus = { running: 2, finished: 3 };

export function startCalibration(camera: Camera) {
  camera.calibratedAt = Date.now();
}

export function calibrationAt({ calibration, calibratedAt }: Camera, at: number): CalibrationState {
  if (calibratedAt === null || at < calibratedAt) return calibration;
  return at - calibratedAt < CALIBRATION_TAKES_MS ? 'RUNNING' : 'FINISHED';
}

export function startPointDetection(camera: Camera) {
  camera.pointDetection = { pointDetectionId: crypto.randomUUID(), startedAt: Date.now() };
  return camera.pointDetection;
}

/** How the search for the lines of the field goes. */
export function pointDetectionReport({ startedAt }: { startedAt: number }) {
  const isRunning = Date.now() - startedAt < POINT_DETECTION_TAKES_MS;
  return isRunning
    ? { status: pointDetectionStatus.running, cameras: [] }
    : { status: pointDetectionStatus.finished, cameras: detectedPoints };
}

/** The lines of the field in a portable camera's two pictures, as fractions of these. */
export const detectedPoints = [
  {
    imagePath: '/var/lib/camera/screenshots/image0.jpg',
    imageTexturePointMappings: [
      { label: 'topLeft', imagePoint: [0.45, 0.35] },
      { label: 'bottomLeft', imagePoint: [0.15, 0.5] },
      { label: 'middleLineTop', imagePoint: [0.99, 0.35] },
      { label: 'middleLineBottom', imagePoint: [0.99, 0.9] },
    ],
  },
  {
    imagePath: '/var/lib/camera/screenshots/image1.jpg',
    imageTexturePointMappings: [
      { label: 'topRight', imagePoint: [0.55, 0.35] },
      { label: 'bottomRight', imagePoint: [0.85, 0.5] },
      { label: 'middleLineTop', imagePoint: [0.01, 0.35] },
      { label: 'middleLineBottom', imagePoint: [0.01, 0.9] },
    ],
  },
];
