import type { RootState } from '@/app/state/RootState';
import type { RestreamDetail } from '@/app/state/records/RestreamDetail';

/** What the livestreaming service last said of a restream; null until it is loaded. */
export function getRestream(state: RootState, id: string | null | undefined): RestreamDetail | null {
  return (id && state.restreams.byId[id]) || null;
}

export function getWatchUrl(state: RootState, id: string | null | undefined): string | null {
  return getRestream(state, id)?.destinationWatchUrl ?? null;
}
