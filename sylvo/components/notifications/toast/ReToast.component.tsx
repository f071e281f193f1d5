/*
 * Slides a toast in and out by one Reanimated shared value, which holds its distance from its
 * place. An effect starts the entry and the timer, the timer starts the exit, and the end of the
 * exit calls the owner back on the script thread.
 */
import { useEffect, useEffectEvent } from 'react';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { getToastDurationMillis } from './getToastDurationMillis';
import ToastContent from './ToastContent.component';
import {
  TOAST_BOUNCINESS,
  TOAST_SLIDE_MS,
  TOAST_TOP_OFFSET,
  type ToastProps,
  toastPlaces,
} from './toastPlaces';

const slide = { duration: TOAST_SLIDE_MS, easing: Easing.elastic(TOAST_BOUNCINESS) };
/**
 * More than the container's greatest width of 480, so the shift covers the whole toast.
 */
const RIGHT_OFFSET = 540;

/** Moves on the UI thread, however busy the script thread is. */
export default function ReToast({
  duration,
  isVisible = false,
  onDismiss,
  position = 'bottom',
  containerPosition = 'absolute',
  ...content
}: ToastProps) {
  const { type, action } = content;
  const isTop = position === 'top';
  const awayOffset = isTop ? TOAST_TOP_OFFSET : RIGHT_OFFSET;
  const offset = useSharedValue(awayOffset);

  function enter() {
    offset.set(withTiming(0, slide));
  }

  function leave() {
    offset.set(
      withTiming(awayOffset, slide, isFinished => {
        // This callback runs on the UI thread, so the owner's function has to be scheduled on the
        // script thread. If another movement takes over before the end, isFinished is false and
        // the owner isn't told.
        if (isFinished && onDismiss) scheduleOnRN(onDismiss);
      }),
    );
  }

  // Effect events see the latest props without being dependencies, so a new onDismiss function
  // doesn't restart the timer.
  const start = useEffectEvent(enter);
  const onTimeUp = useEffectEvent(leave);

  // The action is compared by identity: a caller who builds a new one at each render makes the
  // toast come in again and its time start over.
  useEffect(() => {
    start();
    const durationMs = getToastDurationMillis(type, action, duration);
    if (durationMs < 0) return;
    const timer = setTimeout(onTimeUp, durationMs);
    return () => clearTimeout(timer);
  }, [type, action, duration]);

  const movement = useAnimatedStyle(() => ({
    transform: [isTop ? { translateY: offset.get() } : { translateX: offset.get() }],
  }));

  return (
    <Animated.View
      style={[
        toastPlaces.container,
        isTop ? toastPlaces.top : toastPlaces.bottom,
        { position: containerPosition },
        movement,
      ]}
    >
      <ToastContent {...content} onDismiss={isVisible ? leave : enter} />
    </Animated.View>
  );
}
