import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { useBatteryStatusNotifications } from '@/app/components/hooks/useBatteryStatusNotifications';
import { useHeartbeat } from '@/app/components/hooks/useHeartbeat';
import { useTimeout } from '@/app/components/hooks/useTimeout';
import type { ScreenProps } from '@/app/components/screen/ScreenRegistration';
import { withNavigationEvents } from '@/app/components/screen/withNavigationEvents';
import {
  connectToWifi,
  disconnectFromWifi,
  getDeviceStatus,
  getJoinErrorScreen,
  leaveCamera,
  resetCameraStatus,
  setInstallationOutOfStack,
  setOriginalConnectionFlow,
  startPollingVeyraWifiConnection,
  taskWithRetries,
} from '@/app/connectivity';
import { useI18n } from '@/app/i18n/useI18n';
import { FlowDiagnosticsFactory } from '@/app/logging/FlowDiagnosticsFactory';
import { getErrorMessage } from '@/app/logging/logging';
import { Op } from '@/app/logging/Op';
import { CameraApi } from '@/app/services/api/CameraApi';
import { isLocalNetworkErrorIOS } from '@/app/services/api/errorTypes';
import { closeRoute } from '@/app/state/navigation/closeRoute';
import { NavigationService } from '@/app/state/navigation/NavigationService';
import { replaceRoute } from '@/app/state/navigation/replaceRoute';
import { TabbedInstallationRoutes } from '@/app/state/navigation/routes';
import { ConnectionFlow } from '@/app/state/records/ConnectionFlow';
import { AppConnectivitySelectors } from '@/app/state/selectors/appConnectivity';
import { hasCamerasSelector } from '@/app/state/selectors/cameraStatus';
import { getCurrentInstallationId } from '@/app/state/selectors/currentInstallation';
import { backKey } from '@/platform/backKey';
import { random } from '@/platform/random';
import { ConnectingPage } from './ConnectingPage';
import { enterCamera } from './enterCamera';

const PAUSE_BEFORE_JOIN_MS = 500;
const LONG_RUNNING_MS = 10_000;

const { LOCAL_CONNECTING, LOCAL_NETWORK_ERROR, KIVO_CONNECTION_ERROR } = TabbedInstallationRoutes;
const diagnostics = FlowDiagnosticsFactory.get(Op.ConnectingToCamera, 'LocalConnecting');

/** Puts the phone on a portable camera's own Wi-Fi. It stays open below the camera's screens. */
export const TabbedInstallationLocalConnecting = withNavigationEvents(
  ({ navigation, route }: ScreenProps<typeof LOCAL_CONNECTING>) => {
    const dispatch = useAppDispatch();
    const stack = useNavigation();
    const isFocused = useIsFocused();
    const [subscriberId] = useState(() => random.randomUuid());
    const currentId = useAppSelector(getCurrentInstallationId);
    const isJoined = useAppSelector(AppConnectivitySelectors.connectedToLocalDevice);
    const hasCameras = useAppSelector(hasCamerasSelector);
    const [isLongRunning, setIsLongRunning] = useState(false);
    const isOpen = useRef(true);
    const isJoining = useRef(false);
    const isAsking = useRef(false);
    const texts = useI18n({
      connecting: 'tabbedInstallation.connecting.connectingToCamera',
      longRunning: 'tabbedInstallation.connecting.connectingToCameraLongRunning',
    });
    const { installationId, entryPoint } = route.params;
    const isCurrent = installationId !== null && installationId === currentId;

    useBatteryStatusNotifications(subscriberId);
    useHeartbeat();
    useTimeout(() => setIsLongRunning(true), isJoined && !isLongRunning ? LONG_RUNNING_MS : null);
    useEffect(() => {
      isOpen.current = true;
      return () => {
        isOpen.current = false;
      };
    }, []);

    const localConnectingParams = route.params;

    const join = useEffectEvent(() => {
      if (isJoining.current) return;
      isJoining.current = true;
      dispatch(resetCameraStatus());
      // Time to read what happens before the phone asks.
      setTimeout(async () => {
        if (isOpen.current) {
          diagnostics.begin();
          await dispatch(connectToWifi({ onCanceled: () => cancel(), onError: error => fail(error) }));
        }
        isJoining.current = false;
      }, PAUSE_BEFORE_JOIN_MS);
    });

    const cancel = useEffectEvent(() => {
      diagnostics.end('UserCanceledLocalConnection');
      closeRoute(NavigationService.navigatorRef, LOCAL_CONNECTING);
      if (entryPoint) dispatch(setInstallationOutOfStack(installationId));
    });

    const fail = useEffectEvent((error: unknown) => {
      const screen = getJoinErrorScreen(error);
      if (screen) diagnostics.end(screen.reason);
      else diagnostics.end('Error', getErrorMessage(error));
      if (isOpen.current) {
        replaceRoute(stack, route.key, screen?.route ?? KIVO_CONNECTION_ERROR, {
          localConnectingParams,
        });
      }
    });

    const askCamera = useEffectEvent(async () => {
      if (isAsking.current) return;
      isAsking.current = true;
      // A camera whose clock is off refuses every signed request.
      await CameraApi.syncCurrentTime().catch(() => {});
      await taskWithRetries({
        async task() {
          if (isOpen.current) await dispatch(getDeviceStatus());
        },
        onFailure(error) {
          if (isOpen.current) giveUp(error);
        },
      });
      isAsking.current = false;
    });

    const giveUp = useEffectEvent((error: unknown) => {
      dispatch(disconnectFromWifi());
      const isLocalNetworkError = isLocalNetworkErrorIOS(error);
      if (isLocalNetworkError) diagnostics.end('LocalNetworkErrorIOS');
      else {
        diagnostics.end(
          'Error',
          getErrorMessage(error) || 'An unknown error occurred getCameraData in LocalConnecting.',
        );
      }
      replaceRoute(stack, route.key, isLocalNetworkError ? LOCAL_NETWORK_ERROR : KIVO_CONNECTION_ERROR, {
        localConnectingParams,
      });
    });

    const moveOn = useEffectEvent(() => {
      diagnostics.end('Success');
      dispatch(startPollingVeyraWifiConnection());
      CameraApi.syncCurrentTime().catch(() => {});
      if (entryPoint) dispatch(setOriginalConnectionFlow(ConnectionFlow.Local));
      enterCamera(navigation, route.params);
    });

    useEffect(() => {
      if (!isFocused) return;
      if (!isJoined) {
        if (isCurrent) join();
      } else if (hasCameras) moveOn();
      else askCamera();
    }, [isFocused, isCurrent, isJoined, hasCameras]);

    // There is no header, so this is the only way to give up.
    const goBack = useEffectEvent(() => {
      closeRoute(NavigationService.navigatorRef, LOCAL_CONNECTING);
      dispatch(leaveCamera(entryPoint ? installationId : null));
      return true;
    });
    useEffect(() => {
      if (isFocused) return backKey.subscribe(() => goBack());
    }, [isFocused]);

    return <ConnectingPage text={isLongRunning ? texts.longRunning : texts.connecting} />;
  },
);

export const LocalConnectingOptions = { headerShown: false, gestureEnabled: false };
