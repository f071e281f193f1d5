import { installationId, startSession } from '@/app/start/session.fixture';
import { getInstallation } from '@/app/state/selectors/installations';
import { simulateServers } from '@/simulator/simulateServers';
import { getInstallationStatusHistory } from './statusHistoryActions';

const simulator = simulateServers();

test('loads the latest reports once, and only tells the store when it cannot', async () => {
  const session = startSession();
  await session.dispatch(getInstallationStatusHistory(installationId));
  const { installationStatusHistory, cameraStatus } = session.getState();
  const [newest] = installationStatusHistory.installationStatusHistory[installationId] ?? [];
  expect(newest?.detailedStatus?.detailedVersion).toBeDefined();
  expect(getInstallation(session.getState(), installationId)?.latestStatus).toEqual(newest);
  expect(cameraStatus.status).toBeNull();

  simulator.fail(500);
  await session.dispatch(getInstallationStatusHistory(installationId));
  expect(session.getState()).toMatchObject({
    error: { error: expect.any(String) },
    installationStatusHistory,
  });
});
