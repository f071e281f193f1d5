import type { PublishEvent } from '@/app/state/records/PublishEvent';
import type { RecordingStream } from '@/app/state/records/RecordingStream';
import { activeRestreamsForEvent, restreamsAreSameStream } from '@/app/state/rules/restreams';

/** The angles on offer, marked as a recording has them. */
export function markAngles(
  offered: readonly RecordingStream[],
  publishEvent: PublishEvent,
  chosenToLivestream?: RecordingStream,
): RecordingStream[] {
  const { restreams, streams } = publishEvent;
  // An angle that was livestreamed before counts only while there is no livestream.
  const current = chosenToLivestream ?? activeRestreamsForEvent(publishEvent)[0];
  const livestreamed = current ? [current] : restreams;
  return offered.map(stream => ({
    ...stream,
    shouldRecord: streams?.some(recorded => restreamsAreSameStream(recorded, stream)) ?? false,
    shouldRestream: livestreamed?.some(restream => restreamsAreSameStream(restream, stream)) ?? false,
  }));
}
