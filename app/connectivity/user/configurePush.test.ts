import { waitFor } from '@testing-library/react-native';
import { startSession } from '@/app/start/session.fixture';
import { getARN } from '@/app/state/selectors/notifications';
import { simulateServers } from '@/simulator/simulateServers';
import { configure } from './configurePush';
import {
  allowNotificationsInSettings,
  registerDeviceToken,
  rejectNotificationsInSettings,
} from './notificationActions';
import { logout } from './sessionActions';

const simulator = simulateServers();

test('the switch in the settings registers this phone and takes that back', async () => {
  const session = startSession();
  configure(session);
  await session.dispatch(allowNotificationsInSettings());
  await waitFor(() => expect(getARN(session.getState())).toBeDefined(), { timeout: 4000 });
  expect(simulator.world.pushRegistrations).toHaveLength(1);

  await session.dispatch(rejectNotificationsInSettings());
  await waitFor(() => expect(simulator.world.pushRegistrations).toEqual([]), { timeout: 4000 });
  expect(getARN(session.getState())).toBeUndefined();
});

test('a phone whose user logs out while it is being registered is not registered', async () => {
  const { dispatch, getState } = startSession();
  const registration = dispatch(registerDeviceToken('push-token'));
  dispatch(logout());
  await registration;

  expect(simulator.world.pushRegistrations).toEqual([]);
  expect(getARN(getState())).toBeUndefined();
});
