/*
 * Shows a searchable list whose rows are checkboxes and reports each press to the caller. Every
 * row keeps its own mark, which starts from the caller's values, while the button that closes the
 * list follows those values directly.
 */
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, type TouchableOpacityProps, View } from 'react-native';
import Button from '@/sylvo/components/button/Button.component';
import { wrapping } from '@/sylvo/components/form/wrapping';
import SelectMark from '@/sylvo/components/select-mark/SelectMark.component';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Text from '@/sylvo/components/text/Text.component';
import { useColors } from '@/sylvo/components/theme/theme';
import { SearchableList, type SearchableListProps } from './SearchableList';

type MultiSelectListProps<Value> = SearchableListProps<Value> & {
  /** Tells which rows begin as chosen. From then on each row follows its presses. */
  values?: readonly Value[];
  /** Called whenever an item is chosen, and also when it is no longer. */
  onSelect: (value: Value, label: string) => void;
  onDismiss?: TouchableOpacityProps['onPress'];
};

/** A full-screen list to choose several items from. The choice is kept by the caller, who also closes it. */
export default function MultiSelectList<Value>({
  values = [],
  onSelect,
  onDismiss,
  ...others
}: MultiSelectListProps<Value>) {
  // Read from the caller's values, not from the rows, so the button changes from "Cancel" to
  // "Done" once the caller passes the choice back. Either way it calls the same onDismiss and
  // undoes nothing.
  const hasChoice = values.length > 0;
  // The values are compared by includes, so objects count as chosen only if they are the same
  // instances.
  return (
    <SearchableList
      {...others}
      dismissButton={
        <Button
          buttonStyle="minimal"
          buttonType={hasChoice ? 'primary' : 'cancel'}
          text={hasChoice ? 'Done' : 'Cancel'}
          onPress={onDismiss}
        />
      }
      renderItem={item => (
        <MultiSelectListItem
          label={item.label}
          isSelectedAtFirst={values.includes(item.value)}
          onPress={() => onSelect(item.value, item.label)}
        />
      )}
    />
  );
}

type MultiSelectListItemProps = { label: string; isSelectedAtFirst: boolean; onPress: () => void };

function MultiSelectListItem({ label, isSelectedAtFirst, onPress }: MultiSelectListItemProps) {
  const { divider } = useColors();
  // The argument counts at the first render alone. Later changes of values don't move the mark of
  // a mounted row, but a row that is mounted anew starts from them.
  const [isSelected, setIsSelected] = useState(isSelectedAtFirst);

  // The press isn't told apart by direction. With "a" among the values, pressing its row calls
  // onSelect with "a" just as choosing it did, so the caller has to remove what it already holds.
  function toggle() {
    setIsSelected(current => !current);
    onPress();
  }

  return (
    <TouchableOpacity accessibilityRole="checkbox" aria-checked={isSelected} onPress={toggle}>
      <View style={[styles.row, { borderColor: divider }]}>
        <SelectMark
          size="small"
          selectedState={isSelected ? 'selected' : 'unselected'}
          space={['quarterRight']}
        />
        <Text style={styles.label}>{label}</Text>
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    padding: SylvoSpace.threeQuarter,
    borderBottomWidth: 1,
  },
  label: wrapping,
});
