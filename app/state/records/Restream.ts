import type { LiveStreamPlatforms } from './LivestreamAccount';
import type { StreamType } from './StreamType';

/** A livestream of a recording to one account. */
export type Restream = {
  /** The livestreaming service's id; missing until the service has created the restream. */
  restreamId?: string | null;
  /** The id that stops it. */
  harvoRestreamId?: string | null;
  /** The `LivestreamAccount` it goes to. */
  authenticationId: string;
  platform: LiveStreamPlatforms;
  lastKnownStatus?: RestreamStatus | null;
  cameraId?: string | null;
  streamType?: StreamType | null;
};

export enum RestreamStatus {
  Unknown = 0,
  Uninitialized = 1,
  Initialized = 2,
  Started = 3,
  Stopped = 4,
}
