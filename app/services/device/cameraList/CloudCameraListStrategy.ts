/*
 * Traces the call and gives null at once, with no request that could fail.
 */
import { HTTPMethod } from '@/app/services/api/HTTPMethod';
import { CameraListStrategy } from './CameraListStrategy';

export class CloudCameraListStrategy extends CameraListStrategy {
  override readonly authorizationRequired = true;

  async get() {
    this.trace(HTTPMethod.GET, 'N/A');
    return null;
  }
}
