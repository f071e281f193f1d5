import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { Func } from '@/app/logging/Func';
import { getErrorMessage, logError, logEvent } from '@/app/logging/logging';
import { Op } from '@/app/logging/Op';
import { PublishEventService } from '@/app/services/device/publishEvent/PublishEventService';
import type { AsyncAction } from '@/app/state/actions';
import {
  DELETE_RECORDING,
  DELETE_RECORDING_FAILURE,
  DELETE_RECORDING_SUCCESS,
  EDIT_RECORDING_SAVE_SUCCESS,
} from '@/app/state/actionTypes';
import type { RootState } from '@/app/state/RootState';
import type { InstallationRecord } from '@/app/state/records/InstallationRecord';
import type { PublishEvent } from '@/app/state/records/PublishEvent';
import { getKey, getStartDate, getStopDate, hasStarted, isPastEvent } from '@/app/state/rules/publishEvents';
import { getRecordingNameForSelectedOpponentTeam } from '@/app/state/rules/recordingNames';
import { getInstallation } from '@/app/state/selectors/installations';
import { getPublishEvent } from '@/app/state/selectors/publishEvents';
import { getLogBuilder } from '@/app/state/selectors/recordingForms';
import { getIsLoggedIn } from '@/app/state/selectors/session';
import { getTeam } from '@/app/state/selectors/teams';
import { rememberEditedRecording, rememberLogin } from '@/app/state/stillWanted';
import { findRecordingNow, isSameRecording } from './findRecordingNow';
import {
  getPublishEventsForInstallation,
  loadRecordingsNow,
  outdateRecordingLoads,
} from './recordingLoadActions';
import { showFailure, showSuccess, showUnsaved } from './recordingToasts';

type Callbacks = { onSuccess?: () => void; onError?: () => void };

const MS_PER_MINUTE = 60_000;
const publishEventService = new PublishEventService();
const { t } = OstrelI18n;

/** Deletes the recording that is being edited, and with it the game that it belongs to. */
export function deleteRecording(onDone: () => void): AsyncAction<Promise<void>> {
  return async (dispatch, getState) => {
    const state = getState();
    const form = state.editRecording;
    const recording = getPublishEvent(state, form.publishEventKey);
    if (!recording?.publishEventId || !getIsLoggedIn(state) || form.saving) return;
    const { publishEventId, gameId, game } = recording;

    const isSameLogin = rememberLogin(getState);
    const isFormOpen = rememberEditedRecording(getState);
    dispatch({ type: DELETE_RECORDING });
    let deletedName: string;
    try {
      const now = await dispatch(findRecordingNow(recording));
      if (!isSameLogin()) return;
      // Others may have moved its start, and whatever it has recorded would be lost.
      if (now && hasStarted(getStartDate(now.recording))) {
        showFailure(t('recordingCrud.eventHasStarted'));
        // Nothing is left that "please try again" could mean.
        if (isFormOpen()) dispatch({ type: EDIT_RECORDING_SAVE_SUCCESS });
        return;
      }
      const installation = getInstallation(state, form.installationId);
      if (!installation) throw new Error('unable to determine installation');
      deletedName =
        form.publishEventName ||
        getRecordingNameForSelectedOpponentTeam(
          installation.name ?? '',
          getTeam(state, form.selectedTeamId),
          form.selectedOpponent,
        );
      const isDeleted = gameId
        ? await publishEventService.deleteScheduleEntry(state, recording.teamId, game?.seasonId, game?.gameId)
        : await publishEventService.deletePublishEvent(state, publishEventId);
      if (!isDeleted) throw new Error('delete recording request failed');
    } catch (error) {
      logError(getErrorMessage(error), 'deleteRecording');
      if (isFormOpen()) dispatch({ type: DELETE_RECORDING_FAILURE });
      else if (isSameLogin()) showUnsaved();
      return;
    }
    if (!isSameLogin()) return;

    outdateRecordingLoads();
    showSuccess(t('recordingCrud.publishEventDeleted', { publishEventTitle: deletedName }));
    dispatch({ type: DELETE_RECORDING_SUCCESS, payload: { publishEventId } });
    if (isFormOpen()) onDone();
    logEvent(Func.Deleted, Op.Recording, getLogBuilder(state).format());
  };
}

