/*
 * Asks the cloud for one school's livestream accounts with a plain `fetch`, so the wait for the
 * network, the headers and the logging of a refusal are all arranged here.
 */
import type { LivestreamAccount } from '@/app/state/records/LivestreamAccount';
import type { ApiRequest } from './ApiRequest';
import { BaseAPI } from './BaseAPI';
import { HTTPMethod } from './HTTPMethod';
import { FETCH_ACCOUNT_STATUS_ERROR_LOG } from './livestreamAccountLogs';
import { logResponseError } from './logResponseError';
import { OstrelHeadersBuilder } from './requestHeaders';

/** The accounts that a school livestreams to. Null when that is refused; without any reply it throws. */
export async function fetchStoredAccountsForUser(
  baseUrl: string,
  token: ApiRequest['token'],
  schoolId: string,
): Promise<{ accounts?: LivestreamAccount[] | null } | null> {
  // Has to come before the `fetch`, which throws when the phone has no network yet.
  await BaseAPI.getWait('cloud');
  const reply = await fetch(
    `${baseUrl}/livestreaming/destinationauthentication/school/${encodeURIComponent(schoolId)}`,
    { method: HTTPMethod.GET, headers: OstrelHeadersBuilder(token) },
  );
  // A body that isn't JSON rejects the caller's promise and isn't logged here.
  if (reply.ok) return reply.json();
  logResponseError(FETCH_ACCOUNT_STATUS_ERROR_LOG, reply);
  return null;
}
