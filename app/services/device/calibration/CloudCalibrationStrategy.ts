/*
 * Runs calibration through the cloud's HTTP interface. Each method fills a route with the base URL
 * and the installation id, sends the request, hands the result to `logResponseError` and reduces
 * it to a record or a yes or no. Callers therefore learn that something failed, but not why.
 */
import { type OneOrMany, toRecord } from '@/app/services/device/oneOrMany';
import { Route } from '@/app/services/device/Route';
import type { CalibrationConfig } from '@/app/state/records/CalibrationConfig';
import type { PointDetection } from '@/app/state/records/PointDetection';
import { CalibrationStrategy } from './CalibrationStrategy';

const calibration = ':baseUrl/harvo/calibration/:installationId';
const routes = {
  getPointDetection: new Route(`${calibration}/point-detection/:pointDetectionId`),
  startKivoCalibration: new Route(`${calibration}/run-kivo-calibration`),
  startPointDetection: new Route(`${calibration}/point-detection`),
};

export class CloudCalibrationStrategy extends CalibrationStrategy {
  override readonly authorizationRequired = true;

  async getPointDetection(installationId: string, pointDetectionId: string | null | undefined) {
    // `Route.build` throws for an absent parameter, but turns a null or undefined one into an
    // empty string. Without this check such an id would give an address that ends in
    // `point-detection/`.
    if (!pointDetectionId) throw new Error('The cloud needs the id of the point detection');
    const { baseUrl } = this;
    const url = routes.getPointDetection.build({ baseUrl, installationId, pointDetectionId });
    const result = await this.sendGetRequest<OneOrMany<PointDetection>>(url);
    this.logResponseError('calibration.cloud.getPointDetection', result);
    return toRecord(result.data);
  }

  async startKivoCalibration(installationId: string, config: CalibrationConfig) {
    const url = routes.startKivoCalibration.build({ baseUrl: this.baseUrl, installationId });
    const result = await this.sendPostRequest(url, config, { unpack: false });
    this.logResponseError('calibration.cloud.startKivoCalibration', result);
    return result.success;
  }

  async startPointDetection(installationId: string, quality: number) {
    const url = routes.startPointDetection.build({ baseUrl: this.baseUrl, installationId });
    // There is no `returnPoints` here: the answer describes the detection that was started, and
    // its id is what `getPointDetection` needs later.
    const result = await this.sendPostRequest<OneOrMany<PointDetection>>(url, { imageQuality: quality });
    this.logResponseError('calibration.cloud.startPointDetection', result);
    return toRecord(result.data);
  }
}
