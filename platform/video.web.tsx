/*
 * Drives a browser's video element through a ref: effects set its volume and start or pause it,
 * and a seek moves it and starts it again if it should be playing. The element's loading events
 * become `onWait`, where an error ends the waiting too.
 */
import { useEffect, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import type { VideoProps } from './video.types';

/** The browser's own player. */
export function Video(props: VideoProps) {
  // The key makes a new element for another address, so the effects run again and start the new
  // film; without it, an unchanged `isPlaying` would start nothing.
  return <Film key={props.address} {...props} />;
}

function Film({ ref, address, isPlaying, isLooping, volume = 1, onWait, style }: VideoProps) {
  const video = useRef<HTMLVideoElement>(null);
  useEffect(() => {
    if (video.current) video.current.volume = volume;
  }, [volume]);
  useEffect(() => {
    if (isPlaying) play(video.current);
    else video.current?.pause();
  }, [isPlaying]);
  useImperativeHandle(
    ref,
    () => ({
      seek(seconds) {
        if (!video.current) return;
        video.current.currentTime = seconds;
        if (isPlaying) play(video.current);
      },
    }),
    [isPlaying],
  );

  return (
    <View style={style}>
      <video
        ref={video}
        src={String(address)}
        loop={isLooping}
        muted={volume === 0}
        playsInline
        onLoadStart={() => onWait?.(true)}
        onWaiting={() => onWait?.(true)}
        onCanPlay={() => onWait?.(false)}
        onError={() => onWait?.(false)}
        style={{ width: '100%', height: '100%', objectFit: 'contain' }}
      />
    </View>
  );
}

function play(video: HTMLVideoElement | null) {
  // A browser refuses films with sound until somebody has touched the page, and gives up those that are
  // paused before they have begun.
  video?.play().catch(() => {});
}
