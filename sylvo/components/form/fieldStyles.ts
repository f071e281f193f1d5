import { StyleSheet } from 'react-native';
import { SylvoSpace, SylvoTouchTargetSize } from '@/sylvo/components/spacing/spacing';
import { SylvoStyleSheet } from '@/sylvo/components/theme/SylvoStyleSheet';

// Fields that are typed into and fields that are pressed look the same.

export type FieldSize = keyof typeof fieldFonts;

export const fieldColors = SylvoStyleSheet.create(colors => ({
  box: { backgroundColor: colors.bgLevel0, borderColor: colors.divider },
  errorBox: { borderColor: colors.utilityCriticalText },
  readOnlyBox: { backgroundColor: colors.bgLevel0Accent, borderColor: colors.bgLevel1Accent, opacity: 0.8 },
  text: { color: colors.contentDefault },
  subtleText: { color: colors.contentSubtle },
  criticalText: { color: colors.utilityCriticalText },
}));

export const fieldFonts = StyleSheet.create({
  small: { fontSize: 14 },
  medium: { fontSize: 16 },
  large: { fontSize: 18 },
});

/** Grows with the letters, which some people have their phone show at twice the size. */
export const fieldBoxSizes = StyleSheet.create({
  small: { minHeight: SylvoTouchTargetSize.UNSAFE_minimum, paddingHorizontal: SylvoSpace.half },
  medium: { minHeight: SylvoTouchTargetSize.default, paddingHorizontal: SylvoSpace.one },
  large: { minHeight: 48, paddingHorizontal: SylvoSpace.one },
});

/** The whole control, with its label and help. */
export const fieldControl = StyleSheet.create({
  common: { width: '100%' },
  disabled: { opacity: 0.2 },
});
