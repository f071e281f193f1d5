/*
 * Plays timed lists of begin and end calls against SetupContext and compares the totals. In the
 * case with two visits, step a runs from 0 to 3 and from 5 to 9, which makes a dur of 7 and a
 * count of 2.
 */
import { SetupContext } from './SetupContext';

beforeEach(() => {
  jest.useFakeTimers({ now: 0 });
  // The steps live in the module, so without this they would carry over from one case to the next.
  SetupContext.reset();
});

type Call = [at: number, call: 'begin' | 'end', key: string];

test.each<[string, Call[], [key: string, dur: number, count: number][]]>([
  ['nothing happened', [], []],
  [
    'a step begins once until it ends',
    [
      [0, 'begin', 'a'],
      [2, 'begin', 'a'],
      [5, 'end', 'a'],
    ],
    [['a', 5, 1]],
  ],
  [
    'visits of one step add up, in the order of the first ones',
    [
      [0, 'begin', 'a'],
      [1, 'begin', 'b'],
      [2, 'end', 'b'],
      [3, 'end', 'a'],
      [5, 'begin', 'a'],
      [9, 'end', 'a'],
    ],
    [
      ['a', 7, 2],
      ['b', 1, 1],
    ],
  ],
  [
    'the last end counts',
    [
      [0, 'begin', 'a'],
      [2, 'end', 'a'],
      [6, 'end', 'a'],
    ],
    [['a', 6, 1]],
  ],
  [
    'what is open, took no time or never began is left out',
    [
      [0, 'begin', 'open'],
      [1, 'begin', 'short'],
      [1, 'end', 'short'],
      [2, 'end', 'unknown'],
    ],
    [],
  ],
])('%s', (_behaviour, calls, totals) => {
  for (const [at, call, key] of calls) {
    // Sets the clock to an absolute time, so each number in a list counts from 0 and not from the
    // call before.
    jest.setSystemTime(at);
    SetupContext[call](key);
  }
  expect(SetupContext.cumulate()).toEqual(totals.map(([key, dur, count]) => ({ key, dur, count })));
});
