import { cbc } from '@noble/ciphers/aes.js';
import { md5 } from '@noble/hashes/legacy.js';
import { concatBytes } from '@noble/hashes/utils.js';
import { settings } from '@/settings';
import { fromBase64, toBase64, utf8 } from './bytes';

const KEY_LENGTH = 32;
const IV_LENGTH = 16;

/**
 * Reads a Wi-Fi password that was encrypted for one installation, in the salted format of OpenSSL:
 * "Salted__", 8 bytes of salt, cipher text. Gives null for anything else.
 */
export function decryptWifiPassword(encrypted: string, installationId: string) {
  const passphrase = utf8(toBase64(utf8(settings.cameraWifiPasswordKey + installationId)));
  try {
    const bytes = fromBase64(encrypted);
    if (new TextDecoder().decode(bytes.subarray(0, 8)) !== 'Salted__') return null;
    const derived = derive(passphrase, bytes.subarray(8, 16));
    const cipher = cbc(derived.subarray(0, KEY_LENGTH), derived.subarray(KEY_LENGTH));
    return new TextDecoder('utf-8', { fatal: true }).decode(cipher.decrypt(bytes.subarray(16)));
  } catch {
    return null;
  }
}

function derive(passphrase: Uint8Array, salt: Uint8Array) {
  let block = new Uint8Array();
  let derived = new Uint8Array();
  while (derived.length < KEY_LENGTH + IV_LENGTH) {
    block = md5(concatBytes(block, passphrase, salt));
    derived = concatBytes(derived, block);
  }
  return derived;
}