/**
 * Lets a running recording go on for longer. For a repeated attempt, pass the recording as it was at the first one:
 * that may have worked, with its answer lost.
 */
export function extendRecording(
  publishEvent: PublishEvent,
  { installationId }: InstallationRecord,
  minutes: number,
  { onSuccess, onError }: Callbacks = {},
  isRepeated = false,
): AsyncAction<Promise<void>> {
  return async (dispatch, getState) => {
    const state = getState();
    if (!getIsLoggedIn(state)) return;
    const { publishEventId, offlineEventId } = publishEvent;
    const isSameLogin = rememberLogin(getState);
    logEvent(Func.Clicked, Op.ExtendRecording, {
      ...toAttributes(publishEvent, state),
      TimeInMinutes: minutes,
    });
    if (isRepeated) {
      const current = await dispatch(findCurrent(publishEvent, installationId));
      if (!isSameLogin()) return;
      // Others may have extended it as well.
      const wantedStop = getStopDate(publishEvent).getTime() + minutes * MS_PER_MINUTE;
      if (current && getStopDate(current).getTime() >= wantedStop) {
        onSuccess?.();
        return;
      }
    }
    try {
      const isExtended = await publishEventService.extendPublishEvent(
        getState(),
        publishEventId,
        offlineEventId,
        minutes,
        // The user may be with another camera by now.
        installationId,
      );
      if (!isExtended) throw new Error('PublishEventService.extendPublishEvent request failed');
    } catch (error) {
      logError(getErrorMessage(error), 'extendPublishEvent');
      if (isSameLogin()) onError?.();
      return;
    }
    outdateRecordingLoads();
    // The list shows the new end by the time that the user is told.
    if (isSameLogin()) await dispatch(loadRecordingsNow(installationId));
    if (isSameLogin()) onSuccess?.();
  };
}

/** Ends a running recording. A repeated attempt also succeeds when the recording is over already. */
export function stopRecording(
  publishEvent: PublishEvent,
  { installationId }: InstallationRecord,
  { onSuccess, onError }: Callbacks = {},
  isRepeated = false,
): AsyncAction<Promise<void>> {
  return async (dispatch, getState) => {
    const state = getState();
    if (!getIsLoggedIn(state)) return;
    const { publishEventId, offlineEventId } = publishEvent;
    const isSameLogin = rememberLogin(getState);
    logEvent(Func.Clicked, Op.StopRecording, toAttributes(publishEvent, state));
    try {
      const [isStopped, current] = await Promise.all([
        publishEventService.stopPublishEvent(state, publishEventId, offlineEventId, installationId),
        isRepeated ? dispatch(findCurrent(publishEvent, installationId)) : publishEvent,
      ]);
      if (!isStopped && current && !isPastEvent(current)) {
        throw new Error('PublishEventService.stopPublishEvent request failed');
      }
    } catch (error) {
      logError(getErrorMessage(error), 'stopRecording');
      if (isSameLogin()) onError?.();
      return;
    }
    if (!isSameLogin()) return;
    outdateRecordingLoads();
    onSuccess?.();
    await dispatch(getPublishEventsForInstallation(installationId));
  };
}

/** The recording as it is now or, when nobody tells, as the app knew it last. Null when it is gone. */
function findCurrent(
  publishEvent: PublishEvent,
  installationId: string,
): AsyncAction<Promise<PublishEvent | null>> {
  return async (dispatch, getState) => {
    const recordings = await dispatch(loadRecordingsNow(installationId));
    if (!recordings) return getPublishEvent(getState(), getKey(publishEvent)) ?? publishEvent;
    const listed = recordings.find(recording => isSameRecording(recording, publishEvent));
    // The cloud doesn't list what only the camera knows, and that may well go on.
    return listed ?? (publishEvent.publishEventId ? null : publishEvent);
  };
}

function toAttributes({ publishEventId, offlineEventId, teamId }: PublishEvent, { auth }: RootState) {
  return {
    PublishEventId: publishEventId,
    OfflineEventId: offlineEventId,
    UserId: auth.user?.userId ?? '',
    TeamId: teamId,
  };
}
