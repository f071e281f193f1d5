/*
 * Checks the signed token that the app sends to a camera: a JSON Web Token with an HMAC-SHA256
 * signature. The key joins a shared setting with the installation id, so a token for one
 * installation fails at another. Checks run from signature to algorithm, claims and time, and each
 * failure throws a Refusal with 422.
 */
import { hmac } from '@noble/hashes/hmac.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { settings } from '@/settings';
import { Refusal } from '@/simulator/refusal';
import { fromBase64, toBase64, utf8 } from './bytes';

const ISSUER = 'com.ostrel.veyra';
const LIFETIME_SECONDS = 30;
/** The camera's clock was set by a request that was under way for a moment. */
const LEEWAY_SECONDS = 5;

/** Refuses a token that was not signed just now, by the app, for this installation. */
export function checkCameraToken(token: string, installationId: string, clockMs: number | null) {
  const [header = '', claims = '', signature] = token.split('.');
  const key = utf8(settings.cameraTokenKey + installationId);
  // Signs the header and claims as they arrived, still encoded, so nothing is parsed before the
  // signature matches. A token without a third part has an undefined signature and fails here.
  if (signature !== toBase64Url(hmac(sha256, key, utf8(`${header}.${claims}`)))) {
    throw new Refusal(422, `The token was not signed for ${installationId}`);
  }
  if (parse(header).alg !== 'HS256') throw new Refusal(422, 'The token must be signed with HS256');

  const { exp, iat, iss, sub } = parse(claims);
  if (iss !== ISSUER || sub !== installationId)
    throw new Refusal(422, 'The token has a wrong issuer or subject');
  if (typeof exp !== 'number' || typeof iat !== 'number' || exp - iat > LIFETIME_SECONDS) {
    throw new Refusal(422, 'The token lives too long');
  }
  // Without a clock only the time window is skipped; signature, issuer, subject and lifetime have
  // been checked by now.
  if (clockMs === null) return;
  const now = clockMs / 1000;
  // With iat 1000 and exp 1030, the token holds from 995 up to, but not including, 1030.
  if (now >= exp || now < iat - LEEWAY_SECONDS) throw new Refusal(422, 'The token is not valid at this time');
}

function parse(part: string): Record<string, unknown> {
  try {
    return JSON.parse(new TextDecoder().decode(fromBase64(part.replaceAll('-', '+').replaceAll('_', '/'))));
  } catch {
    throw new Refusal(422, 'The token cannot be read');
  }
}

function toBase64Url(bytes: Uint8Array) {
  return toBase64(bytes).replaceAll('+', '-').replaceAll('/', '_').replaceAll('=', '');
}
