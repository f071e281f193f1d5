/*
 * Turns the shared list into one with plain counts, by passing it a function that draws an item's
 * value. The other props go through unchanged, and the count of a selected item takes the action
 * colour.
 */
import type { ComponentProps } from 'react';
import Text from '@/sylvo/components/text/Text.component';
import DataList from './DataList.component';

/**
 * Callers can't pass renderItemValue, as the list fills it in itself.
 */
type NumberListProps = Omit<ComponentProps<typeof DataList>, 'renderItemValue'>;

/** A list that shows how many there are of each item. */
export default function NumberList(props: NumberListProps) {
  return (
    <DataList
      {...props}
      renderItemValue={({ count }, isSelected) => (
        <NumberListItemValue count={count} isSelected={isSelected} />
      )}
    />
  );
}

type NumberListItemValueProps = { count: number; isSelected?: boolean; testID?: string };

function NumberListItemValue({ count, isSelected = false, testID }: NumberListItemValueProps) {
  return (
    <Text alignment="right" color={isSelected ? 'action' : 'default'} testID={testID}>
      {count}
    </Text>
  );
}
