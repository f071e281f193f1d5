import { Func } from '@/app/logging/Func';
import { logEvent } from '@/app/logging/logging';
import { Op } from '@/app/logging/Op';
import type { AsyncAction } from '@/app/state/actions';
import {
  EDIT_RECORDING_SET_LIVE_STREAM_ACCOUNT,
  EDIT_RECORDING_SET_LIVE_STREAM_DISABLED,
  EDIT_RECORDING_SET_LIVE_STREAM_ENABLED,
  EDIT_RECORDING_SET_RECORDING_STREAMS,
  NEW_RECORDING_SET_LIVE_STREAM_ACCOUNT,
  NEW_RECORDING_SET_LIVE_STREAM_DISABLED,
  NEW_RECORDING_SET_LIVE_STREAM_ENABLED,
} from '@/app/state/actionTypes';
import { activeRestreamsForEvent } from '@/app/state/rules/restreams';
import { chooseRestream } from '@/app/state/rules/settleRestream';
import { getPublishEvent } from '@/app/state/selectors/publishEvents';
import {
  getIsCreatingNewRecording,
  getIsEditingRecording,
  getLogBuilder,
  getSelectedLivestreamAccountId,
} from '@/app/state/selectors/recordingForms';
import { updateLastAccount } from './livestreamAccountActions';

/** Where a recording is livestreamed to, as chosen on its form. */

/** For an account that was just linked or chosen, whichever form is open. */
export function enableLivestreaming(accountId: string | null | undefined): AsyncAction {
  return (dispatch, getState) => {
    if (!accountId) return;
    const state = getState();
    // A notification can open the edit form over the form of a new recording.
    if (getIsEditingRecording(state)) dispatch(setLivestreamAccountOnEditRecording(accountId));
    else if (getIsCreatingNewRecording(state)) dispatch(setLivestreamAccountOnNewRecording(accountId));
    else dispatch(updateLastAccount(accountId));
  };
}

export function setLivestreamAccountOnNewRecording(accountId: string): AsyncAction {
  return dispatch => {
    dispatch(logEnabled(Op.NewRecording, accountId));
    dispatch({ type: NEW_RECORDING_SET_LIVE_STREAM_ACCOUNT, payload: accountId });
    dispatch(updateLastAccount(accountId));
  };
}

export function setLivestreamAccountOnEditRecording(accountId: string): AsyncAction {
  return dispatch => {
    dispatch(logEnabled(Op.EditRecording, accountId));
    dispatch({ type: EDIT_RECORDING_SET_LIVE_STREAM_ACCOUNT, payload: accountId });
    dispatch(markLivestreamedAngle());
    dispatch(updateLastAccount(accountId));
  };
}

export function setLivestreamEnabledOnNewRecording(accountId: string): AsyncAction {
  return dispatch => {
    dispatch(logEnabled(Op.NewRecording, accountId));
    dispatch({ type: NEW_RECORDING_SET_LIVE_STREAM_ENABLED, payload: accountId });
  };
}

export function setLivestreamEnabledOnEditRecording(accountId: string): AsyncAction {
  return dispatch => {
    dispatch(logEnabled(Op.EditRecording, accountId));
    dispatch({ type: EDIT_RECORDING_SET_LIVE_STREAM_ENABLED, payload: accountId });
    dispatch(markLivestreamedAngle());
  };
}

/**
 * A recording that is livestreamed for the first time has no angle for it. It gets the first that is recorded, and
 * the user can choose another one.
 */
export function markLivestreamedAngle(): AsyncAction {
  return (dispatch, getState) => {
    const state = getState();
    const { publishEventKey, recordingStreams, selectedLivestreamAccountId } = state.editRecording;
    if (!selectedLivestreamAccountId) return;
    const recording = getPublishEvent(state, publishEventKey);
    const [running] = recording ? activeRestreamsForEvent(recording) : [];
    // The cloud has chosen its angle. With another one it would begin anew, in front of its viewers.
    if (running?.authenticationId === selectedLivestreamAccountId) return;
    dispatch({
      type: EDIT_RECORDING_SET_RECORDING_STREAMS,
      payload: { recordingStreams: chooseRestream(recordingStreams) },
    });
  };
}

export function setLivestreamDisabledOnNewRecording(): AsyncAction {
  return (dispatch, getState) => {
    logEvent(Func.LivestreamDisabled, Op.NewRecording, getLogBuilder(getState()).format());
    dispatch({ type: NEW_RECORDING_SET_LIVE_STREAM_DISABLED });
  };
}

export function setLivestreamDisabledOnEditRecording(): AsyncAction {
  return (dispatch, getState) => {
    logEvent(Func.LivestreamDisabled, Op.EditRecording, getLogBuilder(getState()).format());
    dispatch({ type: EDIT_RECORDING_SET_LIVE_STREAM_DISABLED });
  };
}

function logEnabled(op: Op, accountId: string): AsyncAction {
  return (_dispatch, getState) => {
    const state = getState();
    if (getSelectedLivestreamAccountId(state) === accountId) return;
    logEvent(Func.LivestreamEnabled, op, getLogBuilder(state).livestreamAccountId(accountId).format());
  };
}
