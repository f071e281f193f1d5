import { cbc } from '@noble/ciphers/aes.js';
import { md5 } from '@noble/hashes/legacy.js';
import { concatBytes, utf8ToBytes } from '@noble/hashes/utils.js';
import { random } from '@/platform/random';
import { settings } from '@/settings';
import { toBase64 } from './base64';

/**
 * Encrypts a Wi-Fi password for the camera of one installation. The camera reads what
 * `openssl enc -aes-256-cbc -md md5 -a` writes.
 */
export function encryptAESForInstallation(installationId: string, text: string): string {
  const passphrase = toBase64(`${settings.cameraWifiPasswordKey}${installationId}`);
  const salt = random.randomBytes(8);
  const { key, iv } = deriveKey(utf8ToBytes(passphrase), salt);
  const encrypted = cbc(key, iv).encrypt(utf8ToBytes(text));
  return toBase64(concatBytes(utf8ToBytes('Salted__'), salt, encrypted));
}

/** OpenSSL's own derivation: each MD5 block hashes the one before it, the passphrase and the salt. */
function deriveKey(passphrase: Uint8Array, salt: Uint8Array) {
  const first = md5(concatBytes(passphrase, salt));
  const second = md5(concatBytes(first, passphrase, salt));
  const third = md5(concatBytes(second, passphrase, salt));
  return { key: concatBytes(first, second), iv: third };
}
