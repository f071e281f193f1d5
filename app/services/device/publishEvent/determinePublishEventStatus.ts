import { type PublishEvent, PublishEventStatus } from '@/app/state/records/PublishEvent';
import {
  hasFailed,
  hasStatus,
  haveAllStreamsFailed,
  isFutureEvent,
  isRecorded,
  isRecording,
  isUploaded,
  isUploading,
} from '@/app/state/rules/publishEvents';

/** The cloud tells the status of some recordings only. The others get theirs from the time and their streams. */
export function determinePublishEventStatus(publishEvent: PublishEvent): PublishEvent {
  return hasStatus(publishEvent) ? publishEvent : { ...publishEvent, status: statusOf(publishEvent) };
}

function statusOf(publishEvent: PublishEvent): PublishEventStatus {
  if (isFutureEvent(publishEvent)) return PublishEventStatus.Scheduled;
  // A game goes on with the lenses that are left.
  if (isRecording(publishEvent) && !haveAllStreamsFailed(publishEvent)) return PublishEventStatus.Recording;
  if (hasFailed(publishEvent)) return PublishEventStatus.Failed;
  if (isUploading(publishEvent)) return PublishEventStatus.Uploading;
  if (isUploaded(publishEvent)) return PublishEventStatus.Uploaded;
  if (isRecorded(publishEvent)) return PublishEventStatus.Recorded;
  return PublishEventStatus.Unknown;
}
