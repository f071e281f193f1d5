/**
 * Whole percentages that add up to 100, by the largest remainder. A small share never becomes 0 and one
 * that isn't everything never 100, even if the sum then passes 100.
 */
export function roundTo100(percentages: readonly number[]): number[] {
  if (percentages.length === 0) return [];
  const whole = percentages.map(wholePartOf);
  const remainders = percentages.map((percentage, index) => percentage - (whole[index] ?? 0));
  let missing = 100 - whole.reduce((sum, part) => sum + part, 0);
  while (missing > 0) {
    const largest = remainders.indexOf(Math.max(...remainders));
    whole[largest] = (whole[largest] ?? 0) + 1;
    remainders[largest] = (remainders[largest] ?? 0) - 1;
    missing -= 1;
  }
  return whole;
}

function wholePartOf(percentage: number): number {
  if (percentage > 0 && percentage < 1) return 1;
  if (percentage > 99 && percentage < 100) return 99;
  return Math.floor(percentage);
}
