import type { PublishEventStream } from '@/app/state/records/PublishEventStream';
import { StreamType } from '@/app/state/records/StreamType';

/** Whether a stream follows the play. */
export function isTacticalStream(streamType: StreamType): boolean {
  return streamType === StreamType.Tactical || streamType === StreamType.ExtraWideTactical;
}

/** Whether the camera's own microphone is left out of any of them. */
export function isAnyVeyraStreamMuted(streams: readonly PublishEventStream[] | null | undefined): boolean {
  return streams?.some(({ internalMicVolume }) => internalMicVolume === 0) ?? false;
}

/** Where broadcast software finds a stream, on the camera's wired network. */
export function getBroadcastUrlForStreamName(
  ethernetIpAddress: string | null | undefined,
  streamName: string,
): string | null {
  if (!ethernetIpAddress) return null;
  return `rtmp://${ethernetIpAddress}/live/${streamName.replace(/\s/g, '').toLowerCase()}`;
}
