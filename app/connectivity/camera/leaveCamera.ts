import { setInstallationOutOfStack } from '@/app/connectivity/installation/installationActions';
import { stopPollingVeyraWifiConnection } from '@/app/connectivity/loops/pollingActions';
import { getErrorMessage, logError } from '@/app/logging/logging';
import type { AsyncAction } from '@/app/state/actions';
import { ConnectionFlow } from '@/app/state/records/ConnectionFlow';
import { AppConnectivitySelectors } from '@/app/state/selectors/appConnectivity';
import { disconnectFromCameraWifi, setOriginalConnectionFlow } from './connectionActions';

/**
 * For everyone who goes away from a camera, wherever to: the phone leaves its Wi-Fi, a join that is under way
 * comes to nothing, and the installation that is given is no longer the current one. Never throws: whatever
 * becomes of the Wi-Fi, the person gets on.
 */
export function leaveCamera(installationId?: string | null): AsyncAction<Promise<void>> {
  return async (dispatch, getState) => {
    // The phone isn't coming back to this Wi-Fi by itself.
    if (AppConnectivitySelectors.originalConnectionFlow(getState()) === ConnectionFlow.Local) {
      dispatch(setOriginalConnectionFlow(ConnectionFlow.None));
    }
    try {
      // First, or it would bring the phone back.
      dispatch(stopPollingVeyraWifiConnection());
      await dispatch(disconnectFromCameraWifi());
    } catch (error) {
      logError(`Could not leave the camera's Wi-Fi. ${getErrorMessage(error)}`, 'leaveCamera');
    }
    if (installationId) dispatch(setInstallationOutOfStack(installationId));
  };
}
