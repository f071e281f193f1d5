/*
 * Takes random bytes and UUIDs from the browser's own `crypto`.
 */
import type { Random } from './random.types';

export const random: Random = {
  randomBytes: count => crypto.getRandomValues(new Uint8Array(count)),
  randomUuid: () => crypto.randomUUID(),
};
