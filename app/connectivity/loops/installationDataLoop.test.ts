/*
 * Follows the installation data loop through one long scenario on a fake clock, with both loaders
 * replaced by recorders. The single list of loads shows which installation was asked for and when,
 * across repeated starts, a change of installation, a stop and a new start.
 */
import { loadInstallation } from '@/app/connectivity/installation/installationDataActions';
import { getPublishEventsForInstallation } from '@/app/connectivity/recordings/recordingLoadActions';
import { installationId, startSession } from '@/app/start/session.fixture';
import { INSTALLATION_IN_STACK, INSTALLATION_OUT_OF_STACK } from '@/app/state/actionTypes';
import { installationDataSagaWatcher } from './installationDataLoop';
import { startPollingInstallationData, stopPollingInstallationData } from './pollingActions';

jest.mock('@/app/connectivity/installation/installationDataActions');
jest.mock('@/app/connectivity/recordings/recordingLoadActions');

test('reloads the current installation until the stop, each time at the interval of the first start after the last answer', async () => {
  jest.useFakeTimers({ now: 0 });
  const loads: string[] = [];
  // The data takes 1 second and the recordings 3, so the wait can only begin 3 seconds after the
  // loads do.
  const record = (what: string) => (id: string | null) => () => {
    loads.push(`${what} of ${id} at ${Date.now()}`);
    return new Promise<void>(resolve => setTimeout(resolve, what === 'data' ? 1000 : 3000));
  };
  jest.mocked(loadInstallation).mockImplementation(record('data'));
  jest.mocked(getPublishEventsForInstallation).mockImplementation(record('recordings'));
  const session = startSession();
  const task = session.runLoop(installationDataSagaWatcher);

  session.dispatch(stopPollingInstallationData());
  session.dispatch(startPollingInstallationData());
  // Ignored, since the loop already runs: the next loads come at 23000, which is 3000 for the
  // answers and 20000 for the default interval.
  session.dispatch(startPollingInstallationData(500));
  await jest.advanceTimersByTimeAsync(5000);
  session.dispatch({ type: INSTALLATION_OUT_OF_STACK, payload: installationId });
  await jest.advanceTimersByTimeAsync(10_000);
  // Happens at 15000, during the wait. The pass at 23000 therefore loads the new installation
  // without another start.
  session.dispatch({ type: INSTALLATION_IN_STACK, payload: 'gym' });
  await jest.advanceTimersByTimeAsync(10_000);
  session.dispatch(stopPollingInstallationData());
  await jest.advanceTimersByTimeAsync(20_000);
  // The new start at 45000 loads at once and brings its own interval: 45000 + 3000 + 5000 gives
  // 53000.
  session.dispatch(startPollingInstallationData(5000));
  await jest.advanceTimersByTimeAsync(10_000);
  task.cancel();

  expect(loads).toEqual([
    `data of ${installationId} at 0`,
    `recordings of ${installationId} at 0`,
    'data of gym at 23000',
    'recordings of gym at 23000',
    'data of gym at 45000',
    'recordings of gym at 45000',
    'data of gym at 53000',
    'recordings of gym at 53000',
  ]);
});
