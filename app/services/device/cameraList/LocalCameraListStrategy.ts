import { CameraEndpoint } from '@/app/state/cameraEndpoints';
import type { CameraList } from '@/app/state/records/CameraListEntry';
import { CameraListStrategy } from './CameraListStrategy';

export class LocalCameraListStrategy extends CameraListStrategy {
  async get() {
    const result = await this.sendGetRequest<CameraList>(CameraEndpoint.CAMERA_LIST_URL);
    this.logResponseError('camera-list.local.get', result);
    if (!result.success) throw result.error;
    return result.data ?? null;
  }
}
