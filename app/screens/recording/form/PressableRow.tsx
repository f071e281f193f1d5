/*
 * Puts any content between two separators and makes the whole row a button, with an arrow at its
 * end while it can be pressed.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, TouchableOpacity } from 'react-native';
import { SectionListItemSeparator } from '@/app/components/list/SectionListItemSeparator';
import chevron from '@/assets/icon-chevron-right.png';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import { useColors } from '@/sylvo/components/theme/theme';

type PressableRowProps = {
  /**
   * Stops presses and takes the arrow away, but leaves the children as they are. A caller that
   * wants grey texts has to colour them itself, for example with isGrey of RowTexts.
   */
  disabled?: boolean;
  /**
   * Is called without the press event, so a function with optional parameters doesn't receive one
   * by accident.
   */
  onPress: () => void;
  testID?: string;
  children: ReactNode;
};

/** Opens another screen, as its arrow tells. */
export function PressableRow({ disabled = false, onPress, testID, children }: PressableRowProps) {
  const { bgLevel0, divider } = useColors();
  return (
    <>
      <SectionListItemSeparator />
      <TouchableOpacity
        accessibilityRole="button"
        testID={testID}
        disabled={disabled}
        onPress={() => onPress()}
        style={[styles.row, { backgroundColor: bgLevel0 }]}
      >
        {children}
        {!disabled && <Image source={chevron} tintColor={divider} />}
      </TouchableOpacity>
      <SectionListItemSeparator />
    </>
  );
}

/**
 * A minimum rather than a fixed height, so the row can grow with large text.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SylvoSpace.half,
    minHeight: 50,
    paddingVertical: SylvoSpace.half,
    paddingHorizontal: SylvoSpace.one,
  },
});
