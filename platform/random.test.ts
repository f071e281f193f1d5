/*
 * Checks that loading `./random` gives libraries a `crypto` where there is none.
 */
import { randomBytes } from '@noble/hashes/utils.js';

const mockNumbers = jest.fn((bytes: Uint8Array) => bytes.fill(7));

jest.mock('expo-crypto', () => ({ getRandomValues: mockNumbers, randomUUID: jest.fn() }));

test('libraries find the random numbers of the phone', () => {
  const crypto = Object.getOwnPropertyDescriptor(globalThis, 'crypto');
  // Were one still there, `./random` would leave it alone.
  Reflect.deleteProperty(globalThis, 'crypto');
  try {
    expect(() => randomBytes(2)).toThrow('crypto.getRandomValues must be defined');
    // Loaded only now, as an import at the top would run too early.
    require('./random');
    expect([...randomBytes(2)]).toEqual([7, 7]);
  } finally {
    if (crypto) Object.defineProperty(globalThis, 'crypto', crypto);
  }
});
