import type { PublishEvent } from '@/app/state/records/PublishEvent';
import { type Restream, RestreamStatus } from '@/app/state/records/Restream';

export function activeRestreamsForEvent({ restreams }: PublishEvent): Restream[] {
  return restreams?.filter(isActiveRestream) ?? [];
}

export function isActiveRestream({ lastKnownStatus }: Restream): boolean {
  return lastKnownStatus !== RestreamStatus.Stopped;
}

/** Leaves out restreams that the livestreaming service hasn't created yet. */
export function activeRestreamIdsForEvent(publishEvent: PublishEvent): string[] {
  return activeRestreamsForEvent(publishEvent).flatMap(({ restreamId }) => restreamId || []);
}

export function activeRestreamIdsForEvents(publishEvents: readonly PublishEvent[]): string[] {
  return publishEvents.flatMap(activeRestreamIdsForEvent);
}

/** Whether a recording that is to be livestreamed has at least one account in order. */
export function restreamStatusValid(
  { restreams }: PublishEvent,
  needsAttentionIds: ReadonlySet<string>,
  accountIds: ReadonlySet<string>,
): boolean {
  if (!restreams?.length) return true;
  return restreams.some(
    ({ authenticationId }) => accountIds.has(authenticationId) && !needsAttentionIds.has(authenticationId),
  );
}

type Destination = Pick<Restream, 'platform' | 'authenticationId'>;
type Source = Pick<Restream, 'cameraId' | 'streamType'>;

export function restreamsHaveSameAccount(a: Destination, b: Destination): boolean {
  return a.platform === b.platform && a.authenticationId === b.authenticationId;
}

export function restreamsAreSameStream(a: Source, b: Source): boolean {
  // Only static views have a camera id, and a restream need not name its stream. A form says null for what is
  // missing, the cloud may say nothing.
  return (a.cameraId ?? null) === (b.cameraId ?? null) && (a.streamType ?? null) === (b.streamType ?? null);
}
