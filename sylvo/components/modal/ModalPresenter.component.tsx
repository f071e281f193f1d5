import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { Modal, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Gesture, GestureDetector, GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated, {
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useModalTurn } from './useModalTurn';

type ModalPresenterProps = {
  isOpen: boolean;
  /** A card fades in at the centre and can be swiped down, a panel slides up from the bottom edge. */
  presentation: 'card' | 'panel';
  backdropColor?: string;
  /**
   * The wish to leave: the back key (Escape in the browser), a press beside the content, a swipe.
   * Nothing closes by itself: that is up to whoever sets `isOpen`.
   */
  onLeave?: () => void;
  /** A press beside the content doesn't count as the wish to leave. */
  ignoresPressOutside?: boolean;
  onAfterOpen?: () => void;
  /** The content has left the screen. */
  onAfterClose?: () => void;
  children: ReactNode;
};

const durationsMs = { card: { enter: 400, exit: 200 }, panel: { enter: 300, exit: 300 } };
const CARD_EXIT_DISTANCE = 100;
const SWIPE_DISTANCE = 80;
const SWIPE_SPEED = 800;

export default function ModalPresenter({
  isOpen,
  presentation,
  backdropColor,
  onLeave,
  ignoresPressOutside = false,
  onAfterOpen,
  onAfterClose,
  children,
}: ModalPresenterProps) {
  const { height: windowHeight } = useWindowDimensions();
  // Stays behind `isOpen` until the exit movement is over.
  const [isMounted, setIsMounted] = useState(isOpen);
  if (isOpen && !isMounted) setIsMounted(true);
  const hasTurn = useModalTurn(isMounted);
  const isWaiting = isOpen && !hasTurn;
  const openness = useSharedValue(0);
  const drag = useSharedValue(0);

  const finish = useEffectEvent((wasOpening: boolean) => {
    // Word of a finished movement may come after the next one has begun.
    if (wasOpening !== isOpen) return;
    if (isOpen) {
      onAfterOpen?.();
    } else if (isMounted) {
      setIsMounted(false);
      onAfterClose?.();
    }
  });

  useEffect(() => {
    if (isWaiting) return;
    const duration = durationsMs[presentation][isOpen ? 'enter' : 'exit'];
    if (isOpen) drag.set(0);
    else cancelAnimation(drag);
    openness.set(
      withTiming(isOpen ? 1 : 0, { duration }, isFinished => {
        if (isFinished) scheduleOnRN(finish, isOpen);
      }),
    );
  }, [isOpen, isWaiting, presentation, openness, drag]);

  const leave = isOpen ? onLeave : undefined;
  const swipeDown = Gesture.Pan()
    .enabled(presentation === 'card')
    .activeOffsetY(10)
    .onUpdate(event => {
      drag.set(Math.max(0, event.translationY));
    })
    .onEnd(event => {
      drag.set(withTiming(0));
      const isFarEnough = event.translationY > SWIPE_DISTANCE || event.velocityY > SWIPE_SPEED;
      if (isFarEnough && leave) scheduleOnRN(leave);
    });

  const backdrop = useAnimatedStyle(() => ({ opacity: openness.get() }));
  const content = useAnimatedStyle(() => {
    const away = 1 - openness.get();
    if (presentation === 'panel') return { transform: [{ translateY: away * windowHeight }] };
    const exit = isOpen ? 0 : away * CARD_EXIT_DISTANCE;
    return { opacity: openness.get(), transform: [{ translateY: drag.get() + exit }] };
  });

  return (
    <Modal
      visible={isMounted && hasTurn}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      supportedOrientations={['portrait', 'landscape']}
      onRequestClose={leave}
    >
      <GestureHandlerRootView
        // A second press on a button that has just closed the modal must not count.
        pointerEvents={isOpen ? 'auto' : 'none'}
        style={[styles.screen, styles[presentation]]}
      >
        <Animated.View style={[styles.backdrop, { backgroundColor: backdropColor }, backdrop]}>
          <View
            style={styles.screen}
            onStartShouldSetResponder={() => true}
            onResponderRelease={ignoresPressOutside ? undefined : leave}
          />
        </Animated.View>
        <GestureDetector gesture={swipeDown}>
          <Animated.View accessibilityViewIsModal onAccessibilityEscape={leave} style={content}>
            {children}
          </Animated.View>
        </GestureDetector>
      </GestureHandlerRootView>
    </Modal>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  card: { alignItems: 'center', justifyContent: 'center' },
  panel: { justifyContent: 'flex-end' },
  backdrop: StyleSheet.absoluteFill,
});
