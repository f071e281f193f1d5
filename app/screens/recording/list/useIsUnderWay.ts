import { useSyncExternalStore } from 'react';
import type { PublishEvent } from '@/app/state/records/PublishEvent';
import { isPastEvent, isRecording } from '@/app/state/rules/publishEvents';

/** Whether it is between the recording's start and stop now. Wakes nobody before that changes. */
export function useIsUnderWay(publishEvent: PublishEvent): boolean {
  const subscribe = isPastEvent(publishEvent) ? subscribeToNothing : subscribeToSeconds;
  return useSyncExternalStore(subscribe, () => isRecording(publishEvent));
}

/** For what changes by itself as time passes. */
export function subscribeToSeconds(onSecond: () => void) {
  const timer = setInterval(onSecond, 1000);
  return () => clearInterval(timer);
}

const subscribeToNothing = () => () => {};
