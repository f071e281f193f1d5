import { useEffect, useState } from 'react';
import type { AppAction } from '@/app/state/actions';
import { isDeepEqual } from '@/app/state/isDeepEqual';
import { random } from '@/platform/random';
import { useAppDispatch } from './useAppDispatch';

type SubscriberAction = (subscriberId: string) => AppAction;

/**
 * Keeps one of the background loops running while a component wants it to:
 * `usePolling(id => startPollingPublishEvents(id, 1500), stopPollingPublishEvents, isViewActive)`.
 * A changed interval or option begins it anew.
 */
export function usePolling(start: SubscriberAction, stop: SubscriberAction, isWanted = true): void {
  const dispatch = useAppDispatch();
  const [subscriberId] = useState(() => random.randomUuid());
  const latest = { start: start(subscriberId), stop: stop(subscriberId) };
  const [actions, setActions] = useState(latest);
  if (!isDeepEqual(actions, latest)) setActions(latest);

  useEffect(() => {
    if (!isWanted) return;
    dispatch(actions.start);
    return () => {
      dispatch(actions.stop);
    };
  }, [dispatch, isWanted, actions]);
}
