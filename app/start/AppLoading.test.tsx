/*
 * Runs the loading screen against a simulated cloud and a scripted phone, with fake timers so that
 * long waits pass at once. Both tests first log in and join the camera's Wi-Fi through the store,
 * because the screen acts on the stored user and on a network it still has to leave. They differ
 * in how the servers fail: one failure ends, the other never does.
 */
import { act, render } from '@testing-library/react-native';
import { connectToWifi, onLogin } from '@/app/connectivity';
import { phone } from '@/platform/phone.web';
import { simulateServers } from '@/simulator/simulateServers';
import { AppLoading } from './AppLoading';
import { store } from './store';

const simulator = simulateServers();

test('an app that was killed on a camera’s Wi-Fi takes the phone off, and checks the log-in when it is online', async () => {
  jest.useFakeTimers();
  store.dispatch(onLogin({ user: { userId: '1001', token: 'session-of-1001' } }));
  await store.dispatch(connectToWifi());
  expect(phone.wifi.current).toBe('OSTREL-VEYRA');

  const endFailure = simulator.fail('offline');
  const onSuccessfulLogin = jest.fn();
  render(<AppLoading onSuccessfulLogin={onSuccessfulLogin} onFailedLogin={jest.fn()} />);
  await act(() => jest.advanceTimersByTimeAsync(8000));
  expect(phone.wifi).toMatchObject({ current: 'Home', saved: ['Home'] });

  endFailure();
  await act(() => jest.advanceTimersByTimeAsync(3000));
  expect(onSuccessfulLogin).toHaveBeenCalledTimes(1);
});

test('a network that never answers holds nobody for a minute', async () => {
  jest.useFakeTimers();
  store.dispatch(onLogin({ user: { userId: '1001', token: 'session-of-1001' } }));
  await store.dispatch(connectToWifi());

  simulator.fail('silent');
  const onFailedLogin = jest.fn();
  render(<AppLoading onSuccessfulLogin={jest.fn()} onFailedLogin={onFailedLogin} />);
  // Forty seconds exceed the 15 second cap on the wait for a connection, and leave the rest for
  // the log-in check itself to give up.
  await act(() => jest.advanceTimersByTimeAsync(40_000));
  expect(onFailedLogin).toHaveBeenCalledTimes(1);
});
