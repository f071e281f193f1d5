/** Stands in for a callback that the caller didn't give. */
export const NO_OP = (..._ignored: unknown[]): void => {};
