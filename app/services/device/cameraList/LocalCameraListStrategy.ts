import type { CameraList } from '@/app/state/records/CameraListEntry';
import { CameraEndpoint } from '@/app/state/tables/cameraEndpoints';
import { CameraListStrategy } from './CameraListStrategy';

export class LocalCameraListStrategy extends CameraListStrategy {
  async get() {
    const result = await this.sendGetRequest<CameraList>(CameraEndpoint.CAMERA_LIST_URL);
    this.logResponseError('camera-list.local.get', result);
    if (!result.success) throw result.error;
    return result.data ? onlyWhatCamerasTell(result.data) : null;
  }
}

/**
 * The list may come from anybody whose Wi-Fi is named like a camera's. The other fields are the app's own, and
 * one of them names the file of the phone that goes to the cloud as the head's picture.
 */
function onlyWhatCamerasTell(sent: CameraList): CameraList {
  const entries = Object.entries(sent);
  return Object.fromEntries(
    entries.map(([key, { cameraId, position, virtcamName }]) => [key, { cameraId, position, virtcamName }]),
  );
}
