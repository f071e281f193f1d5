import { useEffect } from 'react';
import { backKey } from '@/platform/backKey';

/** Android's back key does nothing meanwhile: only the screen's own buttons lead on. */
export function useBackKeyOff(isOff: boolean): void {
  useEffect(() => {
    if (isOff) return backKey.subscribe(() => true);
  }, [isOff]);
}
