/*
 * Keeps the user on a waiting page until a portable camera can be used by way of the cloud, or
 * hands over to the screen that joins the camera's own Wi-Fi. Selectors and one timeout feed
 * nextStep, and while the screen is in front an effect acts on its answer. Moving on and joining
 * navigate away. Leaving the Wi-Fi only changes the connection, and the store's new state then
 * leads to the next step.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useStore } from 'react-redux';
import { CreateTabbedInstallationHeader } from '@/app/components/header/CreateTabbedInstallationHeader';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { useHeartbeat } from '@/app/components/hooks/useHeartbeat';
import { usePolling } from '@/app/components/hooks/usePolling';
import { useTimeout } from '@/app/components/hooks/useTimeout';
import type { ScreenProps } from '@/app/components/screen/ScreenRegistration';
import { withNavigationEvents } from '@/app/components/screen/withNavigationEvents';
import {
  disconnectFromCameraWifi,
  startPollingCameraStatus,
  stopPollingCameraStatus,
  stopPollingVeyraWifiConnection,
} from '@/app/connectivity';
import { useI18n } from '@/app/i18n/useI18n';
import { getErrorMessage, logError } from '@/app/logging/logging';
import { TabbedInstallationRoutes } from '@/app/state/navigation/routes';
import type { RootState } from '@/app/state/RootState';
import { deviceHasRecentlyCheckedHeartbeat } from '@/app/state/rules/heartbeats';
import { AppConnectivitySelectors } from '@/app/state/selectors/appConnectivity';
import { getCurrentInstallationId } from '@/app/state/selectors/currentInstallation';
import { getIsCameraWifiNeeded, getLatestHeartbeatForInstallation } from '@/app/state/selectors/heartbeat';
import { getIsInstallationStatusRecent } from '@/app/state/selectors/installationStatus';
import { ConnectingPage } from './ConnectingPage';
import { enterCamera } from './enterCamera';

const POLLING_INTERVAL_MS = 3000;
/** A camera that is online reports every few seconds. Some report late, but can be used all the same. */
const LONGEST_WAIT_FOR_REPORT_MS = 45_000;

const { LOCAL_CONNECTING } = TabbedInstallationRoutes;

/** Waits until a portable camera has reported to the cloud. */
export const TabbedInstallationCloudConnecting = withNavigationEvents(
  ({ navigation, route }: ScreenProps<typeof TabbedInstallationRoutes.CLOUD_CONNECTING>) => {
    const dispatch = useAppDispatch();
    // Lets joinCamera read the installation at the moment it navigates, without a subscription of
    // its own.
    const { getState } = useStore<RootState>();
    const isFocused = useIsFocused();
    // Nothing sets this back, so once the long wait is over a good heartbeat is enough for as long
    // as the screen is mounted.
    const [hasWaitedLong, setHasWaitedLong] = useState(false);
    const isOnCameraWifi = useAppSelector(AppConnectivitySelectors.connectedToLocalDevice);
    const isStatusRecent = useAppSelector(state =>
      getIsInstallationStatusRecent(state, getCurrentInstallationId(state)),
    );
    // Both conditions have to hold: an old heartbeat that says online doesn't count, and a missing
    // one gives false.
    const isOnline = useAppSelector(state => {
      const heartbeat = getLatestHeartbeatForInstallation(state, getCurrentInstallationId(state));
      return deviceHasRecentlyCheckedHeartbeat(heartbeat) && heartbeat?.isOnline === true;
    });
    const isCameraWifiNeeded = useAppSelector(state =>
      getIsCameraWifiNeeded(state, getCurrentInstallationId(state)),
    );
    const { connecting } = useI18n({ connecting: 'tabbedInstallation.connecting.connectingToCamera' });

    // In front, this screen would take the phone off the camera's Wi-Fi again.
    useHeartbeat(true, !isFocused);
    usePolling(id => startPollingCameraStatus(id, POLLING_INTERVAL_MS), stopPollingCameraStatus, isFocused);
    useTimeout(() => setHasWaitedLong(true), LONGEST_WAIT_FOR_REPORT_MS);

    const moveOn = useEffectEvent(() => enterCamera(navigation, { ...route.params, entryPoint: true }));

    // Replaces this screen, so that going back from the next one doesn't lead into this wait
    // again.
    const joinCamera = useEffectEvent(() => {
      const installationId = getCurrentInstallationId(getState());
      navigation.replace(LOCAL_CONNECTING, { ...route.params, installationId, entryPoint: true });
    });

    // Success needs no code here: once isOnCameraWifi turns false, nextStep gives another answer
    // and the effect runs again.
    const leaveWifi = useEffectEvent(async () => {
      try {
        // First, or it would bring the phone back.
        dispatch(stopPollingVeyraWifiConnection());
        await dispatch(disconnectFromCameraWifi());
      } catch (error) {
        logError(getErrorMessage(error), 'TabbedInstallationCloudConnecting.doDisconnect');
        // Here the wait would have no end.
        if (navigation.isFocused()) navigation.popToTop();
      }
    });

    // A recent status is enough at once. With nothing but an online heartbeat this is still false
    // after 20 seconds, and turns true after 45.
    const isReady = isStatusRecent || (hasWaitedLong && isOnline);
    const step = nextStep({ isOnCameraWifi, isReady, isCameraWifiNeeded });
    // Depends on the name of the step and not on what it was derived from, so a new heartbeat that
    // leaves the step as it is doesn't repeat a navigation or a disconnect. 'wait' has no action.
    useEffect(() => {
      if (!isFocused) return;
      if (step === 'moveOn') moveOn();
      else if (step === 'joinCamera') joinCamera();
      else if (step === 'leaveWifi') leaveWifi();
    }, [isFocused, step]);

    return <ConnectingPage text={step === 'moveOn' ? undefined : connecting} />;
  },
);

export const CloudConnectingOptions = () => CreateTabbedInstallationHeader({ showSettings: false });

type Progress = { isOnCameraWifi: boolean; isReady: boolean; isCameraWifiNeeded: boolean };

/**
 * The order matters. A camera that is ready while the phone is off its Wi-Fi is entered even if
 * that Wi-Fi counts as needed. Ready but still on the Wi-Fi, with no need for it, gives
 * 'leaveWifi' first and 'moveOn' once the phone is off.
 */
function nextStep({ isOnCameraWifi, isReady, isCameraWifiNeeded }: Progress) {
  if (isReady && !isOnCameraWifi) return 'moveOn';
  // Or the wait would have no end.
  if (isCameraWifiNeeded) return 'joinCamera';
  return isOnCameraWifi ? 'leaveWifi' : 'wait';
}
