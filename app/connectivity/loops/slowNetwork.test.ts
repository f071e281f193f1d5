/*
 * Counts the requests that are under way at the same time while the installation loop polls slow
 * servers. The spy on `fetch` passes each request on and keeps the count, and the highest count is
 * compared with what the phone sends at once.
 */
import { loadInstallation } from '@/app/connectivity/installation/installationDataActions';
import { openCamera, settle } from '@/app/connectivity/recordings/openCamera.fixture';
import { getPublishEventsForInstallation } from '@/app/connectivity/recordings/recordingLoadActions';
import { simulateServers } from '@/simulator/simulateServers';
import { installationDataSagaWatcher } from './installationDataLoop';
import { startPollingInstallationData } from './pollingActions';

const simulator = simulateServers();
const gym = 'larkmoor-gym';

/** Android sends a server no more requests at once. The next one waits, and its time runs. */
const REQUESTS_AT_ONCE = 5;

test('on a slow network the polling leaves room for what the user does', async () => {
  const upload = simulator.recording('basketball-drills');
  // Each copy gets its own `publishEventId`, so that they count as different recordings.
  for (let index = 0; index < 8; index += 1) {
    simulator.world.recordings.push({ ...upload, publishEventId: `upload-${index}` });
  }
  const session = await openCamera(gym);
  jest.useFakeTimers();
  simulator.fail({ slowMs: 8000 });
  let underWay = 0;
  let most = 0;
  // Taken before the spy replaces it. Calling `globalThis.fetch` inside the mock would call the
  // mock again.
  const request = globalThis.fetch;
  const fetch = jest.spyOn(globalThis, 'fetch').mockImplementation(async (...sent) => {
    underWay += 1;
    most = Math.max(most, underWay);
    return request(...sent).finally(() => {
      underWay -= 1;
    });
  });

  // As the home of a fixed camera does.
  const loop = session.runLoop(installationDataSagaWatcher);
  // The polling starts only once the first load has succeeded, while the publish events may still
  // be loading.
  const onSuccess = () => session.dispatch(startPollingInstallationData());
  session.dispatch(loadInstallation(gym, { onSuccess }));
  session.dispatch(getPublishEventsForInstallation(gym));
  for (let second = 0; second < 90; second += 1) await settle(1000);
  loop.cancel();
  fetch.mockRestore();
  jest.useRealTimers();
  // Shows that the counter saw requests overlap. Without it, the limit below would also hold if
  // nothing had been sent.
  expect(most).toBeGreaterThan(1);
  // At most four, so at least one place stays free for the user's own request.
  expect(most).toBeLessThan(REQUESTS_AT_ONCE);
});
