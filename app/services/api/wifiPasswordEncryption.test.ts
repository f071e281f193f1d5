/*
 * Compares the encryption with a text made by the `openssl` command, then checks that a fresh salt
 * changes the result.
 */
import { random } from '@/platform/random';
import { settings } from '@/settings';
import { encryptAESForInstallation } from './wifiPasswordEncryption';

beforeEach(() => {
  jest.replaceProperty(settings, 'cameraWifiPasswordKey', 'wifi-shared-key');
});

afterEach(() => jest.restoreAllMocks());

test('a password is encrypted as OpenSSL does it', () => {
  // printf 'grüner Rasen 7' | openssl enc -aes-256-cbc -md md5 -a \
  //   -pass pass:$(printf 'wifi-shared-keyinstallation-1' | base64)
  const byOpenSsl = 'U2FsdGVkX1+euzwP6mvOIiYN/caKVVuNPj9PE3LppSU=';
  // The output starts with the 8 bytes of `Salted__`, so bytes 8 to 15 are the salt; reusing it
  // makes the result repeatable.
  const salt = Buffer.from(byOpenSsl, 'base64').subarray(8, 16);
  jest.spyOn(random, 'randomBytes').mockReturnValue(new Uint8Array(salt));
  expect(encryptAESForInstallation('installation-1', 'grüner Rasen 7')).toBe(byOpenSsl);
});

// Runs with real random bytes, since `afterEach` has undone the fixed salt.
test('the same password never looks the same', () => {
  const encrypt = () => encryptAESForInstallation('installation-1', 'grüner Rasen 7');
  expect(encrypt()).not.toBe(encrypt());
});
