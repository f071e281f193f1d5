import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { Func } from '@/app/logging/Func';
import { getErrorMessage, logError, logEvent } from '@/app/logging/logging';
import { Op } from '@/app/logging/Op';
import { PublishEventService } from '@/app/services/device/publishEvent/PublishEventService';
import type { ProposedPublishEvent } from '@/app/services/device/publishEvent/PublishEventStrategy';
import { StreamsUtil } from '@/app/services/device/publishEvent/StreamsUtil';
import type { AsyncAction } from '@/app/state/actions';
import {
  NEW_RECORDING_SAVE,
  NEW_RECORDING_SAVE_FAILURE,
  NEW_RECORDING_SAVE_SUCCESS,
  NEW_RECORDING_SET_OVERLAPS,
  NEW_RECORDING_SHOW_OPPONENT_REQUIRED,
} from '@/app/state/actionTypes';
import type { RootState } from '@/app/state/RootState';
import type { InstallationRecord } from '@/app/state/records/InstallationRecord';
import type { LivestreamAccount } from '@/app/state/records/LivestreamAccount';
import type { OverlappingPublishEvent } from '@/app/state/records/OverlappingPublishEvent';
import { type PublishEvent, PublishEventType } from '@/app/state/records/PublishEvent';
import type { RecordingStream } from '@/app/state/records/RecordingStream';
import type { Restream } from '@/app/state/records/Restream';
import { isKivo } from '@/app/state/rules/installationKind';
import { getKey, getStartDate, hasStarted } from '@/app/state/rules/publishEvents';
import { getRecordingTimes } from '@/app/state/rules/recordingTimes';
import { getCurrentInstallationId } from '@/app/state/selectors/currentInstallation';
import { getInstallation } from '@/app/state/selectors/installations';
import { getLivestreamAccountForAuthenticationId } from '@/app/state/selectors/livestreamAccounts';
import { getIsLivestreamingAllowed } from '@/app/state/selectors/livestreaming';
import { getPublishEvent, getPublishEvents } from '@/app/state/selectors/publishEvents';
import { getIsEditingRecording, getLogBuilder } from '@/app/state/selectors/recordingForms';
import { getIsLoggedIn } from '@/app/state/selectors/session';
import { getTeam } from '@/app/state/selectors/teams';
import { rememberEditForm, rememberLogin, rememberNewRecording } from '@/app/state/stillWanted';
import { loadRecordingsNow, outdateRecordingLoads } from './recordingLoadActions';
import {
  showFailure,
  showMissingOpponent,
  showSuccess,
  showSuccessElsewhere,
  showUnsaved,
} from './recordingToasts';

const publishEventService = new PublishEventService();
const { t } = OstrelI18n;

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
      if (isSameLogin()) showFailure(t('recordingCrud.changesNotSaved'));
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
    const { knownRecordingKeys } = getState().newRecording;
    const loaded = await dispatch(loadRecordingsNow(installationId));
    const recordings = loaded ?? getPublishEvents(getState(), installationId) ?? [];
    return recordings.flatMap(recording => {
      const key = getKey(recording);
      const isInTheWay =
        recording.teamId === teamId &&
        Date.parse(recording.startTime) < Date.parse(stopTime) &&
        Date.parse(startTime) < Date.parse(recording.stopTime);
      if (!key || knownRecordingKeys.includes(key) || !isInTheWay) return [];
      return {
        id: key,
        team: recording.team,
        userEnteredStartTime: recording.startTime,
        userEnteredStopTime: recording.stopTime,
      };
    });
  };
}

export function saveNewRecording(onDone: () => void): AsyncAction<Promise<void>> {
  return async (dispatch, getState) => {
    const state = getState();
    const { installationId, publishEventType, saving, selectedOpponent, selectedTeamId } = state.newRecording;
    if (!installationId || !selectedTeamId || !getIsLoggedIn(state) || saving) return;
    const installation = getInstallation(state, installationId);
    if (publishEventType === PublishEventType.Game && !selectedOpponent && !isKivo(installation)) {
      dispatch({ type: NEW_RECORDING_SHOW_OPPONENT_REQUIRED });
      // The form may be scrolled far from the row that tells it.
      showMissingOpponent();
      return;
    }
    if (!installation) return;

    const isSameLogin = rememberLogin(getState);
    const isFormOpen = rememberNewRecording(getState);
    dispatch({ type: NEW_RECORDING_SAVE });
    let newPublishEvent: PublishEvent;
    try {
      newPublishEvent = await createPublishEvent(state, installation);
    } catch (error) {
      logError(getErrorMessage(error), 'saveNewRecording');
      if (isFormOpen()) dispatch({ type: NEW_RECORDING_SAVE_FAILURE });
      // Who has left the form believes that the game will be recorded.
      else if (isSameLogin()) showUnsaved();
      return;
    }
    if (!isSameLogin()) return;

    outdateRecordingLoads();
    if (installationId === getCurrentInstallationId(getState())) {
      showSuccess(t('recordingCrud.newRecordingCreated'));
    } else {
      const text = t('recordingCrud.eventAdded', { installationName: installation.name ?? '' });
      dispatch(showSuccessElsewhere(text, installation, newPublishEvent));
    }
    dispatch({ type: NEW_RECORDING_SAVE_SUCCESS, payload: { newPublishEvent, installationId } });
    if (isFormOpen()) onDone();
    logEvent(Func.Added, Op.NewRecording, getLogBuilder(state).format());
  };
}

async function createPublishEvent(state: RootState, installation: InstallationRecord): Promise<PublishEvent> {
  const form = state.newRecording;
  const team = getTeam(state, form.selectedTeamId);
  if (!team) throw new Error('No team selected, cannot create recording!');
  // The account may have been chosen for a game, and the form be about a practice by now. A connection that is too
  // poor for any livestream takes none away: it may be better by the time of the game.
  const isRefused =
    getIsLivestreamingAllowed(state, PublishEventType.Game) &&
    !getIsLivestreamingAllowed(state, form.publishEventType);
  const account = isRefused
    ? null
    : getLivestreamAccountForAuthenticationId(state, form.selectedLivestreamAccountId);
  const created = await publishEventService.createPublishEvent(state, {
    ...getRecordingTimes(form.startDateTime, form.lengthInMinutes),
    installationId: installation.installationId,
    publishEventType: form.publishEventType,
    publishEventName: form.publishEventName,
    streams: StreamsUtil.getSelectedStreams(form.recordingStreams),
    installationCameras: null,
    restreams: getRestreamsForSaveNewRecording(account, form.recordingStreams),
    opponent: form.selectedOpponent,
    team,
    livestreamAccount: account,
    isRtmpWanted: isKivo(installation),
  });
  if (!created) throw new Error('Save new recording request failed');
  return { ...created, team };
}

function getRestreamsForSaveNewRecording(
  account: LivestreamAccount | null,
  recordingStreams: readonly RecordingStream[],
): Restream[] {
  if (!account) return [];
  const destination = { platform: account.platform, authenticationId: account.id };
  // Without a choice of streams, the cloud chooses.
  if (recordingStreams.length === 0) return [destination];
  return recordingStreams
    .filter(({ shouldRestream }) => shouldRestream)
    .map(({ streamType, cameraId }) => ({ ...destination, streamType, cameraId }));
}
