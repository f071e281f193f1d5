import { certificates } from '@/platform/certificates';
import type { TrustedCertificate } from '@/platform/certificates.types';
import { cookies } from '@/platform/cookies';
import { os } from '@/platform/os';
import { retry, timeout } from './attempts';
import {
  buildFormPOSTBody,
  type ErrorBody,
  type FormFields,
  parseErrorBody,
  parseResponseBody,
  type ResponseBodyType,
  stringifyBody,
} from './bodies';
import {
  APILevel,
  buildQueryParams,
  DEFAULT_API_URL,
  type QueryParameters,
  slashes,
  toAdminURL,
  toHTTPSURL,
} from './urls';

export type HTTPClientRequest = {
  requestPath: string;
  method?: 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';
  parameters?: QueryParameters;
  /** Replace the client's own headers of the same name. */
  customHeaders?: Record<string, string>;
  responseBodyType?: ResponseBodyType;
  apiLevel?: APILevel;
  timeoutMillis?: number;
  /** Carries no token. */
  isLoginRequest?: boolean;
  /** Goes to the server's administration. */
  isAdminRequest?: boolean;
  /** Goes to another server: `requestPath` is the whole address, and nothing tells of the user or the phone. */
  isExternalRequest?: boolean;
} & ({ isForm: true; body?: FormFields | string } | { isForm?: false; body?: object | string });

export type HTTPClientResponse<Payload = unknown> =
  | { status: number; ok: true; payload?: Payload; error?: undefined }
  | { status: number; ok: false; payload?: undefined; error: ErrorBody };

/** Only GET requests are ever repeated. */
export type RetryPolicy = {
  /** The number of attempts; 0 and 1 both mean one. */
  maxRetries?: number;
  retryDelayMillis?: number;
  /** Usually every 2xx status is a success. */
  isSuccess?: (response: HTTPClientResponse) => boolean;
};

export type HTTPClientLogger = Record<'info' | 'warn', (message: string, details?: unknown) => void>;

export type HTTPClientOptions = {
  baseURL?: string;
  authToken?: string;
  globalCustomHeaders?: Record<string, string>;
  requestTimeoutMillis?: number;
  retryPolicy?: RetryPolicy;
  onResponseBlocks?: ((response: HTTPClientResponse) => void)[];
  logger?: HTTPClientLogger;
};

/** Status and error code of a request that got no answer. */
const noAnswer = 503;

/**
 * Talks to the maker's cloud while nobody is logged in yet. Knows nothing of the app's store. Its log never
 * holds a header, a body or a payload.
 */
export class OstrelHTTPClient {
  /** Pins the certificates of these hosts, for all later connections of the app. */
  static async trustCertificates(trusted: readonly TrustedCertificate[]) {
    await certificates.trust(trusted);
  }

  baseURL: string;
  authToken: string;
  globalCustomHeaders: Record<string, string>;
  defaultRequestTimeoutMillis: number;
  defaultRetryPolicy: RetryPolicy;
  onResponseBlocks: ((response: HTTPClientResponse) => void)[];
  logger: HTTPClientLogger;

  constructor({
    baseURL = DEFAULT_API_URL,
    authToken = '',
    globalCustomHeaders = {},
    requestTimeoutMillis,
    retryPolicy = { maxRetries: 0, retryDelayMillis: 1000 },
    onResponseBlocks = [],
    logger = consoleLogger,
  }: HTTPClientOptions = {}) {
    this.baseURL = toHTTPSURL(baseURL);
    this.authToken = authToken;
    this.globalCustomHeaders = { ...globalCustomHeaders };
    this.defaultRequestTimeoutMillis = requestTimeoutMillis || 15_000;
    this.defaultRetryPolicy = retryPolicy;
    this.onResponseBlocks = [...onResponseBlocks];
    this.logger = logger;
  }

  get adminURL(): string {
    return toAdminURL(this.baseURL);
  }

  setBaseURL(url: string) {
    this.baseURL = toHTTPSURL(url);
  }

  setAuthToken(token: string) {
    this.authToken = token;
  }

  /** Sent with every request from now on. */
  addGlobalCustomHeader(name: string, value: string) {
    if (name in this.globalCustomHeaders) this.logger.warn(`Overwriting the global header ${name}`);
    this.globalCustomHeaders[name] = value;
  }

