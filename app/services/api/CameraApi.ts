import { CalibrationStatus, CalibrationStatusMap } from '@/app/state/records/CalibrationStatus';
import { CameraEndpoint } from '@/app/state/tables/cameraEndpoints';
import { CAMERA_TIMEOUT_MS, IDENTITY_HEADER_KEY } from '@/app/state/tables/constants';
import { BaseAPI } from './BaseAPI';
import { SuccessResponseNoDataError } from './errorTypes';
import { HTTPMethod } from './HTTPMethod';

/** The person waits for it, though nobody knows how long a camera may take. */
const COMPLETE_INSTALL_TIMEOUT_MS = 30_000;

/** What only the camera itself can answer, while the phone is on its Wi-Fi. */
export const CameraApi = {
  /**
   * Tells the camera that it is installed. Gives its device token, a secret, which the camera sends even when
   * it reports a failure. Throws when neither a token nor a success comes back.
   */
  async completeInstall(): Promise<string> {
    const result = await BaseAPI.makeNoAuthAPICall({
      url: CameraEndpoint.CAMERA_COMPLETE_INSTALL_URL,
      method: HTTPMethod.GET,
      skipDataUnPack: true,
      timeoutMs: COMPLETE_INSTALL_TIMEOUT_MS,
    });
    const deviceToken = result.response?.headers.get(IDENTITY_HEADER_KEY);
    if (!deviceToken && !result.success) throw result.error;
    return deviceToken ?? '';
  },

  /** Throws when the request fails or brings nothing. */
  async getCalibrationStatus(): Promise<CalibrationStatus> {
    const result = await BaseAPI.makeNoAuthAPICall<{ status: CalibrationStatus | string }>({
      url: CameraEndpoint.CAMERA_CALIBRATION_STATUS_URL,
      method: HTTPMethod.GET,
    });
    if (!result.success) throw result.error;
    if (!result.data) throw SuccessResponseNoDataError('getCalibrationStatus');
    const { status } = result.data;
    if (typeof status === 'number') return status;
    return CalibrationStatusMap[status] ?? CalibrationStatus.Unknown;
  },

  /** Sets the camera's clock by the phone's. A camera with a wrong clock rejects the app's signed tokens. */
  async syncCurrentTime(): Promise<boolean> {
    const { success } = await BaseAPI.makeNoAuthAPICall({
      url: CameraEndpoint.CAMERA_TIME_URL,
      method: HTTPMethod.POST,
      body: {
        // Read only when it is sent: the phone may still be joining the camera.
        get time() {
          return new Date();
        },
      },
      // One that arrives late sets the clock wrong.
      timeoutMs: CAMERA_TIMEOUT_MS,
    });
    return success;
  },
};
