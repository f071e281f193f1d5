/*
 * Draws one checkbox row, with a mark, a text and an optional line below. The row has no state: a
 * press only hands its key to the caller, and the mark changes when `selected` comes back changed.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { defaultHitSlop } from '@/app/components/AppStyles';
import { ColorsLight } from '@/sylvo/components/colors/palettes';
import { wrapping } from '@/sylvo/components/form/wrapping';
import SelectMark from '@/sylvo/components/select-mark/SelectMark.component';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Text from '@/sylvo/components/text/Text.component';

type SelectItemProps = {
  /**
   * Given back by `onPress`, so one callback can serve a whole list.
   */
  itemKey: string;
  description: string;
  /**
   * Sets the mark and `aria-checked` together, so that screen readers are told what the mark
   * shows.
   */
  selected: boolean;
  showDivider: boolean;
  onPress: (itemKey: string) => void;
};

export function SelectItem({ itemKey, description, selected, showDivider, onPress }: SelectItemProps) {
  return (
    <View testID="multiselect-list-item" style={styles.item}>
      <TouchableOpacity
        accessibilityRole="checkbox"
        aria-checked={selected}
        hitSlop={beside}
        onPress={() => onPress(itemKey)}
        style={styles.row}
      >
        <SelectMark
          size="small"
          selectedState={selected ? 'selected' : 'unselected'}
          space={['quarterRight']}
        />
        <Text style={wrapping}>{description}</Text>
      </TouchableOpacity>
      {showDivider && <View style={styles.divider} />}
    </View>
  );
}

// Rows lie close together: above and below, a touch belongs to the neighbour.
const beside = { left: defaultHitSlop, right: defaultHitSlop };

/**
 * The minimum height is on the item and the row grows into it, so a short entry takes touches over
 * that height and not only on its text.
 */
const styles = StyleSheet.create({
  item: { alignSelf: 'stretch', minHeight: 56 },
  row: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: SylvoSpace.half,
    paddingVertical: SylvoSpace.quarter,
  },
  divider: { height: 1, marginHorizontal: 48, backgroundColor: ColorsLight.divider },
});
