/*
 * Renders the stream with a mocked player that only keeps its properties, then feeds them to a
 * small model of the iOS player in two orders. In both, the stream has to end up playing and
 * without an error.
 */
import { render } from '@testing-library/react-native';
import type { LibVlcPlayerViewProps } from 'expo-libvlc-player';
import { RtmpStream } from './rtmpPlayer';

let mockGiven: LibVlcPlayerViewProps;
jest.mock('expo-libvlc-player', () => ({
  LibVlcPlayerView(given: LibVlcPlayerViewProps) {
    mockGiven = given;
    return null;
  },
}));

const address = 'rtmp://camera.example/live/tactical';
const ignore = () => {};

/** What the player on iOS makes of its properties, which iOS sets in any order, and those that are not given too. */
function startPlayer(order: readonly ('source' | 'options' | 'mute')[]) {
  let options: string[] = [];
  let willPlay = false;
  let hasFailed = false;
  for (const property of order) {
    if (property === 'source') willPlay = mockGiven.source !== null;
    if (property === 'options') {
      const before = options;
      options = mockGiven.options ?? [];
      // Options that differ from the earlier ones start the player, and equal ones cancel the
      // start: with none given, [] against [] would turn the true that `source` has set into
      // false.
      willPlay = options.join() !== before.join();
    }
    if (property === 'mute') hasFailed = options.includes('--no-audio');
  }
  return { willPlay, hasFailed };
}

test.each([[['source', 'options', 'mute']], [['options', 'mute', 'source']]] as const)(
  'a stream plays whatever the player hears of first: %s',
  order => {
    render(
      <RtmpStream
        address={address}
        onPlaying={ignore}
        onPaused={ignore}
        onStopped={ignore}
        onEnded={ignore}
      />,
    );
    expect(startPlayer(order)).toEqual({ willPlay: true, hasFailed: false });
  },
);
