/*
 * Stands in for the network tests while the app talks to the camera directly. Each method traces
 * its call and gives an empty answer without a request, so callers need no case of their own.
 */
import { HTTPMethod } from '@/app/services/api/HTTPMethod';
import { ConnectionQualityStrategy } from './ConnectionQualityStrategy';

export class LocalConnectionQualityStrategy extends ConnectionQualityStrategy {
  async getLatestTestResult() {
    this.trace(HTTPMethod.GET, 'getLatestTestResult');
    return null;
  }

  async getTestResult() {
    this.trace(HTTPMethod.GET, 'getTestResult');
    return null;
  }

  async getTests() {
    this.trace(HTTPMethod.GET, 'getTests');
    return [];
  }

  async startTest() {
    this.trace(HTTPMethod.POST, 'startTest');
    return null;
  }
}
