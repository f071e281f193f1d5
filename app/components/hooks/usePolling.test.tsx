/*
 * Runs the hook in a session that records what is dispatched, then compares the whole list of
 * start and stop actions after several rerenders and an unmount.
 */
import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { startPollingPublishEvents, stopPollingPublishEvents } from '@/app/connectivity';
import { startSession } from '@/app/start/session.fixture';
import { usePolling } from './usePolling';

test('a loop runs while it is wanted, anew with another interval, and ends with the screen', () => {
  const session = startSession();
  const screen = renderHook(
    ({ intervalMs, isWanted }: { intervalMs: number; isWanted: boolean }) =>
      usePolling(id => startPollingPublishEvents(id, intervalMs), stopPollingPublishEvents, isWanted),
    {
      initialProps: { intervalMs: 1500, isWanted: false },
      wrapper: ({ children }: PropsWithChildren) => <Provider store={session}>{children}</Provider>,
    },
  );
  screen.rerender({ intervalMs: 1500, isWanted: true });
  // The inline function is new in this render and builds a new action, but with the same content,
  // so nothing is added to the list.
  screen.rerender({ intervalMs: 1500, isWanted: true });
  // The old loop has to end before the next begins: the list gets a stop, then a start with 3000.
  screen.rerender({ intervalMs: 3000, isWanted: true });
  screen.rerender({ intervalMs: 3000, isWanted: false });
  screen.rerender({ intervalMs: 3000, isWanted: true });
  screen.unmount();

  // The id is random, so only its being a string is checked.
  const subscriberId = expect.any(String);
  const start = (pollingIntervalMs: number) => ({
    type: 'installation_publish_events_start_polling',
    payload: { subscriberId, pollingIntervalMs },
  });
  const stop = { type: 'installation_publish_events_stop_polling', payload: { subscriberId } };
  expect(session.dispatched).toEqual([start(1500), stop, start(3000), stop, start(3000), stop]);
});
