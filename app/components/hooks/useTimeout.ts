import { useEffect, useEffectEvent } from 'react';

/** Calls the latest callback once. A new delay starts anew, null switches it off. */
export function useTimeout(callback: () => void, delayMs: number | null | undefined): void {
  const onTimeout = useEffectEvent(callback);
  useEffect(() => {
    if (delayMs == null || Number.isNaN(delayMs)) return;
    const timer = setTimeout(() => onTimeout(), delayMs);
    return () => clearTimeout(timer);
  }, [delayMs]);
}
