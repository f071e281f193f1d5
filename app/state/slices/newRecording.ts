/*
 * Reducer behind the form of a new recording, from opening through filling in and saving to
 * closing. Opening and closing both rebuild the state from its initial values and raise the form
 * number; the steps between change single fields. Beside the user's entries it notes which
 * recordings the camera already had, taken from the opening action, from the first matching load,
 * or as an empty list when saving comes first.
 */
import type { AppAction } from '@/app/state/actions';
import {
  HARVO_PUBLISH_EVENTS_LOADED,
  NEW_RECORDING_BEGIN,
  NEW_RECORDING_CANCEL_OVERLAP_SHEET,
  NEW_RECORDING_CLEAR,
  NEW_RECORDING_SAVE,
  NEW_RECORDING_SAVE_FAILURE,
  NEW_RECORDING_SAVE_SUCCESS,
  NEW_RECORDING_SET_INSTALLATION_ID,
  NEW_RECORDING_SET_LENGTH,
  NEW_RECORDING_SET_LIVE_STREAM_ACCOUNT,
  NEW_RECORDING_SET_LIVE_STREAM_DISABLED,
  NEW_RECORDING_SET_LIVE_STREAM_ENABLED,
  NEW_RECORDING_SET_NAME,
  NEW_RECORDING_SET_OPPONENT_TEAM,
  NEW_RECORDING_SET_OVERLAPS,
  NEW_RECORDING_SET_RECORDING_STREAMS,
  NEW_RECORDING_SET_START_DATE_TIME,
  NEW_RECORDING_SET_TEAM,
  NEW_RECORDING_SET_TYPE,
  NEW_RECORDING_SHOW_OPPONENT_REQUIRED,
} from '@/app/state/actionTypes';
import { changeFields } from '@/app/state/changeFields';
import type { LivestreamAccount } from '@/app/state/records/LivestreamAccount';
import type { OpponentTeam } from '@/app/state/records/OpponentTeam';
import type { OverlappingPublishEvent } from '@/app/state/records/OverlappingPublishEvent';
import { PublishEventType } from '@/app/state/records/PublishEvent';
import type { RecordingStream } from '@/app/state/records/RecordingStream';
import type { Team } from '@/app/state/records/Team';
import { getDefaultRecordingTime, getKey } from '@/app/state/rules/publishEvents';
import { settleRestream } from '@/app/state/rules/settleRestream';
import { DEFAULT_PRACTICE_LENGTH_MINUTES } from '@/app/state/tables/constants';

/** The form of a new recording. */
export type NewRecordingState = {
  /** Tells a form from the next one: it goes up whenever a form is opened or closed. */
  formNumber: number;
  /** Set while the form is open. */
  installationId: string | null;
  /**
   * The camera's recordings that were there before this one. Null until they are loaded; none of those that come after
   * the first attempt to save counts.
   */
  knownRecordingKeys: readonly string[] | null;
  publishEventName: string;
  publishEventType: PublishEventType;
  /** Null: the recording starts at once. */
  startDateTime: Date | null;
  lengthInMinutes: number;
  recordingStreams: RecordingStream[];
  /** The teams to choose from, in the order they are offered. */
  teams: Team[];
  /**
   * Survives the closing of the form, unlike the other entries.
   */
  selectedTeamId: string | null;
  selectedOpponent: OpponentTeam | null;
  /** Null for no livestream. */
  selectedLivestreamAccountId: string | null;
  /** Opens the overlap sheet, also for a recording that is being edited. */
  overlappingRecordings: OverlappingPublishEvent[];
  /**
   * Once set, it stays until a form is opened or closed.
   */
  showOpponentRequired: boolean;
  /**
   * True from an attempt to save until its success or failure.
   */
  saving: boolean;
  error: boolean;
  /** These two keep their initial values; `getNewRecordingData` fills in the live ones. */
  liveStreamEnabled: boolean;
  livestreamAccounts: LivestreamAccount[] | null;
};

const initialState: NewRecordingState = {
  formNumber: 0,
  error: false,
  installationId: null,
  knownRecordingKeys: null,
  liveStreamEnabled: false,
  lengthInMinutes: DEFAULT_PRACTICE_LENGTH_MINUTES,
  overlappingRecordings: [],
  publishEventName: '',
  publishEventType: PublishEventType.Practice,
  recordingStreams: [],
  saving: false,
  selectedOpponent: null,
  selectedTeamId: null,
  selectedLivestreamAccountId: null,
  startDateTime: null,
  teams: [],
  livestreamAccounts: null,
  showOpponentRequired: false,
};

