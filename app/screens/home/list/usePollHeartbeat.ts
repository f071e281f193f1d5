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
    const timer = setInterval(() => {
      for (const installationId of installationIds) dispatch(getLatestHeartbeat(installationId));
    }, PERIOD_MS);
    return () => clearInterval(timer);
  }, [installationIds, isViewActive, dispatch]);
}
