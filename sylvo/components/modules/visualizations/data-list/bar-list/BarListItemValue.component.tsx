/*
 * Draws a percentage as a horizontal bar with the number beside it. The number changes at once
 * with the prop, while the bar's width follows through a shared value that an effect animates to
 * the new percentage.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { withSylvoTiming } from '@/sylvo/components/motion/withSylvoTiming';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Text from '@/sylvo/components/text/Text.component';
import { SylvoStyleSheet, useSylvoStyles } from '@/sylvo/components/theme/SylvoStyleSheet';

type BarListItemValueProps = {
  /** From 0 to 100, not rounded. */
  percentage: number;
  isSelected?: boolean;
  testID?: string;
};

export default function BarListItemValue({ percentage, isSelected = false, testID }: BarListItemValueProps) {
  const colors = useSylvoStyles(barColors);
  const formattedPercentage = useFormattedPercentage(percentage);
  // Starts at the first percentage, so the bar appears at its full length and moves only on later
  // changes.
  const filled = useSharedValue(percentage);

  useEffect(() => {
    filled.set(withSylvoTiming(percentage));
  }, [filled, percentage]);

  // The track is 100 wide, so one percent is one unit of width. At 0.4 the bar is empty, though
  // the text says <1.
  const fill = useAnimatedStyle(() => ({ width: `${Math.round(filled.get())}%` }));

  return (
    <View testID={testID} style={styles.value}>
      <View style={[styles.track, colors.track]}>
        <Animated.View style={[styles.fill, isSelected ? colors.selectedFill : colors.fill, fill]} />
      </View>
      <Text
        alignment="right"
        color={isSelected ? 'action' : 'default'}
        allowFontScaling={false}
        style={styles.percentage}
      >
        {formattedPercentage}%
      </Text>
    </View>
  );
}

/** Only nothing is 0, and only everything is 100. */
function useFormattedPercentage(percentage: number): string {
  // Rounding alone would turn 0.4 into 0 and 99.6 into 100. An exact 0 or 100 passes both checks
  // and is printed as it is.
  if (percentage > 0 && percentage < 1) return '<1';
  if (percentage > 99 && percentage < 100) return '99';
  return String(Math.round(percentage));
}

const barColors = SylvoStyleSheet.create(colors => ({
  track: { backgroundColor: colors.bgLevel2Accent },
  fill: { backgroundColor: colors.contentDefault },
  selectedFill: { backgroundColor: colors.utilityAction },
}));

/**
 * The outer width is the track plus the text's fixed width, so bars line up from row to row
 * however long the number is.
 */
const styles = StyleSheet.create({
  value: { flexDirection: 'row', alignItems: 'center', width: 100 + SylvoSpace.three },
  track: { width: 100, height: SylvoSpace.threeQuarter, borderRadius: 8, overflow: 'hidden' },
  fill: { height: '100%' },
  percentage: { width: SylvoSpace.three, fontWeight: 'bold' },
});
