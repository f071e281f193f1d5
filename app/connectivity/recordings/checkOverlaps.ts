import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { getErrorMessage, logError } from '@/app/logging/logging';
import { PublishEventService } from '@/app/services/device/publishEvent/PublishEventService';
import type { ProposedPublishEvent } from '@/app/services/device/publishEvent/PublishEventStrategy';
import type { AsyncAction } from '@/app/state/actions';
import { NEW_RECORDING_SET_OVERLAPS } from '@/app/state/actionTypes';
import type { RootState } from '@/app/state/RootState';
import type { OverlappingPublishEvent } from '@/app/state/records/OverlappingPublishEvent';
import { getKey, getStartDate, hasStarted } from '@/app/state/rules/publishEvents';
import { getRecordingTimes } from '@/app/state/rules/recordingTimes';
import { getInstallation } from '@/app/state/selectors/installations';
import { getPublishEvent, getPublishEvents } from '@/app/state/selectors/publishEvents';
import { getIsEditingRecording } from '@/app/state/selectors/recordingForms';
import { rememberEditForm, rememberLogin, rememberNewRecording } from '@/app/state/stillWanted';
import { loadRecordingsNow } from './recordingLoadActions';
import { showFailure } from './recordingToasts';

const publishEventService = new PublishEventService();

/**
 * For the form that is open, also when that is of a recording being edited. Continues when no other recording is
 * in the way; otherwise the overlap sheet opens, and asks.
 */
export function checkOverlappingRecordingsForNewRecording(
  onContinue: () => void,
): AsyncAction<Promise<void>> {
  return async (dispatch, getState) => {
    const isEditing = getIsEditingRecording(getState());
    const isSameLogin = rememberLogin(getState);
    const isWanted = isEditing ? rememberEditForm(getState) : rememberNewRecording(getState);
    const proposed = getProposed(getState(), isEditing);
    const found = await Promise.all([
      isEditing ? [] : dispatch(findNewOfTeam(proposed)),
      findOfOtherTeams(getState(), proposed),
    ]);
    if (!isWanted()) {
      // Who has left the form meanwhile may have given up, or believe that it is saved.
      if (isSameLogin()) showFailure(OstrelI18n.t('recordingCrud.changesNotSaved'));
      return;
    }
    const overlaps = found.flat();
    if (overlaps.length === 0) onContinue();
    // A notification may have opened the other form above this one, and there the question would be a wrong one.
    else if (getIsEditingRecording(getState()) === isEditing) {
      dispatch({ type: NEW_RECORDING_SET_OVERLAPS, payload: overlaps });
    }
  };
}

function getProposed(state: RootState, isEditing: boolean): ProposedPublishEvent {
  const form = isEditing ? state.editRecording : state.newRecording;
  const { installationId, lengthInMinutes, publishEventType, selectedTeamId, startDateTime } = form;
  if (!installationId) throw new Error('Missing installationId');
  if (!getInstallation(state, installationId)) {
    throw new Error('Unable to determine the correct installation');
  }
  const recording = isEditing ? getPublishEvent(state, state.editRecording.publishEventKey) : null;
  const isUnderWay = recording !== null && hasStarted(getStartDate(recording));
  const { startTime, stopTime } = getRecordingTimes(startDateTime, lengthInMinutes, isUnderWay);
  return {
    teamId: selectedTeamId,
    installationId,
    // Whatever was in the way of a running recording until now no longer is.
    startTime: isUnderWay ? new Date().toISOString() : startTime,
    stopTime,
    publishEventType,
  };
}

/** None when nobody can tell, which must not keep anyone from recording. */
async function findOfOtherTeams(
  state: RootState,
  proposed: ProposedPublishEvent,
): Promise<OverlappingPublishEvent[]> {
  try {
    return (await publishEventService.checkForOverlappingPublishEvents(state, proposed)) ?? [];
  } catch (error) {
    logError(getErrorMessage(error), 'checkOverlappingRecordingsForNewRecording');
    return [];
  }
}

/**
 * The cloud leaves out the team's own recordings. One that has come since the form was opened may be this very game,
 * begun by another coach, or by a save whose answer was lost.
 */
function findNewOfTeam({
  installationId,
  startTime,
  stopTime,
  teamId,
}: ProposedPublishEvent): AsyncAction<Promise<OverlappingPublishEvent[]>> {
  return async (dispatch, getState) => {
    // Before the load below, which may be the first to tell.
    const known = getState().newRecording.knownRecordingKeys ?? [];
    const loaded = await dispatch(loadRecordingsNow(installationId));
    const recordings = loaded ?? getPublishEvents(getState(), installationId) ?? [];
    return recordings.flatMap(recording => {
      const key = getKey(recording);
      const isInTheWay =
        recording.teamId === teamId &&
        Date.parse(recording.startTime) < Date.parse(stopTime) &&
        Date.parse(startTime) < Date.parse(recording.stopTime);
      if (!key || known.includes(key) || !isInTheWay) return [];
      return {
        id: key,
        team: recording.team,
        userEnteredStartTime: recording.startTime,
        userEnteredStopTime: recording.stopTime,
      };
    });
  };
}
