import { ConnectionFlowDebugger } from '@/app/logging/ConnectionFlowDebugger';
import { logError } from '@/app/logging/logging';
import type { ApiResult } from '@/app/services/api/ApiResult';
import { BaseAPI } from '@/app/services/api/BaseAPI';
import { UnsupportedOperationError } from '@/app/services/api/errorTypes';
import { HTTPMethod } from '@/app/services/api/HTTPMethod';
import { ConnectionFlow } from '@/app/state/records/ConnectionFlow';
import { CAMERA_TIMEOUT_MS, CLOUD_TIMEOUT_MS } from '@/app/state/tables/constants';

type SendOptions = {
  /** False gives the reply itself instead of its parsed body. */
  unpack?: boolean;
  timeoutMs?: number;
};

/** One way to operate a camera: through the cloud, or on the camera's own Wi-Fi. */
export abstract class BaseStrategy {
  /** True for the cloud, which wants the user's token. A camera never gets it. */
  readonly authorizationRequired: boolean = false;
  authorizationToken: string | null = null;
  /** What the routes of the cloud begin with. */
  baseUrl: string | null = null;
  /** The service's name in debug lines. */
  protected abstract readonly traceLabel: string;

  create(_item: unknown): Promise<unknown> {
    return unsupported('create');
  }

  delete(_item: unknown): Promise<unknown> {
    return unsupported('delete');
  }

  get(_id: string, _parameters?: object): Promise<unknown> {
    return unsupported('get');
  }

  list(): Promise<unknown> {
    return unsupported('list');
  }

  update(_id: string, _item: unknown): Promise<unknown> {
    return unsupported('update');
  }

  /** Tells developers of a request, or of what is answered without one. */
  protected trace(method: HTTPMethod, url: string) {
    const flow = this.authorizationRequired ? ConnectionFlow.Cloud : ConnectionFlow.Local;
    ConnectionFlowDebugger.trace(this.traceLabel, flow, method, url);
  }

  protected logResponseError(label: string, result: ApiResult) {
    if (result.success) return;
    const { error, response } = result;
    const code = response && `error occurred with code ${response.status}`;
    logError(error.message || response?.statusText || code || 'unknown error', label);
  }

  protected async sendRequest<Reply>(
    url: string,
    method: HTTPMethod,
    body?: object,
    options: SendOptions = {},
  ): Promise<ApiResult<Reply>> {
    const usualTimeoutMs = this.authorizationRequired ? CLOUD_TIMEOUT_MS : CAMERA_TIMEOUT_MS;
    const { unpack = true, timeoutMs = usualTimeoutMs } = options;
    this.trace(method, url);
    const request = { url, method, body, skipDataUnPack: !unpack, timeoutMs };
    if (!this.authorizationRequired) return BaseAPI.makeNoAuthAPICall<Reply>(request);
    return BaseAPI.makeAPICall<Reply>({
      ...request,
      token: this.authorizationToken,
      skipJourneyValidation: true,
    });
  }

  /** The reply is never parsed. */
  protected sendDeleteRequest(url: string, timeoutMs?: number) {
    return this.sendRequest<never>(url, HTTPMethod.DELETE, undefined, { unpack: false, timeoutMs });
  }

  protected sendGetRequest<Reply>(url: string, options?: SendOptions) {
    return this.sendRequest<Reply>(url, HTTPMethod.GET, undefined, options);
  }

  protected sendPostRequest<Reply>(url: string, body?: object, options?: SendOptions) {
    return this.sendRequest<Reply>(url, HTTPMethod.POST, body, options);
  }

  protected sendPutRequest<Reply>(url: string, body?: object, options?: SendOptions) {
    return this.sendRequest<Reply>(url, HTTPMethod.PUT, body, options);
  }
}

async function unsupported(operation: string): Promise<never> {
  throw new UnsupportedOperationError(`${operation} is not supported in this context`);
}
