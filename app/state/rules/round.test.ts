/*
 * Checks rounding to a number of digits and the turning of fractions into whole percents.
 */
import { round } from './round';
import { toWholePercent } from './toWholePercent';

test.each([
  [2.45, 1, 2.5],
  [3.04, 1, 3],
  [58.6, 0, 59],
  [-2.5, 0, -2],
])('%d to %d digits is %d', (value, digits, rounded) => {
  expect(round(value, digits)).toBe(rounded);
});

// As floating point, 0.29 * 100 falls just below 29, yet 29 is expected, while 0.999 must stay
// below 100.
test.each([
  [0.29, 29],
  [0.57, 57],
  [0.999, 99],
  [1, 100],
])('%d is %d whole percent', (fraction, percent) => {
  expect(toWholePercent(fraction)).toBe(percent);
});
