/*
 * Checks with fake timers that a waiting timeout takes over a new callback, can be replaced or
 * cancelled, and accepts a delay of zero.
 */
import { renderHook } from '@testing-library/react-native';
import { useTimeout } from './useTimeout';

test('the latest callback is called once, after a delay that can be changed and switched off', () => {
  jest.useFakeTimers();
  const [first, latest] = [jest.fn(), jest.fn()];
  const hook = renderHook<void, [() => void, number | null]>(props => useTimeout(...props), {
    initialProps: [first, 1000],
  });
  jest.advanceTimersByTime(900);
  hook.rerender([latest, 1000]);
  // 900 + 100 ms reach the first deadline, so the rerender in between must not have restarted the
  // count.
  jest.advanceTimersByTime(100);
  jest.advanceTimersByTime(5000);
  expect([first, latest].map(callback => callback.mock.calls.length)).toEqual([0, 1]);

  hook.rerender([latest, 500]);
  hook.rerender([latest, null]);
  jest.advanceTimersByTime(5000);
  expect(latest).toHaveBeenCalledTimes(1);

  hook.rerender([latest, 0]);
  jest.advanceTimersByTime(0);
  expect(latest).toHaveBeenCalledTimes(2);
});
