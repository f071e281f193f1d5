/*
 * Offers the choices as rows of one fixed height, computed from the font scale. That height serves
 * both the rows and the list's layout, which lets the list open near the chosen row. A press
 * reports the row's value, and the mark follows the value prop.
 */
import { use } from 'react';
import { FlatList, StyleSheet, TouchableOpacity, useWindowDimensions, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Text from '@/sylvo/components/text/Text.component';
import { SylvoStyleSheet, useSylvoStyles } from '@/sylvo/components/theme/SylvoStyleSheet';
import { chosenRow } from './chosenRow';
import type { PickerChoicesProps } from './PickerChoices.types';

const LINE_HEIGHT = 26;

/** A scrolling list. iOS has its wheel instead. */
export function PickerChoices<Value extends string | number>({
  items,
  value,
  onValueChange,
}: PickerChoicesProps<Value>) {
  const themed = useSylvoStyles(themedStyles);
  const { fontScale } = useWindowDimensions();
  // The panel reaches behind the system's bar at the bottom, its last row must not.
  const bottomInset = use(SafeAreaInsetsContext)?.bottom ?? 0;
  // Grows with the user's font size, while the padding doesn't: at a scale of 1.15 the line takes
  // 29.9, rounded up to 30, plus the space above and below.
  const rowHeight = Math.ceil(LINE_HEIGHT * fontScale) + 2 * SylvoSpace.threeQuarter;
  // Is -1 when nothing matches. The list then starts at row 0, as it does for a choice in row 0; a
  // choice in row 5 makes it start at row 4.
  const chosenIndex = items.findIndex(item => item.value === value);

  // The list can start at a row it hasn't measured only because getItemLayout gives the offset, 3
  // * rowHeight for row 3. A row drawn at another height would put the start in the wrong place,
  // hence the set height and the single line of text.
  return (
    <FlatList
      accessibilityRole="radiogroup"
      data={items}
      keyExtractor={(item, index) => `${item.key}${index}`}
      getItemLayout={(_, index) => ({ length: rowHeight, offset: rowHeight * index, index })}
      // The row before the choice shows that there is more above.
      initialScrollIndex={Math.max(0, chosenIndex - 1)}
      contentContainerStyle={{ paddingBottom: bottomInset }}
      renderItem={({ item }) => (
        <TouchableOpacity
          accessibilityRole="radio"
          aria-checked={item.value === value}
          onPress={() => onValueChange(item.value)}
        >
          <View style={[styles.row, { height: rowHeight }, item.value === value && themed.chosenRow]}>
            <Text level="large" numberOfLines={1}>
              {item.label}
            </Text>
          </View>
        </TouchableOpacity>
      )}
    />
  );
}

const themedStyles = SylvoStyleSheet.create(colors => ({ chosenRow: chosenRow(colors) }));

const styles = StyleSheet.create({
  row: { justifyContent: 'center', paddingHorizontal: SylvoSpace.threeQuarter },
});
