/*
 * Fetches the status reports of the current installation in rounds and spreads them over the
 * store. `subscriberCounted` runs the worker while somebody subscribes and shares a settings
 * record with it. The worker ends when no installation is current, and then polling resumes only
 * after all subscribers have left and one has come back. Failures are logged and tried again after
 * the usual rest.
 */
import type { SagaIterator } from 'redux-saga';
import { call, delay, put, select } from 'redux-saga/effects';
import { saveCameraStatus } from '@/app/connectivity/camera/cameraActions';
import { updateLatestStatus } from '@/app/connectivity/camera/deviceStatusActions';
import {
  fetchStatusHistory,
  setInstallationStatusHistory,
} from '@/app/connectivity/camera/statusHistoryActions';
import { logWarn } from '@/app/logging/logging';
import {
  INSTALLATION_STATUS_HISTORY_START_POLLING,
  INSTALLATION_STATUS_HISTORY_STOP_POLLING,
} from '@/app/state/actionTypes';
import type { RootState } from '@/app/state/RootState';
import type { DeviceStatus } from '@/app/state/records/DeviceStatus';
import { getCurrentInstallationId } from '@/app/state/selectors/currentInstallation';
import { rememberCameraInLoop } from '@/app/state/stillWanted';
import { shortestInterval, subscriberCounted } from './subscriberCounted';

type StatusHistorySettings = { pollingIntervalMs: number };

/** Follows the camera's reports to the cloud, as while it updates its software. */
export const statusHistoryPollingSagaWatcher = subscriberCounted<StatusHistorySettings>({
  start: INSTALLATION_STATUS_HISTORY_START_POLLING,
  stop: INSTALLATION_STATUS_HISTORY_STOP_POLLING,
  defaults: { pollingIntervalMs: 30_000 },
  // Gets at least one subscriber, without which `Math.min` would give `Infinity`.
  combine: subscribers => ({
    pollingIntervalMs: shortestInterval(subscribers),
  }),
  worker: statusHistoryPollingSagaWorker,
});

/** Ends by itself when no installation is current. */
export function* statusHistoryPollingSagaWorker(
  settings: Readonly<StatusHistorySettings>,
): SagaIterator<void> {
  while (true) {
    // One snapshot serves both the choice of the installation and the request, so the two agree.
    const state: RootState = yield select();
    const installationId = getCurrentInstallationId(state);
    if (!installationId) return;
    // Must come before the request: the function it gives is asked afterwards whether the camera
    // has changed in the meantime.
    const isSameCamera: () => boolean = yield put(rememberCameraInLoop());
    try {
      const history: DeviceStatus[] = yield call(fetchStatusHistory, state, installationId);
      const [latestStatus] = history;
      // An empty answer takes the path of a failure. Otherwise it would replace the stored history
      // and save a status that is `undefined`.
      if (!latestStatus) throw new Error('Property length was not present in statusHistory[]');
      // An answer that arrives after a change of camera is dropped, and the next round asks for
      // the new one.
      if (isSameCamera()) {
        // The list is stored whole, while its first report also becomes the camera's status and
        // the installation's latest one.
        yield put(setInstallationStatusHistory(installationId, history));
        yield put(saveCameraStatus(installationId, latestStatus));
        yield put(updateLatestStatus(installationId, latestStatus));
      }
    } catch (error) {
      if (__DEV__) console.error(`Error polling for camera status history. Error=${error}`);
      logWarn(
        `Unable to finish polling for camera status history, Reason=${error}`,
        'statusHistoryPollingSaga',
      );
    }
    yield delay(settings.pollingIntervalMs);
  }
}
