import { useState } from 'react';
import { View, type ViewProps } from 'react-native';

/** Takes the place of the phone's own player in all tests: the library can't be loaded without a phone. */
class Player {
  playing = false;
  volume = 1;
  /** In seconds. */
  currentTime = 0;

  play() {
    this.playing = true;
  }

  pause() {
    this.playing = false;
  }
}

export function useVideoPlayer(source: unknown): Player {
  const key = JSON.stringify(source);
  const [loaded, setLoaded] = useState({ key, player: new Player() });
  if (loaded.key === key) return loaded.player;
  const player = new Player();
  setLoaded({ key, player });
  return player;
}

export function VideoView({ player: _, ...others }: ViewProps & { player: Player }) {
  return <View {...others} />;
}
