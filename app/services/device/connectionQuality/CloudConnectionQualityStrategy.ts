/*
 * Starts network tests in the cloud and reads their results. Each method builds its address from a
 * shared stem, sends one request and logs the result. A failure mostly becomes null or an empty
 * list; `getLatestTestResult` is the one that throws, unless the cloud answers that there is no
 * test.
 */
import { Route } from '@/app/services/device/Route';
import type { NetworkTest } from '@/app/state/records/NetworkTest';
import { HTTP_ERROR_NOT_FOUND } from '@/app/state/tables/constants';
import { ConnectionQualityStrategy } from './ConnectionQualityStrategy';

const tests = ':baseUrl/harvo/installations/:installationId/network-tests';
const routes = {
  getLatestTestResult: new Route(`${tests}/latest`),
  getTestResult: new Route(`${tests}/:networkTestId`),
  getTests: new Route(tests, ['count']),
  startTest: new Route(tests),
};

export class CloudConnectionQualityStrategy extends ConnectionQualityStrategy {
  override readonly authorizationRequired = true;

  async getLatestTestResult(installationId: string) {
    const url = routes.getLatestTestResult.build({ baseUrl: this.baseUrl, installationId });
    const result = await this.sendGetRequest<NetworkTest>(url);
    this.logResponseError('connection-quality.cloud.getLatestTestResult', result);
    // Many cameras were never tested.
    if (!result.success && result.response?.status !== HTTP_ERROR_NOT_FOUND) throw result.error;
    // Null here means that the camera has no test yet, or that a successful answer had no data.
    // Other failures have been thrown above.
    return result.data ?? null;
  }

  async getTestResult(installationId: string, networkTestId: string) {
    const url = routes.getTestResult.build({ baseUrl: this.baseUrl, installationId, networkTestId });
    const result = await this.sendGetRequest<NetworkTest>(url);
    this.logResponseError('connection-quality.cloud.getTestResult', result);
    // Unlike in `getLatestTestResult`, any failed result ends as null, so an unknown id and a
    // broken connection look the same.
    return result.data ?? null;
  }

  async getTests(installationId: string, count: number) {
    // `count` is no part of the path. With a count of 5 the address ends in
    // `/network-tests?count=5`.
    const url = routes.getTests.build({ baseUrl: this.baseUrl, installationId, count });
    const result = await this.sendGetRequest<NetworkTest[]>(url);
    this.logResponseError('connection-quality.cloud.getTests', result);
    return result.data ?? [];
  }

  async startTest(installationId: string, body: object) {
    const url = routes.startTest.build({ baseUrl: this.baseUrl, installationId });
    const result = await this.sendPostRequest<NetworkTest>(url, body);
    this.logResponseError('connection-quality.cloud.startTest', result);
    return result.data ?? null;
  }
}
