import { type ReactNode, useEffect } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';

type SlideUpViewProps = { style?: StyleProp<ViewStyle>; children?: ReactNode };

/** Further down than any phone is high. */
const START_OFFSET = 1000;

/** Stops at its place. With the library's own mass and stiffness this damping would let it crash into it. */
const settling = { damping: 18, mass: 1, stiffness: 100, overshootClamping: true };

export function SlideUpView({ style, children }: SlideUpViewProps) {
  const offset = useSharedValue(START_OFFSET);
  useEffect(() => {
    offset.set(withSpring(0, settling));
  }, [offset]);
  const slide = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));
  return <Animated.View style={[style, slide]}>{children}</Animated.View>;
}
