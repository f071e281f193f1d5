/*
 * Answers null without sending a request, since the cloud can't tell the token; the call is only
 * traced.
 */
import { HTTPMethod } from '@/app/services/api/HTTPMethod';
import { DeviceTokenStrategy } from './DeviceTokenStrategy';

export class CloudDeviceTokenStrategy extends DeviceTokenStrategy {
  override readonly authorizationRequired = true;

  async get() {
    this.trace(HTTPMethod.GET, 'N/A');
    return null;
  }
}
