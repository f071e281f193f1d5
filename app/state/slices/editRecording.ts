import type { AppAction } from '@/app/state/actions';
import {
  DELETE_RECORDING,
  DELETE_RECORDING_FAILURE,
  DELETE_RECORDING_SUCCESS,
  EDIT_IN_PROGRESS_RECORDING_BEGIN,
  EDIT_RECORDING_BEGIN,
  EDIT_RECORDING_CLEAR,
  EDIT_RECORDING_SAVE,
  EDIT_RECORDING_SAVE_FAILURE,
  EDIT_RECORDING_SAVE_SUCCESS,
  EDIT_RECORDING_SET_INSTALLATION_ID,
  EDIT_RECORDING_SET_LENGTH,
  EDIT_RECORDING_SET_LIVE_STREAM_ACCOUNT,
  EDIT_RECORDING_SET_LIVE_STREAM_DISABLED,
  EDIT_RECORDING_SET_LIVE_STREAM_ENABLED,
  EDIT_RECORDING_SET_NAME,
  EDIT_RECORDING_SET_OPPONENT_TEAM,
  EDIT_RECORDING_SET_RECORDING_STREAMS,
  EDIT_RECORDING_SET_START_DATE_TIME,
  EDIT_RECORDING_SET_TEAM,
  EDIT_RECORDING_SHOW_OPPONENT_REQUIRED,
} from '@/app/state/actionTypes';
import { changeFields } from '@/app/state/changeFields';
import type { LivestreamAccount } from '@/app/state/records/LivestreamAccount';
import type { OpponentTeam } from '@/app/state/records/OpponentTeam';
import type { OverlappingPublishEvent } from '@/app/state/records/OverlappingPublishEvent';
import { type PublishEvent, PublishEventType } from '@/app/state/records/PublishEvent';
import type { PublishEventStream } from '@/app/state/records/PublishEventStream';
import type { RecordingStream } from '@/app/state/records/RecordingStream';
import { DateUtil } from '@/app/state/rules/DateUtil';
import { getKey } from '@/app/state/rules/publishEvents';
import { activeRestreamsForEvent } from '@/app/state/rules/restreams';
import { settleRestream } from '@/app/state/rules/settleRestream';

/** What a user can change on the form. The last two are marks of its angles. */
export type EditedField =
  | 'installationId'
  | 'publishEventName'
  | 'startDateTime'
  | 'lengthInMinutes'
  | 'selectedOpponent'
  | 'selectedLivestreamAccountId'
  | 'shouldRecord'
  | 'shouldRestream';

