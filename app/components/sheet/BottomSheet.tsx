/*
 * Draws a panel of a given height that can be dragged down by its top edge. The caller owns
 * `isOpen`: a drag, the back key or a permitted outside press only calls `onLeave`, and the panel
 * closes when the caller answers with `isOpen` false. `drag` holds the downward shift on the UI
 * thread, and `wasOpen` makes sure that each opening is reported as closed once, whether the
 * closing motion finishes or the component is unmounted.
 */
import { type ReactNode, use, useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import { ColorsLight } from '@/sylvo/components/colors/palettes';
import ModalPresenter from '@/sylvo/components/modal/ModalPresenter.component';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import { EnvironmentProvider } from '@/sylvo/components/theme/theme';

type BottomSheetProps = {
  isOpen: boolean;
  /** Without the phone's bar at the bottom. On a low screen the sheet is lower. */
  height: number;
  /** The wish to leave: the back key, or the top edge drawn down. Nothing closes by itself. */
  onLeave: () => void;
  /** A press beside the sheet counts as well. */
  canLeaveByPressOutside?: boolean;
  /** Once for each time it was open, whatever ended that; also when the sheet is removed with its screen. */
  onClosed?: () => void;
  testID?: string;
  children: ReactNode;
};

/**
 * A drag leaves when it passes either limit: 81 points slowly, or 30 points at a speed of 900.
 * Exactly 80 points at exactly 800 does not.
 */
const DRAG_DISTANCE = 80;
const DRAG_SPEED = 800;

export function BottomSheet({
  isOpen,
  height,
  onLeave,
  canLeaveByPressOutside = false,
  onClosed,
  testID,
  children,
}: BottomSheetProps) {
  // Caps the height on a low window. Otherwise a `height` of 300 with a bottom inset of 34 gives a
  // panel of 334, with 300 left above the padding.
  const { height: windowHeight } = useWindowDimensions();
  const insets = use(SafeAreaInsetsContext) ?? { top: 0, bottom: 0 };
  const drag = useSharedValue(0);

  // A ref, because changing it must not cause a render.
  const wasOpen = useRef(false);
  // Called both after the closing motion and on unmount; the flag lets only the first call
  // through, and none if the sheet was never open. As an effect event it sees the latest
  // `onClosed`, although the unmount effect runs with empty dependencies.
  const tellClosed = useEffectEvent(() => {
    if (!wasOpen.current) return;
    wasOpen.current = false;
    onClosed?.();
  });
  useEffect(() => {
    if (isOpen) {
      wasOpen.current = true;
      // Clears the shift left over from the drag that closed the sheet last time.
      drag.set(0);
    } else {
      // Stops the slide back to the top that `onEnd` started, so the panel does not move up while
      // it is leaving.
      cancelAnimation(drag);
    }
  }, [isOpen, drag]);
  useEffect(() => () => tellClosed(), []);

  // Starts only after 10 points downwards. The detector covers just the top edge, which leaves
  // touches on the content to the children.
  const drawDown = Gesture.Pan()
    .activeOffsetY(10)
    .onUpdate(event => {
      // Upward movement counts as zero, so the panel cannot be lifted above its place.
      drag.set(Math.max(0, event.translationY));
    })
    .onEnd(event => {
      // Slides back in every case, because the caller may keep the sheet open.
      drag.set(withTiming(0));
      // Gesture callbacks run on the UI thread, while `onLeave` belongs to the React Native thread
      // and has to be scheduled there.
      if (event.translationY > DRAG_DISTANCE || event.velocityY > DRAG_SPEED) scheduleOnRN(onLeave);
    });
  const place = useAnimatedStyle(() => ({ transform: [{ translateY: drag.get() }] }));

  return (
    <ModalPresenter
      isOpen={isOpen}
      presentation="panel"
      backdropColor={ColorsLight.bgScrim}
      onLeave={onLeave}
      ignoresPressOutside={!canLeaveByPressOutside}
      onAfterClose={tellClosed}
    >
      <EnvironmentProvider envOverride="light">
        <Animated.View
          testID={testID}
          style={[
            styles.sheet,
            {
              height: Math.min(height + insets.bottom, windowHeight - insets.top - SylvoSpace.two),
              paddingBottom: insets.bottom,
            },
            place,
          ]}
        >
          <GestureDetector gesture={drawDown}>
            <View style={styles.topEdge}>
              <View style={styles.handle} />
            </View>
          </GestureDetector>
          <View style={styles.content}>{children}</View>
        </Animated.View>
      </EnvironmentProvider>
    </ModalPresenter>
  );
}

const styles = StyleSheet.create({
  sheet: {
    overflow: 'hidden',
    alignSelf: 'center',
    width: '100%',
    maxWidth: 640,
    borderTopLeftRadius: SylvoSpace.one,
    borderTopRightRadius: SylvoSpace.one,
    backgroundColor: ColorsLight.bgLevel0,
  },
  topEdge: { alignItems: 'center', justifyContent: 'center', height: SylvoSpace.two },
  handle: { width: 40, height: 4, borderRadius: 2, backgroundColor: ColorsLight.bgLevel3Accent },
  content: { flex: 1 },
});
