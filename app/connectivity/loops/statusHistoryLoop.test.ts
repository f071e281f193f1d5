/*
 * Checks the status history loop through a real session, with only the cloud request mocked. The
 * first test follows one worker through an empty answer, a failure and a success. The second shows
 * that a worker without an installation ends, and what it takes to get a new one.
 */
import { HarvoApi } from '@/app/services/api/HarvoApi';
import { HttpError } from '@/app/services/api/HttpError';
import { installationId, startSession } from '@/app/start/session.fixture';
import { INSTALLATION_IN_STACK, INSTALLATION_OUT_OF_STACK } from '@/app/state/actionTypes';
import { ConnectionFlow } from '@/app/state/records/ConnectionFlow';
import { getInstallation } from '@/app/state/selectors/installations';
import { startPollingStatusHistory, stopPollingStatusHistory } from './pollingActions';
import { statusHistoryPollingSagaWatcher } from './statusHistoryLoop';

const report = (createdAt: string) => ({ installationId, createdAt, connectionFlow: ConnectionFlow.Cloud });

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'error').mockReturnValue();
});

test('makes the newest report the camera status, and tries again after an empty or failed answer', async () => {
  const newest = {
    ...report('2026-05-01T12:00:00Z'),
    detailedStatus: { version: '12.12.0-ostrel2' },
  };
  const history = [newest, report('2026-05-01T11:59:00Z'), report('2026-05-01T11:58:00Z')];
  // The answers come in this order: an empty list, an error, then the history for every later
  // request.
  const request = jest
    .spyOn(HarvoApi, 'getInstallationStatusHistory')
    .mockResolvedValueOnce([])
    .mockRejectedValueOnce(new HttpError('BadRequestError', 'Offline'))
    .mockResolvedValue(history);
  const session = startSession();
  const task = session.runLoop(statusHistoryPollingSagaWatcher);
  session.dispatch(startPollingStatusHistory('progress'));
  // The same subscriber again, so its first start still decides: the interval stays at the default
  // 30 s and doesn't become 10 ms.
  session.dispatch(startPollingStatusHistory('progress', 10));

  await jest.advanceTimersByTimeAsync(59_000);
  // The rounds began at 0 and 30 s, and the third is due at 60 s. Neither the empty nor the failed
  // answer has left anything in the store.
  expect(request).toHaveBeenCalledTimes(2);
  expect(session.getState()).toMatchObject({
    installationStatusHistory: { installationStatusHistory: {} },
    cameraStatus: { status: null },
  });

  await jest.advanceTimersByTimeAsync(1000);
  task.cancel();
  const state = session.getState();
  expect(state.installationStatusHistory.installationStatusHistory).toEqual({ [installationId]: history });
  // The first report of the list becomes the status, with its version text split into numbers.
  expect(state.cameraStatus).toMatchObject({
    installationId,
    status: { createdAt: newest.createdAt, detailedStatus: { detailedVersion: { major: 12, minor: 12 } } },
  });
  expect(getInstallation(state, installationId)?.latestStatus?.createdAt).toBe(newest.createdAt);
});

test('rests without an installation until a new first subscriber arrives', async () => {
  // Clears the calls and answers that the test above may have left on the same spy.
  const request = jest.spyOn(HarvoApi, 'getInstallationStatusHistory').mockReset().mockResolvedValue([]);
  const session = startSession();
  const task = session.runLoop(statusHistoryPollingSagaWatcher);
  session.dispatch({ type: INSTALLATION_OUT_OF_STACK, payload: installationId });
  session.dispatch(startPollingStatusHistory('progress'));
  // The worker has already ended, but 'progress' is still counted, so the returning installation
  // wakes nothing.
  session.dispatch({ type: INSTALLATION_IN_STACK, payload: installationId });
  await jest.advanceTimersByTimeAsync(60_000);
  expect(request).not.toHaveBeenCalled();

  session.dispatch(stopPollingStatusHistory('progress'));
  // The stop emptied the list of subscribers, so this start forks a new worker. It sends its
  // request during the dispatch, which is why no time has to pass before the loop is cancelled.
  session.dispatch(startPollingStatusHistory('progress'));
  task.cancel();
  expect(request).toHaveBeenCalledTimes(1);
});
