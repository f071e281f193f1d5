/**
 * Converts between text, bytes and Base64 for the token and Wi-Fi password code.
 */
export function utf8(text: string) {
  return new TextEncoder().encode(text);
}

export function toBase64(bytes: Uint8Array) {
  return btoa(String.fromCharCode(...bytes));
}

export function fromBase64(text: string) {
  return Uint8Array.from(atob(text), character => character.charCodeAt(0));
}
