/*
 * Draws one row of a list as a checkbox: the label at the left, with a tick after it when
 * selected, and whatever node the caller passes as value at the right. The row keeps no state. A
 * press only calls onPress, and the look changes once isSelected comes in different.
 */
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { IconConfirm } from '@/sylvo/components/icons/action/IconConfirm';
import { ACTIVE_OPACITY } from '@/sylvo/components/motion/activeOpacity';
import { SylvoSpace, SylvoTouchTargetSize } from '@/sylvo/components/spacing/spacing';
import Text from '@/sylvo/components/text/Text.component';

type DataListItemProps = {
  label: string;
  /** At the end of the row. */
  value?: ReactNode;
  isSelected: boolean;
  onPress: () => void;
  testID: string;
};

/**
 * A fixed height, not a minimum: a taller value does not stretch the row.
 */
export const DATA_LIST_ITEM_HEIGHT = SylvoTouchTargetSize.default;

export default function DataListItem({ label, value, isSelected, onPress, testID }: DataListItemProps) {
  return (
    <TouchableOpacity
      accessibilityRole="checkbox"
      aria-checked={isSelected}
      testID={testID}
      activeOpacity={ACTIVE_OPACITY}
      onPress={onPress}
      style={styles.row}
    >
      <View style={[styles.label, isSelected && styles.selectedLabel]}>
        <Text numberOfLines={1} color={isSelected ? 'action' : 'default'}>
          {label}
        </Text>
        {isSelected && <IconConfirm size="small" color="action" space={['quarterLeft']} />}
      </View>
      {value}
    </TouchableOpacity>
  );
}

/**
 * The label side may shrink, so a long label is cut to one line before it pushes the value out of
 * the row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: DATA_LIST_ITEM_HEIGHT,
    paddingVertical: SylvoSpace.half,
  },
  label: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, marginRight: SylvoSpace.quarter },
  // Room for the tick, which a long label would push out.
  selectedLabel: { paddingRight: SylvoSpace.one },
});
