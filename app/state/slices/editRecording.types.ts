import type { LivestreamAccount } from '@/app/state/records/LivestreamAccount';
import type { OpponentTeam } from '@/app/state/records/OpponentTeam';
import type { OverlappingPublishEvent } from '@/app/state/records/OverlappingPublishEvent';
import type { PublishEventType } from '@/app/state/records/PublishEvent';
import type { PublishEventStream } from '@/app/state/records/PublishEventStream';
import type { RecordingStream } from '@/app/state/records/RecordingStream';

/** The form of a recording that is being changed. */
export type EditRecordingState = {
  /** The recording being edited; set while the form is open. */
  publishEventKey: string | null;
  publishEventName: string;
  publishEventType: PublishEventType;
  publishEventStreams: PublishEventStream[] | null;
  installationId: string | null;
  /** The recording is under way. */
  isRecording: boolean;
  startDateTime: Date;
  lengthInMinutes: number;
  recordingStreams: RecordingStream[];
  selectedTeamId: string | null;
  selectedOpponent: OpponentTeam | null;
  /** Null for no livestream. */
  selectedLivestreamAccountId: string | null;
  overlappingEvents: OverlappingPublishEvent[];
  showOpponentRequired: boolean;
  saving: boolean;
  error: boolean;
  /** These two keep their initial values; `getEditRecordingData` fills in the live ones. */
  liveStreamEnabled: boolean;
  livestreamAccounts: LivestreamAccount[] | null;
};