/** The form of a recording that is being changed. */
export type EditRecordingState = {
  /** Tells a form from the next one: it goes up whenever a form is opened or closed. */
  formNumber: number;
  /** The recording as it was when the form was opened, to tell what its user has changed. */
  openedRecording: PublishEvent | null;
  /** The camera that was to make it then. */
  openedInstallationId: string | null;
  /** What earlier attempts to save have changed. They may have arrived, so it is saved also when it is taken back. */
  triedFields: readonly EditedField[];
  /** The recording being edited; set while the form is open. */
  publishEventKey: string | null;
  publishEventName: string;
  publishEventType: PublishEventType;
  publishEventStreams: PublishEventStream[] | null;
  installationId: string | null;
  /** The recording is under way. */
  isRecording: boolean;
  startDateTime: Date;
  /** Whether the user has chosen the start. That is a change also when it is the same one again. */
  isStartChosen: boolean;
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

const MS_PER_MINUTE = 60_000;

const initialState: EditRecordingState = {
  formNumber: 0,
  openedRecording: null,
  openedInstallationId: null,
  triedFields: [],
  error: false,
  installationId: null,
  isRecording: false,
  isStartChosen: false,
  lengthInMinutes: 0,
  liveStreamEnabled: false,
  overlappingEvents: [],
  publishEventKey: null,
  publishEventName: '',
  publishEventStreams: null,
  publishEventType: PublishEventType.Unknown,
  recordingStreams: [],
  saving: false,
  selectedOpponent: null,
  selectedTeamId: null,
  selectedLivestreamAccountId: null,
  startDateTime: new Date(0),
  livestreamAccounts: null,
  showOpponentRequired: false,
};

export function editRecording(state = initialState, action: AppAction): EditRecordingState {
  switch (action.type) {
    case EDIT_RECORDING_BEGIN:
    case EDIT_IN_PROGRESS_RECORDING_BEGIN: {
      const { publishEvent, installationId } = action.payload;
      return {
        // A notification can fill an open form anew, and nothing of what it held may stay.
        ...initialState,
        ...readPublishEvent(publishEvent),
        formNumber: state.formNumber + 1,
        openedRecording: publishEvent,
        openedInstallationId: installationId,
        installationId,
        isRecording: action.type === EDIT_IN_PROGRESS_RECORDING_BEGIN,
      };
    }
    case EDIT_RECORDING_CLEAR:
      return { ...initialState, formNumber: state.formNumber + 1 };

    case EDIT_RECORDING_SET_TEAM:
      return changeFields(state, { selectedTeamId: action.payload });
    case EDIT_RECORDING_SET_LENGTH:
      return changeFields(state, { lengthInMinutes: action.payload || state.lengthInMinutes });
    case EDIT_RECORDING_SET_START_DATE_TIME:
      return changeFields(state, {
        startDateTime: action.payload ?? state.startDateTime,
        isStartChosen: true,
      });
    case EDIT_RECORDING_SET_NAME: {
      // Only a recording that never had a name can do without one.
      const nameWhenEmpty = state.openedRecording?.publishEventName ? state.publishEventName : '';
      return changeFields(state, { publishEventName: action.payload || nameWhenEmpty });
    }
    case EDIT_RECORDING_SET_INSTALLATION_ID:
      return changeFields(state, { installationId: action.payload });
    case EDIT_RECORDING_SET_RECORDING_STREAMS: {
      const { recordingStreams } = action.payload;
      return recordingStreams
        ? changeFields(state, { recordingStreams: settleRestream(recordingStreams) })
        : state;
    }
    case EDIT_RECORDING_SET_LIVE_STREAM_DISABLED:
      return changeFields(state, { selectedLivestreamAccountId: null });
    case EDIT_RECORDING_SET_LIVE_STREAM_ENABLED:
    case EDIT_RECORDING_SET_LIVE_STREAM_ACCOUNT:
      return changeFields(state, { selectedLivestreamAccountId: action.payload });
    case EDIT_RECORDING_SET_OPPONENT_TEAM:
      return changeFields(state, { selectedOpponent: action.payload });
    case EDIT_RECORDING_SHOW_OPPONENT_REQUIRED:
      return changeFields(state, { showOpponentRequired: true });

    case EDIT_RECORDING_SAVE:
    case DELETE_RECORDING:
      return changeFields(state, { saving: true });
    case EDIT_RECORDING_SAVE_SUCCESS:
    case DELETE_RECORDING_SUCCESS:
      return changeFields(state, { saving: false, error: false });
    case EDIT_RECORDING_SAVE_FAILURE:
      return changeFields(state, { saving: false, error: true, triedFields: action.payload });
    case DELETE_RECORDING_FAILURE:
      return changeFields(state, { saving: false, error: true });
    default:
      return state;
  }
}

/** What the form shows of a recording before its user changes anything. */
export function readPublishEvent(publishEvent: PublishEvent) {
  const { startTime, stopTime, game } = publishEvent;
  const lengthMs = DateUtil.convertToEpochTime(stopTime) - DateUtil.convertToEpochTime(startTime);
  return {
    publishEventKey: getKey(publishEvent) ?? null,
    publishEventName: publishEvent.publishEventName ?? '',
    publishEventType: publishEvent.publishEventType,
    publishEventStreams: publishEvent.streams ?? null,
    startDateTime: DateUtil.convertToDate(startTime),
    lengthInMinutes: Math.floor(lengthMs / MS_PER_MINUTE),
    selectedTeamId: publishEvent.teamId ?? null,
    selectedOpponent: game ? { teamId: game.opponentTeamId, teamName: game.opponentName } : null,
    selectedLivestreamAccountId: activeRestreamsForEvent(publishEvent)[0]?.authenticationId ?? null,
    overlappingEvents: [...(publishEvent.overlappingEvents ?? [])],
  } satisfies Partial<EditRecordingState>;
}
