/*
 * Polls the status of the camera in an endless loop whose pace and freshness come from the
 * combined wishes of its subscribers. The watcher hands the worker one settings object, which the
 * worker reads anew in each pass.
 */
import type { SagaIterator } from 'redux-saga';
import { delay, putResolve } from 'redux-saga/effects';
import { getDeviceStatus } from '@/app/connectivity/camera/deviceStatusActions';
import { HttpError } from '@/app/services/api/HttpError';
import { CAMERA_STATUS_POLLING_START, CAMERA_STATUS_POLLING_STOP } from '@/app/state/actionTypes';
import { shortestInterval, subscriberCounted } from './subscriberCounted';

type CameraStatusSettings = { pollingIntervalMs: number; refresh: boolean };

/** Keeps the status of the current camera fresh while any screen shows it. */
export const cameraStatusPollingSagaWatcher = subscriberCounted<CameraStatusSettings>({
  start: CAMERA_STATUS_POLLING_START,
  stop: CAMERA_STATUS_POLLING_STOP,
  defaults: { pollingIntervalMs: 3000, refresh: false },
  // The most demanding subscriber wins: intervals of 5000 and 1500 give 1500, and one wish for a
  // refresh is enough.
  combine: subscribers => ({
    pollingIntervalMs: shortestInterval(subscribers),
    refresh: subscribers.some(({ refresh }) => refresh),
  }),
  worker: cameraStatusPollingSagaWorker,
});

export function* cameraStatusPollingSagaWorker(
  settings: Readonly<CameraStatusSettings>,
): SagaIterator<never> {
  while (true) {
    try {
      // Waits for the answer before the delay begins, so slow requests never overlap.
      yield putResolve(getDeviceStatus(settings.refresh));
    } catch (error) {
      // The store knows of it already.
      if (__DEV__) describeFailure(error);
    }
    // Stands outside the try, so a failed pass waits as long as a successful one.
    yield delay(settings.pollingIntervalMs);
  }
}

function describeFailure(error: unknown) {
  console.error(`Error polling for camera status. Error=${error}`);
  console.warn(
    error instanceof HttpError && error.status === 408
      ? `cameraStatusPollingSaga' -> Timed out requesting camera status, Message=${error.message}`
      : `cameraStatusPollingSaga -> Unable to finish polling for camera status, Reason=${error}`,
  );
}
