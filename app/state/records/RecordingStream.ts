import type { StreamType } from './StreamType';

/** An angle that a recording form offers. */
export type RecordingStream = {
  /** Null for an angle that isn't one of the static views. */
  cameraId: string | null;
  name: string;
  streamType: StreamType;
  isDefaultStream: boolean;
  isRequired: boolean;
  includeRtmp: boolean;
  includeScoreboard: boolean;
  shouldRecord: boolean;
  shouldRestream: boolean;
};
