import { type PublishEvent, PublishEventStatus, PublishEventType } from '@/app/state/records/PublishEvent';
import { PublishEventStreamStatus } from '@/app/state/records/PublishEventStream';
import { Sport } from '@/app/state/records/Sport';
import {
  CUSTOM_SPORT_GAME_LENGTHS,
  DEFAULT_GAME_LENGTH_MINUTES,
  DEFAULT_PRACTICE_LENGTH_MINUTES,
} from '@/app/state/tables/constants';

type MaybePublishEvent = PublishEvent | null | undefined;

/** The recording's key in the store. One that a camera made offline has no id of the cloud's yet. */
export function getKey(publishEvent: MaybePublishEvent): string | undefined {
  return publishEvent?.publishEventId || publishEvent?.offlineEventId || undefined;
}

/** Whether the camera itself keeps the recording among its offline ones. */
export function isOfflineEvent(publishEvent: MaybePublishEvent): boolean {
  return Boolean(publishEvent?.offlineEventId);
}

/** Whether the recording belongs to a game of a team's schedule. */
export function getIsGame(publishEvent: MaybePublishEvent): boolean {
  return Boolean(publishEvent?.gameId);
}

export function getPublishEventTypeString(type: number): keyof typeof PublishEventType | undefined {
  return PublishEventType[type] as keyof typeof PublishEventType | undefined;
}

/** In minutes. */
export function getDefaultRecordingTime(
  sportId: Sport | null | undefined,
  type: PublishEventType | null | undefined,
): number {
  if (type !== PublishEventType.Game) return DEFAULT_PRACTICE_LENGTH_MINUTES;
  return CUSTOM_SPORT_GAME_LENGTHS[sportId ?? Sport.Unknown] ?? DEFAULT_GAME_LENGTH_MINUTES;
}

export function getTeamLogoUrlForPublishEvent(publishEvent: MaybePublishEvent): string | null {
  return publishEvent?.team?.logoUrl ?? null;
}

/** The name by which a team's avatar picks its picture. */
export function getTeamSportNameForPublishEvent(publishEvent: MaybePublishEvent): string | null {
  const sportId = publishEvent?.team?.sportId;
  return Sport[sportId ?? -1]?.toLowerCase() ?? null;
}

// Where a recording stands in time, whatever its status says

export function getStartDate({ startTime }: PublishEvent): Date {
  return new Date(startTime);
}

export function getStopDate({ stopTime }: PublishEvent): Date {
  return new Date(stopTime);
}

export function hasStarted(start: Date): boolean {
  return start.getTime() < Date.now();
}

export function isFutureEvent(publishEvent: PublishEvent): boolean {
  return getStartDate(publishEvent).getTime() > Date.now();
}

export function isRecording(publishEvent: PublishEvent): boolean {
  return hasStarted(getStartDate(publishEvent)) && getStopDate(publishEvent).getTime() > Date.now();
}

export function isPastEvent(publishEvent: PublishEvent): boolean {
  return getStopDate(publishEvent).getTime() < Date.now();
}

// What became of a recording, from its own status and those of its streams

export function hasStatus({ status }: PublishEvent): boolean {
  return Boolean(status) && status !== PublishEventStatus.Unknown;
}

export function hasFailed(publishEvent: PublishEvent): boolean {
  return (
    publishEvent.status === PublishEventStatus.Failed ||
    hasStreamWith(publishEvent, PublishEventStreamStatus.Error)
  );
}

export function haveAllStreamsFailed({ streams }: PublishEvent): boolean {
  if (!streams?.length) return false;
  return streams.every(({ status }) => hasFlag(status, PublishEventStreamStatus.Error));
}

export function isUploading(publishEvent: PublishEvent): boolean {
  return (
    publishEvent.status === PublishEventStatus.Uploading ||
    hasStreamWith(publishEvent, PublishEventStreamStatus.Uploading)
  );
}

export function isUploaded(publishEvent: PublishEvent): boolean {
  return (
    publishEvent.status === PublishEventStatus.Uploaded ||
    hasStreamWith(publishEvent, PublishEventStreamStatus.Uploaded)
  );
}

/** A recording without any stream has nothing in the cloud, so it counts as on the camera. */
export function isOnDevice(publishEvent: PublishEvent): boolean {
  if (isOfflineEvent(publishEvent)) return true;
  return (
    publishEvent.streams?.every(({ status }) =>
      hasFlag(status, PublishEventStreamStatus.ScheduledOnDevice),
    ) ?? false
  );
}

/** Recorded, with nothing of it on the way to the cloud yet. */
export function isRecorded(publishEvent: PublishEvent): boolean {
  if (publishEvent.status === PublishEventStatus.Recorded) return true;
  if (isUploading(publishEvent) || isUploaded(publishEvent)) return false;
  return isOnDevice(publishEvent) && isPastEvent(publishEvent);
}

export function doesAnyPublishEventNeedUploaded(publishEvents: readonly PublishEvent[]): boolean {
  return publishEvents.some(({ status }) => status === PublishEventStatus.Recorded);
}

function hasStreamWith({ streams }: PublishEvent, flag: PublishEventStreamStatus): boolean {
  return streams?.some(({ status }) => hasFlag(status, flag)) ?? false;
}

function hasFlag(status: number | null | undefined, flag: PublishEventStreamStatus): boolean {
  return ((status ?? 0) & flag) !== 0;
}
