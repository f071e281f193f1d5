import type { SagaIterator } from 'redux-saga';
import { call, race, take } from 'redux-saga/effects';
import type { AppAction } from '@/app/state/actions';
import { containErrors, type Worker } from './containErrors';

type StartStopLoop<StartType extends AppAction['type']> = {
  start: StartType;
  stop: AppAction['type'];
  /** Gets the action that started it. */
  worker: Worker<Extract<AppAction, { type: StartType }>>;
};

/**
 * The watcher of a loop that one start action runs and one stop action ends, however many asked for it.
 *
 * The first start counts: further ones are ignored until the loop is stopped or its worker has ended by
 * itself. After either, the next start runs a fresh worker.
 */
export function startStopRace<StartType extends AppAction['type']>(loop: StartStopLoop<StartType>) {
  const worker = containErrors(loop.worker);
  return function* watcher(): SagaIterator<never> {
    while (true) {
      const startAction: Extract<AppAction, { type: StartType }> = yield take(loop.start);
      yield race([call(worker, startAction), take(loop.stop)]);
    }
  };
}
