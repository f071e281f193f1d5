/*
 * Begins, changes and clears the form of a new recording, which lives in state.newRecording.
 * Beginning a form picks the team, type, length and name together, and the angles are loaded
 * afterwards by fetchRecordingStreams. A change of team or type loads them again, because the
 * offer depends on both. That function reads the form from the state, so it has to be dispatched
 * after the change it follows. The remaining functions just build the action for one field.
 */
import { Func } from '@/app/logging/Func';
import { logEvent } from '@/app/logging/logging';
import { Op } from '@/app/logging/Op';
import type { AppAction, AsyncAction } from '@/app/state/actions';
import {
  NEW_RECORDING_BEGIN,
  NEW_RECORDING_CANCEL_OVERLAP_SHEET,
  NEW_RECORDING_CLEAR,
  NEW_RECORDING_SET_INSTALLATION_ID,
  NEW_RECORDING_SET_LENGTH,
  NEW_RECORDING_SET_LIVE_STREAM_DISABLED,
  NEW_RECORDING_SET_NAME,
  NEW_RECORDING_SET_OPPONENT_TEAM,
  NEW_RECORDING_SET_RECORDING_STREAMS,
  NEW_RECORDING_SET_START_DATE_TIME,
  NEW_RECORDING_SET_TEAM,
  NEW_RECORDING_SET_TYPE,
  NEW_RECORDING_SHOW_OPPONENT_REQUIRED,
} from '@/app/state/actionTypes';
import type { InstallationRecord } from '@/app/state/records/InstallationRecord';
import type { OpponentTeam } from '@/app/state/records/OpponentTeam';
import { PublishEventType } from '@/app/state/records/PublishEvent';
import type { RecordingStream } from '@/app/state/records/RecordingStream';
import { isKivo } from '@/app/state/rules/installationKind';
import { getDefaultRecordingTime } from '@/app/state/rules/publishEvents';
import { getRecordingNameForSelectedOpponentTeam } from '@/app/state/rules/recordingNames';
import { getInstallation } from '@/app/state/selectors/installations';
import { getLogBuilder, getNewRecordingData } from '@/app/state/selectors/recordingForms';
import { getIsCoachOrAdminForTeam, getTeamsForRecording } from '@/app/state/selectors/recordingTeams';
import { getIsLoggedIn } from '@/app/state/selectors/session';
import { getTeam } from '@/app/state/selectors/teams';
import { rememberNewRecording } from '@/app/state/stillWanted';
import { loadOfferedStreams } from './offeredStreams';

/** Fills the form of a new recording. The angles follow when the cloud or the camera answers. */
export function createNewRecording(installationId: string, preferredTeamId?: string | null): AsyncAction {
  return (dispatch, getState) => {
    const state = getState();
    const attributes = getLogBuilder(state).format();
    logEvent(Func.Begin, Op.CreateNewRecording, attributes);

    const installation = getInstallation(state, installationId);
    const teams = [...getTeamsForRecording(state, installationId)];
    const managed = teams.filter(({ teamId }) => getIsCoachOrAdminForTeam(state, teamId, installationId));
    // Also after a recording for a team where the user only plays: they couldn't stop the next one either.
    const candidates = managed.length > 0 ? managed : teams;
    // The preference counts only among the candidates. If the user manages 7103 and 7101 and 7104
    // is preferred, nothing matches and the first candidate is taken. With no teams at all this is
    // undefined, and no form begins.
    const team = candidates.find(({ teamId }) => teamId === preferredTeamId) ?? candidates[0];
    if (!getIsLoggedIn(state) || !team) {
      logEvent(Func.Failed, Op.CreateNewRecording, attributes);
      return;
    }

    const { teamId, sportId } = team;
    // The type decides the default length together with the sport: a basketball practice gets 60
    // minutes, a soccer game 150.
    const publishEventType = isKivo(installation) ? PublishEventType.Game : PublishEventType.Practice;
    dispatch({
      type: NEW_RECORDING_BEGIN,
      payload: {
        installationId,
        knownRecordingKeys: state.harvo.installationsToPublishEvents[installationId],
        lengthInMinutes: getDefaultRecordingTime(sportId, publishEventType),
        publishEventType,
        publishEventName: nameAfter(installation),
        selectedTeamId: teamId,
        teams,
      },
    });
    // Has to follow NEW_RECORDING_BEGIN, since it reads the camera, team and type from the new
    // form. It isn't awaited, so the completion logged next says nothing about the angles.
    dispatch(fetchRecordingStreams());
    logEvent(Func.Completed, Op.CreateNewRecording, attributes);
  };
}

/**
 * Also ends the attempts to load angles for the form, as they are no longer wanted once it is
 * gone.
 */
export function clearNewRecording(): AppAction {
  return { type: NEW_RECORDING_CLEAR };
}

