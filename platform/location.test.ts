/*
 * Tests how `location` asks for permission and for location services, with expo-location replaced
 * by mocks whose answers each test sets. The test of the locked iPhone needs `os` to name iOS,
 * because elsewhere `location` asks once and doesn't subscribe to `foreground`.
 */
import * as Library from 'expo-location';
import { foreground } from './foreground';
import type { ForegroundState } from './foreground.types';
import { location } from './location';

jest.mock('expo-location', () => ({
  requestForegroundPermissionsAsync: jest.fn(),
  hasServicesEnabledAsync: jest.fn(),
  enableNetworkProviderAsync: jest.fn(),
}));

const mocked = jest.mocked(Library);

// Only 'coarse' turns a grant down. The iOS response has no `android` part, so its accuracy is
// undefined and the grant counts.
test.each([
  ['the precise location', { granted: true, android: { accuracy: 'fine' } }, true],
  ['a rough location', { granted: true, android: { accuracy: 'coarse' } }, false],
  ['the location on iOS', { granted: true }, true],
  ['nothing', { granted: false }, false],
])('a person who grants %s', async (_grant, response, isEnough) => {
  mocked.requestForegroundPermissionsAsync.mockResolvedValue(response as Library.LocationPermissionResponse);

  await expect(location.requestPermission()).resolves.toBe(isEnough);
});

test('everyone who asks meanwhile gets the one answer', async () => {
  const answers: ((response: Library.LocationPermissionResponse) => void)[] = [];
  mocked.requestForegroundPermissionsAsync.mockImplementation(
    () => new Promise(resolve => answers.push(resolve)),
  );

  const asked = [location.requestPermission(), location.requestPermission()];
  // The request goes out before `requestPermission` returns, so the list is already filled. Were
  // there two requests, only the last would get an answer and `Promise.all` would never settle.
  answers.at(-1)?.({ granted: true } as Library.LocationPermissionResponse);

  await expect(Promise.all(asked)).resolves.toEqual([true, true]);
});

test('an iPhone that was locked before the answer asks again, until there is one', async () => {
  const listeners = new Set<(state: ForegroundState) => void>();
  jest.spyOn(foreground, 'subscribe').mockImplementation(listener => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  });
  const goTo = (state: ForegroundState) => {
    for (const listener of listeners) listener(state);
  };
  // The reset also sets the count of calls back to zero, which the check for one call below relies
  // on. The first request then never settles, like a question that the lock took away.
  mocked.requestForegroundPermissionsAsync.mockReset().mockReturnValueOnce(new Promise(() => {}));
  const answer = location.requestPermission();

  mocked.requestForegroundPermissionsAsync.mockResolvedValue({
    granted: true,
  } as Library.LocationPermissionResponse);
  goTo('background');
  expect(mocked.requestForegroundPermissionsAsync).toHaveBeenCalledTimes(1);
  goTo('active');

  await expect(answer).resolves.toBe(true);
  // The subscription ends with the answer; otherwise each later return to the app would ask again.
  expect(listeners.size).toBe(0);
});

test('a person who leaves location services off is no failure, a broken prompt is one', async () => {
  mocked.hasServicesEnabledAsync.mockResolvedValue(false);

  mocked.enableNetworkProviderAsync.mockRejectedValueOnce(
    Object.assign(new Error('unsatisfied'), { code: 'ERR_LOCATION_SETTINGS_UNSATISFIED' }),
  );
  // The error's code marks a refusal, so `location` looks at the services once more and finds them
  // still off. The next error has no such code and is passed on.
  await expect(location.ensureServicesAreOn()).resolves.toBe(false);

  mocked.enableNetworkProviderAsync.mockRejectedValueOnce(new Error('There is no activity.'));
  await expect(location.ensureServicesAreOn()).rejects.toThrow('There is no activity.');
});
