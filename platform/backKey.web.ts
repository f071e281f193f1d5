import type { BackKey } from './backKey.types';

const handlers = new Set<() => boolean>();

export const backKeyScript = {
  /** Answers whether the app has dealt with it; otherwise the navigator would go back by itself. */
  press: () => [...handlers].reverse().some(handler => handler()),
};

export const backKey: BackKey = {
  subscribe(handler) {
    handlers.add(handler);
    return () => {
      handlers.delete(handler);
    };
  },
};
