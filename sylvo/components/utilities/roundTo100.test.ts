/*
 * Checks the rounding row by row against whole results. In the fifth row 10, 0 and 80 leave 10
 * points missing, dealt out one by one as 4, 3 and 3.
 */
import { roundTo100 } from './roundTo100';

test.each([
  ['the largest remainder is rounded up', [33.3, 33.3, 33.4], [33, 33, 34]],
  ['of equal remainders the first', [12.5, 12.5, 75], [13, 12, 75]],
  ['a small share stays visible, whatever the sum', [0.2, 0.3, 99.5], [1, 1, 99]],
  ['a share that misses little is not everything', [0.4, 99.6], [1, 99]],
  ['what is missing is dealt out in turns', [10, 0, 80], [14, 3, 83]],
  ['a sum above 100 stays', [60, 60], [60, 60]],
  ['a share that is no number ends the rounding', [Number.NaN, 10.5], [Number.NaN, 10]],
  ['nothing', [], []],
])('%s', (_rule, percentages, whole) => {
  expect(roundTo100(percentages)).toEqual(whole);
});
