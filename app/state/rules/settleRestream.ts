import type { RecordingStream } from '@/app/state/records/RecordingStream';

/**
 * Only a recorded angle can be livestreamed. When the livestreamed one is taken out of the recording, the
 * livestream moves to the first angle that is recorded.
 */
export function settleRestream(streams: RecordingStream[]): RecordingStream[] {
  if (!streams.some(isRestreamOnly)) return streams;
  return chooseRestream(
    streams.map(stream => (isRestreamOnly(stream) ? { ...stream, shouldRestream: false } : stream)),
  );
}

/** The first angle that is recorded, unless one is livestreamed already. */
export function chooseRestream(streams: RecordingStream[]): RecordingStream[] {
  if (streams.some(({ shouldRestream }) => shouldRestream)) return streams;
  const firstRecorded = streams.find(({ shouldRecord }) => shouldRecord);
  return streams.map(stream => (stream === firstRecorded ? { ...stream, shouldRestream: true } : stream));
}

function isRestreamOnly({ shouldRecord, shouldRestream }: RecordingStream): boolean {
  return shouldRestream && !shouldRecord;
}
