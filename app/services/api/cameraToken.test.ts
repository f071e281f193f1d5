/*
 * Checks the camera token against a signature computed independently with Node's own crypto, and
 * checks the error for a missing installation. Each test starts with a reset phone and a fixed
 * key, so both the signature and the log records are predictable.
 */
import { createHmac } from 'node:crypto';
import { phone } from '@/platform/phone.web';
import { settings } from '@/settings';
import { buildJwtForInstallation } from './cameraToken';

const url = 'http://192.168.4.1:8000/status';

beforeEach(() => {
  phone.reset();
  jest.replaceProperty(settings, 'cameraTokenKey', 'shared-by-the-camera');
});

afterEach(() => jest.restoreAllMocks());

test('a camera accepts the token of its own installation for 30 seconds', () => {
  // The 999 ms must be dropped: `iat` is 1700000000, where rounding would give 1700000001, and
  // `exp` is 30 more.
  jest.spyOn(Date, 'now').mockReturnValue(1_700_000_000_999);
  const [header = '', claims = '', signature] =
    buildJwtForInstallation(url, null, false, 'Platz-Süd')?.split('.') ?? [];

  const decode = (part: string) => Buffer.from(part, 'base64url').toString();
  expect(decode(header)).toBe('{"alg":"HS256","typ":"JWT"}');
  expect(decode(claims)).toBe(
    '{"exp":1700000030,"iat":1700000000,"iss":"com.ostrel.veyra","sub":"Platz-Süd"}',
  );
  // The key is the shared one directly followed by the installation id, whose "ü" also tests the
  // UTF-8 encoding.
  const sign = (key: string) => createHmac('sha256', key).update(`${header}.${claims}`).digest('base64url');
  expect(signature).toBe(sign('shared-by-the-cameraPlatz-Süd'));
});

test('without an installation there is no token, and the log does not tell the login token', () => {
  expect(() => buildJwtForInstallation(url, 's3cret', false, null)).toThrow(
    `Missing installation ID outside of guest mode,Url=${url},HasAuthToken?=true,InstallationId=null`,
  );
  expect(phone.nativeLogger.records).toMatchObject([{ kind: 'error', method: 'buildJwtForInstallation' }]);
  expect(JSON.stringify(phone.nativeLogger.records)).not.toContain('s3cret');
});
