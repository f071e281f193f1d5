import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type VideoHandle = {
  /** Goes on from there, also from the end, where a video stands still. */
  seek(seconds: number): void;
};

export type VideoProps = {
  ref?: Ref<VideoHandle>;
  /** Of a file or of a stream, or a film that the app brings along. Another one begins at its start. */
  address: string | number;
  /** Falls silent in the background, and goes on when this changes. */
  isPlaying: boolean;
  /** Begins again when it has ended. */
  isLooping?: boolean;
  /** From 0 to 1. It sounds although the phone is set to silent. At 0 other apps may go on with their music. */
  volume?: number;
  /** While there is nothing to play yet. */
  onWait?: (isWaiting: boolean) => void;
  style?: StyleProp<ViewStyle>;
};
