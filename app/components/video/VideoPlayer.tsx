/*
 * Plays a video under play, pause and replay buttons. `isPaused` starts from `autoplay` and is
 * then set by the button, by changes of `paused` and by leaving the screen. Being in the
 * background also stops the video, but leaves `isPaused` alone, so it goes on afterwards.
 * `useOverlay` keeps the controls' opacity and whether they count as shown, which decides what a
 * press on the picture or on replay does.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  Animated,
  Pressable,
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { squareDefaultHitSlop } from '@/app/components/AppStyles';
import { useAppBackgroundState } from '@/app/components/hooks/useAppBackgroundState';
import type { WithNavigation } from '@/app/components/screen/withNavigation';
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { Video } from '@/platform/video';
import type { VideoHandle } from '@/platform/video.types';
import { IconPause } from '@/sylvo/components/icons/media/IconPause';
import { IconPlay } from '@/sylvo/components/icons/media/IconPlay';
import { IconReplay } from '@/sylvo/components/icons/media/IconReplay';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Spinner from '@/sylvo/components/spinner/Spinner.component';
import { EnvironmentProvider } from '@/sylvo/components/theme/theme';

type VideoPlayerProps = WithNavigation & {
  source: string | { uri: string };
  autoplay?: boolean;
  /** Only its changes count: `autoplay` decides how the player begins. */
  paused?: boolean;
  /**
   * Sets the volume to 0 and leaves the playing alone.
   */
  muted?: boolean;
  /** Sounds although the phone is set to silent. The phone's player knows no other way. */
  ignoreSilentSwitch?: 'ignore';
  style?: StyleProp<ViewStyle>;
};

/** A video with controls that fade away by themselves. */
export function VideoPlayer({
  source,
  autoplay = false,
  paused = false,
  muted = false,
  style,
  navigation,
}: VideoPlayerProps) {
  const [isPaused, setIsPaused] = useState(!autoplay);
  const [lastPaused, setLastPaused] = useState(paused);
  // Done while rendering and not in an effect, so React renders again before the video gets an
  // outdated state. Storing the new value ends the repetition. If `paused` stays true and the user
  // presses play, nothing has changed and the video plays on; only a step to false and back to
  // true pauses it again.
  if (paused !== lastPaused) {
    setLastPaused(paused);
    setIsPaused(paused);
  }
  // The spinner needs more than this: it stays away while the video is paused or the controls are
  // shown.
  const [isWaiting, setIsWaiting] = useState(false);
  const overlay = useOverlay();

  const video = useRef<VideoHandle>(null);
  // In the background the phone pauses the video, and doesn't go on with it afterwards.
  const isInBackground = useAppBackgroundState() === 'background';
  // `addListener` gives back the function that removes the listener, which the effect returns as
  // its cleanup. Coming back to the screen doesn't lift the pause.
  useEffect(() => navigation.addListener('blur', () => setIsPaused(true)), [navigation]);

  // Works while the controls are hidden too, and gives them their full time again.
  function togglePaused() {
    overlay.showForAWhile();
    setIsPaused(!isPaused);
  }

  // Leaves `isPaused` alone, so a paused video goes to its start and stays there.
  function replay() {
    overlay.showForAWhile();
    video.current?.seek(0);
  }

  const PlayOrPause = isPaused ? IconPlay : IconPause;
  return (
    <Pressable
      // The controls are for screen readers, not the whole.
      accessible={false}
      onPress={overlay.isShown ? overlay.hide : overlay.showForAWhile}
      style={styles.player}
    >
      <Video
        ref={video}
        address={typeof source === 'string' ? source : source.uri}
        isPlaying={!isPaused && !isInBackground}
        volume={muted ? 0 : 1}
        onWait={setIsWaiting}
        style={[styles.video, style]}
      />
      <EnvironmentProvider envOverride="dark">
        {isWaiting && !isPaused && !overlay.isShown && (
          <View pointerEvents="none" style={[StyleSheet.absoluteFill, styles.center]}>
            <Spinner size="medium" />
          </View>
        )}
        <View style={[StyleSheet.absoluteFill, styles.center]}>
          <Animated.View style={[StyleSheet.absoluteFill, styles.shade, { opacity: overlay.opacity }]} />
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={OstrelI18n.t(isPaused ? 'labels.play' : 'labels.pause')}
            hitSlop={squareDefaultHitSlop}
            onPress={togglePaused}
          >
            {/* iOS gives no touches to what is transparent, hence the opacity of the icon alone. */}
            <Animated.View style={{ opacity: overlay.opacity }}>
              <PlayOrPause size="large" color="contrast" />
            </Animated.View>
          </TouchableOpacity>
          <Animated.View style={[styles.bottomRow, { opacity: overlay.opacity }]}>
            <TouchableOpacity
              accessibilityRole="button"
              accessibilityLabel={OstrelI18n.t('labels.replay')}
              hitSlop={squareDefaultHitSlop}
              // Nobody aims at a button that can't be seen.
              onPress={overlay.isShown ? replay : overlay.showForAWhile}
            >
              <IconReplay size="medium" color="contrast" />
            </TouchableOpacity>
          </Animated.View>
        </View>
      </EnvironmentProvider>
    </Pressable>
  );
}

