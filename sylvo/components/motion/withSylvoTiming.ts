import { Easing, withTiming } from 'react-native-reanimated';

const durationsMs = { fast: 150, default: 300, slow: 450 };

/** `onEnd` runs on the UI thread, so it must be a worklet. */
export function withSylvoTiming(
  toValue: number,
  speed: keyof typeof durationsMs = 'default',
  onEnd?: (isFinished?: boolean) => void,
): number {
  'worklet';
  return withTiming(toValue, { duration: durationsMs[speed], easing: Easing.linear }, onEnd);
}
