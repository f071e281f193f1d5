import { FormattedAttributesBuilder } from '@/app/state/FormattedAttributesBuilder';
import type { RootState } from '@/app/state/RootState';
import type { EditRecordingState } from '@/app/state/slices/editRecording';
import type { NewRecordingState } from '@/app/state/slices/newRecording';
import { createDeepEqualSelector } from './createDeepEqualSelector';
import { getInstallation } from './installations';
import { getLivestreamAccounts } from './livestreamAccounts';
import { getIsLivestreamingAvailable } from './livestreaming';

/** The form of a new recording; null while there is none, or while its installation isn't loaded. */
export const getNewRecordingData = createDeepEqualSelector(
  state => [
    state.newRecording,
    getInstallation(state, state.newRecording.installationId) !== null,
    getIsLivestreamingAvailable(state),
    getLivestreamAccounts(state),
  ],
  (form, hasInstallation, liveStreamEnabled, livestreamAccounts): NewRecordingState | null =>
    hasInstallation ? { ...form, liveStreamEnabled, livestreamAccounts } : null,
);

/** The form of a recording that is being changed, also while it isn't open. */
export const getEditRecordingData = createDeepEqualSelector(
  state => [state.editRecording, getIsLivestreamingAvailable(state), getLivestreamAccounts(state)],
  (form, liveStreamEnabled, livestreamAccounts): EditRecordingState => ({
    ...form,
    liveStreamEnabled,
    livestreamAccounts,
  }),
);

export function getIsCreatingNewRecording({ newRecording }: RootState): boolean {
  return newRecording.installationId !== null;
}

export function getIsEditingRecording({ editRecording }: RootState): boolean {
  return Boolean(editRecording.publishEventKey);
}

/** A notification can open a recording above a new one, and then that counts. */
export function getOpenForm(state: RootState): EditRecordingState | NewRecordingState {
  return getIsEditingRecording(state) ? state.editRecording : state.newRecording;
}

/** The account chosen on the open form. */
export function getSelectedLivestreamAccountId(state: RootState): string | null {
  if (getIsEditingRecording(state)) return state.editRecording.selectedLivestreamAccountId;
  if (getIsCreatingNewRecording(state)) return state.newRecording.selectedLivestreamAccountId;
  return null;
}

export function getHasSelectedRestreamAccount(state: RootState): boolean {
  return Boolean(getSelectedLivestreamAccountId(state));
}

/** What a usage event tells of the open form. */
export function getLogBuilder(state: RootState): FormattedAttributesBuilder {
  const { editRecording, newRecording } = state;
  const builder = new FormattedAttributesBuilder();
  if (getIsEditingRecording(state)) {
    return builder
      .publishEventId(editRecording.publishEventKey)
      .livestreamAccountId(editRecording.selectedLivestreamAccountId)
      .isRecording(editRecording.isRecording);
  }
  if (getIsCreatingNewRecording(state)) {
    return builder
      .installationId(newRecording.installationId)
      .teamId(newRecording.selectedTeamId)
      .livestreamAccountId(newRecording.selectedLivestreamAccountId)
      .lengthInMins(newRecording.lengthInMinutes)
      .publishEventType(newRecording.publishEventType)
      .publishEventStartTime(newRecording.startDateTime);
  }
  return builder;
}
