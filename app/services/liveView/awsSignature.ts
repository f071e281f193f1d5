/*
 * Signs requests either in their headers (`signPost`) or in the address itself (`presignAddress`).
 * Both take the time once, describe the request as `SignedParts` and leave the arithmetic to
 * `sign`. Whatever is signed must be sent character for character, so the same helpers write the
 * names, the scope and the query for both.
 */
import { hmac } from '@noble/hashes/hmac.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import type { WebRtcViewerCredentials } from '@/app/state/records/WebRtcViewerCredentials';

/** Version 4 of the signatures by which Amazon's cloud knows who sends a request. */

const ALGORITHM = 'AWS4-HMAC-SHA256';
const SERVICE = 'kinesisvideo';
const ADDRESS_IS_VALID_FOR_SECONDS = 299;

export type Signer = { credentials: WebRtcViewerCredentials; region: string };

type SignedParts = {
  method: 'GET' | 'POST';
  path: string;
  query: string;
  /** By lower-case name. */
  headers: Record<string, string>;
  body: string;
};

/** The headers that a JSON request to `host` must carry besides its own `Host`. */
export function signPost(signer: Signer, host: string, path: string, body: string): Record<string, string> {
  // Taken once and passed on, because the date header, the scope and the signed text must agree
  // even across midnight.
  const time = timestamp();
  const headers = {
    'content-type': 'application/json',
    host,
    'x-amz-date': time,
    'x-amz-security-token': signer.credentials.sessionToken,
  };
  // `body` and `path` are signed as they stand, so the caller must send exactly these strings.
  const signature = sign(signer, time, { method: 'POST', path, query: '', headers, body });
  // `fetch` writes the `Host` header itself. It is signed all the same, so `host` must be the one
  // of the address called.
  const { host: _sentByItself, ...sent } = headers;
  const credential = `${signer.credentials.accessKey}/${scopeOf(signer, time)}`;
  return {
    ...sent,
    authorization: `${ALGORITHM} Credential=${credential}, SignedHeaders=${namesOf(headers)}, Signature=${signature}`,
  };
}

/** An address that lets whoever knows it in for five minutes: never log it. */
export function presignAddress(signer: Signer, endpoint: string, parameters: Record<string, string>): string {
  const time = timestamp();
  const headers = { host: hostOf(endpoint) };
  const query = encodeQuery({
    ...parameters,
    'X-Amz-Algorithm': ALGORITHM,
    'X-Amz-Credential': `${signer.credentials.accessKey}/${scopeOf(signer, time)}`,
    'X-Amz-Date': time,
    'X-Amz-Expires': String(ADDRESS_IS_VALID_FOR_SECONDS),
    'X-Amz-Security-Token': signer.credentials.sessionToken,
    'X-Amz-SignedHeaders': namesOf(headers),
  });
  // The signature covers the finished query and can therefore be appended only afterwards. The
  // path signed is '/', so `endpoint` must have no path of its own.
  const signature = sign(signer, time, { method: 'GET', path: '/', query, headers, body: '' });
  return `${endpoint.replace(/\/$/, '')}/?${query}&X-Amz-Signature=${signature}`;
}

export function hostOf(address: string): string {
  // Includes a port unless it is the scheme's default, just as the `Host` header does.
  return new URL(address).host;
}

function sign(signer: Signer, time: string, { method, path, query, headers, body }: SignedParts): string {
  // Each line ends in its own line break, and the join below adds another: the format demands that
  // empty line before the names.
  const headerLines = sortedEntries(headers).map(([name, value]) => `${name}:${value}\n`);
  const request = [method, path, query, headerLines.join(''), namesOf(headers), hashOf(body)].join('\n');
  const text = [ALGORITHM, time, scopeOf(signer, time), hashOf(request)].join('\n');

  const secret = utf8ToBytes(`AWS4${signer.credentials.secretKey}`);
  // Four rounds, each result being the key of the next: the date, the region, the service and
  // 'aws4_request'. The key thus fits one day, region and service.
  const key = scopeOf(signer, time)
    .split('/')
    .reduce((soFar, part) => hmac(sha256, soFar, utf8ToBytes(part)), secret);
  return bytesToHex(hmac(sha256, key, utf8ToBytes(text)));
}

function scopeOf({ region }: Signer, time: string): string {
  // For example '20150830/us-east-1/kinesisvideo/aws4_request': the first eight characters of the
  // time are the date in UTC.
  return `${time.slice(0, 8)}/${region}/${SERVICE}/aws4_request`;
}

function timestamp(): string {
  // '2015-08-30T12:36:00.000Z' becomes '20150830T123600Z'.
  return new Date().toISOString().replace(/[-:]|\.\d+/g, '');
}

function hashOf(text: string): string {
  return bytesToHex(sha256(utf8ToBytes(text)));
}

function namesOf(headers: Record<string, string>): string {
  return sortedEntries(headers)
    .map(([name]) => name)
    .join(';');
}

function encodeQuery(parameters: Record<string, string>): string {
  // Encoded first and sorted afterwards, as the order must be that of the encoded names.
  const encoded = Object.entries(parameters).map(([name, value]) => [encode(name), encode(value)]);
  return sortedEntries(Object.fromEntries(encoded))
    .map(pair => pair.join('='))
    .join('&');
}

/** Amazon signs five more characters encoded than the standard function encodes. */
function encode(text: string): string {
  // "it's (a)" becomes 'it%27s%20%28a%29'. The hexadecimal digits must be capitals, since the
  // signature covers the spelling.
  return encodeURIComponent(text).replace(
    /[!'()*]/g,
    character => `%${character.charCodeAt(0).toString(16).toUpperCase()}`,
  );
}

/** By character code: neither the language nor the phone's may have a say in the order. */
function sortedEntries(record: Record<string, string>): [string, string][] {
  // Names in a record are unique, so the comparison needs no case for equal ones.
  return Object.entries(record).sort(([one], [other]) => (one < other ? -1 : 1));
}
