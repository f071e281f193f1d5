import { act } from '@testing-library/react-native';
import { network } from './network';

export const SECOND = 1000;
export const MINUTE = 60 * SECOND;
export const HOUR = 60 * MINUTE;

const STEP_MS = 500;

/** Lets so much time pass. The servers work in real time, so the clock waits for them. */
export async function after(ms: number) {
  for (let left = ms; left > 0; left -= STEP_MS) {
    await act(async () => {
      await jest.advanceTimersByTimeAsync(Math.min(STEP_MS, left));
      await network.settle();
    });
  }
}

/** The app meanwhile does nothing, like one that the phone has halted. */
export function skip(ms: number) {
  jest.setSystemTime(Date.now() + ms);
}

let noonMs = 0;

/** When the story began. */
export const noon = () => noonMs;

/** To the next one: cameras report by the clock, and a story played again has to begin like the first time. */
export function goToNoon() {
  noonMs = Math.ceil(Date.now() / (24 * HOUR)) * 24 * HOUR + 12 * HOUR;
  jest.setSystemTime(noonMs);
}

/** Forgets what anybody waits for, without setting the clock back. */
export function clearTimers() {
  const now = Date.now();
  jest.clearAllTimers();
  jest.setSystemTime(now);
}

// Never set back: what the app has begun would wait for ever.
beforeAll(() => void jest.useFakeTimers());
