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
} from '@/app/state/actionTypes';
import type { RootState } from '@/app/state/RootState';
import type { InstallationRecord } from '@/app/state/records/InstallationRecord';
import type { PublishEvent } from '@/app/state/records/PublishEvent';
import { getRecordingNameForSelectedOpponentTeam } from '@/app/state/rules/recordingNames';
import { getInstallation } from '@/app/state/selectors/installations';
import { getPublishEvent } from '@/app/state/selectors/publishEvents';
import { getLogBuilder } from '@/app/state/selectors/recordingForms';
import { getIsLoggedIn } from '@/app/state/selectors/session';
import { getTeam } from '@/app/state/selectors/teams';
import { rememberEditedRecording, rememberLogin } from '@/app/state/stillWanted';
import { getPublishEventsForInstallation, outdateRecordingLoads } from './recordingLoadActions';
import { showSuccess, showUnsaved } from './recordingToasts';

type Callbacks = { onSuccess?: () => void; onError?: () => void };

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
        ? await publishEventService.deleteScheduleEntry(
            state,
            form.selectedTeamId,
            game?.seasonId,
            game?.gameId,
          )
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

/** Lets a running recording go on for longer. */
export function extendRecording(
  publishEvent: PublishEvent,
  { installationId }: InstallationRecord,
  minutes: number,
  { onSuccess, onError }: Callbacks = {},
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
    try {
      if (!(await publishEventService.extendPublishEvent(state, publishEventId, offlineEventId, minutes))) {
        throw new Error('PublishEventService.extendPublishEvent request failed');
      }
    } catch (error) {
      logError(getErrorMessage(error), 'extendPublishEvent');
      if (isSameLogin()) onError?.();
      return;
    }
    outdateRecordingLoads();
    // The list shows the new end by the time that the user is told.
    if (isSameLogin()) await dispatch(getPublishEventsForInstallation(installationId));
    if (isSameLogin()) onSuccess?.();
  };
}

/** Ends a running recording. */
export function stopRecording(
  publishEvent: PublishEvent,
  { installationId }: InstallationRecord,
  { onSuccess, onError }: Callbacks = {},
): AsyncAction<Promise<void>> {
  return async (dispatch, getState) => {
    const state = getState();
    if (!getIsLoggedIn(state)) return;
    const { publishEventId, offlineEventId } = publishEvent;
    const isSameLogin = rememberLogin(getState);
    logEvent(Func.Clicked, Op.StopRecording, toAttributes(publishEvent, state));
    try {
      if (!(await publishEventService.stopPublishEvent(state, publishEventId, offlineEventId))) {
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

function toAttributes({ publishEventId, offlineEventId, teamId }: PublishEvent, { auth }: RootState) {
  return {
    PublishEventId: publishEventId,
    OfflineEventId: offlineEventId,
    UserId: auth.user?.userId ?? '',
    TeamId: teamId,
  };
}
