/*
 * Answers for Wi-Fi operations while the app goes through the cloud, which cannot carry them out.
 * Each method traces the call and returns the neutral value of its type, without a request or an
 * error: Unknown, false or null.
 */
import { HTTPMethod } from '@/app/services/api/HTTPMethod';
import {
  CheckConnectionErrorResponseStatus,
  ConnectDeviceToNetworkResponseStatus,
  DeviceNetworkingStrategy,
} from './DeviceNetworkingStrategy';

export class CloudDeviceNetworkingStrategy extends DeviceNetworkingStrategy {
  override readonly authorizationRequired = true;

  async connectDeviceToNetwork() {
    this.trace(HTTPMethod.POST, 'connect');
    return ConnectDeviceToNetworkResponseStatus.Unknown;
  }

  async disconnectDeviceFromNetwork() {
    this.trace(HTTPMethod.DELETE, 'disconnect');
    return false;
  }

  async getAvailableNetworks() {
    this.trace(HTTPMethod.GET, 'list');
    return null;
  }

  async checkConnectionStatus() {
    this.trace(HTTPMethod.GET, 'checkConnectionStatus');
    return CheckConnectionErrorResponseStatus.Unknown;
  }
}
