/*
 * Provides the style tables from which `useButtonLook` puts a button together: one for the shape
 * and height of the box, three for colours. The colour tables are functions of the palette, so
 * they follow the theme, and have one entry for each button type. There is no table of boxes for
 * minimal buttons, since those are transparent whatever their type.
 */
import { StyleSheet } from 'react-native';
import { SylvoSpace, SylvoTouchTargetSize } from '@/sylvo/components/spacing/spacing';
import { SylvoStyleSheet } from '@/sylvo/components/theme/SylvoStyleSheet';

// Checkboxes and radios that look like buttons share the box and its colours.

export const buttonBox = StyleSheet.create({
  common: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 2,
    paddingVertical: SylvoSpace.half,
  },
  small: { minHeight: SylvoTouchTargetSize.UNSAFE_minimum, paddingHorizontal: SylvoSpace.one },
  medium: { minHeight: SylvoTouchTargetSize.default, paddingHorizontal: SylvoSpace.one },
  large: { minHeight: 48, paddingHorizontal: SylvoSpace.oneAndHalf },
});

/**
 * The empty `cancel` entry has to stay, because the table is looked up by type. It leaves the box
 * without a background.
 */
export const standardButtonColors = SylvoStyleSheet.create(colors => ({
  primary: { backgroundColor: colors.buttonPrimary },
  secondary: { backgroundColor: colors.buttonStandardSecondaryBg },
  destroy: { backgroundColor: colors.buttonDestroy },
  confirm: { backgroundColor: colors.buttonConfirm },
  subtle: { backgroundColor: colors.buttonStandardSubtleBg },
  cancel: {},
}));

export const standardButtonLabelColors = SylvoStyleSheet.create(colors => ({
  primary: { color: colors.buttonPrimaryLabel },
  secondary: { color: colors.buttonSecondaryLabel },
  destroy: { color: colors.buttonLabelWhite },
  confirm: { color: colors.buttonLabelWhite },
  subtle: { color: colors.buttonStandardSubtleLabel },
  cancel: { color: colors.buttonMinimalCancelLabel },
}));

/**
 * With no fill to show the type, the label has to do it: for primary, destroy and confirm it takes
 * the very colour that fills the box of a standard button.
 */
export const minimalButtonLabelColors = SylvoStyleSheet.create(colors => ({
  primary: { color: colors.buttonPrimary },
  secondary: { color: colors.buttonMinimalSecondaryLabel },
  destroy: { color: colors.buttonDestroy },
  confirm: { color: colors.buttonConfirm },
  subtle: { color: colors.buttonMinimalSubtleLabel },
  cancel: { color: colors.buttonMinimalCancelLabel },
}));
