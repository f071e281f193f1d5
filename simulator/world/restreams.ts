import type { LivestreamAccount } from '@/app/state/records/LivestreamAccount';
import type { RestreamDetail } from '@/app/state/records/RestreamDetail';
import type { Recording } from './model';

type Restream = Recording['restreams'][number];

/** What a restream itself calls its state, and what the livestreaming service calls it. */
const states = {
  planned: { lastKnownStatus: 2, destinationState: 2 },
  running: { lastKnownStatus: 3, destinationState: 4 },
  stopped: { lastKnownStatus: 4, destinationState: 6 },
};

export function createRestream(
  account: LivestreamAccount,
  state: keyof typeof states,
  stream: { streamType: number | null; cameraId: string | null },
): Restream {
  return {
    restreamId: crypto.randomUUID(),
    harvoRestreamId: crypto.randomUUID(),
    authenticationId: account.id,
    platform: account.platform,
    lastKnownStatus: states[state].lastKnownStatus,
    ...stream,
  };
}

export function markAsStopped(restream: Restream) {
  restream.lastKnownStatus = states.stopped.lastKnownStatus;
}

/** What the livestreaming service says of it. */
export function restreamDetail({ restreamId, lastKnownStatus }: Restream): RestreamDetail {
  const state = Object.values(states).find(known => known.lastKnownStatus === lastKnownStatus);
  return {
    id: restreamId ?? '',
    destinationState: state?.destinationState,
    destinationWatchUrl: `https://video.example/watch/${restreamId}`,
  };
}
