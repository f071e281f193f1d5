import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { type ImageView, MarkerBounds, type Point, placeOfTip, type Size } from './geometry';
import { Pin } from './Pin';

type MarkerProps = {
  /** In fractions of the image. */
  tip: SharedValue<Point>;
  view: SharedValue<ImageView>;
  imageSize: Size;
};

/** The pin on the image. It keeps its size, however far the image is magnified. */
export function Marker({ tip, view, imageSize }: MarkerProps) {
  const place = useAnimatedStyle(() => {
    const { x, y } = placeOfTip(tip.get(), view.get(), imageSize);
    return { transform: [{ translateX: x - MarkerBounds.left }, { translateY: y - MarkerBounds.top }] };
  });
  return (
    <Animated.View testID="marker" style={[styles.pin, place]}>
      <Pin />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ pin: { position: 'absolute', top: 0, left: 0 } });
