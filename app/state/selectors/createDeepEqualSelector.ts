import { isDeepEqual } from '@/app/state/isDeepEqual';
import type { RootState } from '@/app/state/RootState';

/**
 * A selector that gives the very same result while its inputs, listed by the first function, are equal by
 * value. List no more than it needs: a whole installation changes with every status. It keeps an answer for
 * each id that it is asked for, so that every row of a list has its own, and must not read the clock.
 */
export function createDeepEqualSelector<
  Args extends unknown[],
  const Inputs extends readonly unknown[],
  Result,
>(
  getInputs: (state: RootState, ...args: Args) => Inputs,
  combine: (...inputs: Inputs) => Result,
): (state: RootState, ...args: Args) => Result {
  const answers = new Map<string, { inputs: Inputs; result: Result; stateNumber: number }>();
  // Answers that held on to the state they were read from would keep all old recordings in memory.
  let latestState: RootState | undefined;
  let stateNumber = 0;

  return (state, ...args) => {
    if (state !== latestState) {
      latestState = state;
      stateNumber++;
    }
    const key = JSON.stringify(args);
    const last = answers.get(key);
    if (last?.stateNumber === stateNumber) return last.result;
    const inputs = getInputs(state, ...args);
    const result = last && isDeepEqual(last.inputs, inputs) ? last.result : combine(...inputs);
    answers.set(key, { inputs, result, stateNumber });
    return result;
  };
}
