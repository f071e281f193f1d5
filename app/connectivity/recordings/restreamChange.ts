import type { LiveStreamPlatforms } from '@/app/state/records/LivestreamAccount';
import type { RecordingStream } from '@/app/state/records/RecordingStream';
import { type Restream, RestreamStatus } from '@/app/state/records/Restream';
import {
  isActiveRestream,
  restreamsAreSameStream,
  restreamsHaveSameAccount,
} from '@/app/state/rules/restreams';

export type RestreamChange = {
  /** All restreams of the recording, as they are to be. */
  restreams: Restream[];
  /** Those that are to stop. */
  former: Restream[];
  /** The one that is to start. */
  wanted: Restream | null;
};

/** What has to change for a recording to be livestreamed as its form says. Null when it is already. */
export function shouldUpdateRestreamDataForEvent(
  current: readonly Restream[],
  platform: LiveStreamPlatforms | null,
  accountId: string | null,
  recordingStreams: readonly RecordingStream[],
): RestreamChange | null {
  const active = current.filter(isActiveRestream);
  const wanted: Restream | null =
    accountId && platform !== null
      ? {
          authenticationId: accountId,
          harvoRestreamId: null,
          lastKnownStatus: RestreamStatus.Unknown,
          platform,
          restreamId: null,
          ...findLivestreamed(current, recordingStreams),
        }
      : null;
  const running = wanted && active.find(restream => isSameRestream(restream, wanted));
  if (running ? running === active[0] : !wanted && active.length === 0) return null;

  // The form tells of one livestream. Any other may have been begun by an attempt whose answer was lost.
  const former = active.filter(restream => restream !== running);
  const restreams = current.filter(restream => !former.includes(restream));
  if (!wanted || running) return { restreams, former, wanted: null };
  const position = current.findIndex(isActiveRestream);
  restreams.splice(position < 0 ? restreams.length : position, 0, wanted);
  return { restreams, former, wanted };
}

function isSameRestream(a: Restream, b: Restream): boolean {
  return restreamsHaveSameAccount(a, b) && restreamsAreSameStream(a, b);
}

/** The stream chosen on the form. While the form has none to choose from, the livestream keeps its own. */
export function findLivestreamed(
  current: readonly Restream[],
  recordingStreams: readonly RecordingStream[],
): Pick<Restream, 'cameraId' | 'streamType'> | undefined {
  const stream =
    recordingStreams.find(({ shouldRestream }) => shouldRestream) ?? current.find(isActiveRestream);
  return stream && { cameraId: stream.cameraId, streamType: stream.streamType };
}
