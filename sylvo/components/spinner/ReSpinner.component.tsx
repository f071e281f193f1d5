/*
 * Draws a turning ring with Reanimated. An effect sets two shared values going, and worklets turn
 * them into the view's rotation and the arc's dash offset, so a frame needs no React render.
 */
import { useEffect } from 'react';
import Animated, {
  cancelAnimation,
  Easing,
  ReduceMotion,
  useAnimatedProps,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { Path } from 'react-native-svg';
import { controlText } from '@/sylvo/components/texts/texts';
import {
  ARC_CHANGE_MS,
  ARC_OFFSET,
  SpinnerDrawing,
  type SpinnerProps,
  spinnerSize,
  TURN_MS,
  useSpinnerRing,
} from './SpinnerDrawing';

const AnimatedPath = Animated.createAnimatedComponent(Path);

// A spinner that stands still looks like a frozen app, so it moves on phones with reduced motion too.
const linear = { easing: Easing.linear, reduceMotion: ReduceMotion.Never };

/** Moves on the UI thread, however busy the script thread is. */
export default function ReSpinner({
  size,
  color,
  style,
  testID,
  accessibilityLabel = controlText('loading'),
}: SpinnerProps) {
  const ring = useSpinnerRing(color);
  const turns = useSharedValue(0);
  const dashOffset = useSharedValue(ARC_OFFSET.long);

  // Shared values keep their identity between draws, so a redraw leaves the movement running.
  useEffect(() => {
    // -1 repeats without end. Without reversal each turn begins at 0 again, which looks like the
    // 360 degrees just reached.
    turns.set(
      withRepeat(withTiming(1, { duration: TURN_MS, ...linear }), -1, false, undefined, ReduceMotion.Never),
    );
    // Reversal takes the offset from 40 to 90 and back in 2000 ms, so the drawn dash shrinks from
    // 60 units to 10 and grows again.
    dashOffset.set(
      withRepeat(
        withTiming(ARC_OFFSET.short, { duration: ARC_CHANGE_MS, ...linear }),
        -1,
        true,
        undefined,
        ReduceMotion.Never,
      ),
    );
    // Endless movements don't finish by themselves, so they are cancelled when the spinner goes.
    return () => {
      cancelAnimation(turns);
      cancelAnimation(dashOffset);
    };
  }, [turns, dashOffset]);

  const turning = useAnimatedStyle(() => ({ transform: [{ rotate: `${turns.get() * 360}deg` }] }));
  const arc = useAnimatedProps(() => ({ strokeDashoffset: dashOffset.get() }));

  return (
    <Animated.View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={accessibilityLabel}
      testID={testID}
      style={[style, spinnerSize(size), turning]}
    >
      <SpinnerDrawing ring={ring}>
        <AnimatedPath {...ring} strokeDasharray={[100, 100]} animatedProps={arc} />
      </SpinnerDrawing>
    </Animated.View>
  );
}
