/*
 * Holds the measures of avatars, looked up by size name: the box with its two rings, and the font
 * of the text for each kind of owner. The kinds need different fonts in the same box: at `large`,
 * 64 wide, a user gets 24, an org 16 and a group 40.
 */
import { StyleSheet } from 'react-native';

/** The clear margin around an avatar is its outer ring, the coloured line of its circle the inner one. */
export const avatarSizes = {
  xsmall: { box: 24, outerRing: 2, innerRing: 1 },
  small: { box: 32, outerRing: 2, innerRing: 1 },
  medium: { box: 48, outerRing: 3, innerRing: 2 },
  large: { box: 64, outerRing: 3, innerRing: 2 },
  xlarge: { box: 128, outerRing: 4, innerRing: 3 },
  profile: { box: 192, outerRing: 6, innerRing: 4 },
};

/**
 * Follows the keys of `avatarSizes`. The font tables below aren't checked against it, so a new
 * size has to be added to all three by hand.
 */
export type AvatarSize = keyof typeof avatarSizes;

export const avatarTextSizes = {
  user: StyleSheet.create({
    xsmall: { fontSize: 9, letterSpacing: -1 },
    small: { fontSize: 12, letterSpacing: -1 },
    medium: { fontSize: 18, letterSpacing: -1 },
    large: { fontSize: 24 },
    xlarge: { fontSize: 48 },
    profile: { fontSize: 72 },
  }),
  org: StyleSheet.create({
    xsmall: { fontSize: 6, letterSpacing: -0.5 },
    small: { fontSize: 7, letterSpacing: -0.5 },
    medium: { fontSize: 12 },
    large: { fontSize: 16 },
    xlarge: { fontSize: 32 },
    profile: { fontSize: 48 },
  }),
  group: StyleSheet.create({
    xsmall: { fontSize: 14, letterSpacing: -1 },
    small: { fontSize: 20, letterSpacing: -1 },
    medium: { fontSize: 30, letterSpacing: -2 },
    large: { fontSize: 40 },
    xlarge: { fontSize: 80 },
    profile: { fontSize: 120 },
  }),
};
