/*
 * Reads the token from a header of the camera's is-alive response, so the body stays unpacked. An
 * unsuccessful request throws, while a missing header gives an empty string.
 */
import { CameraEndpoint } from '@/app/state/tables/cameraEndpoints';
import { IDENTITY_HEADER_KEY } from '@/app/state/tables/constants';
import { DeviceTokenStrategy } from './DeviceTokenStrategy';

export class LocalDeviceTokenStrategy extends DeviceTokenStrategy {
  async get() {
    const result = await this.sendGetRequest(CameraEndpoint.CAMERA_IS_ALIVE_URL, { unpack: false });
    this.logResponseError('device-token.local.get', result);
    if (!result.success) throw result.error;
    return result.response?.headers.get(IDENTITY_HEADER_KEY) ?? '';
  }
}
