import {
  leaveCamera,
  taskWithRetries,
  updateInstallationToVersion,
  waitForConnection,
} from '@/app/connectivity';
import { getErrorMessage, logWarn } from '@/app/logging/logging';
import { isServerFailure, isUnanswered, isUnreadable } from '@/app/services/api/errorTypes';
import type { AsyncAction } from '@/app/state/actions';
import { AppConnectivitySelectors } from '@/app/state/selectors/appConnectivity';
import { getBaseUrlV2 } from '@/app/state/selectors/cloudAddress';
import { getCurrentInstallationId } from '@/app/state/selectors/currentInstallation';
import { getLatestDeviceVersion } from '@/app/state/selectors/deviceVersion';
import { getIsUpdateUnderWay } from '@/app/state/selectors/statusHistory';
import { rememberCamera } from '@/app/state/stillWanted';

/** For as long as somebody waits for the update. */
const REQUESTS = { retries: 120, retryDelay: 5000 };

/**
 * Has the cloud bring the newest software onto the current camera. Gives the time of the request, or null when
 * there was nothing to ask for. While it `isWanted`, a request that the cloud didn't get, or had trouble
 * with, is sent again.
 */
export function requestUpdate(isWanted: () => boolean): AsyncAction<Promise<Date | null>> {
  return async (dispatch, getState) => {
    const state = getState();
    const installationId = getCurrentInstallationId(state);
    const version = getLatestDeviceVersion(state)?.full;
    const isSameCamera = rememberCamera(getState);

    // Also ends a join that is under way, which would break off the update.
    const departure = dispatch(leaveCamera());
    if (AppConnectivitySelectors.connectedToLocalDevice(state)) {
      await departure;
      await waitForConnection(getBaseUrlV2(state));
    }
    if (!installationId || !version || !isSameCamera()) return null;

    taskWithRetries({
      async task() {
        if (!isWanted() || !isSameCamera()) return;
        try {
          await dispatch(updateInstallationToVersion(installationId, version));
        } catch (error) {
          logWarn(`The update was not accepted. ${getErrorMessage(error)}`, 'requestUpdate');
          // An update may be under way already, so a refusal decides nothing: the camera's reports do. They also
          // tell when the request has arrived and only its answer was lost.
          if (mayPass(error) && !getIsUpdateUnderWay(getState(), installationId)) throw error;
        }
      },
      options: REQUESTS,
      onFailure() {},
    });
    return new Date();
  };
}

/** Trouble on the way, in the cloud, or with a Wi-Fi that answers everything with its own log-in page. */
function mayPass(error: unknown): boolean {
  return isUnanswered(error) || isServerFailure(error) || isUnreadable(error);
}
