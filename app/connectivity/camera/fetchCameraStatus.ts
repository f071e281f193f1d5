import type { SagaIterator } from 'redux-saga';
import { delay, putResolve } from 'redux-saga/effects';
import { logError } from '@/app/logging/logging';
import { DEFAULT_MAX_RETRY_ATTEMPTS } from '@/app/state/tables/constants';
import { isKeptFromCamera } from './cameraWifi';
import { getDeviceStatus } from './deviceStatusActions';

const retryDelayMs = 3000;

/**
 * Gives whether the current camera has told its status in the end. Throws only when iOS keeps the app off the
 * local network, since the person can change that. Runs inside a loop, or alone with nothing but a `dispatch`.
 */
export function* fetchCameraStatus(): SagaIterator<boolean> {
  for (let attempt = 0; ; attempt++) {
    try {
      yield putResolve(getDeviceStatus());
      return true;
    } catch (error) {
      if (__DEV__) console.error(`Error polling for camera status. Error=${error}`);
      logError(
        `Unable to finish polling for camera status, Reason=${error}, Attempt=${attempt}`,
        'fetchCameraStatusSaga',
      );
      if (attempt + 1 === DEFAULT_MAX_RETRY_ATTEMPTS) {
        const isKept: boolean = yield putResolve(isKeptFromCamera(error));
        if (isKept) throw error;
        return false;
      }
    }
    yield delay(retryDelayMs);
  }
}
