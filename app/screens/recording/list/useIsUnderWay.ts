import { useSyncExternalStore } from 'react';
import { subscribeToSeconds } from '@/app/screens/recording/subscribeToSeconds';
import type { PublishEvent } from '@/app/state/records/PublishEvent';
import { isPastEvent, isRecording } from '@/app/state/rules/publishEvents';

/** Whether it is between the recording's start and stop now. Wakes nobody before that changes. */
export function useIsUnderWay(publishEvent: PublishEvent): boolean {
  const subscribe = isPastEvent(publishEvent) ? subscribeToNothing : subscribeToSeconds;
  return useSyncExternalStore(subscribe, () => isRecording(publishEvent));
}

const subscribeToNothing = () => () => {};
