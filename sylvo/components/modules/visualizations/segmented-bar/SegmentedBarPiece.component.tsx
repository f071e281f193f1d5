/*
 * Draws the coloured part of one segment, for the full and the mini bar alike.
 */
import { StyleSheet, View } from 'react-native';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import { useColors } from '@/sylvo/components/theme/theme';
import type { BarItemProps } from './useBarItemsProps';

/** From the largest item down. Those after the fourth are as strong as the first. */
const opacities = [1, 0.6, 0.4, 0.2];

type SegmentedBarPieceProps = Pick<BarItemProps, 'level' | 'isFirst' | 'isLast' | 'isSelected'>;

/**
 * Levels start at 1, hence the index level - 1. A selected piece ignores its level and has full
 * strength.
 */
export default function SegmentedBarPiece({ level, isFirst, isLast, isSelected }: SegmentedBarPieceProps) {
  const { contentDefault, utilityAction } = useColors();
  return (
    <View
      style={[
        styles.piece,
        isFirst && styles.first,
        isLast && styles.last,
        isSelected
          ? { backgroundColor: utilityAction }
          : { backgroundColor: contentDefault, opacity: opacities[level - 1] },
      ]}
    />
  );
}

/**
 * Neighbours are 2 apart, 1 from each side, while the outer ends lie flush. A radius of 6 is half
 * the height, so those ends are round.
 */
const styles = StyleSheet.create({
  piece: { height: 12, marginHorizontal: 1, marginBottom: SylvoSpace.quarter },
  first: { marginLeft: 0, borderTopLeftRadius: 6, borderBottomLeftRadius: 6 },
  last: { marginRight: 0, borderTopRightRadius: 6, borderBottomRightRadius: 6 },
});
