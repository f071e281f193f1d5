/** Cryptographically strong. */
export type Random = {
  randomBytes(count: number): Uint8Array;
  /** A version 4 UUID in lower case. */
  randomUuid(): string;
};
