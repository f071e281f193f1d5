import { hmac } from '@noble/hashes/hmac.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { utf8ToBytes } from '@noble/hashes/utils.js';
import { logError } from '@/app/logging/logging';
import { PACKAGE_NAME } from '@/app/state/tables/constants';
import { settings } from '@/settings';
import { toBase64 } from './base64';

const lifetimeSeconds = 30;

/**
 * The token that lets the app into the camera of one installation. Guests get none: a camera that is being
 * installed without an account does not ask for one.
 */
export function buildJwtForInstallation(
  url: string,
  authToken: string | null | undefined,
  isGuest: boolean,
  installationId: string | null | undefined,
): string | undefined {
  if (isGuest) return undefined;
  if (!installationId) {
    const error = new Error(
      `Missing installation ID outside of guest mode,Url=${url},HasAuthToken?=${Boolean(authToken)},InstallationId=${installationId}`,
    );
    logError(error.message, 'buildJwtForInstallation');
    throw error;
  }

  const now = Math.floor(Date.now() / 1000);
  const claims = { exp: now + lifetimeSeconds, iat: now, iss: PACKAGE_NAME, sub: installationId };
  return encodeJwt(claims, `${settings.cameraTokenKey}${installationId}`);
}

/** A JSON Web Token in compact form, signed with HMAC-SHA256. */
export function encodeJwt(claims: Record<string, string | number>, key: string): string {
  const header = { alg: 'HS256', typ: 'JWT' };
  const content = `${toBase64Url(JSON.stringify(header))}.${toBase64Url(JSON.stringify(claims))}`;
  const signature = hmac(sha256, utf8ToBytes(key), utf8ToBytes(content));
  return `${content}.${toBase64Url(signature)}`;
}

function toBase64Url(content: Uint8Array | string): string {
  return toBase64(content).replaceAll('+', '-').replaceAll('/', '_').replaceAll('=', '');
}
