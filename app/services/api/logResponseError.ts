import { logError } from '@/app/logging/logging';

/** For replies to requests that don't go through `BaseAPI`. */
export function logResponseError(method: string, { status, statusText }: Response) {
  logError(statusText || `error occurred with code ${status}`, method);
}
