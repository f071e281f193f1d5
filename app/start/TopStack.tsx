import { useState } from 'react';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { getIsLoggedIn } from '@/app/state/selectors/session';
import { AppLoading } from './AppLoading';
import { RootStack } from './RootStack';
import { getScreens } from './screens';

/** Android can build the app's screen anew while its script runs on. That is no start, and checks no log-in. */
export const appStart = { isOver: false };

/** All screens of the app. A log-in or a log-out exchanges them. */
export function TopStack() {
  const [isStarting, setIsStarting] = useState(!appStart.isOver);
  const isLoggedIn = useAppSelector(getIsLoggedIn);
  function end() {
    appStart.isOver = true;
    setIsStarting(false);
  }
  if (isStarting) return <AppLoading onSuccessfulLogin={end} onFailedLogin={end} />;
  return <RootStack screens={getScreens(isLoggedIn)} />;
}
