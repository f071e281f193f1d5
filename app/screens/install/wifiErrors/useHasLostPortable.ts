import { useState } from 'react';
import { useStore } from 'react-redux';
import type { RootState } from '@/app/state/RootState';
import { getIsKivoInstallation } from '@/app/state/selectors/currentInstallation';
import { getIsLoggedIn } from '@/app/state/selectors/session';

/**
 * Gives how to ask whether the log-in has ended with which a portable camera was opened. The app has then closed
 * all of the camera's own screens, and no longer knows what kind of camera it was.
 */
export function useHasLostPortable(): () => boolean {
  const { getState } = useStore<RootState>();
  const [isPortable] = useState(() => getIsKivoInstallation(getState()));
  return () => isPortable && !getIsLoggedIn(getState());
}
