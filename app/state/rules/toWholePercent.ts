import { round } from './round';

/** A fraction as a percentage without decimals, rounded down. */
export function toWholePercent(fraction: number): number {
  // 0.29 * 100 is 28.999999999999996, which would be cut to 28.
  return Math.floor(round(fraction * 100, 6));
}
