import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type VideoHandle = {
  /** Goes on from there, also from the end, where a video stands still. */
  seek(seconds: number): void;
};

export type VideoProps = {
  ref?: Ref<VideoHandle>;
  /** The address of a file or of a stream. Another one begins at its start. */
  address: string;
  /** Falls silent in the background, and goes on when this changes. */
  isPlaying: boolean;
  /** From 0 to 1. It sounds although the phone is set to silent. */
  volume?: number;
  style?: StyleProp<ViewStyle>;
};
