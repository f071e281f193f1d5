/*
 * Draws a ring whose arc turns, shrinks and grows, moved by React Native's own Animated. Two
 * animated values carry the movement: one becomes the rotation of the whole view, the other the
 * dash offset of the arc. An effect starts both after a draw and stops them before the next.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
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

/** Moves on the script thread, and begins anew at every draw. */
export default function LegacySpinner({
  size,
  color,
  style,
  testID,
  accessibilityLabel = controlText('loading'),
}: SpinnerProps) {
  const ring = useSpinnerRing(color);
  const [turns] = useState(() => new Animated.Value(0));
  const [dashOffset] = useState(() => new Animated.Value(ARC_OFFSET.long));

  // Has no dependency list, so it runs after every draw. Stopped movements leave their values
  // midway, hence the reset of both.
  useEffect(() => {
    turns.setValue(0);
    dashOffset.setValue(ARC_OFFSET.long);
    const movements = Animated.parallel([
      Animated.loop(linear(turns, 1, TURN_MS)),
      Animated.loop(
        Animated.sequence([
          linear(dashOffset, ARC_OFFSET.short, ARC_CHANGE_MS),
          linear(dashOffset, ARC_OFFSET.long, ARC_CHANGE_MS),
        ]),
      ),
    ]);
    movements.start();
    return () => movements.stop();
  });

  // A value of 0.5 gives 180deg. The jump from 1 back to 0 can't be seen, since 360deg looks like
  // 0deg.
  const rotate = turns.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });

  return (
    <Animated.View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={accessibilityLabel}
      testID={testID}
      style={[style, spinnerSize(size), { transform: [{ rotate }] }]}
    >
      <SpinnerDrawing ring={ring}>
        <AnimatedPath {...ring} strokeDasharray={[100, 100]} strokeDashoffset={dashOffset} />
      </SpinnerDrawing>
    </Animated.View>
  );
}

function linear(value: Animated.Value, toValue: number, duration: number) {
  // The native driver can't move strokeDashoffset, so JavaScript sets the values.
  return Animated.timing(value, { toValue, duration, easing: Easing.linear, useNativeDriver: false });
}
