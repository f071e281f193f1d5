/*
 * Runs the publish events loop on a fake clock with a load that takes 4 s, and notes when each
 * load begins. Two subscribers with different intervals show whose pace counts, before and after
 * one of them leaves.
 */
import { getPublishEventsForInstallation } from '@/app/connectivity/recordings/recordingLoadActions';
import { sleep } from '@/app/connectivity/sleep';
import { startSession } from '@/app/start/session.fixture';
import { startPollingPublishEvents, stopPollingPublishEvents } from './pollingActions';
import { installationPublishEventPollingSagaWatcher } from './publishEventsLoop';

jest.mock('@/app/connectivity/recordings/recordingLoadActions');

test('waits for the recordings and then for the shortest interval, also when loading them failed', async () => {
  jest.useFakeTimers({ now: 0 });
  jest.spyOn(console, 'error').mockReturnValue();
  const loadedAt: number[] = [];
  jest.mocked(getPublishEventsForInstallation).mockImplementation(() => async () => {
    loadedAt.push(Date.now());
    await sleep(4000);
    if (loadedAt.length === 1) throw new Error('Unreadable');
  });
  const session = startSession();
  const task = session.runLoop(installationPublishEventPollingSagaWatcher);

  session.dispatch(startPollingPublishEvents('update'));
  session.dispatch(startPollingPublishEvents('record', 1500));
  await jest.advanceTimersByTimeAsync(12_000);
  session.dispatch(stopPollingPublishEvents('record'));
  await jest.advanceTimersByTimeAsync(8000);
  task.cancel();

  // The first load fails at 4000, and 1500 later comes the second. That one ends at 9500, so the
  // third begins at 11,000 and ends at 15,000. By then 'record' has left, and the default 3000 of
  // 'update' leads to 18,000.
  expect(loadedAt).toEqual([0, 5500, 11_000, 18_000]);
});
