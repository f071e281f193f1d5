/*
 * Gives the shared list a value renderer that turns an item's count into its percentage of the
 * total, drawn as a small bar.
 */
import type { ComponentProps } from 'react';
import DataList from '@/sylvo/components/modules/visualizations/data-list/DataList.component';
import { useItemsTotalCount } from '@/sylvo/components/modules/visualizations/data-list/dataItems';
import BarListItemValue from './BarListItemValue.component';

type BarListProps = Omit<ComponentProps<typeof DataList>, 'renderItemValue'>;

/** A list that shows each item's share of all items, groups included. */
export default function BarList(props: BarListProps) {
  // Counts of 3 and 1 make a total of 4, so 75 and 25 percent. With a total of 0 the percentage is
  // 0, not NaN.
  const total = useItemsTotalCount(props.items);
  return (
    <DataList
      {...props}
      renderItemValue={({ label, count }, isSelected) => (
        <BarListItemValue
          percentage={total > 0 ? (count / total) * 100 : 0}
          isSelected={isSelected}
          testID={`BarListItemValue_${label}`}
        />
      )}
    />
  );
}