  /** Called with every answer from now on. */
  addOnResponseBlock(block: (response: HTTPClientResponse) => void) {
    this.onResponseBlocks.push(block);
  }

  /** Forgets the cookies of all servers. */
  async clearCookies() {
    await cookies.clear();
  }

  getAuthenticatedHeaders(): Record<string, string> {
    return { 'ostrel-authtoken': this.authToken };
  }

  /** Never throws for a request that fails: no answer at all gives the status 503. */
  async fetch<Payload = unknown>(
    request: HTTPClientRequest,
    { maxRetries = 0, retryDelayMillis = 1000, isSuccess = isOk }: RetryPolicy = this.defaultRetryPolicy,
  ): Promise<HTTPClientResponse<Payload>> {
    const { requestPath, method = 'GET', timeoutMillis } = request;
    const url = this.addressOf(request);
    const mayRepeat = method === 'GET';
    if (!mayRepeat && maxRetries > 0) {
      this.logger.warn(`Retry ignored for ${method} request on ${requestPath}`);
    }

    const attempt = (remaining: number) => {
      this.logger.info(`Request ${url}. Retries remaining ${remaining}`);
      return timeout(timeoutMillis || this.defaultRequestTimeoutMillis, signal =>
        this.send<Payload>(url, request, signal),
      );
    };
    try {
      const response = await retry(attempt, isSuccess, mayRepeat ? maxRetries : 0, retryDelayMillis);
      for (const block of this.onResponseBlocks) block(response);
      this.logger.info(`Response from ${url}`, { status: response.status });
      return response;
    } catch (error) {
      this.logger.warn(`Unexpected error occurred for ${url}`, error);
      const { name, message } = error instanceof Error ? error : new Error();
      const reason = message || 'Unknown Error';
      return { status: noAnswer, ok: false, error: { status: name, errorCode: noAnswer, reason } };
    }
  }

  private async send<Payload>(
    url: string,
    request: HTTPClientRequest,
    signal: AbortSignal,
  ): Promise<HTTPClientResponse<Payload>> {
    const reply = await fetch(url, {
      method: request.method,
      headers: this.headersOf(request),
      body: request.isForm ? buildFormPOSTBody(request.body ?? {}) : stringifyBody(request.body),
      credentials: 'include',
      signal,
    });
    const { status } = reply;
    if (!reply.ok) return { status, ok: false, error: await parseErrorBody(reply) };

    const payload = await parseResponseBody(reply, request.responseBodyType ?? 'json', error =>
      this.logger.warn(
        'Could not parse response body. Please check the "responseBodyType" in your request object is set correctly.',
        error,
      ),
    );
    return { status, ok: true, payload };
  }

  private addressOf({
    requestPath,
    parameters,
    apiLevel = APILevel.V2,
    isAdminRequest,
    isExternalRequest,
  }: HTTPClientRequest): string {
    const query = buildQueryParams(parameters);
    if (isExternalRequest) return `${requestPath}${query}`;
    const server = slashes(isAdminRequest ? this.adminURL : this.baseURL);
    return `${server}${apiLevel}${slashes(requestPath)}${query}`;
  }

  private headersOf({
    method,
    isForm,
    isLoginRequest,
    isExternalRequest,
    customHeaders,
  }: HTTPClientRequest): Record<string, string> {
    const contentType = isForm ? 'application/x-www-form-urlencoded' : 'application/json';
    return {
      Accept: 'application/json',
      ...((method === 'POST' || method === 'PUT') && { 'Content-Type': contentType }),
      ...(!isLoginRequest && !isExternalRequest && this.getAuthenticatedHeaders()),
      ...(!isExternalRequest && {
        'ostrel-os-version': os.release,
        'ostrel-device-make': os.maker,
        'ostrel-device-model': os.modelId,
      }),
      ...this.globalCustomHeaders,
      ...customHeaders,
    };
  }
}

function isOk({ ok }: HTTPClientResponse) {
  return ok;
}

/** For developers. Released builds write nothing. */
const consoleLogger: HTTPClientLogger = {
  info(message, details = '') {
    if (__DEV__) console.info(`OstrelHTTPClient: ${message}`, details);
  },
  warn(message, details = '') {
    if (__DEV__) console.warn(`OstrelHTTPClient: ${message}`, details);
  },
};
