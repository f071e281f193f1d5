import { getErrorMessage, logError, logInfo, logWarn } from '@/app/logging/logging';
import type { AppAction, AsyncAction, Dispatch, GetState } from '@/app/state/actions';
import { assert } from '@/app/state/assert';
import { getBaseUrl } from '@/app/state/selectors/cloudAddress';
import { getCurrentInstallationId } from '@/app/state/selectors/currentInstallation';
import { isAuthApiAvailableInJourney } from '@/app/state/selectors/journeys';
import { getAuthToken, getIsGuestMode } from '@/app/state/selectors/session';
import { rememberCamera } from '@/app/state/stillWanted';
import { CameraEndpoint, isCameraUrl } from '@/app/state/tables/cameraEndpoints';
import {
  CLOUD_TIMEOUT_MS,
  FETCH_DEFAULT_TIMEOUT_MS,
  HTTP_ERROR_UNPROCESSABLE_ENTITY,
  LOCAL_NETWORK_ACCESS_TIMEOUT_MS,
} from '@/app/state/tables/constants';
import { requestWithTimeout } from '@/platform/withTimeout';
import { type ApiRequest, isArrayBuffer, isBlob, isFormData } from './ApiRequest';
import {
  type ApiFailure,
  type ApiResult,
  errorResult,
  failedJwtValidationErrorResult,
  failedRequestResult,
  networkErrorResult,
  timeoutResult,
  unwrappedSuccessResult,
  wrappedSuccessResult,
} from './ApiResult';
import { RejectedJwtError } from './errorTypes';
import { HTTPMethod } from './HTTPMethod';
import { getWait, type Server, whileSentToCamera } from './networkChange';
import { HeaderBuilder } from './requestHeaders';

type AppStore = { dispatch: Dispatch; getState: GetState };

/**
 * The one way to send a request to the cloud or to a camera. Failures end in a result too, but for two that
 * throw: a user's request to a camera while no installation is current, and a successful reply that is no
 * JSON. Nothing is sent a second time.
 */
export class BaseAPIService {
  private _store: AppStore | undefined;
  private logout: (() => AppAction | AsyncAction<unknown>) | undefined;

  /** Called once, before the first request. A refusal of the user's token dispatches what `logout` makes. */
  registerStore(store: AppStore, logout: () => AppAction | AsyncAction<unknown>) {
    this._store = store;
    this.logout = logout;
  }

  get store(): AppStore | undefined {
    assert(this._store, "Looks like you didn't register BaseAPI with store");
    return this._store;
  }

  /** For calls on a user's behalf. */
  async makeAPICall<T = unknown>(request: ApiRequest): Promise<ApiResult<T>> {
    this.canMakeAuthenticatedCall(request);
    return this.makeFetchCall<T>(request);
  }

  /** For calls that need no user. */
  async makeNoAuthAPICall<T = unknown>(request: ApiRequest): Promise<ApiResult<T>> {
    return this.makeFetchCall<T>(request);
  }

  /** Reports a call that should not be made now. It is made all the same. */
  canMakeAuthenticatedCall({ token, skipJourneyValidation }: ApiRequest) {
    const state = this.store?.getState();
    assert(token, 'Send a valid token');
    if (skipJourneyValidation || !state) return;
    assert(state.auth.user, "User isn't logged in");
    assert(isAuthApiAvailableInJourney(state), 'Cannot issue auth calls in current journey');
  }

  async makeFetchCall<T = unknown>(request: ApiRequest): Promise<ApiResult<T>> {
    const { url, method, body, token, skipDataUnPack = false } = request;
    const isDeviceUrl = isCameraUrl(url);
    const server = isDeviceUrl ? 'camera' : 'cloud';
    const { timeoutMs = isDeviceUrl ? FETCH_DEFAULT_TIMEOUT_MS : CLOUD_TIMEOUT_MS } = request;
    const wait = request.isLook ? undefined : this.getWait(server);
    if (wait) {
      const isSameCamera = this._store && rememberCamera(this._store.getState);
      await wait;
      // Another one would get it.
      if (isDeviceUrl && isSameCamera?.() === false) return errorResult('The camera has been left');
    }
    const state = isDeviceUrl ? this.store?.getState() : undefined;
    const installationId = state && getCurrentInstallationId(state);
    const loggedUrl = maskToken(url, token);
    const headers =
      request.headers ??
      HeaderBuilder({
        authToken: token,
        installationId,
        isDeviceUrl,
        isGuest: state !== undefined && getIsGuestMode(state),
        sendingNonJSON: method === HTTPMethod.GET || isSentAsItIs(body),
        skipContent: skipDataUnPack,
        url: loggedUrl,
      });

    const ask = () =>
      this.fetchWithTimeout(signal => {
        const sentBody = isSentAsItIs(body) ? body : JSON.stringify(body);
        // Phones keep replies, and would give one without any network.
        const cache = request.isLook ? 'no-store' : undefined;
        return send(new Request(url, { method, headers, body: sentBody, signal, cache }));
      }, timeoutMs);

    let reply: Response;
    try {
      reply = await (isDeviceUrl ? whileSentToCamera(request, ask) : ask());
      if (reply.status === HTTP_ERROR_UNPROCESSABLE_ENTITY) {
        throw new RejectedJwtError(await readMessage(reply), {
          installationId: installationId ?? '<unknown>',
          status: reply.status,
          url,
        });
      }
    } catch (error) {
      const message = maskToken(isTimeout(error) ? error.error.message : getErrorMessage(error), token);
      logWarn(`BaseAPI Request: ${loggedUrl} \n Resulted in Error: ${message}`, 'makeFetchCall');
      if (isTimeout(error)) return error;
      if (error instanceof SendingError) return networkFailureResult(error.elapsedMs);
      if (error instanceof RejectedJwtError) {
        logError(message, 'makeFetchCall');
        return failedJwtValidationErrorResult(message);
      }
      logError(`Request failed due to unhandled error. Reason=${message}`, 'makeFetchCall');
      return this.unpackResponse<T>();
    }
    return this.unpackResponse<T>(reply, skipDataUnPack, token);
  }

