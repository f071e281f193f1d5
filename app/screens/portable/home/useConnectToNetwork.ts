import { useNavigation } from '@react-navigation/native';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import {
  disconnectFromWifiIfOnline,
  getDeviceStatus,
  resetConnectingDeviceToNetworkWorkflowState,
  setConnectingDeviceToNetworkWorkflowState,
  setOriginalConnectionFlow,
  startPollingVeyraWifiConnection,
} from '@/app/connectivity';
import { getErrorMessage, logError } from '@/app/logging/logging';
import type { AsyncAction } from '@/app/state/actions';
import { closeRoute } from '@/app/state/navigation/closeRoute';
import { openRoute } from '@/app/state/navigation/openRoute';
import { ConnectDeviceToNetworkRoutes } from '@/app/state/navigation/routes';
import { ConnectDeviceToNetworkWorkflowState } from '@/app/state/records/ConnectDeviceToNetworkWorkflowState';
import { ConnectionFlow } from '@/app/state/records/ConnectionFlow';
import { getCurrentInstallation } from '@/app/state/selectors/currentInstallation';
import { rememberCamera } from '@/app/state/stillWanted';

type Stack = Parameters<typeof closeRoute>[0];

type Origin = 'camera status' | 'the recordings screen' | 'the update requirements';

/**
 * Gives what opens the page on which a portable camera joins a Wi-Fi network. `origin` tells in the log where the
 * person was coming back to when that failed. Once the camera has joined, `onWifiConnected` takes the place of the
 * way back.
 */
export function useConnectToNetwork(origin: Origin, onWifiConnected?: () => void): () => void {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  return () => {
    const stack: Stack = navigation.getParent() ?? navigation;
    dispatch(resetConnectingDeviceToNetworkWorkflowState());
    openRoute(navigation, ConnectDeviceToNetworkRoutes.CONNECT, {
      onBack: dispatch(createExit(stack, origin)),
      onWifiConnected,
    });
  };
}

/** The way out of one visit to the page. The back button, a refused join and a good one may all ask for it. */
function createExit(stack: Stack, origin: Origin): AsyncAction<() => Promise<void>> {
  return (dispatch, getState) => {
    let isLeaving = false;
    let hasLeft = false;
    return async () => {
      if (isLeaving) return;
      isLeaving = true;
      const isSameCamera = rememberCamera(getState);
      try {
        if (getCurrentInstallation(getState())) {
          const isOffCameraWifi = await dispatch(disconnectFromWifiIfOnline());
          if (!isSameCamera()) return;
          dispatch(setOriginalConnectionFlow(isOffCameraWifi ? ConnectionFlow.Cloud : ConnectionFlow.Local));
          if (!isOffCameraWifi) dispatch(startPollingVeyraWifiConnection());
        }
        closeRoute(stack, ConnectDeviceToNetworkRoutes.CONNECT);
        hasLeft = true;
        await dispatch(getDeviceStatus(true));
        if (isPageOpen(stack)) return;
        dispatch(
          setConnectingDeviceToNetworkWorkflowState(
            ConnectDeviceToNetworkWorkflowState.AppDisconnectedFromDevice,
          ),
        );
      } catch (error) {
        isLeaving = hasLeft;
        logError(getErrorMessage(error, `An unknown error occurred navigating back to ${origin}.`), 'onBack');
      }
    };
  };
}

/** While the camera was telling its state, the person may have come back for a second visit. */
function isPageOpen(stack: Stack): boolean {
  return Boolean(stack.getState()?.routes.some(({ name }) => name === ConnectDeviceToNetworkRoutes.CONNECT));
}
