import type { ApiRequest } from './ApiRequest';
import { BaseAPI } from './BaseAPI';

/** What the reply holds; null for nothing. A failed request throws its error. */
export async function requestData<T>(request: ApiRequest): Promise<T | null> {
  const result = await BaseAPI.makeAPICall<T>(request);
  if (!result.success) throw result.error;
  return result.data || null;
}
