import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useImperativeHandle } from 'react';
import type { VideoProps } from './video.types';

/** A moving picture without controls, as large as its style says. */
export function Video({ ref, address, isPlaying, isLooping = false, volume = 1, style }: VideoProps) {
  const player = useVideoPlayer(address);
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
        if (isPlaying) player.play();
      },
    }),
    [player, isPlaying],
  );

  return <VideoView player={player} nativeControls={false} contentFit="contain" style={style} />;
}
