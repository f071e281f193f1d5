import { HttpError, localNetworkUnreachable } from './HttpError';

/** How a request ended. Made only by the functions below. */
export type ApiResult<T = unknown> = ApiSuccess<T> | ApiFailure;

type ApiSuccess<T> = {
  success: true;
  /** The parsed body, unless the request asked for the reply itself. */
  data?: T;
  response?: Response;
  error?: undefined;
  isTimeout?: undefined;
  isNetworkError?: undefined;
};

export type ApiFailure = {
  success: false;
  error: HttpError;
  isTimeout: boolean;
  /** The phone could not reach the network at all. */
  isNetworkError?: true;
  /** A reply that reports a failure. */
  response?: Response;
  data?: undefined;
};

export function unwrappedSuccessResult<T>(data: T): ApiSuccess<T> {
  return { success: true, data };
}

export function wrappedSuccessResult(response: Response): ApiSuccess<never> {
  return { success: true, response };
}

export function errorResult(message: string, response?: Response): ApiFailure {
  const error = new HttpError('BadRequestError', message, response?.status);
  return { success: false, error, isTimeout: false, response };
}

export function failedRequestResult(elapsedMs: number): ApiFailure {
  return requestTimeout(`Network call failed after ${elapsedMs}ms`);
}

export function timeoutResult(timeoutMs: number): ApiFailure {
  return requestTimeout(`Network call timed out after ${timeoutMs}ms`);
}

export function networkErrorResult(): ApiFailure {
  return {
    success: false,
    error: new HttpError('BadRequestError', localNetworkUnreachable),
    isTimeout: false,
    isNetworkError: true,
  };
}

export function failedJwtValidationErrorResult(message: string): ApiFailure {
  return { success: false, error: new HttpError('UnprocessableEntityError', message), isTimeout: false };
}

function requestTimeout(message: string): ApiFailure {
  return { success: false, error: new HttpError('RequestTimeoutError', message), isTimeout: true };
}
