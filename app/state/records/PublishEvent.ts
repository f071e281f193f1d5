import type { OverlappingPublishEvent } from './OverlappingPublishEvent';
import type { PublishEventStream } from './PublishEventStream';
import type { Restream } from './Restream';
import type { Team } from './Team';

/** A recording of an installation: scheduled, under way, or done. */
export type PublishEvent = {
  /** The cloud's id. A recording that the camera made offline has only an `offlineEventId`. */
  publishEventId?: string | null;
  offlineEventId?: string | null;
  publishEventType: PublishEventType;
  publishEventName?: string | null;
  /** ISO 8601, like `stopTime`. */
  startTime: string;
  stopTime: string;
  status?: PublishEventStatus | null;
  teamId?: string | null;
  team?: Team | null;
  /** The entry in a team's schedule that this recording belongs to. */
  gameId?: string | null;
  game?: PublishEventGame | null;
  streams?: PublishEventStream[] | null;
  restreams?: Restream[] | null;
  /** From 0 to 100. */
  percentUploaded?: number | null;
  /** Written by the app. */
  overlappingEvents?: OverlappingPublishEvent[] | null;
};

/** The schedule entry of a recorded game. */
export type PublishEventGame = {
  gameId?: string | null;
  seasonId?: string | null;
  team?: Team | null;
  opponentName?: string | null;
  opponentTeamId?: string | null;
  isHome?: boolean | null;
};

export enum PublishEventType {
  Unknown = 0,
  Game = 1,
  Practice = 2,
}

export enum PublishEventStatus {
  Scheduled = 'Scheduled',
  Recording = 'Recording',
  Recorded = 'Recorded',
  Uploading = 'Uploading',
  Uploaded = 'Uploaded',
  Failed = 'Failed',
  Unknown = 'Unknown',
}
