import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useStore } from 'react-redux';
import { CreateTabbedInstallationHeader } from '@/app/components/header/CreateTabbedInstallationHeader';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { useBatteryStatusNotifications } from '@/app/components/hooks/useBatteryStatusNotifications';
import { useHeartbeat } from '@/app/components/hooks/useHeartbeat';
import { usePolling } from '@/app/components/hooks/usePolling';
import type { ScreenProps } from '@/app/components/screen/ScreenRegistration';
import { withNavigationEvents } from '@/app/components/screen/withNavigationEvents';
import {
  disconnectFromCameraWifi,
  forgetOtherCamera,
  setOriginalConnectionFlow,
  startPollingCameraStatus,
  stopPollingCameraStatus,
  stopPollingVeyraWifiConnection,
} from '@/app/connectivity';
import { useI18n } from '@/app/i18n/useI18n';
import { getErrorMessage, logError } from '@/app/logging/logging';
import { TabbedInstallationRoutes } from '@/app/state/navigation/routes';
import type { RootState } from '@/app/state/RootState';
import { ConnectionFlow } from '@/app/state/records/ConnectionFlow';
import { AppConnectivitySelectors } from '@/app/state/selectors/appConnectivity';
import { getCurrentInstallationId } from '@/app/state/selectors/currentInstallation';
import { getIsCameraWifiNeeded } from '@/app/state/selectors/heartbeat';
import { getIsInstallationStatusRecent } from '@/app/state/selectors/installationStatus';
import { random } from '@/platform/random';
import { ConnectingPage } from './ConnectingPage';
import { enterCamera } from './enterCamera';

const POLLING_INTERVAL_MS = 3000;

const { LOCAL_CONNECTING } = TabbedInstallationRoutes;

/** Waits until a portable camera has reported to the cloud. It stays open below the camera's screens. */
export const TabbedInstallationCloudConnecting = withNavigationEvents(
  ({ navigation, route }: ScreenProps<typeof TabbedInstallationRoutes.CLOUD_CONNECTING>) => {
    const dispatch = useAppDispatch();
    const { getState } = useStore<RootState>();
    const isFocused = useIsFocused();
    const [subscriberId] = useState(() => random.randomUuid());
    const isOnCameraWifi = useAppSelector(AppConnectivitySelectors.connectedToLocalDevice);
    const isStatusRecent = useAppSelector(state =>
      getIsInstallationStatusRecent(state, getCurrentInstallationId(state)),
    );
    const isCameraWifiNeeded = useAppSelector(state =>
      getIsCameraWifiNeeded(state, getCurrentInstallationId(state)),
    );
    const { connecting } = useI18n({ connecting: 'tabbedInstallation.connecting.connectingToCamera' });

    useBatteryStatusNotifications(subscriberId);
    // In front, this screen would take the phone off the camera's Wi-Fi again.
    useHeartbeat(true, !isFocused);
    // Behind the camera's home, which asks by itself, this also ends the polling of the battery's notices.
    usePolling(
      () => startPollingCameraStatus(subscriberId, POLLING_INTERVAL_MS),
      () => stopPollingCameraStatus(subscriberId),
      isFocused,
    );

    useEffect(() => {
      dispatch(forgetOtherCamera());
    }, [dispatch]);

    const moveOn = useEffectEvent(() => {
      dispatch(setOriginalConnectionFlow(ConnectionFlow.Cloud));
      enterCamera(navigation, route.params);
    });

    const joinCamera = useEffectEvent(() => {
      const installationId = getCurrentInstallationId(getState());
      navigation.replace(LOCAL_CONNECTING, { ...route.params, installationId, entryPoint: true });
    });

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

    const step = nextStep({ isOnCameraWifi, isStatusRecent, isCameraWifiNeeded });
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

type Progress = { isOnCameraWifi: boolean; isStatusRecent: boolean; isCameraWifiNeeded: boolean };

function nextStep({ isOnCameraWifi, isStatusRecent, isCameraWifiNeeded }: Progress) {
  if (isStatusRecent && !isOnCameraWifi) return 'moveOn';
  // Or the wait would have no end.
  if (isCameraWifiNeeded) return 'joinCamera';
  return isOnCameraWifi ? 'leaveWifi' : 'wait';
}
