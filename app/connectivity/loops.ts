import type { Saga } from 'redux-saga';

/** The background loops. The store starts each once, in this order, and it waits for its own start action. */
export const backgroundLoops: readonly Saga<[]>[] = [];
