import type { Foreground, ForegroundState } from './foreground.types';
import { os } from './os.web';

type Run = (...values: unknown[]) => void;

const listeners = new Set<(state: ForegroundState) => void>();
let state = ofTab();
let changedAt = Date.now();
/** How often the app was halted. */
export let halts = 0;

/** What came for the app while it was halted, in this order: a timer that is up, an answer. */
const waiting = new Map<unknown, () => void>();

export const foregroundScript = {
  /** Follows the tab's visibility; setting it is as good as leaving the app or coming back. */
  get state() {
    return state;
  },
  set state(value: ForegroundState) {
    if (value === state) return;
    if (foregroundScript.isHalted()) halts += 1;
    state = value;
    changedAt = Date.now();
    for (const listener of listeners) listener(state);
    goOn();
  },

  /** So long after it was locked, an iPhone halts the app: no timer runs until it is back, and the open requests fail. */
  haltsAfterMs: 5000,
  isHalted: () =>
    os.name === 'ios' && state === 'background' && Date.now() - changedAt >= foregroundScript.haltsAfterMs,

  /** Nothing more comes for an app that has ended. */
  endWaiting: () => waiting.clear(),

  /** Lets the timers halt with the app. Fake timers take the place of those that were there, so it is done again. */
  takeTimers() {
    const { setTimeout, setInterval, clearTimeout, clearInterval } = globalThis;
    globalThis.setTimeout = Object.assign((run: Run, ms?: number, ...values: unknown[]) => {
      const timer = setTimeout(() => bringToApp(() => run(...values), timer), ms);
      return timer;
    }, setTimeout);
    globalThis.setInterval = Object.assign((run: Run, ms?: number, ...values: unknown[]) => {
      const timer = setInterval(() => bringToApp(() => run(...values), timer), ms);
      return timer;
    }, setInterval);
    globalThis.clearTimeout = Object.assign((timer: Parameters<typeof clearTimeout>[0]) => {
      waiting.delete(timer);
      clearTimeout(timer);
    }, clearTimeout);
    globalThis.clearInterval = Object.assign((timer: Parameters<typeof clearInterval>[0]) => {
      waiting.delete(timer);
      clearInterval(timer);
    }, clearInterval);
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

/** Runs what has come for the app, once that isn't halted. */
export function bringToApp(run: () => void, key: unknown = run) {
  if (foregroundScript.isHalted()) waiting.set(key, run);
  else run();
}

function goOn() {
  for (const [key, run] of waiting) {
    // The ones before may end this timer.
    queueMicrotask(() => {
      if (waiting.delete(key)) run();
    });
  }
}

function followTab() {
  foregroundScript.state = ofTab();
}

function ofTab(): ForegroundState {
  return globalThis.document?.visibilityState === 'hidden' ? 'background' : 'active';
}
