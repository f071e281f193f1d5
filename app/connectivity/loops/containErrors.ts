import type { SagaIterator } from 'redux-saga';
import { logError } from '@/app/logging/logging';

/** A worker of a background loop: passes of work, with a wait after each. */
export type Worker<Argument> = (argument: Argument) => SagaIterator<void>;

/**
 * The same worker, whose error ends only itself. One that escaped would end the watcher too, and nothing
 * could start the loop again until the app does.
 */
export function containErrors<Argument>(worker: Worker<Argument>): Worker<Argument> {
  return function* containedWorker(argument) {
    try {
      yield* worker(argument);
    } catch (error) {
      logError(`A background loop has stopped. Error=${String(error)}`, worker.name);
    }
  };
}
