/*
 * Holds the design system's distances twice: as plain numbers and as ready-made margin styles. The
 * styles take their values from the numbers, so a changed step moves its margins along. The names
 * of the styles also form a type, with which withSpace accepts margins by name and looks them up
 * here.
 */
import { StyleSheet } from 'react-native';

/**
 * The unit is 16 density-independent pixels, and each name says how many of them:
 * oneAndThreeQuarter is 1.75 × 16 = 28. `as const` keeps the literal types and makes the record
 * read-only to TypeScript.
 */
export const SylvoSpace = {
  eighth: 2,
  quarter: 4,
  half: 8,
  threeQuarter: 12,
  one: 16,
  oneAndQuarter: 20,
  oneAndHalf: 24,
  oneAndThreeQuarter: 28,
  two: 32,
  three: 48,
  four: 64,
} as const;

/** The side of a touchable area: what it usually is, and below which a thumb misses it. */
export const SylvoTouchTargetSize = {
  default: 44,
  UNSAFE_minimum: 40,
} as const;

/**
 * Each step comes in five forms, one for all sides and one for each side. React Native lets a
 * side's own margin outrank `margin`, so half together with twoLeft gives 32 on the left and 8 on
 * the other three sides.
 */
export const spaceStyle = StyleSheet.create({
  eighth: { margin: SylvoSpace.eighth },
  eighthTop: { marginTop: SylvoSpace.eighth },
  eighthRight: { marginRight: SylvoSpace.eighth },
  eighthBottom: { marginBottom: SylvoSpace.eighth },
  eighthLeft: { marginLeft: SylvoSpace.eighth },

  quarter: { margin: SylvoSpace.quarter },
  quarterTop: { marginTop: SylvoSpace.quarter },
  quarterRight: { marginRight: SylvoSpace.quarter },
  quarterBottom: { marginBottom: SylvoSpace.quarter },
  quarterLeft: { marginLeft: SylvoSpace.quarter },

  half: { margin: SylvoSpace.half },
  halfTop: { marginTop: SylvoSpace.half },
  halfRight: { marginRight: SylvoSpace.half },
  halfBottom: { marginBottom: SylvoSpace.half },
  halfLeft: { marginLeft: SylvoSpace.half },

  threeQuarter: { margin: SylvoSpace.threeQuarter },
  threeQuarterTop: { marginTop: SylvoSpace.threeQuarter },
  threeQuarterRight: { marginRight: SylvoSpace.threeQuarter },
  threeQuarterBottom: { marginBottom: SylvoSpace.threeQuarter },
  threeQuarterLeft: { marginLeft: SylvoSpace.threeQuarter },

  one: { margin: SylvoSpace.one },
  oneTop: { marginTop: SylvoSpace.one },
  oneRight: { marginRight: SylvoSpace.one },
  oneBottom: { marginBottom: SylvoSpace.one },
  oneLeft: { marginLeft: SylvoSpace.one },

  oneAndQuarter: { margin: SylvoSpace.oneAndQuarter },
  oneAndQuarterTop: { marginTop: SylvoSpace.oneAndQuarter },
  oneAndQuarterRight: { marginRight: SylvoSpace.oneAndQuarter },
  oneAndQuarterBottom: { marginBottom: SylvoSpace.oneAndQuarter },
  oneAndQuarterLeft: { marginLeft: SylvoSpace.oneAndQuarter },

  oneAndHalf: { margin: SylvoSpace.oneAndHalf },
  oneAndHalfTop: { marginTop: SylvoSpace.oneAndHalf },
  oneAndHalfRight: { marginRight: SylvoSpace.oneAndHalf },
  oneAndHalfBottom: { marginBottom: SylvoSpace.oneAndHalf },
  oneAndHalfLeft: { marginLeft: SylvoSpace.oneAndHalf },

  oneAndThreeQuarter: { margin: SylvoSpace.oneAndThreeQuarter },
  oneAndThreeQuarterTop: { marginTop: SylvoSpace.oneAndThreeQuarter },
  oneAndThreeQuarterRight: { marginRight: SylvoSpace.oneAndThreeQuarter },
  oneAndThreeQuarterBottom: { marginBottom: SylvoSpace.oneAndThreeQuarter },
  oneAndThreeQuarterLeft: { marginLeft: SylvoSpace.oneAndThreeQuarter },

  two: { margin: SylvoSpace.two },
  twoTop: { marginTop: SylvoSpace.two },
  twoRight: { marginRight: SylvoSpace.two },
  twoBottom: { marginBottom: SylvoSpace.two },
  twoLeft: { marginLeft: SylvoSpace.two },

  three: { margin: SylvoSpace.three },
  threeTop: { marginTop: SylvoSpace.three },
  threeRight: { marginRight: SylvoSpace.three },
  threeBottom: { marginBottom: SylvoSpace.three },
  threeLeft: { marginLeft: SylvoSpace.three },

  four: { margin: SylvoSpace.four },
  fourTop: { marginTop: SylvoSpace.four },
  fourRight: { marginRight: SylvoSpace.four },
  fourBottom: { marginBottom: SylvoSpace.four },
  fourLeft: { marginLeft: SylvoSpace.four },
});

/**
 * Follows from the keys above, 11 steps in 5 forms, so 55 names. Renaming or removing a key makes
 * callers that still use it fail to compile.
 */
export type SpaceName = keyof typeof spaceStyle;
