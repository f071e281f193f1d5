import { useSyncExternalStore } from 'react';
import { foreground } from '@/platform/foreground';

/** As the key of a component that writes times, it has them written anew after a journey. */
export function useTimeZone(): number {
  return useSyncExternalStore(foreground.subscribe, () => new Date().getTimezoneOffset());
}
