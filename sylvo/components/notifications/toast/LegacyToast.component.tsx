/*
 * Slides a toast in from above or from the right with React Native's Animated, waits as long as
 * getToastDurationMillis says and slides it out again. The owner hears of it through onDismiss
 * once that last slide has ended.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { getToastDurationMillis } from './getToastDurationMillis';
import ToastContent from './ToastContent.component';
import {
  TOAST_BOUNCINESS,
  TOAST_SLIDE_MS,
  TOAST_TOP_OFFSET,
  type ToastProps,
  toastPlaces,
} from './toastPlaces';

const RIGHT_OFFSET = 400;

/** Moves on the script thread, and comes in anew at every draw. */
export default function LegacyToast({
  duration,
  isVisible = false,
  onDismiss,
  position = 'bottom',
  ...content
}: ToastProps) {
  const isTop = position === 'top';
  const awayOffset = isTop ? TOAST_TOP_OFFSET : RIGHT_OFFSET;
  // The initialiser runs once, so the same Animated.Value lives through all renders and a running
  // slide isn't lost.
  const [offset] = useState(() => new Animated.Value(awayOffset));

  function enter() {
    // Jumps back to the waiting place first, so that the slide covers the whole way even if the
    // toast was already in.
    offset.setValue(awayOffset);
    slide(offset, 0).start();
  }

  function leave() {
    slide(offset, awayOffset).start(() => onDismiss?.());
  }

  const start = useEffectEvent(() => {
    enter();
    return getToastDurationMillis(content.type, content.action, duration);
  });
  const onTimeUp = useEffectEvent(leave);

  // With no dependency list this runs after every render. The cleanup clears the old timer before
  // a new one is set, so two never run side by side.
  useEffect(() => {
    const durationMs = start();
    // A negative duration means that the toast stays, so there is no timer to set or clear.
    if (durationMs < 0) return;
    const timer = setTimeout(onTimeUp, durationMs);
    return () => clearTimeout(timer);
  });

  return (
    <Animated.View
      style={[
        toastPlaces.container,
        isTop ? toastPlaces.top : toastPlaces.bottom,
        { transform: [isTop ? { translateY: offset } : { translateX: offset }] },
      ]}
    >
      <ToastContent {...content} onDismiss={isVisible ? leave : enter} />
    </Animated.View>
  );
}

/**
 * Both directions share this timing, so leaving takes as long as coming: 400 ms.
 */
function slide(offset: Animated.Value, toValue: number) {
  return Animated.timing(offset, {
    toValue,
    duration: TOAST_SLIDE_MS,
    easing: Easing.elastic(TOAST_BOUNCINESS),
    useNativeDriver: false,
  });
}
