import type { Foreground, ForegroundState } from './foreground.types';

const listeners = new Set<(state: ForegroundState) => void>();
let state = ofTab();

export const foregroundScript = {
  /** Follows the tab's visibility; setting it is as good as leaving the app or coming back. */
  get state() {
    return state;
  },
  set state(value: ForegroundState) {
    if (value === state) return;
    state = value;
    for (const listener of listeners) listener(state);
  },
};

export const foreground: Foreground = {
  get state() {
    return state;
  },
  subscribe(listener) {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  },
};

// Tests have no tab.
globalThis.document?.addEventListener('visibilitychange', followTab);
// A page that is loaded again is an app that was killed: nobody tells it before.
globalThis.document?.defaultView?.addEventListener('pagehide', () => {
  document.removeEventListener('visibilitychange', followTab);
});

function followTab() {
  foregroundScript.state = ofTab();
}

function ofTab(): ForegroundState {
  return globalThis.document?.visibilityState === 'hidden' ? 'background' : 'active';
}
