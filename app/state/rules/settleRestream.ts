import type { RecordingStream } from '@/app/state/records/RecordingStream';

/**
 * Only a recorded angle can be livestreamed. When the livestreamed one is taken out of the recording, the
 * livestream moves to the first angle that is recorded.
 */
export function settleRestream(streams: RecordingStream[]): RecordingStream[] {
  if (!streams.some(isRestreamOnly)) return streams;
  const firstRecorded = streams.find(({ shouldRecord }) => shouldRecord);
  return streams.map(stream => {
    if (stream === firstRecorded) return { ...stream, shouldRestream: true };
    return isRestreamOnly(stream) ? { ...stream, shouldRestream: false } : stream;
  });
}

function isRestreamOnly({ shouldRecord, shouldRestream }: RecordingStream): boolean {
  return shouldRestream && !shouldRecord;
}
