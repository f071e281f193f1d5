/*
 * Draws one pressable segment: the percentage with its tick on top, the coloured piece in the
 * middle, the label below. Its place in the bar decides how the texts are aligned, and the piece
 * gets the same item props.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { IconConfirm } from '@/sylvo/components/icons/action/IconConfirm';
import { ACTIVE_OPACITY } from '@/sylvo/components/motion/activeOpacity';
import { SylvoTouchTargetSize } from '@/sylvo/components/spacing/spacing';
import Text from '@/sylvo/components/text/Text.component';
import SegmentedBarPiece from './SegmentedBarPiece.component';
import type { BarItemProps } from './useBarItemsProps';

type SegmentedBarItemProps = BarItemProps & { onPress: () => void };

export default function SegmentedBarItem({ onPress, ...item }: SegmentedBarItemProps) {
  const { label, percentage, isSelected } = item;
  const alignment = alignmentOf(item);
  // Set before the number in the last segment and after it elsewhere, so at either end of the bar
  // the number keeps the outer place.
  const tick = isSelected && <IconConfirm size="small" color="action" />;

  return (
    <TouchableOpacity
      accessibilityRole="checkbox"
      aria-checked={isSelected}
      testID={`SegmentedBarItem_${label}`}
      activeOpacity={ACTIVE_OPACITY}
      onPress={onPress}
      style={[styles.segment, { width: `${percentage}%` }]}
    >
      <View style={[styles.percentageLine, lineAlignments[alignment]]}>
        {alignment === 'right' && tick}
        <Text
          level="small"
          color={isSelected ? 'action' : 'contrast'}
          alignment={alignment}
          allowFontScaling={false}
          style={styles.percentage}
        >
          {percentage}%
        </Text>
        {alignment !== 'right' && tick}
      </View>
      <SegmentedBarPiece {...item} />
      <Text level="micro" color={isSelected ? 'action' : 'default'} alignment={alignment}>
        {label}
      </Text>
    </TouchableOpacity>
  );
}

/** The outer segments keep their texts at the ends of the bar. */
function alignmentOf({ isFirst, isLast }: BarItemProps) {
  // Equal means both or neither: a sole segment is first and last at once, and is centred like the
  // inner ones.
  if (isFirst === isLast) return 'center';
  return isFirst ? 'left' : 'right';
}

/**
 * One percent of a bar 300 wide would be 3, too narrow to press, so there is a minimum width. The
 * segments may then add up to more than the bar, and the wider ones shrink to make room.
 */
const styles = StyleSheet.create({
  segment: { minWidth: SylvoTouchTargetSize.default, flexShrink: 1 },
  percentageLine: { flexDirection: 'row', alignItems: 'center' },
  percentage: { fontWeight: 'bold', height: 20 },
});

const lineAlignments = StyleSheet.create({
  left: { justifyContent: 'flex-start' },
  center: { justifyContent: 'center' },
  right: { justifyContent: 'flex-end' },
});
