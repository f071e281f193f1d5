/*
 * Checks that loading a camera's status history fills both the history and the installation's
 * latest status, and that a failure or a silent server still lets the action end. The simulator
 * decides how the servers answer.
 */
import { installationId, startSession } from '@/app/start/session.fixture';
import { getInstallation } from '@/app/state/selectors/installations';
import { CLOUD_TIMEOUT_MS } from '@/app/state/tables/constants';
import { simulateServers } from '@/simulator/simulateServers';
import { getInstallationStatusHistory } from './statusHistoryActions';

const simulator = simulateServers();

test('loads the latest reports once, and only tells the store when it cannot', async () => {
  const session = startSession();
  await session.dispatch(getInstallationStatusHistory(installationId));
  const { installationStatusHistory, cameraStatus } = session.getState();
  const [newest] = installationStatusHistory.installationStatusHistory[installationId] ?? [];
  expect(newest?.detailedStatus?.detailedVersion).toBeDefined();
  // The first report is the newest, and the same one has to become the installation's latest
  // status.
  expect(getInstallation(session.getState(), installationId)?.latestStatus).toEqual(newest);
  expect(cameraStatus.status).toBeNull();

  simulator.fail(500);
  await session.dispatch(getInstallationStatusHistory(installationId));
  // The history from before the failure must still be there, next to the error.
  expect(session.getState()).toMatchObject({
    error: { error: expect.any(String) },
    installationStatusHistory,
  });
});

test('nobody waits for the reports longer than for anything else', async () => {
  jest.useFakeTimers();
  simulator.fail('silent');
  const loaded = jest.fn();
  startSession().dispatch(getInstallationStatusHistory(installationId)).then(loaded);
  // The action catches the timeout, so its promise resolves and then is enough to notice the end.
  await jest.advanceTimersByTimeAsync(CLOUD_TIMEOUT_MS);
  expect(loaded).toHaveBeenCalled();
  jest.useRealTimers();
});