/** The opponent was chosen for the team before, so it goes. So does the livestream to another school's channel. */
export function setTeamOnNewRecording(newTeamId: string): AsyncAction<Promise<void>> {
  return async (dispatch, getState) => {
    const state = getState();
    const form = getNewRecordingData(state);
    const newTeam = getTeam(state, newTeamId);
    // Choosing the same team again changes nothing. Going on would drop the opponent and empty the
    // angles that the user has chosen.
    if (!form?.selectedTeamId || !newTeam || form.selectedTeamId === newTeamId) return;

    const { publishEventType, selectedOpponent, installationId } = form;
    dispatch({
      type: NEW_RECORDING_SET_TEAM,
      payload: { newTeamId, sportId: newTeam.sportId, publishEventType },
    });
    // `state` and `form` were read before the dispatch above, so they still hold the former team
    // to compare with. Two teams without a known school count as being at the same one.
    if (getTeam(state, form.selectedTeamId)?.school?.schoolId !== newTeam.school?.schoolId) {
      dispatch({ type: NEW_RECORDING_SET_LIVE_STREAM_DISABLED });
    }
    // A name is reset only if there was an opponent, because choosing one had renamed the
    // recording. Without an opponent, a name that the user typed survives the change of team.
    if (selectedOpponent) {
      dispatch({ type: NEW_RECORDING_SET_OPPONENT_TEAM, payload: null });
      dispatch(setNameOnNewRecording(nameAfter(getInstallation(state, installationId))));
    }
    await dispatch(fetchRecordingStreams());
  };
}

/**
 * The sport goes along because the default length depends on both: a basketball form that turns
 * from practice to game goes from 60 to 150 minutes. The angles are emptied and loaded again, even
 * when the type is the one it had.
 */
export function setTypeOnNewRecording(publishEventType: PublishEventType): AsyncAction<Promise<void>> {
  return async (dispatch, getState) => {
    const state = getState();
    const team = getTeam(state, state.newRecording.selectedTeamId);
    if (!team) return;
    dispatch({ type: NEW_RECORDING_SET_TYPE, payload: { publishEventType, sportId: team.sportId } });
    await dispatch(fetchRecordingStreams());
  };
}

/** Renames the recording after its opponent. Null takes the opponent away. */
export function setOpponentTeamAndNameOnNewRecording(opponent: OpponentTeam | null): AsyncAction {
  return (dispatch, getState) => {
    const state = getState();
    const form = getNewRecordingData(state);
    if (!form?.selectedTeamId) return;
    const { name } = getInstallation(state, form.installationId) ?? {};
    const team = getTeam(state, form.selectedTeamId);
    // With both teams known this gives a name such as "Larkmoor High vs Northgate High Boys'
    // Varsity Basketball". It replaces whatever name the form had.
    dispatch(setNameOnNewRecording(getRecordingNameForSelectedOpponentTeam(name ?? '', team, opponent)));
    dispatch({ type: NEW_RECORDING_SET_OPPONENT_TEAM, payload: opponent });
  };
}

export function setInstallationIdOnNewRecording(installationId: string): AppAction {
  return { type: NEW_RECORDING_SET_INSTALLATION_ID, payload: installationId };
}

export function setLengthOnNewRecording(minutes: number): AppAction {
  return { type: NEW_RECORDING_SET_LENGTH, payload: minutes };
}

/** Null: at once. */
export function setStartDateTimeOnNewRecording(dateTime: Date | null): AppAction {
  return { type: NEW_RECORDING_SET_START_DATE_TIME, payload: dateTime };
}

export function setNameOnNewRecording(name: string): AppAction {
  return { type: NEW_RECORDING_SET_NAME, payload: name };
}

/**
 * Replaces the whole list. An empty one means that no angles have arrived, and
 * fetchRecordingStreams relies on that to tell whether an answer is still needed.
 */
export function setRecordingStreamsOnNewRecording(recordingStreams: RecordingStream[]): AppAction {
  return { type: NEW_RECORDING_SET_RECORDING_STREAMS, payload: { recordingStreams } };
}

export function setShowOpponentRequiredOnNewRecording(): AppAction {
  return { type: NEW_RECORDING_SHOW_OPPONENT_REQUIRED };
}

/** The sheet belongs to both forms. */
export function clearOverlappingRecordingsSheet(): AppAction {
  return { type: NEW_RECORDING_CANCEL_OVERLAP_SHEET };
}

/**
 * Without teams the name comes from the camera alone, such as "Larkmoor Gym Recording".
 */
function nameAfter(installation: InstallationRecord | null): string {
  return getRecordingNameForSelectedOpponentTeam(installation?.name ?? '');
}

/** Asks which angles the camera offers for the form's team and type. Until it answers, nobody has chosen any. */
function fetchRecordingStreams(): AsyncAction<Promise<void>> {
  // Remembers what the form asks for, empties its angles, then loads. The order matters: isWanted
  // holds only while the list is empty, so angles left from the former team or type would keep the
  // new ones out.
  return async (dispatch, getState) => {
    const isSameForm = rememberNewRecording(getState);
    const { installationId, selectedTeamId, publishEventType } = getState().newRecording;
    dispatch(setRecordingStreamsOnNewRecording([]));
    const team = getTeam(getState(), selectedTeamId);
    // Checked before an answer is stored and to decide whether to ask again. If the type goes from
    // practice to game and back, both practice loads match the form. The first to answer fills the
    // list, and the other then finds it filled and is dropped.
    const isWanted = () => {
      const form = getState().newRecording;
      return (
        isSameForm() &&
        form.installationId === installationId &&
        form.selectedTeamId === selectedTeamId &&
        form.publishEventType === publishEventType &&
        // Another attempt may have brought them, and the user have chosen among them.
        form.recordingStreams.length === 0
      );
    };
    const onLoad = (offered: RecordingStream[]) => dispatch(setRecordingStreamsOnNewRecording(offered));
    // Waits for the first attempt only. After a failure, later attempts go on in the background
    // and deliver through onLoad.
    await dispatch(loadOfferedStreams({ installationId, publishEventType, team, isWanted, onLoad }));
  };
}
