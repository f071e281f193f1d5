/*
 * Follows a push registration from the switch in the settings to the simulated cloud, also through
 * log-outs and lost networks. `configure` passes the phone's token on to the store, which
 * registers it. The tests then compare up to three places that can disagree: the ARN in the store,
 * the cloud's registrations and the token on the phone.
 */
import { waitFor } from '@testing-library/react-native';
import { startSession } from '@/app/start/session.fixture';
import { getARN } from '@/app/state/selectors/notifications';
import { phone } from '@/platform/phone.web';
import type { Failure } from '@/simulator/failures';
import { simulateServers } from '@/simulator/simulateServers';
import { configure } from './configurePush';
import {
  allowNotificationsInSettings,
  registerDeviceToken,
  rejectNotificationsInSettings,
  requestedSystemPermission,
} from './notificationActions';
import { doLoginWithCurrentUser, logout, onLogin } from './sessionActions';

const simulator = simulateServers();

test('the switch in the settings registers this phone and takes that back', async () => {
  const session = startSession();
  configure(session);
  await session.dispatch(allowNotificationsInSettings());
  // The switch does not wait for the registration, which starts when the phone reports its token
  // through `onToken`.
  await waitFor(() => expect(getARN(session.getState())).toBeDefined());
  expect(simulator.world.pushRegistrations).toHaveLength(1);

  await session.dispatch(rejectNotificationsInSettings());
  await waitFor(() => expect(simulator.world.pushRegistrations).toEqual([]));
  expect(getARN(session.getState())).toBeUndefined();
});

test.each([
  ['logs out', logout()],
  ['switches notifications off', rejectNotificationsInSettings()],
])('a phone whose user %s while it is being registered is not registered', async (_what, action) => {
  const { dispatch, getState } = startSession();
  // Without this mark, switching off would return early and do nothing about the registration.
  dispatch(requestedSystemPermission());
  // Not awaited yet, so that the action below falls in the middle of it.
  const registration = dispatch(registerDeviceToken('push-token'));
  dispatch(action);
  await registration;

  expect(simulator.world.pushRegistrations).toEqual([]);
  expect(getARN(getState())).toBeUndefined();
});

async function switchOffWithoutNetwork() {
  const session = startSession();
  configure(session);
  await session.dispatch(allowNotificationsInSettings());
  await waitFor(() => expect(getARN(session.getState())).toBeDefined());
  // Only now, when there is a registration that the cloud cannot be told to end.
  phone.network.isOnline = false;
  await session.dispatch(rejectNotificationsInSettings());
  return session;
}

test('notifications that were switched off without a network end at the next start', async () => {
  const session = await switchOffWithoutNetwork();
  // `deleteARN` clears the ARN at once and puts it back when its request fails; this waits for the
  // second step.
  await waitFor(() => expect(getARN(session.getState())).toBeDefined());
  expect(simulator.world.pushRegistrations).toHaveLength(1);

  phone.network.isOnline = true;
  await session.dispatch(doLoginWithCurrentUser({ user: { userId: '1001', token: 'session-of-1001' } }));
  await waitFor(() => expect(simulator.world.pushRegistrations).toEqual([]));
});

test('who wants no notifications doesn’t get those of whoever logged out without a network', async () => {
  const session = await switchOffWithoutNetwork();
  session.dispatch(logout());
  // Without a network the phone could not give up its token either, so it outlives the log-out.
  expect(phone.push.holdsToken).toBe(true);

  phone.network.isOnline = true;
  session.dispatch(onLogin({ user: { userId: '1002', token: 'session-of-1002' } }));
  // The next log-in has to make up for that, even though it is another user's.
  expect(phone.push.holdsToken).toBe(false);
});

test.each<[string, Failure]>([
  ['a log-out that the cloud never hears of', 'offline'],
  ['a log-in that has lapsed', 401],
])('after %s, the phone itself ends the notifications', async (_what, failure) => {
  const session = startSession();
  configure(session);
  await session.dispatch(allowNotificationsInSettings());
  await waitFor(() => expect(getARN(session.getState())).toBeDefined());
  expect(phone.push.holdsToken).toBe(true);

  // Here only the cloud fails. The phone's own network stays up, so it can still drop the token.
  simulator.fail(failure);
  session.dispatch(logout());
  expect(phone.push.holdsToken).toBe(false);
});
