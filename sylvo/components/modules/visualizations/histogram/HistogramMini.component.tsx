/*
 * Draws a small histogram without counts, labels or presses. Heights are in proportion to the
 * largest count, and selected bars differ only in colour.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';
import type { DataItem } from '@/sylvo/components/modules/visualizations/data-list/dataItems';
import { withSpace } from '@/sylvo/components/spacing/withSpace';
import { useColors } from '@/sylvo/components/theme/theme';
import { barHeightsOf } from './barSizes';

type HistogramMiniProps = ViewProps & { items: readonly DataItem[]; selectedLabels?: readonly string[] };

const HIGHEST_BAR = 24;

/** The bars alone, to look at. */
function HistogramMini({ items, selectedLabels = [], style, ...others }: HistogramMiniProps) {
  const { contentDefault, utilityAction } = useColors();
  // Counts of 0, 5 and 10 become heights of 1, 12 and 24.
  const heights = barHeightsOf(items, HIGHEST_BAR);
  return (
    <View {...others} style={[styles.row, style]}>
      {items.map(({ label }, index) => (
        <View
          key={label}
          style={[
            styles.bar,
            {
              height: heights[index],
              backgroundColor: selectedLabels.includes(label) ? utilityAction : contentDefault,
            },
          ]}
        />
      ))}
    </View>
  );
}

export default withSpace(HistogramMini);

/**
 * The row is as high as the highest bar. Bar width and gap are fixed, so the row's content grows
 * with the number of items: ten bars take 10 * 4 + 9 * 2 = 58.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 2, height: HIGHEST_BAR },
  bar: { width: 4, borderTopLeftRadius: 1, borderTopRightRadius: 1 },
});
