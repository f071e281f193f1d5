import type { LivestreamAccount } from '@/app/state/records/LivestreamAccount';
import type { OpponentTeam } from '@/app/state/records/OpponentTeam';
import type { OverlappingPublishEvent } from '@/app/state/records/OverlappingPublishEvent';
import type { PublishEventType } from '@/app/state/records/PublishEvent';
import type { RecordingStream } from '@/app/state/records/RecordingStream';
import type { Team } from '@/app/state/records/Team';

/** The form of a new recording. */
export type NewRecordingState = {
  /** Set while the form is open. */
  installationId: string | null;
  publishEventName: string;
  publishEventType: PublishEventType;
  /** Null: the recording starts at once. */
  startDateTime: Date | null;
  lengthInMinutes: number;
  recordingStreams: RecordingStream[];
  /** The teams to choose from, in the order they are offered. */
  teams: Team[];
  selectedTeamId: string | null;
  selectedOpponent: OpponentTeam | null;
  /** Null for no livestream. */
  selectedLivestreamAccountId: string | null;
  /** Opens the overlap sheet, also for a recording that is being edited. */
  overlappingRecordings: OverlappingPublishEvent[];
  showOpponentRequired: boolean;
  saving: boolean;
  error: boolean;
  /** These two keep their initial values; `getNewRecordingData` fills in the live ones. */
  liveStreamEnabled: boolean;
  livestreamAccounts: LivestreamAccount[] | null;
};
