/*
 * Checks what a subscriber to the scripted network hears.
 */
import { network, networkScript } from './network.web';

test('a listener learns the current state, then each change until it leaves', async () => {
  const listener = jest.fn();
  const unsubscribe = network.subscribe(listener);
  // The first report waits in a microtask. Unsubscribing before it has run would cancel it.
  await Promise.resolve();
  networkScript.isOnline = false;
  unsubscribe();
  networkScript.isOnline = true;

  expect(listener.mock.calls).toEqual([
    [{ isConnected: true, isInternetReachable: true }],
    [{ isConnected: false, isInternetReachable: false }],
  ]);
});
