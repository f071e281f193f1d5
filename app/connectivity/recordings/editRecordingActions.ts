/*
 * Fills and changes the form of an existing recording, which lives in the `editRecording` state.
 * Opening the form or moving it to another camera changes the state at once, and then loads the
 * angles through one shared thunk. That thunk empties the list, asks for the angles on offer, and
 * fills them in with their marks if the form still waits for them. The form's recording and camera
 * have to be in the state before the load starts, because a late answer is judged against them.
 */
import type { AppAction, AsyncAction } from '@/app/state/actions';
import {
  EDIT_IN_PROGRESS_RECORDING_BEGIN,
  EDIT_RECORDING_BEGIN,
  EDIT_RECORDING_CLEAR,
  EDIT_RECORDING_SET_INSTALLATION_ID,
  EDIT_RECORDING_SET_LENGTH,
  EDIT_RECORDING_SET_NAME,
  EDIT_RECORDING_SET_OPPONENT_TEAM,
  EDIT_RECORDING_SET_RECORDING_STREAMS,
  EDIT_RECORDING_SET_START_DATE_TIME,
  EDIT_RECORDING_SET_TEAM,
} from '@/app/state/actionTypes';
import type { OpponentTeam } from '@/app/state/records/OpponentTeam';
import type { PublishEvent } from '@/app/state/records/PublishEvent';
import type { RecordingStream } from '@/app/state/records/RecordingStream';
import { isOfflineEvent } from '@/app/state/rules/publishEvents';
import { getRecordingNameForSelectedOpponentTeam } from '@/app/state/rules/recordingNames';
import { chooseRestream } from '@/app/state/rules/settleRestream';
import {
  getCurrentInstallation,
  getInstallationIdFromState,
} from '@/app/state/selectors/currentInstallation';
import { getTeam } from '@/app/state/selectors/teams';
import { rememberEditForm } from '@/app/state/stillWanted';
import { markLivestreamedAngle } from './livestreamChoiceActions';
import { markAngles } from './markAngles';
import { loadOfferedStreams } from './offeredStreams';

/** Fills the form of a recording that has not started. The angles follow when the cloud or the camera answers. */
export function showEditRecording(publishEvent: PublishEvent): AsyncAction<Promise<void>> {
  return async (dispatch, getState) => {
    const installationId = getInstallationIdFromState(getState());
    // Without an installation in the state nothing is dispatched, and the form keeps what it had.
    if (!installationId) return;
    // Has to come before the load, which remembers the open form as the one its answer belongs to.
    dispatch({ type: EDIT_RECORDING_BEGIN, payload: { publishEvent, installationId } });
    // For an offline event the thunk ends here, and its form gets no angles from a load.
    if (!isOfflineEvent(publishEvent)) await dispatch(fetchRecordingStreams(installationId, publishEvent));
  };
}

/** Fills the form of a recording that is under way. */
export function showInProgressEditRecording(publishEvent: PublishEvent): AsyncAction<Promise<void>> {
  return async (dispatch, getState) => {
    const installationId = getInstallationIdFromState(getState());
    if (!installationId) return;
    dispatch({ type: EDIT_IN_PROGRESS_RECORDING_BEGIN, payload: { publishEvent, installationId } });
    // Here offline events are not left out: the angles are asked for in either case.
    await dispatch(fetchRecordingStreams(installationId, publishEvent));
  };
}

export function clearEditRecording(): AppAction {
  return { type: EDIT_RECORDING_CLEAR };
}

export function setTeamOnEditRecording(teamId: string): AsyncAction {
  return dispatch => {
    dispatch({ type: EDIT_RECORDING_SET_TEAM, payload: teamId });
  };
}

/** Renames the recording after its opponent. Null takes the opponent away. */
export function setOpponentTeamAndNameOnEditRecording(opponent: OpponentTeam | null): AsyncAction {
  return (dispatch, getState) => {
    const state = getState();
    const installation = getCurrentInstallation(state);
    // Name and opponent change together or not at all.
    if (!installation) return;
    const team = getTeam(state, state.editRecording.selectedTeamId);
    const name = getRecordingNameForSelectedOpponentTeam(installation.name ?? '', team, opponent);
    dispatch(setNameOnEditRecording(name));
    dispatch({ type: EDIT_RECORDING_SET_OPPONENT_TEAM, payload: opponent });
  };
}

