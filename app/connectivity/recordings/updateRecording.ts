import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { Func } from '@/app/logging/Func';
import { getErrorMessage, logError, logEvent } from '@/app/logging/logging';
import { Op } from '@/app/logging/Op';
import type { AsyncAction } from '@/app/state/actions';
import {
  DELETE_RECORDING_SUCCESS,
  EDIT_RECORDING_SAVE,
  EDIT_RECORDING_SAVE_FAILURE,
  EDIT_RECORDING_SAVE_SUCCESS,
  UPDATE_PUBLISH_EVENT,
} from '@/app/state/actionTypes';
import type { PublishEvent } from '@/app/state/records/PublishEvent';
import { getIsGame, getKey, getStartDate, hasStarted, isPastEvent } from '@/app/state/rules/publishEvents';
import { activeRestreamsForEvent } from '@/app/state/rules/restreams';
import { getInstallationIdFromState } from '@/app/state/selectors/currentInstallation';
import { getInstallation } from '@/app/state/selectors/installations';
import { getPublishEvent } from '@/app/state/selectors/publishEvents';
import { getLogBuilder } from '@/app/state/selectors/recordingForms';
import { getIsSeasonMissing } from '@/app/state/selectors/recordingTeams';
import { getIsLoggedIn } from '@/app/state/selectors/session';
import type { EditRecordingState } from '@/app/state/slices/editRecording';
import { rememberEditForm, rememberLogin } from '@/app/state/stillWanted';
import { setInstallationIdOnEditRecording, setStartDateTimeOnEditRecording } from './editRecordingActions';
import { findRecordingNow, type RecordingNow } from './findRecordingNow';
import { getChangedFields } from './getChangedFields';
import { performApiUpdate } from './performApiUpdate';
import { getPublishEventsForInstallation, outdateRecordingLoads } from './recordingLoadActions';
import { showFailure, showSuccess, showSuccessElsewhere, showUnsaved } from './recordingToasts';
import { refreshForm } from './refreshForm';
import { refuseWithoutSeason } from './scheduleEntryActions';

const { t } = OstrelI18n;

/**
 * Saves the form of the recording that is being edited. Others may have changed the recording since the form was
 * opened, so it is looked at first, and only what the user has changed is saved.
 */
export function updateRecording(onDone: () => void): AsyncAction<Promise<void>> {
  return async (dispatch, getState) => {
    const state = getState();
    const { installationId, publishEventKey, saving } = state.editRecording;
    const known = getPublishEvent(state, publishEventKey);
    if (!known || !getIsLoggedIn(state) || saving) return;
    const formerId = getInstallationIdFromState(state);
    // The schedule moves a game; nothing moves other recordings.
    if (installationId && installationId !== formerId && !getIsGame(known)) return;
    if (getIsSeasonMissing(state) && !hasStarted(getStartDate(known))) return dispatch(refuseWithoutSeason());

    const isSameLogin = rememberLogin(getState);
    const isFormOpen = rememberEditForm(getState);
    /** Nothing can be saved any more, however often it is tried. */
    const giveUp = (why: string) => {
      showFailure(why);
      // Takes it out of the lists.
      dispatch({ type: DELETE_RECORDING_SUCCESS, payload: { publishEventId: getKey(known) ?? '' } });
      if (isFormOpen()) onDone();
    };
    dispatch({ type: EDIT_RECORDING_SAVE });
    let { triedFields } = state.editRecording;
    let form: EditRecordingState;
    let updated: PublishEvent;
    let isLivestreamTooLate: boolean;
    try {
      const now = await dispatch(findRecordingNow(known));
      if (!isSameLogin()) return;
      if (!now) return giveUp(t('recordingCrud.eventIsDeleted'));
      form = refreshForm(state.editRecording, now);
      if (!form.installationId) return giveUp(t('recordingCrud.eventIsElsewhere'));
      if (isTooLate(form, now)) {
        showFailure(t('recordingCrud.eventHasStarted'));
        if (isFormOpen()) dispatch(takeBackMove(now.recording, formerId));
        return;
      }
      isLivestreamTooLate = isPastEvent(now.recording) && isLivestreamChanged(form, now.recording);
      triedFields = getChangedFields(state.editRecording);
      updated = await performApiUpdate(state, form, now, changed => {
        outdateRecordingLoads();
        if (isSameLogin()) dispatch({ type: UPDATE_PUBLISH_EVENT, payload: changed });
      });
    } catch (error) {
      logError(getErrorMessage(error), 'updateRecording');
      if (isFormOpen()) dispatch({ type: EDIT_RECORDING_SAVE_FAILURE, payload: triedFields });
      if (isSameLogin()) showUnsaved();
      return;
    }
    if (!isSameLogin()) return;

    if (isFormOpen()) {
      dispatch({ type: EDIT_RECORDING_SAVE_SUCCESS });
      onDone();
    }
    logEvent(Func.Updated, Op.EditRecording, getLogBuilder(state).format());
    const isMoved = form.installationId !== formerId;
    const installation = isMoved ? getInstallation(state, form.installationId) : null;
    if (installation) {
      const text = t('recordingCrud.eventMovedToLocation', { installationName: installation.name ?? '' });
      dispatch(showSuccessElsewhere(text, installation, updated));
    } else if (isLivestreamTooLate) {
      showFailure(t('recordingCrud.eventIsOver'));
    } else {
      showSuccess(t('recordingCrud.eventUpdated'));
    }
    // A change in the list of the former camera would move the recording back. A new game isn't listed yet.
    if (isMoved || getKey(updated) !== publishEventKey) {
      await dispatch(getPublishEventsForInstallation(formerId));
    }
  };
}

/** What has begun can neither begin later nor go on elsewhere: that would end it. */
function isTooLate(form: EditRecordingState, { recording, installationId }: RecordingNow): boolean {
  const isMoved = form.installationId !== installationId;
  return hasStarted(getStartDate(recording)) && (isMoved || !hasStarted(form.startDateTime));
}

function isLivestreamChanged(form: EditRecordingState, recording: PublishEvent): boolean {
  const [current] = activeRestreamsForEvent(recording);
  return form.selectedLivestreamAccountId !== (current?.authenticationId ?? null);
}

/** The user's other changes stay on the form, and can be saved. */
function takeBackMove(recording: PublishEvent, installationId: string | null): AsyncAction {
  return dispatch => {
    // Nothing is left that "please try again" could mean.
    dispatch({ type: EDIT_RECORDING_SAVE_SUCCESS });
    dispatch(setStartDateTimeOnEditRecording(getStartDate(recording)));
    if (installationId) void dispatch(setInstallationIdOnEditRecording(installationId));
  };
}
