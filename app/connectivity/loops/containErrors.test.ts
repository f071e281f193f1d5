/*
 * Checks that a watcher outlives a worker that throws, for both patterns the loops are built on.
 * Each step dispatches an action and names how many workers have been started by then.
 */
import type { Saga, SagaIterator } from 'redux-saga';
import { startSession } from '@/app/start/session.fixture';
import type { AppAction } from '@/app/state/actions';
import * as actionTypes from '@/app/state/actionTypes';
import {
  startPollingCameraStatus,
  startPollingInstallationData,
  stopPollingCameraStatus,
} from './pollingActions';
import { startStopRace } from './startStopRace';
import { subscriberCounted } from './subscriberCounted';

/**
 * Throws as soon as it is called, so the count of calls is the count of attempts to start a
 * worker.
 */
const failingWorker = jest.fn((): SagaIterator<never> => {
  throw new Error('Broken');
});

const tab = startPollingCameraStatus('tab');
const toolbar = startPollingCameraStatus('toolbar');

// Subscribers stay counted after the worker has failed. Only when both have stopped does the next
// start make a second worker, whereas the other pattern starts one again at once.
test.each<[string, Saga<[]>, [AppAction, workersSoFar: number][]]>([
  [
    'counts subscribers',
    subscriberCounted({
      start: actionTypes.CAMERA_STATUS_POLLING_START,
      stop: actionTypes.CAMERA_STATUS_POLLING_STOP,
      defaults: {},
      combine: () => ({}),
      worker: failingWorker,
    }),
    [
      [tab, 1],
      [toolbar, 1],
      [stopPollingCameraStatus('tab'), 1],
      [tab, 1],
      [stopPollingCameraStatus('toolbar'), 1],
      [stopPollingCameraStatus('tab'), 1],
      [toolbar, 2],
    ],
  ],
  [
    'knows one start and one stop',
    startStopRace({
      start: actionTypes.INSTALLATION_DATA_START_POLLING,
      stop: actionTypes.INSTALLATION_DATA_STOP_POLLING,
      worker: failingWorker,
    }),
    [
      [startPollingInstallationData(), 1],
      [startPollingInstallationData(), 2],
    ],
  ],
])('a worker that fails leaves behind a watcher that %s', (_pattern, watcher, steps) => {
  // Both cases share this mock, so the count has to begin at zero.
  failingWorker.mockClear();
  const session = startSession();
  const task = session.runLoop(watcher);
  const workers = steps.map(([action]) => {
    session.dispatch(action);
    return failingWorker.mock.calls.length;
  });
  task.cancel();
  expect(workers).toEqual(steps.map(([, expected]) => expected));
});
