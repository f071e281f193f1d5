import type { rootReducer } from './rootReducer';

/** Everything the app remembers, one entry per slice. */
export type RootState = ReturnType<typeof rootReducer>;
