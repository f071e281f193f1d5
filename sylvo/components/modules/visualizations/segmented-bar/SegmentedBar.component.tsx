/*
 * Draws a row of pressable segments. useBarItemsProps works out share, rank and position for the
 * items, and each result is spread into a segment. The selection belongs to the caller: a press
 * only reports the label, and the segments change when selectedLabels does.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { DataItem } from '@/sylvo/components/modules/visualizations/data-list/dataItems';
import { withSpace } from '@/sylvo/components/spacing/withSpace';
import { NO_OP } from '@/sylvo/components/utilities/noOp';
import SegmentedBarItem from './SegmentedBarItem.component';
import { useBarItemsProps } from './useBarItemsProps';

type SegmentedBarProps = {
  items: readonly DataItem[];
  selectedLabels?: readonly string[];
  onToggleItem?: (label: string) => void;
  style?: StyleProp<ViewStyle>;
};

/** How a whole divides: one segment for each item, as wide as its share. */
function SegmentedBar({ items, selectedLabels = [], onToggleItem = NO_OP, style }: SegmentedBarProps) {
  // Labels serve as keys and as what a press reports, so they have to be unique.
  return (
    <View style={[styles.bar, style]}>
      {useBarItemsProps(items, selectedLabels).map(item => (
        <SegmentedBarItem key={item.label} {...item} onPress={() => onToggleItem(item.label)} />
      ))}
    </View>
  );
}

export default withSpace(SegmentedBar);

const styles = StyleSheet.create({ bar: { flexDirection: 'row' } });
