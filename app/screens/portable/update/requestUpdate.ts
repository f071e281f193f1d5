import { leaveCamera, updateInstallationToVersion, waitForConnection } from '@/app/connectivity';
import { getErrorMessage, logWarn } from '@/app/logging/logging';
import type { AsyncAction } from '@/app/state/actions';
import { AppConnectivitySelectors } from '@/app/state/selectors/appConnectivity';
import { getBaseUrlV2 } from '@/app/state/selectors/cloudAddress';
import { getCurrentInstallationId } from '@/app/state/selectors/currentInstallation';
import { getLatestDeviceVersion } from '@/app/state/selectors/deviceVersion';
import { rememberCamera } from '@/app/state/stillWanted';

const ATTEMPTS_TO_REACH_CLOUD = 5;
const ATTEMPTS_TO_ASK_AGAIN = 60;
/** Later the person may have been told that the update failed. */
const LATEST_REQUEST_MS = 300_000;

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

    const requestedAt = new Date();
    const request = () => dispatch(updateInstallationToVersion(installationId, version));
    async function requestUntilHeard() {
      await request();
      if (await waitForConnection(getBaseUrlV2(state), 1)) return;
      // It was lost on the way, and nobody would hear of the update for as long as the person waits.
      const isReached = await waitForConnection(getBaseUrlV2(state), ATTEMPTS_TO_ASK_AGAIN);
      const isInTime = Date.now() - requestedAt.getTime() < LATEST_REQUEST_MS;
      if (isReached && isInTime && isSameCamera()) await request();
    }
    // An update may be under way already, so a refusal decides nothing: the camera's reports do.
    requestUntilHeard().catch(error => {
      logWarn(`The update was not accepted. ${getErrorMessage(error)}`, 'requestUpdate');
    });
    return requestedAt;
  };
}
