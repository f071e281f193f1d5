import { isDeepEqual } from '@/app/state/isDeepEqual';
import type { RootState } from '@/app/state/RootState';

/**
 * A selector that gives the very same result while its inputs, listed by the first function, are equal by
 * value. List no more than it needs: a whole installation changes with every status. It remembers one call,
 * shared by all its callers, and must not read the clock.
 */
export function createDeepEqualSelector<
  Args extends unknown[],
  const Inputs extends readonly unknown[],
  Result,
>(
  getInputs: (state: RootState, ...args: Args) => Inputs,
  combine: (...inputs: Inputs) => Result,
): (state: RootState, ...args: Args) => Result {
  let last: { call: [RootState, ...Args]; inputs: Inputs; result: Result } | undefined;

  return (...call) => {
    if (last && isSameCall(last.call, call)) return last.result;
    const inputs = getInputs(...call);
    const result = last && isDeepEqual(last.inputs, inputs) ? last.result : combine(...inputs);
    last = { call, inputs, result };
    return result;
  };
}

function isSameCall(a: unknown[], b: unknown[]): boolean {
  return a.length === b.length && a.every((value, index) => value === b[index]);
}
