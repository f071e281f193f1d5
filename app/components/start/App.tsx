/*
 * Shows the loading screen until login has succeeded or failed, then the welcome screen, with one
 * toast beside both. From mounting to unmounting it also listens to the app's foreground state,
 * and on each return it clears the badges and may check the system permission again.
 */
import { useEffect, useState } from 'react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Toast, toastInstance } from '@/app/components/Toast';
import { checkSystemPermission, clearNotificationBadges } from '@/app/connectivity/notificationActions';
import { isAuthApiAvailableInJourney } from '@/app/state/selectors/journeys';
import { foreground } from '@/platform/foreground';
import type { ForegroundState } from '@/platform/foreground.types';
import { AppLoading } from './AppLoading';
import { store } from './store';
import { Welcome } from './Welcome';

export function App() {
  const [isLoading, setIsLoading] = useState(true);
  // Success and failure end the loading alike, so a failed login can't leave the user on the
  // loading screen.
  const endLoading = () => setIsLoading(false);
  useEffect(watchForeground, []);

  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      {isLoading ? <AppLoading onSuccessfulLogin={endLoading} onFailedLogin={endLoading} /> : <Welcome />}
      <Toast ref={toastInstance} />
    </SafeAreaProvider>
  );
}

function watchForeground() {
  store.dispatch(checkSystemPermission());
  // The start counts as active, so a first report of 'active' isn't taken for a return.
  let previous: ForegroundState = 'active';
  return foreground.subscribe(state => {
    const isReturn = state === 'active' && (previous === 'inactive' || previous === 'background');
    previous = state;
    if (!isReturn) return;
    if (isAuthApiAvailableInJourney(store.getState())) store.dispatch(checkSystemPermission());
    clearNotificationBadges();
  });
}
