import { utf8ToBytes } from '@noble/hashes/utils.js';

/** Standard Base64 with padding. A text is taken as UTF-8. */
export function toBase64(content: Uint8Array | string): string {
  const bytes = typeof content === 'string' ? utf8ToBytes(content) : content;
  return btoa(String.fromCharCode(...bytes));
}
