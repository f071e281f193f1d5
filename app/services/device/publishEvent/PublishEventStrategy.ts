import { BaseStrategy } from '@/app/services/device/BaseStrategy';
import type { InstallationCamera, InstallationRecord } from '@/app/state/records/InstallationRecord';
import type { LivestreamAccount } from '@/app/state/records/LivestreamAccount';
import type { OpponentTeam } from '@/app/state/records/OpponentTeam';
import type { OverlappingPublishEvent } from '@/app/state/records/OverlappingPublishEvent';
import type { PublishEvent, PublishEventGame, PublishEventType } from '@/app/state/records/PublishEvent';
import type { RecordingStream } from '@/app/state/records/RecordingStream';
import type { Restream } from '@/app/state/records/Restream';
import type { Team } from '@/app/state/records/Team';

export type Id = string | null | undefined;

/** All times are ISO 8601 texts. */
export type ProposedPublishEvent = {
  teamId: Id;
  installationId: string;
  startTime: string;
  stopTime: string;
  publishEventType: PublishEventType;
};

export type NewPublishEvent = {
  installationId: string;
  startTime: string;
  stopTime: string;
  publishEventType: PublishEventType;
  publishEventName: string;
  team: Team;
  /** The streams to record. Null when there was no choice. */
  streams: readonly RecordingStream[] | null;
  /** Tells the camera where the heads are that the streams name. */
  installationCameras?: readonly InstallationCamera[] | null;
  restreams: readonly Restream[];
  /** With an opponent, a game is also entered into the team's schedule. */
  opponent?: OpponentTeam | null;
  livestreamAccount?: LivestreamAccount | null;
  isRtmpWanted: boolean;
};

export type PublishEventChange = {
  publishEventId: Id;
  offlineEventId: Id;
  /** Stays as it is when missing, like the restreams. */
  startTime?: string;
  stopTime: string;
  publishEventName: string;
  restreams?: readonly Restream[];
};

/** A game in a team's schedule, together with its recording. */
export type ScheduledGame = {
  teamId: Id;
  seasonId: Id;
  installationId: string;
  livestreamAccountId: Id;
  publishEventName: string;
  startTime: string;
  stopTime: string;
  opponentName: string | null;
  opponentTeamId: string | null;
  recordingStreams?: readonly RecordingStream[] | null;
  /** The stream to livestream. On a change it counts only when the list doesn't tell. */
  livestreamed?: Pick<Restream, 'cameraId' | 'streamType'> | null;
  /** The game as it was. A new one is at home. */
  former?: PublishEventGame | null;
};

export type ScheduleEntryUpsert = ScheduledGame & {
  scheduleEntryId: Id;
  publishEventId: Id;
};

export type ScheduleEntryChange = ScheduleEntryUpsert & { scheduleEntryId: string };

export type PublishEventQuery = {
  includePastEvents?: boolean;
  orderByAscending?: boolean;
  /** False spares the cloud's further requests, one for each recording that is being uploaded. */
  includePercentUploaded?: boolean;
};

/** Recordings. What has an `offlineEventId` was made by the camera while it was cut off from the cloud. */
export abstract class PublishEventStrategy extends BaseStrategy {
  protected readonly traceLabel = 'publish-event';

  /** The recordings that a new one would collide with. Null when nobody could tell. */
  abstract checkForOverlappingPublishEvents(
    proposed: ProposedPublishEvent,
  ): Promise<OverlappingPublishEvent[] | null>;
  abstract createPublishEvent(publishEvent: NewPublishEvent): Promise<PublishEvent | null>;
  abstract deletePublishEvent(publishEventId: string): Promise<boolean>;
  abstract deleteScheduleEntry(teamId: string, seasonId: string, scheduleEntryId: string): Promise<boolean>;
  abstract extendPublishEvent(publishEventId: Id, offlineEventId: Id, minutes: number): Promise<boolean>;

  /** Null when there is none any more. Fails when nobody can tell. */
  abstract findPublishEvent(publishEventId: string): Promise<PublishEvent | null>;

  /** Fails when the recordings cannot be loaded: an empty list would hide the ones that the app knows. */
  abstract getAllPublishEvents(installationId: string, query?: PublishEventQuery): Promise<PublishEvent[]>;

  abstract getAvailableStreams(
    installation: InstallationRecord | null,
    publishEventType: PublishEventType,
    supportsMultipleTacticals: boolean,
    team: Team | null | undefined,
  ): Promise<RecordingStream[] | null>;

  /** By recording id. */
  abstract getOverlappingPublishEvents(
    publishEventIds: readonly string[],
  ): Promise<Record<string, OverlappingPublishEvent[]> | null>;
  abstract getPublishEvent(publishEventId: string): Promise<PublishEvent | null>;

  /** The answer carries the `harvoRestreamId` that stops it. */
  abstract startRestream(publishEventId: string, restream: Restream): Promise<Restream | null>;
  abstract stopPublishEvent(publishEventId: Id, offlineEventId: Id): Promise<boolean>;
  abstract stopRestream(publishEventId: string, harvoRestreamId: string): Promise<true | null>;
  abstract updatePublishEvent(change: PublishEventChange): Promise<PublishEvent | null>;
  abstract updateScheduleEntry(change: ScheduleEntryChange): Promise<PublishEvent | null>;

  /** Without a `scheduleEntryId` it makes a new entry with a new recording, and leaves the old one alone. */
  abstract upsertScheduleEntry(game: ScheduleEntryUpsert): Promise<PublishEvent | null>;
}
