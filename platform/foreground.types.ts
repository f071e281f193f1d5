export type ForegroundState = 'active' | 'inactive' | 'background' | 'unknown' | 'extension';

export type Foreground = {
  readonly state: ForegroundState;
  /** Gives the function that ends it. */
  subscribe(listener: (state: ForegroundState) => void): () => void;
};
