/*
 * Runs small hooks in a test renderer and checks what a component sees of them after one render or
 * several. The ids come from a counter that the whole module shares, so the first test compares
 * two instances and expects no particular number. The other hooks keep their state per instance,
 * which lets each test start afresh.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useEffectAfterMount } from './useEffectAfterMount';
import { useId } from './useId';
import { useOnKeyPressAction } from './useOnKeyPressAction';
import { useToggleArray } from './useToggleArray';

test('an id belongs to one instance, for life', () => {
  const first = renderHook(() => useId());
  const second = renderHook(() => useId());
  const id = first.result.current;
  first.rerender({});
  expect(first.result.current).toBe(id);
  expect(second.result.current).not.toBe(id);
});

test('toggling takes an item out, or appends it', () => {
  const { result } = renderHook(() => useToggleArray([1, 2]));
  // The function is read from `result.current` at the call, and `act` lets the new state render
  // before the list is checked.
  const toggle = (item: number) => act(() => result.current[1](item));
  toggle(1);
  expect(result.current[0]).toEqual([2]);
  toggle(1);
  expect(result.current[0]).toEqual([2, 1]);
});

test.each([
  ['Enter', false, true],
  [' ', false, true],
  [' ', true, false],
  ['a', false, false],
])('key %j with the space key off: %s', (key, isSpaceOff, isTaken) => {
  const action = jest.fn();
  const press = { key, preventDefault: jest.fn(), stopPropagation: jest.fn() };
  const { result } = renderHook(() => useOnKeyPressAction(action, isSpaceOff));
  expect(result.current(press)).toBe(false);
  expect(action).toHaveBeenCalledTimes(isTaken ? 1 : 0);
  expect(press.preventDefault).toHaveBeenCalledTimes(isTaken ? 1 : 0);
});

test('an effect after mounting waits for the first change', () => {
  const effect = jest.fn();
  const hook = renderHook(({ value }: { value: number }) => useEffectAfterMount(effect, [value]), {
    initialProps: { value: 1 },
  });
  // The array is new but its value is still 1, so React skips the effect.
  hook.rerender({ value: 1 });
  expect(effect).not.toHaveBeenCalled();
  hook.rerender({ value: 2 });
  expect(effect).toHaveBeenCalledTimes(1);
});
