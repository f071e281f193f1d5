/*
 * Gives a component the current `foreground.state`, and draws it again when that changes.
 */
import { useSyncExternalStore } from 'react';
import { foreground } from '@/platform/foreground';
import type { ForegroundState } from '@/platform/foreground.types';

export function useAppBackgroundState(): ForegroundState {
  return useSyncExternalStore(foreground.subscribe, () => foreground.state);
}
