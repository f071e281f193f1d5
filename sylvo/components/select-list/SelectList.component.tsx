/*
 * Draws a searchable list of rows in which the chosen one is marked. Items, the search callback
 * and further list props go through to SearchableList, while this code supplies the Cancel button
 * and the look of a row. A press hands the row's value and label to the caller, and the mark moves
 * once the caller passes a new value back.
 */
import { StyleSheet, TouchableOpacity, type TouchableOpacityProps, View } from 'react-native';
import Button from '@/sylvo/components/button/Button.component';
import { chosenRow } from '@/sylvo/components/select/chosenRow';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Text from '@/sylvo/components/text/Text.component';
import { SylvoStyleSheet, useSylvoStyles } from '@/sylvo/components/theme/SylvoStyleSheet';
import { SearchableList, type SearchableListProps } from './SearchableList';

type SelectListProps<Value> = SearchableListProps<Value> & {
  /**
   * Compared with the items' values by ===, so an object has to be the very same reference as in
   * the list, not an equal copy.
   */
  value?: Value;
  onSelect: (value: Value, label: string) => void;
  onDismiss?: TouchableOpacityProps['onPress'];
};

/** A full-screen list to choose from. It neither keeps the choice nor closes by itself. */
export default function SelectList<Value>({ value, onSelect, onDismiss, ...others }: SelectListProps<Value>) {
  const themed = useSylvoStyles(themedStyles);
  return (
    <SearchableList
      {...others}
      dismissButton={<Button buttonStyle="minimal" buttonType="cancel" text="Cancel" onPress={onDismiss} />}
      renderItem={item => (
        <TouchableOpacity
          accessibilityRole="radio"
          aria-checked={item.value === value}
          onPress={() => onSelect(item.value, item.label)}
        >
          <View style={[styles.row, themed.row, item.value === value && themed.chosenRow]}>
            <Text>{item.label}</Text>
          </View>
        </TouchableOpacity>
      )}
    />
  );
}

const themedStyles = SylvoStyleSheet.create(colors => ({
  row: { borderColor: colors.divider },
  chosenRow: chosenRow(colors),
}));

const styles = StyleSheet.create({
  row: { padding: SylvoSpace.threeQuarter, borderBottomWidth: 1 },
});
