import { getRandomValues, randomUUID } from 'expo-crypto';
import type { Random } from './random.types';

// Libraries draw on the standard `crypto`, which the script engine of phones lacks.
if (!globalThis.crypto) Object.assign(globalThis, { crypto: { getRandomValues, randomUUID } });

export const random: Random = {
  // The library's own `getRandomBytes` falls back to weak numbers in development builds.
  randomBytes: count => getRandomValues(new Uint8Array(count)),
  randomUuid: () => randomUUID(),
};
