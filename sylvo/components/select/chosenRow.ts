import type { ViewStyle } from 'react-native';
import type { Palette } from '@/sylvo/components/colors/palettes';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';

/** Marks what is chosen in a list. In the sun the pale background can't be seen, the edge can. */
export function chosenRow(colors: Palette): ViewStyle {
  return {
    // Together the row's usual inset.
    borderLeftWidth: SylvoSpace.quarter,
    paddingLeft: SylvoSpace.half,
    borderLeftColor: colors.selectionEdge,
    backgroundColor: colors.selectionBg,
  };
}
