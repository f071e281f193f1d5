import { leaveCamera, updateInstallationToVersion, waitForConnection } from '@/app/connectivity';
import { getErrorMessage, logWarn } from '@/app/logging/logging';
import type { AsyncAction } from '@/app/state/actions';
import { AppConnectivitySelectors } from '@/app/state/selectors/appConnectivity';
import { getBaseUrlV2 } from '@/app/state/selectors/cloudAddress';
import { getCurrentInstallationId } from '@/app/state/selectors/currentInstallation';
import { getLatestDeviceVersion } from '@/app/state/selectors/deviceVersion';
import { rememberCamera } from '@/app/state/stillWanted';

/** A second or more each. The request is sent once, and would be lost before the phone is back on the internet. */
const ATTEMPTS_TO_REACH_CLOUD = 20;

/**
 * Has the cloud bring the newest software onto the current camera. Gives the time of the request, or null when
 * there was nothing to ask for.
 */
export function requestUpdate(): AsyncAction<Promise<Date | null>> {
  return async (dispatch, getState) => {
    const state = getState();
    const installationId = getCurrentInstallationId(state);
    const version = getLatestDeviceVersion(state)?.full;
    const isSameCamera = rememberCamera(getState);

    // Also ends a join that is under way, which would break off the update.
    const departure = dispatch(leaveCamera());
    if (AppConnectivitySelectors.connectedToLocalDevice(state)) {
      await departure;
      await waitForConnection(getBaseUrlV2(state), ATTEMPTS_TO_REACH_CLOUD);
    }
    if (!installationId || !version || !isSameCamera()) return null;

    // An update may be under way already, so a refusal decides nothing: the camera's reports do.
    dispatch(updateInstallationToVersion(installationId, version)).catch(error => {
      logWarn(`The update was not accepted. ${getErrorMessage(error)}`, 'requestUpdate');
    });
    return new Date();
  };
}
