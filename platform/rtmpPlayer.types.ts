import type { StyleProp, ViewStyle } from 'react-native';

/** The events of a live stream. */
export type RtmpEvents = {
  onPlaying: () => void;
  onPaused: () => void;
  /** Also after a failure. */
  onStopped: () => void;
  onEnded: () => void;
};

export type RtmpStreamProps = RtmpEvents & { address: string; style?: StyleProp<ViewStyle> };