/** The controls' coming and going. */
function useOverlay() {
  // Stays true during the fade and turns false only at its end, so a press on a half-faded replay
  // button still replays.
  const [isShown, setIsShown] = useState(true);
  // The initialiser runs once, so the views and the running animation share one value across
  // renders.
  const [opacity] = useState(() => new Animated.Value(1));
  const running = useRef<Animated.CompositeAnimation>(null);

  // Stopping an animation calls its callback with `finished` false, so a sequence that is replaced
  // can't hide the controls that its successor shows. Whatever is passed in must end at opacity 0,
  // because its end marks the controls as hidden.
  function run(steps: Animated.CompositeAnimation[]) {
    running.current?.stop();
    running.current = Animated.sequence(steps);
    running.current.start(({ finished }) => {
      if (finished) setIsShown(false);
    });
  }

  const fadeTo = (toValue: 0 | 1, duration: number) =>
    Animated.timing(opacity, { toValue, duration, useNativeDriver: false });

  // The controls are hidden 50 + 1500 + 300 = 1850 ms after the last call: one at 0 and another at
  // 1000 ms end at 2850.
  function showForAWhile() {
    setIsShown(true);
    run([fadeTo(1, 50), Animated.delay(1500), fadeTo(0, 300)]);
  }

  // As an effect event it needs no place in the dependencies, so the effect below runs on mounting
  // only.
  const showAtFirst = useEffectEvent(showForAWhile);
  useEffect(() => {
    showAtFirst();
    // Stops the animation on unmounting, so its end doesn't set state any more.
    return () => running.current?.stop();
  }, []);

  // Hiding goes through `run` as well, which stops the longer sequence and marks the controls as
  // hidden after 16 ms.
  return { isShown, opacity, showForAWhile, hide: () => run([fadeTo(0, 16)]) };
}

/**
 * The video's height follows from its width: 360 wide gives 202.5 high, unless the caller's style,
 * applied after this one, says otherwise.
 */
const styles = StyleSheet.create({
  player: { width: '100%', backgroundColor: 'black' },
  video: { width: '100%', aspectRatio: 16 / 9 },
  center: { alignItems: 'center', justifyContent: 'center' },
  shade: { backgroundColor: 'rgba(0,0,0,0.2)' },
  bottomRow: {
    position: 'absolute',
    bottom: 0,
    flexDirection: 'row',
    width: '100%',
    paddingHorizontal: SylvoSpace.one,
    paddingVertical: SylvoSpace.threeQuarter,
  },
});
