/*
 * Links, unlinks and checks YouTube accounts by calling `fetch` directly, so the caller gets
 * network errors as `fetch` throws them. A link starts with `buildYouTubeOAuthStoreType`, whose
 * result `storeAccount` sends on; the account id that comes back is what the other two requests
 * need. A 404 is treated as an answer about the account and not as a failure.
 */
import { HTTP_ERROR_NOT_FOUND } from '@/app/state/tables/constants';
import type { ApiRequest } from './ApiRequest';
import { HTTPMethod } from './HTTPMethod';
import {
  FETCH_ACCOUNT_STATUS_ERROR_LOG,
  REVOKE_ACCOUNT_ERROR_LOG_YOUTUBE,
  STORE_ACCOUNT_ERROR_LOG_YOUTUBE,
} from './livestreamAccountLogs';
import { logResponseError } from './logResponseError';
import { OstrelHeadersBuilder } from './requestHeaders';
import {
  getLiveStreamStatusValue,
  getLongUploadStatusValue,
  getTokenStatusValue,
  LiveStreamStatus,
  LongUploadStatus,
  TokenStatus,
  type YouTubeAccountStatus,
} from './YouTubeAccountStatus';

export type YouTubeOAuthStoreRequest = {
  /** With it the cloud can ask Google for access to the account. A secret. */
  code: string;
  redirectUri: string;
  schoolId: string;
};

/** `baseUrl` is the cloud's plain address, which ends with "/". */
export function buildYouTubeOAuthStoreType(
  code: string,
  baseUrl: string,
  schoolId: string,
): YouTubeOAuthStoreRequest {
  // The path brings no slash of its own, so the base must end with one, unlike the `baseUrl` of
  // the requests below. OAuth expects the same redirect address here as the one with which the
  // code was obtained.
  return { code, redirectUri: `${baseUrl}livestreaming/googleauth/callback`, schoolId };
}

/** The YouTube accounts that schools stream to. A refusal is logged; without any reply the requests throw. */
export const YouTubeOAuthApi = {
  /** Links the account to which Google gave the code. Null when that is refused. */
  async storeAccount(
    baseUrl: string,
    token: ApiRequest['token'],
    request: YouTubeOAuthStoreRequest,
    signal?: AbortSignal,
  ): Promise<{ accountId: string } | null> {
    const reply = await fetch(`${baseUrl}/livestreaming/oauth/youtube/store-code`, {
      method: HTTPMethod.POST,
      headers: OstrelHeadersBuilder(token),
      body: JSON.stringify(request),
      signal,
    });
    // A body that isn't JSON rejects in the caller, although the status was fine.
    if (reply.ok) return reply.json();
    logResponseError(STORE_ACCOUNT_ERROR_LOG_YOUTUBE, reply);
    return null;
  },

  /** Whether the account is no longer linked. */
  async revokeAccount(
    baseUrl: string,
    token: ApiRequest['token'],
    accountId: string,
    signal?: AbortSignal,
  ): Promise<boolean> {
    const reply = await fetch(accountUrl(baseUrl, accountId), {
      method: HTTPMethod.DELETE,
      headers: OstrelHeadersBuilder(token),
      signal,
    });
    // An account that the cloud doesn't know is as good as unlinked, so repeating the call still
    // gives true.
    if (reply.ok || reply.status === HTTP_ERROR_NOT_FOUND) return true;
    logResponseError(REVOKE_ACCOUNT_ERROR_LOG_YOUTUBE, reply);
    return false;
  },

  async fetchAccountStatus(
    baseUrl: string,
    token: ApiRequest['token'],
    accountId: string,
  ): Promise<YouTubeAccountStatus | null> {
    const reply = await fetch(`${accountUrl(baseUrl, accountId)}/status`, {
      method: HTTPMethod.GET,
      headers: OstrelHeadersBuilder(token),
    });
    if (reply.ok) {
      // The cloud's `status` becomes `tokenStatus`. A text that the enums don't list turns into
      // `Unknown`.
      const { status, longUploadStatus, liveStreamStatus } = await reply.json();
      return {
        tokenStatus: getTokenStatusValue(status),
        longUploadStatus: getLongUploadStatusValue(longUploadStatus),
        liveStreamStatus: getLiveStreamStatusValue(liveStreamStatus),
      };
    }
    // Gives a full record and no log entry, which lets callers tell a missing account from a
    // failed check, which is null.
    if (reply.status === HTTP_ERROR_NOT_FOUND) {
      return {
        tokenStatus: TokenStatus.NotFound,
        longUploadStatus: LongUploadStatus.Unknown,
        liveStreamStatus: LiveStreamStatus.Unknown,
      };
    }
    logResponseError(FETCH_ACCOUNT_STATUS_ERROR_LOG, reply);
    return null;
  },
};

function accountUrl(baseUrl: string, accountId: string): string {
  // Escaping keeps the id a single path segment: "a/b" becomes "a%2Fb".
  return `${baseUrl}/livestreaming/oauth/youtube/accounts/${encodeURIComponent(accountId)}`;
}
