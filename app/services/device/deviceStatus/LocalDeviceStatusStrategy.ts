/*
 * Asks the camera itself for its detailed status and wraps the reply in the same kind of record
 * that the cloud strategy returns, so callers can treat both alike. An unsuccessful request
 * throws, and a successful one without data gives null.
 */
import { type OneOrMany, toList } from '@/app/services/device/oneOrMany';
import { Route } from '@/app/services/device/Route';
import { ConnectionFlow } from '@/app/state/records/ConnectionFlow';
import { BasicStatus, type DetailedStatus, type DeviceStatus } from '@/app/state/records/DeviceStatus';
import { CameraEndpoint } from '@/app/state/tables/cameraEndpoints';
import { type DeviceStatusParameters, DeviceStatusStrategy } from './DeviceStatusStrategy';

const statusRoute = new Route(CameraEndpoint.CAMERA_STATUS_URL, ['refresh']);

export class LocalDeviceStatusStrategy extends DeviceStatusStrategy {
  async get(installationId: string, parameters?: DeviceStatusParameters): Promise<DeviceStatus | null> {
    const url = statusRoute.build(parameters);
    const result = await this.sendGetRequest<OneOrMany<DetailedStatus>>(url);
    this.logResponseError('device-status.local.get', result);
    if (!result.success) throw result.error;
    if (!result.data) return null;
    const [detailedStatus] = toList(result.data);
    // The camera's reply fills only detailedStatus, so the status fields around it are neutral
    // fillers. The time is that of the app's clock when the reply came in.
    return {
      basicStatus: BasicStatus.Unknown,
      connectionFlow: ConnectionFlow.Local,
      createdAt: new Date().toISOString(),
      detailedStatus,
      installationId,
      installationStatusHistoryId: '',
      statusCodes: {},
    };
  }
}