/** Moves the recording to another camera, whose angles follow. */
export function setInstallationIdOnEditRecording(installationId: string): AsyncAction<Promise<void>> {
  return async (dispatch, getState) => {
    // Read before anything is dispatched: the load below empties the list, and with it the user's
    // choice of what to livestream.
    const { openedRecording, recordingStreams, ...form } = getState().editRecording;
    // Choosing the same camera again must not reload, as that would throw away the angles the user
    // has marked.
    if (!openedRecording || form.installationId === installationId) return;
    dispatch({ type: EDIT_RECORDING_SET_INSTALLATION_ID, payload: installationId });
    // At most one angle is carried over, the first that is marked. Without one this is undefined,
    // and the new camera's angles are marked without a wish from the user.
    const chosenToLivestream = recordingStreams.find(({ shouldRestream }) => shouldRestream);
    await dispatch(fetchRecordingStreams(installationId, openedRecording, chosenToLivestream));
  };
}

export function setLengthOnEditRecording(minutes: number): AppAction {
  return { type: EDIT_RECORDING_SET_LENGTH, payload: minutes };
}

export function setStartDateTimeOnEditRecording(dateTime: Date): AppAction {
  return { type: EDIT_RECORDING_SET_START_DATE_TIME, payload: dateTime };
}

export function setNameOnEditRecording(name: string): AppAction {
  return { type: EDIT_RECORDING_SET_NAME, payload: name };
}

export function setRecordingStreamsOnEditRecording(recordingStreams: RecordingStream[]): AppAction {
  return { type: EDIT_RECORDING_SET_RECORDING_STREAMS, payload: { recordingStreams } };
}

function fetchRecordingStreams(
  installationId: string,
  publishEvent: PublishEvent,
  chosenToLivestream?: RecordingStream,
): AsyncAction<Promise<void>> {
  return async (dispatch, getState) => {
    // Taken before the first pause, so that it stands for the form that asked and not for one
    // opened during the load.
    const isSameForm = rememberEditForm(getState);
    const { publishEventType, team } = publishEvent;
    // Angles of the former camera or recording must not stay on show if the load fails. The empty
    // list is also what `isWanted` takes as the sign that nothing has filled it yet.
    dispatch(setRecordingStreamsOnEditRecording([]));
    await dispatch(
      loadOfferedStreams({
        installationId,
        publishEventType,
        team,
        // The form may hold another recording or another camera by now, or angles among which the user has chosen.
        isWanted() {
          // Read anew at each call, since the state may have changed since the load began.
          const form = getState().editRecording;
          // All three are needed. After a move from camera A to B and back to A, the form is the
          // same throughout: the camera check turns B's answer away, and the empty list keeps a
          // second answer for A from overwriting the first.
          return isSameForm() && form.installationId === installationId && form.recordingStreams.length === 0;
        },
        onLoad(offered) {
          // Compares with the camera that is open in the app, not with the form's previous one.
          // Moving from A to B gives true; moving back to A gives false, and the marks come from
          // the recording again.
          const isMoved = installationId !== getInstallationIdFromState(getState());
          const recordingStreams = markOffered(offered, publishEvent, isMoved, chosenToLivestream);
          dispatch(setRecordingStreamsOnEditRecording(recordingStreams));
          // A livestream may have been switched on meanwhile.
          dispatch(markLivestreamedAngle());
        },
      }),
    );
  };
}

/** The angles on offer, marked as the recording has them now. */
function markOffered(
  offered: RecordingStream[],
  publishEvent: PublishEvent,
  isMoved: boolean,
  chosenToLivestream: RecordingStream | undefined,
): RecordingStream[] {
  // On the recording's own camera the choice carried over is dropped, and the recording alone
  // decides the marks.
  const marked = markAngles(offered, publishEvent, isMoved ? chosenToLivestream : undefined);
  if (!isMoved) return marked;
  // Another camera may lack the angles that were chosen.
  return chooseRestream(marked.some(({ shouldRecord }) => shouldRecord) ? marked : offered);
}
