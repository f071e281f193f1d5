import { LibVlcPlayerView } from 'expo-libvlc-player';
import { useEffect, useState } from 'react';
import type { RtmpStreamProps } from './rtmpPlayer.types';

const RECONNECT_AFTER_MS = 2000;
/**
 * Without any, the player on iOS cancels its start about every other time. These also spare the user the first second
 * of sound, before `mute` takes hold. Spelled "--no-audio", the player reports them as an error.
 */
const OPTIONS = ['--noaudio'];

/** Plays a live stream at once and without sound, and connects anew when it drops. */
export function RtmpStream({ address, onPlaying, onPaused, onStopped, onEnded, style }: RtmpStreamProps) {
  const [connection, setConnection] = useState({ number: 1, hasDropped: false });
  const { number, hasDropped } = connection;
  useEffect(() => {
    if (!hasDropped) return;
    const reconnect = () => setConnection({ number: number + 1, hasDropped: false });
    const timer = setTimeout(reconnect, RECONNECT_AFTER_MS);
    return () => clearTimeout(timer);
  }, [number, hasDropped]);

  function drop(report: () => void) {
    setConnection(current => (current.number === number ? { number, hasDropped: true } : current));
    report();
  }

  return (
    <LibVlcPlayerView
      // The player can't play a stream again that has stopped by itself.
      key={`${address} ${number}`}
      source={address}
      options={OPTIONS}
      mute
      audioMixingMode="mixWithOthers"
      // Cameras send nothing else, and so the picture fills a box of this shape.
      aspectRatio="16:9"
      onPlaying={onPlaying}
      onPaused={onPaused}
      onStopped={() => drop(onStopped)}
      onEncounteredError={() => drop(onStopped)}
      onEndReached={() => drop(onEnded)}
      style={style}
    />
  );
}
