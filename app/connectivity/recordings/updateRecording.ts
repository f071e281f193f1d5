import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { Func } from '@/app/logging/Func';
import { getErrorMessage, logError, logEvent } from '@/app/logging/logging';
import { Op } from '@/app/logging/Op';
import type { AsyncAction } from '@/app/state/actions';
import {
  EDIT_RECORDING_SAVE,
  EDIT_RECORDING_SAVE_FAILURE,
  EDIT_RECORDING_SAVE_SUCCESS,
  UPDATE_PUBLISH_EVENT,
} from '@/app/state/actionTypes';
import type { PublishEvent } from '@/app/state/records/PublishEvent';
import { getIsGame, getKey } from '@/app/state/rules/publishEvents';
import { getInstallationIdFromState } from '@/app/state/selectors/currentInstallation';
import { getInstallation } from '@/app/state/selectors/installations';
import { getPublishEvent } from '@/app/state/selectors/publishEvents';
import { getLogBuilder } from '@/app/state/selectors/recordingForms';
import { getIsLoggedIn } from '@/app/state/selectors/session';
import { rememberEditedRecording, rememberLogin } from '@/app/state/stillWanted';
import { performApiUpdate } from './performApiUpdate';
import { getPublishEventsForInstallation, outdateRecordingLoads } from './recordingLoadActions';
import { showSuccess, showSuccessElsewhere, showUnsaved } from './recordingToasts';

const { t } = OstrelI18n;

/** Saves the form of the recording that is being edited. */
export function updateRecording(onDone: () => void): AsyncAction<Promise<void>> {
  return async (dispatch, getState) => {
    const state = getState();
    const { installationId, publishEventKey, saving } = state.editRecording;
    const recording = getPublishEvent(state, publishEventKey);
    if (!recording || !getIsLoggedIn(state) || saving) return;
    const isMoved = installationId !== null && installationId !== getInstallationIdFromState(state);
    // The schedule moves a game; nothing moves other recordings.
    if (isMoved && !getIsGame(recording)) return;

    const isSameLogin = rememberLogin(getState);
    const isFormOpen = rememberEditedRecording(getState);
    dispatch({ type: EDIT_RECORDING_SAVE });
    let updated: PublishEvent;
    try {
      updated = await performApiUpdate(state, recording, changed => {
        outdateRecordingLoads();
        if (isSameLogin()) dispatch({ type: UPDATE_PUBLISH_EVENT, payload: changed });
      });
    } catch (error) {
      logError(getErrorMessage(error), 'updateRecording');
      if (isFormOpen()) dispatch({ type: EDIT_RECORDING_SAVE_FAILURE });
      if (isSameLogin()) showUnsaved();
      return;
    }
    if (!isSameLogin()) return;

    if (isFormOpen()) {
      dispatch({ type: EDIT_RECORDING_SAVE_SUCCESS });
      onDone();
    }
    logEvent(Func.Updated, Op.EditRecording, getLogBuilder(state).format());
    const installation = isMoved ? getInstallation(state, installationId) : null;
    if (installation) {
      const text = t('recordingCrud.eventMovedToLocation', { installationName: installation.name ?? '' });
      dispatch(showSuccessElsewhere(text, installation, updated));
    } else {
      showSuccess(t('recordingCrud.eventUpdated'));
    }
    // A change in the list of the former camera would move the recording back. A new game isn't listed yet.
    if (isMoved || getKey(updated) !== publishEventKey) {
      await dispatch(getPublishEventsForInstallation(getInstallationIdFromState(state)));
    }
  };
}
