import { hmac } from '@noble/hashes/hmac.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex } from '@noble/hashes/utils.js';
import { utf8 } from '@/simulator/camera/bytes';
import { Refusal } from '@/simulator/refusal';
import type { ViewerKeys } from '@/simulator/world/model';
import { world } from '@/simulator/world/world';

const CLOCKS_MAY_DIFFER_MS = 5 * 60_000;

type SignedRequest = { method: string; url: string; headers: Headers; body: string };

type Signature = {
  algorithm: string | null;
  credential: string | null;
  time: string | null;
  token: string | null;
  headerNames: string | null;
  value: string | null;
  lastsMs: number;
};

/** Finds out whose keys signed a request in its headers or, with nothing but an address, in its query. */
export function signer(request: SignedRequest): ViewerKeys {
  const address = new URL(request.url);
  const sent = request.headers.has('Authorization')
    ? inHeaders(request.headers)
    : inQuery(address.searchParams);
  const [accessKey, day = '', region = '', service, end] = sent.credential?.split('/') ?? [];
  const keys = world.viewerKeys.find(issued => issued.sessionToken === sent.token);
  if (!keys || keys.accessKey !== accessKey || keys.expiresAt < Date.now())
    throw refused('Unknown or expired keys');
  if (sent.algorithm !== 'AWS4-HMAC-SHA256' || service !== 'kinesisvideo' || end !== 'aws4_request') {
    throw refused('Not signed for this service');
  }
  if (!address.host.includes(`.${region}.`)) throw refused('Signed for another region');

  const [, year, month, date, hour, minute, second] =
    sent.time?.match(/^(\d{4})(\d\d)(\d\d)T(\d\d)(\d\d)(\d\d)Z$/) ?? [];
  const signedAt = Date.parse(`${year}-${month}-${date}T${hour}:${minute}:${second}Z`);
  const ageMs = Date.now() - signedAt;
  if (!(ageMs > -CLOCKS_MAY_DIFFER_MS && ageMs < sent.lastsMs) || day !== sent.time?.slice(0, 8)) {
    throw refused('Signed at another time');
  }

  const names = sent.headerNames?.split(';') ?? [];
  if (!names.includes('host')) throw refused('The host must be signed');
  const canonicalRequest = [
    request.method,
    address.pathname,
    address.search
      .slice(1)
      .split('&')
      .filter(pair => !pair.startsWith('X-Amz-Signature='))
      .sort()
      .join('&'),
    ...names.map(name => `${name}:${name === 'host' ? address.host : request.headers.get(name)}`),
    '',
    sent.headerNames,
    hash(request.body),
  ].join('\n');
  const scope = [day, region, service, end].join('/');
  const toSign = [sent.algorithm, sent.time, scope, hash(canonicalRequest)].join('\n');
  const dayKey = hmac(sha256, utf8(`AWS4${keys.secretKey}`), utf8(day));
  const serviceKey = hmac(sha256, hmac(sha256, dayKey, utf8(region)), utf8(service));
  const signature = hmac(sha256, hmac(sha256, serviceKey, utf8(end)), utf8(toSign));
  if (sent.value !== bytesToHex(signature)) throw refused('The signature does not match');
  return keys;
}

function inHeaders(headers: Headers): Signature {
  const authorization = headers.get('Authorization') ?? '';
  const part = (name: string) => authorization.match(new RegExp(`${name}=([^, ]+)`))?.[1] ?? null;
  return {
    algorithm: authorization.split(' ')[0] ?? null,
    credential: part('Credential'),
    time: headers.get('X-Amz-Date'),
    token: headers.get('X-Amz-Security-Token'),
    headerNames: part('SignedHeaders'),
    value: part('Signature'),
    lastsMs: CLOCKS_MAY_DIFFER_MS,
  };
}

function inQuery(query: URLSearchParams): Signature {
  return {
    algorithm: query.get('X-Amz-Algorithm'),
    credential: query.get('X-Amz-Credential'),
    time: query.get('X-Amz-Date'),
    token: query.get('X-Amz-Security-Token'),
    headerNames: query.get('X-Amz-SignedHeaders'),
    value: query.get('X-Amz-Signature'),
    lastsMs: Number(query.get('X-Amz-Expires')) * 1000,
  };
}

function hash(text: string) {
  return bytesToHex(sha256(utf8(text)));
}

function refused(reason: string) {
  return new Refusal(403, reason);
}
