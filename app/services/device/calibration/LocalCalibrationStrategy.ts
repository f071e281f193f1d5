/*
 * Calibrates by asking the camera directly, so the installation ids go unused. Starting a
 * detection is a chain of requests: the pictures come first, then either the finished points or
 * just the start of a search. A failed request ends the chain with null, while an empty list of
 * points throws.
 */
import { type OneOrMany, toList, toRecord } from '@/app/services/device/oneOrMany';
import { Route } from '@/app/services/device/Route';
import type { CalibrationConfig } from '@/app/state/records/CalibrationConfig';
import { type PointDetection, PointDetectionStatus } from '@/app/state/records/PointDetection';
import { CameraEndpoint } from '@/app/state/tables/cameraEndpoints';
import { DEFAULT_CALIBRATION_QUALITY } from '@/app/state/tables/constants';
import { CalibrationStrategy } from './CalibrationStrategy';

/** For taking pictures and for finding lines on them. */
const timeoutMs = 20_000;

/**
 * `quality` is a query key and not a placeholder, so a quality of 80 adds `?quality=80` to the
 * address.
 */
const screenshotsRoute = new Route(CameraEndpoint.CAMERA_TAKE_SYNCHRONIZED_SCREENSHOTS_URL, ['quality']);

export class LocalCalibrationStrategy extends CalibrationStrategy {
  async getPointDetection() {
    const url = CameraEndpoint.CAMERA_POINT_DETECTION_URL;
    const { data } = await this.sendGetRequest<OneOrMany<PointDetection>>(url);
    return toRecord(data);
  }

  async startKivoCalibration(_installationId: string, config: CalibrationConfig) {
    const url = CameraEndpoint.CAMERA_CALIBRATION_URL;
    const { success } = await this.sendPostRequest(url, config, { unpack: false });
    return success;
  }

  async startPointDetection(_installationId: string, quality: number, returnPoints: boolean) {
    // The pictures must be there before the camera can look for lines in them, so a failure here
    // ends the start without a second request.
    if (!(await this.takeSynchronizedScreenshots(quality))) return null;
    return returnPoints ? this.getCalibrationPoints() : this.initiatePointDetection();
  }

  /** The pictures stay on the camera, which looks for the lines in them. */
  async takeSynchronizedScreenshots(quality = DEFAULT_CALIBRATION_QUALITY) {
    const url = screenshotsRoute.build({ quality });
    const { success } = await this.sendPostRequest(url, undefined, { unpack: false, timeoutMs });
    return success;
  }

  async getCalibrationPoints(): Promise<PointDetection | null> {
    const url = CameraEndpoint.CAMERA_FETCH_LINE_DETECTION_CALIBRATION_POINTS_URL;
    const result = await this.sendGetRequest<OneOrMany<Pick<PointDetection, 'cameras'>>>(url, { timeoutMs });
    this.logResponseError('calibration.local.getCalibrationPoints via local flow', result);
    // No data means that the request failed, which is an ordinary null for the caller. An empty
    // list is data, so it gets past this line and throws below.
    if (!result.data) return null;
    const [points] = toList(result.data);
    if (!points) throw new Error('The camera sent an empty list of calibration points');
    // The reply is read for its `cameras` alone. The status is added here, since points that have
    // arrived belong to a finished detection.
    return { cameras: points.cameras ?? [], status: PointDetectionStatus.Finished };
  }

  async initiatePointDetection(): Promise<PointDetection | null> {
    const url = CameraEndpoint.CAMERA_POINT_DETECTION_URL;
    const result = await this.sendPostRequest<OneOrMany<PointDetection>>(url);
    this.logResponseError('calibration.local.initiatePointDetection', result);
    const detection = toRecord(result.data);
    // Just the status is taken over, with an empty list in place of the points. A missing
    // detection passes through as it is.
    return detection && { cameras: [], status: detection.status };
  }
}
