import { useEffect } from 'react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Toast, toastInstance } from '@/app/components/Toast';
import {
  checkSystemPermission,
  disconnectFromCameraWifi,
  loadUserData,
  refreshNotifications,
} from '@/app/connectivity';
import { clearNotificationBadges } from '@/app/connectivity/user/notificationActions';
import { isAuthApiAvailableInJourney } from '@/app/state/selectors/journeys';
import { isPermissionGranted } from '@/app/state/selectors/notifications';
import { foreground } from '@/platform/foreground';
import type { ForegroundState } from '@/platform/foreground.types';
import { os } from '@/platform/os';
import { store } from './store';
import { TopStack } from './TopStack';

export function App() {
  useEffect(watchForeground, []);
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <TopStack />
      <Toast ref={toastInstance} />
    </SafeAreaProvider>
  );
}

function watchForeground() {
  store.dispatch(checkSystemPermission());
  let previous: ForegroundState = 'active';
  return foreground.subscribe(state => {
    if (state === 'active' && (previous === 'inactive' || previous === 'background')) comeBack();
    // In the background iOS would cut the connection anyway, and leave the phone without internet.
    if (os.name === 'ios' && state === 'background' && (previous === 'active' || previous === 'inactive')) {
      store.dispatch(disconnectFromCameraWifi());
    }
    previous = state;
  });
}

function comeBack() {
  if (isAuthApiAvailableInJourney(store.getState())) {
    renewPermission();
    store.dispatch(loadUserData());
  }
  clearNotificationBadges();
}

/** Who comes back from the phone's settings, where they allowed notifications, wants to get them. */
async function renewPermission() {
  const wasGranted = isPermissionGranted(store.getState());
  await store.dispatch(checkSystemPermission());
  if (!wasGranted && isPermissionGranted(store.getState())) store.dispatch(refreshNotifications());
}
