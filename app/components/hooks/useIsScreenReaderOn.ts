/*
 * Reads the screen reader's state and rerenders the component when that changes.
 */
import { useSyncExternalStore } from 'react';
import { screenReader } from '@/platform/screenReader';

export function useIsScreenReaderOn(): boolean {
  return useSyncExternalStore(screenReader.subscribe, () => screenReader.isOn);
}