  /** While the phone changes networks: what a request has to wait for. Those that go past `BaseAPI` ask, too. */
  getWait(server: Server): Promise<void> | undefined {
    const store = this._store;
    if (!store) return undefined;
    return getWait(server, () =>
      server === 'camera' ? CameraEndpoint.CAMERA_IS_ALIVE_URL : getBaseUrl(store.getState()),
    );
  }

  /** Gives up after `timeoutMs`, and ends the request. */
  async fetchWithTimeout(
    begin: (signal?: AbortSignal) => Promise<Response>,
    timeoutMs: number,
  ): Promise<Response> {
    if (timeoutMs <= 0) return begin();
    return requestWithTimeout(begin, timeoutMs, () => timeoutResult(timeoutMs));
  }

  async unpackResponse<T = unknown>(
    reply?: Response,
    skipDataUnPack = false,
    token?: string | null,
  ): Promise<ApiResult<T>> {
    if (!reply) return errorResult('No response from the url');
    if (!reply.ok) {
      if (reply.status === 401 && token) this.endLogin(token, reply.url);
      return errorResult(`Failed with Status Code: ${reply.status}`, reply);
    }
    if (skipDataUnPack) return wrappedSuccessResult(reply);
    return unwrappedSuccessResult<T>(await reply.json());
  }

  /** A late reply is about somebody who has left, and a refused camera token about no user at all. */
  private endLogin(refusedToken: string, url: string) {
    if (!this._store || !this.logout || getAuthToken(this._store.getState()) !== refusedToken) return;
    logInfo(
      `Logging current user out due to 401 response. Url=${maskToken(url, refusedToken)}`,
      'BaseAPI.unpackResponse',
    );
    this._store.dispatch(this.logout());
  }
}

export const BaseAPI = new BaseAPIService();

/** The request could not be sent, or its reply did not arrive whole. */
class SendingError extends Error {
  constructor(
    message: string,
    readonly elapsedMs: number,
  ) {
    super(message);
  }
}

async function send(request: Request): Promise<Response> {
  const startedAt = Date.now();
  try {
    const reply = await fetch(request);
    // In the browser the reply is there before its body, and reading a copy makes the time-out hold for both.
    // On phones both arrive together, as a blob already: any other form would be a costly conversion.
    await reply.clone().blob();
    return reply;
  } catch (error) {
    throw new SendingError(getErrorMessage(error), Date.now() - startedAt);
  }
}

function networkFailureResult(elapsedMs: number): ApiFailure {
  if (elapsedMs < LOCAL_NETWORK_ACCESS_TIMEOUT_MS) return networkErrorResult();
  if (elapsedMs < FETCH_DEFAULT_TIMEOUT_MS) return failedRequestResult(elapsedMs);
  return timeoutResult(FETCH_DEFAULT_TIMEOUT_MS);
}

async function readMessage(reply: Response): Promise<string | undefined> {
  try {
    const { message } = await reply.json();
    return message;
  } catch {
    return undefined;
  }
}

function isSentAsItIs(body: unknown): body is ArrayBuffer | Blob | FormData {
  return isArrayBuffer(body) || isBlob(body) || isFormData(body);
}

function isTimeout(error: unknown): error is ApiFailure {
  return typeof error === 'object' && error !== null && 'isTimeout' in error;
}

/** Hides a token wherever it occurs in a text for the log; the check of a stored login has it in its address. */
function maskToken(text: string, token: string | null | undefined): string {
  if (!token) return text;
  return text.replaceAll(encodeURIComponent(token), '…').replaceAll(token, '…');
}
