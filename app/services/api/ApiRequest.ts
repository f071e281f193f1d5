import type { HTTPMethod } from './HTTPMethod';

export type ApiRequest = {
  url: string;
  method: HTTPMethod;
  /** Sent as JSON; but bytes, a blob or a form as they are. */
  body?: object;
  /** Replaces all headers that the pipeline would send. */
  headers?: Record<string, string>;
  /** The user's login token, or a camera's device token. */
  token?: string | null;
  /** 0 waits for ever. */
  timeoutMs?: number;
  /** Gives the reply itself instead of its parsed body. */
  skipDataUnPack?: boolean;
  /** For calls that look for the network themselves. All others wait while the phone changes networks. */
  isLook?: boolean;
  /** For calls that are made without a login or in the middle of an installation. */
  skipJourneyValidation?: boolean;
};

export function isArrayBuffer(body: unknown): body is ArrayBuffer {
  return typeof ArrayBuffer !== 'undefined' && body instanceof ArrayBuffer;
}

export function isBlob(body: unknown): body is Blob {
  return typeof Blob !== 'undefined' && body instanceof Blob;
}

export function isFormData(body: unknown): body is FormData {
  return typeof FormData !== 'undefined' && body instanceof FormData;
}
