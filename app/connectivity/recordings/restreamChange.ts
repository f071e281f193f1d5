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
  /** Where in the recording's own list the one stands that is to stop; -1 for none. */
  formerIndex: number;
  /** Where in the new list the one stands that is to start; -1 for none. */
  startIndex: number;
};

/** What has to change for a recording to be livestreamed as its form says. Null when it is already. */
export function shouldUpdateRestreamDataForEvent(
  current: readonly Restream[],
  platform: LiveStreamPlatforms | null,
  accountId: string | null,
  recordingStreams: readonly RecordingStream[],
): RestreamChange | null {
  const formerIndex = current.findIndex(isActiveRestream);
  const former = current[formerIndex];
  if (!accountId || platform === null) {
    if (!former) return null;
    return { restreams: current.filter(restream => restream !== former), formerIndex, startIndex: -1 };
  }

  const wanted: Restream = {
    authenticationId: accountId,
    harvoRestreamId: null,
    lastKnownStatus: RestreamStatus.Unknown,
    platform,
    restreamId: null,
    ...findLivestreamed(current, recordingStreams),
  };
  if (!former) return { restreams: [...current, wanted], formerIndex, startIndex: current.length };
  if (restreamsHaveSameAccount(former, wanted) && restreamsAreSameStream(former, wanted)) return null;
  return {
    restreams: current.map(restream => (restream === former ? wanted : restream)),
    formerIndex,
    startIndex: formerIndex,
  };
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
