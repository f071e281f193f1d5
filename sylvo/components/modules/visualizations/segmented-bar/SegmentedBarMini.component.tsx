/*
 * Draws the pieces of the segmented bar without texts or presses.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';
import type { DataItem } from '@/sylvo/components/modules/visualizations/data-list/dataItems';
import { withSpace } from '@/sylvo/components/spacing/withSpace';
import SegmentedBarPiece from './SegmentedBarPiece.component';
import { useBarItemsProps } from './useBarItemsProps';

type SegmentedBarMiniProps = ViewProps & { items: readonly DataItem[]; selectedLabels?: readonly string[] };

/** The bar alone, to look at. */
function SegmentedBarMini({ items, selectedLabels = [], style, ...others }: SegmentedBarMiniProps) {
  // The percentages act as grow factors: 75 and 25 share a width of 200 as about 150 and 50. There
  // is no minimum width, and if all counts are 0 nothing grows and no bar is seen.
  return (
    <View {...others} style={[styles.bar, style]}>
      {useBarItemsProps(items, selectedLabels).map(item => (
        <View key={item.label} style={{ flexGrow: item.percentage }}>
          <SegmentedBarPiece {...item} />
        </View>
      ))}
    </View>
  );
}

export default withSpace(SegmentedBarMini);

const styles = StyleSheet.create({ bar: { flexDirection: 'row' } });
