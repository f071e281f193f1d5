/*
 * Drives the hook with fake timers through a changed callback, a pause, a new delay and an
 * unmount, and reads which callback ran from the names pushed.
 */
import { renderHook } from '@testing-library/react-native';
import { useInterval } from './useInterval';

afterEach(() => jest.useRealTimers());

test('an interval keeps its beat while the callback changes, and stops for a pause and at the end', () => {
  jest.useFakeTimers();
  const calls: string[] = [];
  const { rerender, unmount } = renderHook(
    ({ name, delayMs }: { name: string; delayMs: number | null }) =>
      useInterval(() => calls.push(name), delayMs),
    { initialProps: { name: 'first', delayMs: 1000 } },
  );

  jest.advanceTimersByTime(1900);
  // At 1900 ms one beat has passed. If this rerender restarted the timer, the second beat would
  // come at 2900 ms, not 2000.
  rerender({ name: 'second', delayMs: 1000 });
  jest.advanceTimersByTime(100);
  expect(calls).toEqual(['first', 'second']);

  rerender({ name: 'paused', delayMs: null });
  jest.advanceTimersByTime(5000);
  rerender({ name: 'third', delayMs: 500 });
  jest.advanceTimersByTime(500);
  unmount();
  jest.advanceTimersByTime(5000);
  expect(calls).toEqual(['first', 'second', 'third']);
});
