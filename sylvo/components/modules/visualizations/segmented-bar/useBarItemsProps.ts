/*
 * Works out for each item what a segment needs to draw itself.
 */
import type { DataItem } from '@/sylvo/components/modules/visualizations/data-list/dataItems';
import { roundTo100 } from '@/sylvo/components/utilities/roundTo100';

export type BarItemProps = {
  label: string;
  /** A whole number. */
  percentage: number;
  /** 1 for the item with the largest count, 2 for the next. */
  level: number;
  isFirst: boolean;
  isLast: boolean;
  isSelected: boolean;
};

export function useBarItemsProps(
  items: readonly DataItem[],
  selectedLabels: readonly string[],
): BarItemProps[] {
  const total = items.reduce((sum, item) => sum + item.count, 0);
  // Dividing by a total of 0 would give NaN, so the list stays empty and every percentage falls
  // back to 0 below.
  const percentages = total > 0 ? roundTo100(items.map(item => (100 * item.count) / total)) : [];
  // Sorts a copy, as sort would reorder the caller's items. The sort is stable: equal counts keep
  // their order.
  const bySize = [...items].sort((a, b) => b.count - a.count).map(item => item.label);

  return items.map(({ label }, index) => ({
    label,
    percentage: percentages[index] ?? 0,
    level: 1 + bySize.indexOf(label),
    isFirst: index === 0,
    isLast: index === items.length - 1,
    isSelected: selectedLabels.includes(label),
  }));
}
