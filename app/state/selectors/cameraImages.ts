import { logDebug } from '@/app/logging/logging';
import type { RootState } from '@/app/state/RootState';
import type { CameraListEntry } from '@/app/state/records/CameraListEntry';
import { type CameraSensor, PositionType } from '@/app/state/records/PositionType';
import { cameraPositionToCameraInInstallation } from '@/app/state/rules/cameraPositionToCameraInInstallation';
import { mapPositionToCameraInStatus } from '@/app/state/rules/mapPositionToCameraInStatus';
import { CameraEndpoint } from '@/app/state/tables/cameraEndpoints';
import { addQueryParams } from '@/app/state/urls';
import { getSyncedScreenshots } from './calibration';
import { createDeepEqualSelector } from './createDeepEqualSelector';
import { getCurrentInstallation } from './currentInstallation';

type SensorImageUris = Readonly<Record<CameraSensor, string>>;

export function mapPositionToCameraInAppState(
  state: RootState,
  position: PositionType,
): CameraListEntry | null {
  return mapPositionToCameraInStatus(state.cameraStatus, position)?.value ?? null;
}

/** The name of the head's picture in the camera's image addresses. */
export function mapPositionToCameraImageId(state: RootState, position: PositionType): string | null {
  return mapPositionToCameraInAppState(state, position)?.virtcamName ?? null;
}

export function mapPositionToCameraId(state: RootState, position: PositionType): string | null {
  return mapPositionToCameraInAppState(state, position)?.cameraId ?? null;
}

/** Where the camera itself gives a still of the head. Empty when it has no such head, or isn't reached. */
export function getStaticJPGImageUrl(state: RootState, position: PositionType, quality = 50): string {
  const imageId = mapPositionToCameraImageId(state, position);
  if (!imageId) return '';
  const url = `${CameraEndpoint.CAMERA_FETCH_IMAGE_URL}/${imageId}/jpg`;
  return quality ? `${url}/${quality}` : url;
}

/** A still that all sensors take at the same moment, from the camera or else from the cloud; or empty. */
export function getSynchronizedScreenshotUrl(state: RootState, position: PositionType): string {
  const url = getStaticJPGImageUrl(state, position);
  return url ? addQueryParams(url, { synchronized: true }) : (getSyncedScreenshotUrl(state, position) ?? '');
}

/** The stills on which the corners of the queue are plotted. */
export const getSensorImageUris = createDeepEqualSelector(
  (state, queue: readonly { sensor: CameraSensor }[]) => [findSensorImageUris(state, queue)],
  (uris): SensorImageUris => uris,
);

function findSensorImageUris(state: RootState, queue: readonly { sensor: CameraSensor }[]): SensorImageUris {
  const uris = { [PositionType.Left2Sensor]: '', [PositionType.Right2Sensor]: '' };
  for (const { sensor } of queue) uris[sensor] ||= getSynchronizedScreenshotUrl(state, sensor);
  return uris;
}

/** The still that the cloud took for the calibration. */
function getSyncedScreenshotUrl(state: RootState, position: PositionType): string | null {
  const installation = getCurrentInstallation(state);
  if (!installation) return noScreenshot('Unable to determine installation');
  if (!installation.cameras) return noScreenshot('Unable to find cameras');

  const camera = cameraPositionToCameraInInstallation(installation, position);
  if (!camera?.cameraId) return noScreenshot('Unable to determine cameraId via camera');

  const screenshots = getSyncedScreenshots(state);
  if (!screenshots) return noScreenshot('Unable to find screenshots synced via cloud calibration');

  const screenshot = screenshots.find(({ cameraId }) => cameraId === camera.cameraId);
  if (!screenshot) return noScreenshot('Unable to match synced screenshot via cameraId');
  return screenshot.fileInfo?.url || noScreenshot('Unable to find matching screenshot');
}

function noScreenshot(reason: string): null {
  logDebug(reason, 'selectors:cameraStatus:getSyncedScreenshotUrl');
  return null;
}
