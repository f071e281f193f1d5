import { startSession } from '@/app/start/session.fixture';
import { simulateServers } from '@/simulator/simulateServers';
import { getLatestVersion } from './deviceVersionActions';

const simulator = simulateServers();

test('the newest camera software is kept until the cloud names another version', async () => {
  const store = startSession();
  const newest = async () => {
    await store.dispatch(getLatestVersion());
    return store.getState().deviceVersion.latest?.full;
  };

  simulator.world.newestCameraSoftware = '2.7.0';
  expect(await newest()).toBe('2.7.0');
  simulator.world.newestCameraSoftware = '2.8';
  expect(await newest()).toBe('2.7.0');
  simulator.fail(500);
  expect(await newest()).toBe('2.7.0');
  expect(store.getState().error.error).toBeFalsy();

  simulator.endFailures();
  simulator.fail('notJson');
  expect(await newest()).toBe('2.7.0');
  expect(store.getState().error.error).toBeTruthy();
});
