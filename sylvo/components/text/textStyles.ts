/*
 * Holds the looks of the text components. Styles that need no colour are fixed tables; those that
 * do are factories, which useSylvoStyles calls with the current palette when a component draws.
 * Most of the keys double as the names callers pass for level, colour and alignment.
 */
import { StyleSheet } from 'react-native';
import { os } from '@/platform/os';
import { SylvoStyleSheet } from '@/sylvo/components/theme/SylvoStyleSheet';

export const textLevels = StyleSheet.create({
  default: { fontSize: 16, lineHeight: 24 },
  small: { fontSize: 14, lineHeight: 20 },
  micro: { fontSize: 12, lineHeight: 17 },
  large: { fontSize: 18, lineHeight: 26, fontWeight: '300' },
});

/**
 * Laid over textLevels under the same key, so both tables need the same keys. The empty large
 * entry keeps its line height of 26.
 */
export const tightTextLevels = StyleSheet.create({
  default: { lineHeight: 18 },
  small: { lineHeight: 15 },
  micro: { lineHeight: 13 },
  large: {},
});

export const textColors = SylvoStyleSheet.create(colors => ({
  default: { color: colors.contentDefault },
  contrast: { color: colors.contentContrast },
  subtle: { color: colors.contentSubtle },
  nonessential: { color: colors.contentNonessential },
  black: { color: colors.baseBlack },
  white: { color: colors.baseWhite },
  action: { color: colors.utilityActionText },
  information: { color: colors.utilityInformationText },
  confirmation: { color: colors.utilityConfirmationText },
  warning: { color: colors.utilityWarningText },
  critical: { color: colors.utilityCriticalText },
}));

/**
 * The numeric keys are strings at run time, so level '1' finds its entry.
 */
export const headlineLevels = SylvoStyleSheet.create(colors => ({
  1: { color: colors.contentSubtle, fontWeight: '300', fontSize: 30, lineHeight: 32, letterSpacing: 0.75 },
  2: { color: colors.contentSubtle, fontWeight: '300', fontSize: 22, lineHeight: 24, letterSpacing: -0.5 },
  3: { color: colors.contentContrast, fontWeight: '400', fontSize: 18, lineHeight: 21, letterSpacing: -0.5 },
}));

/**
 * On Android a size of 16 gets a line of 20, and 14 one of 17 (16.8 rounded up).
 */
export const subheadLevels = SylvoStyleSheet.create(colors => ({
  default: { color: colors.contentContrast, fontWeight: 'bold', ...tightLine(16) },
  small: { color: colors.contentContrast, fontWeight: 'bold', ...tightLine(14) },
  subtle: { color: colors.contentSubtle, fontWeight: 'bold', ...tightLine(14) },
}));

// The palest colour can't be read at these sizes.
export const itemTitleLevels = SylvoStyleSheet.create(colors => ({
  default: { color: colors.contentSubtle, fontWeight: 'bold', ...tightLine(12) },
  small: { color: colors.contentSubtle, fontWeight: 'bold', ...tightLine(10) },
}));

/** Android draws nothing outside a line, so there it has to be as high as Roboto with the tails of its letters. */
function tightLine(fontSize: number) {
  // Rounded up so that the line never falls short of the 1.2: a size of 12 needs 14.4 and gets 15.
  // The system is read at each call, which the factories above make while a component draws.
  return { fontSize, lineHeight: os.name === 'android' ? Math.ceil(fontSize * 1.2) : fontSize };
}

export const textAlignments = StyleSheet.create({
  left: { textAlign: 'left' },
  right: { textAlign: 'right' },
  center: { textAlign: 'center' },
});

export type TextAlignment = keyof typeof textAlignments;
