/*
 * Finds an installation's first thumbnail of a stream type; undefined when there is no list or no
 * match.
 */
import type { InstallationRecord, StreamThumbnail } from '@/app/state/records/InstallationRecord';
import type { StreamType } from '@/app/state/records/StreamType';

export function getThumbnail(
  { streamThumbnails }: InstallationRecord,
  streamType: StreamType,
): StreamThumbnail | undefined {
  return streamThumbnails?.find(thumbnail => thumbnail.streamType === streamType);
}
