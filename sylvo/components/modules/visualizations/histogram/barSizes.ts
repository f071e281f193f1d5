import type { DataItem } from '@/sylvo/components/modules/visualizations/data-list/dataItems';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';

/** The largest count gives the highest bar, and a bar for nothing is still a line. */
export function barHeightsOf(items: readonly DataItem[], highest: number): number[] {
  const largest = Math.max(...items.map(item => item.count));
  return items.map(item => (largest > 0 ? Math.max((item.count / largest) * highest, 1) : 1));
}

export function useBarWidth(itemCount: number): number {
  if (itemCount < 5) return SylvoSpace.two;
  return itemCount <= 10 ? SylvoSpace.one : SylvoSpace.half;
}
