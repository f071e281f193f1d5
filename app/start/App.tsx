import { useEffect } from 'react';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { ActionSheetHost } from '@/app/components/sheet/ActionSheet';
import { Toast, toastInstance } from '@/app/components/Toast';
import {
  checkSystemPermission,
  disconnectFromCameraWifi,
  loadUserData,
  refreshNotifications,
} from '@/app/connectivity';
import { clearNotificationBadges } from '@/app/connectivity/user/notificationActions';
import { AppBackgroundState } from '@/app/state/records/AppBackgroundState';
import { isAuthApiAvailableInJourney } from '@/app/state/selectors/journeys';
import { getARN, isPermissionGranted } from '@/app/state/selectors/notifications';
import { getIsLoggedIn } from '@/app/state/selectors/session';
import { foreground } from '@/platform/foreground';
import type { ForegroundState } from '@/platform/foreground.types';
import { os } from '@/platform/os';
import { SafeArea } from '@/platform/safeArea';
import { store } from './store';
import { TopStack } from './TopStack';
import { useMissingUserData } from './useMissingUserData';

const { ACTIVE, BACKGROUND, INACTIVE } = AppBackgroundState;

export function App() {
  const isLoggedIn = useAppSelector(getIsLoggedIn);
  useEffect(watchForeground, []);
  useMissingUserData();
  return (
    // Android lays its keyboard over the app; on iOS each screen sees to that itself. Around the safe area, which
    // then leaves no room for the phone's bar under the keyboard. A modal with a field needs its own.
    <KeyboardAvoidingView behavior="padding" enabled={os.name === 'android'} style={styles.screen}>
      <SafeArea>
        <TopStack />
        <ActionSheetHost />
        {/* Whoever logs in next doesn't read what the last user was told. */}
        <Toast key={isLoggedIn ? 'user' : 'guest'} ref={toastInstance} />
      </SafeArea>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });

function watchForeground() {
  store.dispatch(checkSystemPermission());
  let previous: ForegroundState = ACTIVE;
  return foreground.subscribe(state => {
    if (state === ACTIVE && (previous === INACTIVE || previous === BACKGROUND)) comeBack();
    // In the background iOS would cut the connection anyway, and leave the phone without internet.
    if (os.name === 'ios' && state === BACKGROUND && (previous === ACTIVE || previous === INACTIVE)) {
      store.dispatch(disconnectFromCameraWifi({ staysWithCamera: true }));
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
  const state = store.getState();
  // The cloud may never have heard of the last registration.
  const isRegistered = wasGranted && getARN(state) !== undefined;
  if (isPermissionGranted(state) && !isRegistered) store.dispatch(refreshNotifications());
}