export function newRecording(state = initialState, action: AppAction): NewRecordingState {
  switch (action.type) {
    case NEW_RECORDING_BEGIN: {
      const { installationId, lengthInMinutes, publishEventType, publishEventName, selectedTeamId, teams } =
        action.payload;
      // Starting from `initialState` drops the opponent, streams, start time and error of the form
      // before. The number has to come from the old state, or two forms would share one.
      return {
        ...initialState,
        formNumber: state.formNumber + 1,
        installationId,
        knownRecordingKeys: action.payload.knownRecordingKeys ?? null,
        lengthInMinutes,
        publishEventType,
        publishEventName,
        selectedTeamId,
        teams,
      };
    }
    // Closing counts too: the first form has number 1, closing it gives 2, and the next one opens
    // as 3.
    case NEW_RECORDING_CLEAR:
      // The next form starts with the same team.
      return {
        ...initialState,
        formNumber: state.formNumber + 1,
        selectedTeamId: state.selectedTeamId,
      };

    case NEW_RECORDING_SET_TEAM: {
      const { newTeamId, publishEventType, sportId } = action.payload;
      // A new team also brings the default length for its sport, so a length set before is lost.
      // The type in the payload only serves to find that length and isn't stored.
      return changeFields(state, {
        selectedTeamId: newTeamId,
        lengthInMinutes: getDefaultRecordingTime(sportId, publishEventType),
      });
    }
    case NEW_RECORDING_SET_TYPE: {
      const { publishEventType, sportId } = action.payload;
      // An unknown type is ignored, so both the type and the length stay.
      if (publishEventType === PublishEventType.Unknown) return state;
      return changeFields(state, {
        publishEventType,
        lengthInMinutes: getDefaultRecordingTime(sportId, publishEventType),
      });
    }
    case NEW_RECORDING_SET_LENGTH:
      // Zero or a missing length keeps the present one: with 90 held, 0 leaves 90 and 60 gives 60.
      return changeFields(state, { lengthInMinutes: action.payload || state.lengthInMinutes });
    case NEW_RECORDING_SET_START_DATE_TIME:
      return changeFields(state, { startDateTime: action.payload });
    case NEW_RECORDING_SET_NAME:
      // An empty name doesn't erase the one held.
      return changeFields(state, { publishEventName: action.payload || state.publishEventName });
    case NEW_RECORDING_SET_INSTALLATION_ID:
      return changeFields(state, { installationId: action.payload });
    case NEW_RECORDING_SET_RECORDING_STREAMS: {
      const { recordingStreams } = action.payload;
      // Only a missing list is ignored; an empty one is truthy and goes through `settleRestream`
      // as well.
      return recordingStreams
        ? changeFields(state, { recordingStreams: settleRestream(recordingStreams) })
        : state;
    }
    case NEW_RECORDING_SET_LIVE_STREAM_DISABLED:
      return changeFields(state, { selectedLivestreamAccountId: null });
    case NEW_RECORDING_SET_LIVE_STREAM_ENABLED:
    case NEW_RECORDING_SET_LIVE_STREAM_ACCOUNT:
      // Switching the livestream on and changing its account are the same step, because the
      // account id alone tells whether one is wanted.
      return changeFields(state, { selectedLivestreamAccountId: action.payload });
    case NEW_RECORDING_SET_OPPONENT_TEAM:
      return changeFields(state, { selectedOpponent: action.payload });
    case NEW_RECORDING_SHOW_OPPONENT_REQUIRED:
      return changeFields(state, { showOpponentRequired: true });
    case NEW_RECORDING_SET_OVERLAPS:
      // A missing list becomes an empty one, the same state that cancelling the sheet leaves.
      return changeFields(state, { overlappingRecordings: action.payload ?? [] });
    case NEW_RECORDING_CANCEL_OVERLAP_SHEET:
      return changeFields(state, { overlappingRecordings: [] });

    case HARVO_PUBLISH_EVENTS_LOADED: {
      const { installationId, publishEvents } = action.payload;
      // The keys are taken once for each form, since a later load may already contain the
      // recording that was just saved. Even an empty list counts as taken, and loads for other
      // installations are passed over.
      if (state.knownRecordingKeys || installationId !== state.installationId) return state;
      // An event without a key adds nothing, because `flatMap` flattens the empty array away: the
      // keys a, none, c give [a, c].
      return changeFields(state, { knownRecordingKeys: publishEvents.flatMap(event => getKey(event) ?? []) });
    }

    case NEW_RECORDING_SAVE:
      // Saving before the load has come fixes the list as empty, which keeps later loads out.
      // Another attempt keeps the list it finds.
      return changeFields(state, { saving: true, knownRecordingKeys: state.knownRecordingKeys ?? [] });
    case NEW_RECORDING_SAVE_SUCCESS:
      return changeFields(state, { saving: false, error: false });
    case NEW_RECORDING_SAVE_FAILURE:
      // The entries stay as they are, so the form can be saved again.
      return changeFields(state, { saving: false, error: true });
    default:
      return state;
  }
}
