/*
 * Draws one column of the histogram: from the top a tick if selected, the count, the bar, a
 * baseline and the label. The whole column is the checkbox, so even a very low bar can be pressed
 * along its full height. Bar sizes come in ready-made, while the column's own width follows the
 * shared value of the row.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { IconConfirm } from '@/sylvo/components/icons/action/IconConfirm';
import { ACTIVE_OPACITY } from '@/sylvo/components/motion/activeOpacity';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Text from '@/sylvo/components/text/Text.component';
import { SylvoStyleSheet, useSylvoStyles } from '@/sylvo/components/theme/SylvoStyleSheet';

type HistogramItemProps = {
  label: string;
  value: number;
  barHeight?: number;
  barWidth: number;
  /** All items share one width, and move with it. */
  width: SharedValue<number>;
  isSelected: boolean;
  /** The label's place stays. */
  hideLabel?: boolean;
  onPress: () => void;
  testID: string;
};

export default function HistogramItem({
  label,
  value,
  barHeight,
  barWidth,
  width,
  isSelected,
  hideLabel = false,
  onPress,
  testID,
}: HistogramItemProps) {
  const colors = useSylvoStyles(barColors);
  const textColor = isSelected ? 'action' : 'default';
  // Runs on the UI thread when the shared width changes, so the motion doesn't render the item
  // again.
  const item = useAnimatedStyle(() => ({ width: width.get() }));

  // Screen readers get label and count together, such as "b: 5", also when the label is hidden or
  // a count of 0 is not drawn.
  return (
    <Animated.View style={[styles.item, item]}>
      <TouchableOpacity
        accessibilityRole="checkbox"
        accessibilityLabel={`${label}: ${value}`}
        aria-checked={isSelected}
        testID={testID}
        activeOpacity={ACTIVE_OPACITY}
        onPress={onPress}
        style={styles.content}
      >
        {isSelected && <IconConfirm size="small" color="action" />}
        {value > 0 && (
          <Text
            level="micro"
            color={textColor}
            allowFontScaling={false}
            space={['quarterBottom']}
            style={styles.value}
          >
            {value}
          </Text>
        )}
        <View
          style={[
            styles.bar,
            isSelected ? colors.selectedBar : colors.bar,
            { width: barWidth, height: barHeight },
          ]}
        />
        <View style={[styles.baseline, colors.baseline]} />
        <Text level="micro" color={textColor} allowFontScaling={false} numberOfLines={1} style={styles.label}>
          {!hideLabel && label}
        </Text>
      </TouchableOpacity>
    </Animated.View>
  );
}

const barColors = SylvoStyleSheet.create(colors => ({
  bar: { backgroundColor: colors.contentDefault },
  selectedBar: { backgroundColor: colors.utilityAction },
  baseline: { backgroundColor: colors.bgLevel2Accent },
}));

/**
 * The animated width is only the base from which an item grows. Three items with a base of 32 in a
 * row 300 wide have 204 to spare, so each ends at 100. Contents are stacked from the bottom and
 * the label has a fixed height, so the bars stand on one level even where a label is hidden. Each
 * baseline spans its item, and together they form one line.
 */
const styles = StyleSheet.create({
  item: { flexGrow: 1, minWidth: 0 },
  content: { flex: 1, alignItems: 'center', justifyContent: 'flex-end' },
  value: { fontWeight: 'bold' },
  bar: { borderTopLeftRadius: 1, borderTopRightRadius: 1 },
  baseline: { width: '100%', height: 1 },
  label: { height: SylvoSpace.oneAndHalf },
});
