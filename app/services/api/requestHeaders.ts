/*
 * Builds the headers for the cloud, for cameras and for uploads to presigned addresses.
 * `HeaderBuilder` picks the cloud or camera set, both of which extend `BaseHeader`, and then
 * removes what the request doesn't need. Code that calls `fetch` itself can use the single
 * builders directly.
 */
import { PACKAGE_NAME } from '@/app/state/tables/constants';
import { application } from '@/platform/application';
import { os } from '@/platform/os';
import { buildJwtForInstallation } from './cameraToken';

export type HeaderSet = Record<string, string>;

export const PossibleHeaders = {
  ACCEPT: 'Accept',
  AMZ_ACL: 'x-amz-acl',
  AUTHORIZATION: 'Authorization',
  CONTENT_TYPE: 'Content-Type',
  OSTREL_AUTH_TOKEN: 'ostrel-authtoken',
  OSTREL_DEVICE_TOKEN: 'ostrel-device-authtoken',
  USER_AGENT: 'User-Agent',
} as const;

export const HeaderValues = { APP_JSON: 'application/json' } as const;

type HeaderRequest = {
  /**
   * Sent under a different header name to a camera than to the cloud.
   */
  authToken?: string | null;
  installationId?: string | null;
  isDeviceUrl: boolean;
  isGuest: boolean;
  /** The body, if there is one, is no JSON text. */
  sendingNonJSON: boolean;
  /** The reply is not parsed. */
  skipContent: boolean;
  url: string;
};

/** The headers of a request to the cloud or to a camera. */
export function HeaderBuilder({
  authToken,
  installationId,
  isDeviceUrl,
  isGuest,
  sendingNonJSON,
  skipContent,
  url,
}: HeaderRequest): HeaderSet {
  const headers = isDeviceUrl
    ? DeviceHeadersBuilder(url, authToken, isGuest, installationId)
    : OstrelHeadersBuilder(authToken);
  // Removed only after the set is built, because `BaseHeader` puts it in every time. For a form
  // body, `fetch` can then name the type itself, including the boundary.
  if (sendingNonJSON) delete headers[PossibleHeaders.CONTENT_TYPE];
  if (skipContent) delete headers[PossibleHeaders.ACCEPT];
  return headers;
}

/**
 * Returns a new object on each call, so the deletions in `HeaderBuilder` can't leak into another
 * request.
 */
export function BaseHeader(): HeaderSet {
  return {
    [PossibleHeaders.ACCEPT]: HeaderValues.APP_JSON,
    [PossibleHeaders.CONTENT_TYPE]: HeaderValues.APP_JSON,
    [PossibleHeaders.USER_AGENT]: `${PACKAGE_NAME}/${application.version}/${os.name}/${os.version}`,
  };
}

/**
 * A missing token still sends the header, with an empty value.
 */
export function OstrelHeadersBuilder(token: string | null | undefined): HeaderSet {
  return { ...BaseHeader(), [PossibleHeaders.OSTREL_AUTH_TOKEN]: token ?? '' };
}

export function DeviceHeadersBuilder(
  url: string,
  token: string | null | undefined,
  isGuest: boolean,
  installationId: string | null | undefined,
): HeaderSet {
  const headers: HeaderSet = { ...BaseHeader(), [PossibleHeaders.OSTREL_DEVICE_TOKEN]: token ?? '' };
  // May yield nothing, as for a guest without an installation; the request then goes out with the
  // device token header but no `Authorization`.
  const cameraToken = buildJwtForInstallation(url, token, isGuest, installationId);
  if (cameraToken) headers[PossibleHeaders.AUTHORIZATION] = `Bearer ${cameraToken}`;
  return headers;
}

/** For uploads to a presigned address, whose signature covers exactly these headers. */
export function S3HeadersBuilder(): HeaderSet {
  return { [PossibleHeaders.AMZ_ACL]: 'public-read', [PossibleHeaders.CONTENT_TYPE]: '' };
}
