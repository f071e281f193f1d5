/*
 * Drives an expo-video player by its properties: each effect hands its part to the player, and
 * runs again when another address brings a new player, which knows nothing of the earlier
 * settings.
 */
import { useVideoPlayer, type VideoPlayerStatus, VideoView } from 'expo-video';
import { useEffect, useEffectEvent, useImperativeHandle } from 'react';
import type { VideoProps } from './video.types';

/** A moving picture without controls, as large as its style says. */
export function Video({ ref, address, isPlaying, isLooping = false, volume = 1, onWait, style }: VideoProps) {
  const player = useVideoPlayer(address);
  const tellWaiting = useEffectEvent((status: VideoPlayerStatus) => onWait?.(status === 'loading'));
  useEffect(() => {
    // The event only tells of changes, so the present status is told first.
    tellWaiting(player.status);
    const subscription = player.addListener('statusChange', ({ status }) => tellWaiting(status));
    return () => subscription.remove();
  }, [player]);
  useEffect(() => {
    player.volume = volume;
    player.muted = volume === 0;
  }, [player, volume]);
  useEffect(() => {
    player.loop = isLooping;
  }, [player, isLooping]);
  useEffect(() => {
    if (isPlaying) player.play();
    else player.pause();
  }, [player, isPlaying]);
  useImperativeHandle(
    ref,
    () => ({
      seek(seconds) {
        player.currentTime = seconds;
        // A film that has ended needs this to go on; a paused one only moves.
        if (isPlaying) player.play();
      },
    }),
    [player, isPlaying],
  );

  return <VideoView player={player} nativeControls={false} contentFit="contain" style={style} />;
}
