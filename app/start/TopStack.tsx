import { useState } from 'react';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { getIsLoggedIn } from '@/app/state/selectors/session';
import { AppLoading } from './AppLoading';
import { RootStack } from './RootStack';
import { getScreens } from './screens';

/** All screens of the app. A log-in or a log-out exchanges them. */
export function TopStack() {
  const [isStarting, setIsStarting] = useState(true);
  const isLoggedIn = useAppSelector(getIsLoggedIn);
  const end = () => setIsStarting(false);
  if (isStarting) return <AppLoading onSuccessfulLogin={end} onFailedLogin={end} />;
  return <RootStack screens={getScreens(isLoggedIn)} />;
}
