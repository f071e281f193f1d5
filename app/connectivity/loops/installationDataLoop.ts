/*
 * Polls the current installation from a start action until a stop. Each round loads the
 * installation and its publish events side by side and then rests. `startStopRace` hands the
 * worker the start action, so the interval of that start holds until the loop ends. The
 * installation is selected anew each round, so a switch to another one takes effect with the next
 * round.
 */
import type { SagaIterator } from 'redux-saga';
import { all, delay, putResolve, select } from 'redux-saga/effects';
import { loadInstallation } from '@/app/connectivity/installation/installationDataActions';
import { getPublishEventsForInstallation } from '@/app/connectivity/recordings/recordingLoadActions';
import { logDebug, logError } from '@/app/logging/logging';
import { INSTALLATION_DATA_START_POLLING, INSTALLATION_DATA_STOP_POLLING } from '@/app/state/actionTypes';
import { getCurrentInstallationId } from '@/app/state/selectors/currentInstallation';
import { startStopRace } from './startStopRace';

const defaultIntervalMs = 10_000;

/** Reloads the current installation and its recordings while its home screen is open. */
export const installationDataSagaWatcher = startStopRace({
  start: INSTALLATION_DATA_START_POLLING,
  stop: INSTALLATION_DATA_STOP_POLLING,
  worker: installationDataSagaWorker,
});

export function* installationDataSagaWorker(startAction: {
  payload: { pollingIntervalMs?: number };
}): SagaIterator<never> {
  const { pollingIntervalMs = defaultIntervalMs } = startAction.payload;
  // Declared outside the `try` so that the error log can name it. If the selection itself throws,
  // it still holds the id of the round before.
  let installationId: string | null = null;
  while (true) {
    try {
      installationId = yield select(getCurrentInstallationId);
      if (installationId) {
        // On a slow network the rounds would pile up, and whatever the user does wait behind them.
        yield all([
          putResolve(loadInstallation(installationId)),
          putResolve(getPublishEventsForInstallation(installationId)),
        ]);
      } else {
        logDebug('no installationId found, skipping installation data polling', 'sagas:installation-data');
      }
    } catch (error) {
      logError(
        `error polling for installation data - ${installationId} - ${error}`,
        'installationDataSagaWorker',
      );
    }
    // The rest begins after the loads, so loads of 4 s with the default interval start 14 s apart.
    // A failed or skipped round rests too, instead of spinning.
    yield delay(pollingIntervalMs);
  }
}
