/*
 * Loads the publish events of the current installation in rounds while somebody subscribes.
 * `subscriberCounted` forks the worker once and changes its settings record in place as
 * subscribers come and go. The worker handles its own errors, since one that had ended wouldn't be
 * replaced before all subscribers had left.
 */
import type { SagaIterator } from 'redux-saga';
import { delay, putResolve, select } from 'redux-saga/effects';
import { getPublishEventsForInstallation } from '@/app/connectivity/recordings/recordingLoadActions';
import { logWarn } from '@/app/logging/logging';
import {
  INSTALLATION_PUBLISH_EVENTS_START_POLLING,
  INSTALLATION_PUBLISH_EVENTS_STOP_POLLING,
} from '@/app/state/actionTypes';
import { getCurrentInstallationId } from '@/app/state/selectors/currentInstallation';
import { shortestInterval, subscriberCounted } from './subscriberCounted';

type PublishEventsSettings = { pollingIntervalMs: number };

/** Reloads the recordings of the current installation while any screen shows them. */
export const installationPublishEventPollingSagaWatcher = subscriberCounted<PublishEventsSettings>({
  start: INSTALLATION_PUBLISH_EVENTS_START_POLLING,
  stop: INSTALLATION_PUBLISH_EVENTS_STOP_POLLING,
  defaults: { pollingIntervalMs: 3000 },
  // With subscribers at 3000 and 1500 the loop rests 1500, and 3000 again once the faster one has
  // stopped.
  combine: subscribers => ({
    pollingIntervalMs: shortestInterval(subscribers),
  }),
  worker: installationPublishEventPollingSagaWorker,
});

export function* installationPublishEventPollingSagaWorker(
  settings: Readonly<PublishEventsSettings>,
): SagaIterator<never> {
  while (true) {
    try {
      const installationId: string | null = yield select(getCurrentInstallationId);
      // Waits for the load to finish, so rounds don't overlap, and a rejected load lands in the
      // `catch`.
      yield putResolve(getPublishEventsForInstallation(installationId));
    } catch (error) {
      if (__DEV__) console.error(`Error polling for installation publish events. Error=${error}`);
      logWarn(
        `Unable to finish polling for publish events, Reason=${error}`,
        'installationPublishEventPollingSaga',
      );
    }
    // Read anew for each rest. A change during a rest applies from the next one.
    yield delay(settings.pollingIntervalMs);
  }
}
