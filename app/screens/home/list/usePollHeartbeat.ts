import { useEffect } from 'react';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { useIsViewActive } from '@/app/components/hooks/useIsViewActive';
import { getLatestHeartbeat } from '@/app/connectivity';

const PERIOD_MS = 4000;

/** Keeps the live state of these cameras fresh while somebody looks. */
export function usePollHeartbeat(installationIds: readonly string[]) {
  const dispatch = useAppDispatch();
  const isViewActive = useIsViewActive();
  useEffect(() => {
    if (!isViewActive) return;
    // On a slow network the questions would pile up, and the camera that is opened next would wait behind them.
    const asked = new Set<string>();
    const timer = setInterval(() => {
      for (const installationId of installationIds) {
        if (asked.has(installationId)) continue;
        asked.add(installationId);
        dispatch(getLatestHeartbeat(installationId)).finally(() => asked.delete(installationId));
      }
    }, PERIOD_MS);
    return () => clearInterval(timer);
  }, [installationIds, isViewActive, dispatch]);
}
