import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import {
  dragTip,
  followGrip,
  type Grip,
  gripOf,
  type ImageView,
  isOnPin,
  limitView,
  type Point,
  placeOfTip,
  type Size,
} from './geometry';
import { Marker } from './Marker';
import { withAnchorPoint } from './withAnchorPoint';

/** Little enough to nudge the pin, and more than a finger slips until the second one of a pinch is down. */
const DRAG_BEGINS_AFTER = 4;
const RETURN_MS = 500;
const MAXIMUM_ZOOM = 10;
const TOP_LEFT = { x: 0, y: 0 };

type GestureHandlersProps = {
  tip: SharedValue<Point>;
  view: SharedValue<ImageView>;
  imageSize: Size;
  viewport: Size;
  /** What lies under the pin, and is magnified. */
  children: ReactNode;
};

/** One finger drags the pin, if it begins on it, or else the image. Two fingers magnify the image. */
export function GestureHandlers(props: GestureHandlersProps) {
  const { tip, view, imageSize, viewport, children } = props;
  const touchedAt = useSharedValue(TOP_LEFT);
  const isPinDragged = useSharedValue(false);
  const isPinching = useSharedValue(false);
  const grip = useSharedValue<Grip | null>(null);

  function dragBy(movement: Point) {
    'worklet';
    // On iOS the first finger goes on dragging when a second one joins it.
    if (isPinching.get()) return;
    const { x, y, zoom } = view.get();
    if (isPinDragged.get()) tip.set(dragTip(tip.get(), movement, zoom, imageSize));
    else view.set(limitView({ x: x + movement.x, y: y + movement.y, zoom }, imageSize, viewport));
  }

  const drag = Gesture.Pan()
    .withTestId('drag')
    .maxPointers(1)
    .minDistance(DRAG_BEGINS_AFTER)
    .onBegin(({ x, y }) => {
      touchedAt.set({ x, y });
      isPinDragged.set(isOnPin({ x, y }, placeOfTip(tip.get(), view.get(), imageSize)));
    })
    // The changes count from here. A quick finger has gone far by now.
    .onStart(({ x, y }) => dragBy({ x: x - touchedAt.get().x, y: y - touchedAt.get().y }))
    .onChange(({ changeX, changeY }) => dragBy({ x: changeX, y: changeY }));

  const pinch = Gesture.Pinch()
    .onStart(() => isPinching.set(true))
    // The fingers themselves, because the middle that a pinch reports leaps when one of them is lifted.
    .onTouchesMove(({ allTouches }) => {
      const before = grip.get();
      const now = gripOf(allTouches);
      grip.set(now);
      if (isPinching.get() && before && now) view.set(followGrip(view.get(), before, now, MAXIMUM_ZOOM));
    })
    .onTouchesUp(() => grip.set(null))
    .onFinalize(() => {
      grip.set(null);
      if (!isPinching.get()) return;
      isPinching.set(false);
      view.set(withTiming(limitView(view.get(), imageSize, viewport), { duration: RETURN_MS }));
    });

  const magnified = useAnimatedStyle(() => {
    const { x, y, zoom } = view.get();
    const transform = [{ translateX: x }, { translateY: y }, { scale: zoom }];
    return withAnchorPoint({ transform }, TOP_LEFT, imageSize);
  });

  return (
    <GestureDetector gesture={Gesture.Simultaneous(drag, pinch)}>
      <View style={StyleSheet.absoluteFill}>
        <Animated.View style={[styles.image, imageSize, magnified]}>{children}</Animated.View>
        <Marker tip={tip} view={view} imageSize={imageSize} />
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({ image: { position: 'absolute', top: 0, left: 0 } });
