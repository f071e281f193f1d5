/*
 * Runs the camera status watcher on a fake clock and compares the moments of its fetches with an
 * expected string. Each case is a list of timed start and stop actions, dispatched into a fresh
 * session. The mocked fetch writes down the time and whether fresh values were asked for, so one
 * string shows both the rhythm and the combined wishes of the subscribers.
 */
import { getDeviceStatus } from '@/app/connectivity/camera/deviceStatusActions';
import { HttpError } from '@/app/services/api/HttpError';
import { startSession } from '@/app/start/session.fixture';
import type { AppAction } from '@/app/state/actions';
import { cameraStatusPollingSagaWatcher } from './cameraStatusLoop';
import { startPollingCameraStatus, stopPollingCameraStatus } from './pollingActions';

jest.mock('@/app/connectivity/camera/deviceStatusActions');

const start = startPollingCameraStatus;
const stop = stopPollingCameraStatus;

beforeEach(() => {
  jest.useFakeTimers({ now: 0 });
  jest.spyOn(console, 'error').mockReturnValue();
});

type Step = [atMs: number, AppAction];

// In the first case the tab arrives during a wait of 5000 ms, which still ends at 5000; then 1500
// ms apply. The wait begun at 8000 keeps them too, though the tab stops at 8100.
test.each<[string, Step[], string]>([
  [
    'polls as often as its most eager subscriber wants, from the next wait on',
    [
      [0, start('screen', 5000)],
      [1000, start('tab', 1500)],
      [8100, stop('tab')],
      [14_600, stop('screen')],
    ],
    '0 5000 6500 8000 9500 14500',
  ],
  [
    'asks the camera for fresh values while any subscriber wants them, but not at once',
    [
      [0, start('tab', undefined, true)],
      [1000, start('toolbar')],
      [4000, stop('tab')],
      [10_000, stop('toolbar')],
    ],
    '0 3000+refresh 6000 9000',
  ],
  [
    'keeps what a subscriber wanted first until it stops',
    [
      [0, start('tab', 2000)],
      [1000, start('tab', 500, true)],
      [4100, stop('tab')],
      [4100, start('tab', 500, true)],
      [5200, stop('tab')],
    ],
    '0 2000 4000 4100 4600+refresh 5100+refresh',
  ],
  [
    'begins anew with its defaults, and survives stops without a start',
    [
      [0, stop('tab')],
      [1000, start('tab', 100, true)],
      [1050, stop('tab')],
      [1050, stop('tab')],
      [2000, start('toolbar')],
      [5100, stop('toolbar')],
    ],
    '1000 2000 5000',
  ],
])('%s', async (_behaviour, steps, expected) => {
  const fetches: string[] = [];
  jest.mocked(getDeviceStatus).mockImplementation(refresh => async () => {
    // Every second fetch fails, yet the expected times make no difference between the two kinds.
    fetches.push(`${Date.now()}${refresh ? '+refresh' : ''}`);
    // Nothing may depend on an answer: a failed pass waits like any other.
    if (fetches.length % 2 === 0) throw new HttpError('RequestTimeoutError', 'Too late');
  });
  const session = startSession();
  const task = session.runLoop(cameraStatusPollingSagaWatcher);
  for (const [atMs, action] of steps) {
    await jest.advanceTimersByTimeAsync(atMs - Date.now());
    session.dispatch(action);
  }
  // Ten more seconds would reveal a fetch after the last stop.
  await jest.advanceTimersByTimeAsync(10_000);
  task.cancel();
  expect(fetches.join(' ')).toBe(expected);
});
