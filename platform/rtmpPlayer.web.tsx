import { useEffect, useEffectEvent } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import type { RtmpEvents, RtmpStreamProps } from './rtmpPlayer.types';

type ShownStream = { address: string; report: (event: keyof RtmpEvents) => void };

export const rtmpPlayerScript = {
  /** Streams play by themselves, like those of a camera in reach. */
  playsAtOnce: true,
  /** The stream on the screen. Its events are up to you: `phone.rtmpPlayer.shown.report('onPaused')`. */
  shown: undefined as ShownStream | undefined,
};

/** Browsers can't play RTMP: a still picture of a pitch. */
export function RtmpStream({ address, style, ...events }: RtmpStreamProps) {
  const report = useEffectEvent((event: keyof RtmpEvents) => events[event]());
  useEffect(() => {
    const shown: ShownStream = { address, report: event => report(event) };
    rtmpPlayerScript.shown = shown;
    if (rtmpPlayerScript.playsAtOnce) report('onPlaying');
    return () => {
      if (rtmpPlayerScript.shown === shown) rtmpPlayerScript.shown = undefined;
    };
  }, [address]);

  return (
    <View style={style}>
      <Image source={{ uri: stillFrame }} resizeMode="cover" style={StyleSheet.absoluteFill} />
    </View>
  );
}

const drawing = `
<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 160 90">
  <path fill="#94b2cc" d="M0 0h160v30H0z"/>
  <path fill="#3e7c42" d="M0 30h160v60H0z"/>
  <path fill="none" stroke="#f5f5f0" d="M45 36h70l35 44H10zM80 36v44"/>
  <ellipse cx="80" cy="54" rx="16" ry="8" fill="none" stroke="#f5f5f0"/>
</svg>`;
const stillFrame = `data:image/svg+xml,${encodeURIComponent(drawing)}`;
