/*
 * Offers the button that saves an edited recording, and asks first when the update would start or
 * stop the livestream of a recording under way. The question and the saving are handed to
 * `SaveButton` as two callbacks, and the checking props go through untouched. The update gets the
 * function that closes this screen.
 */
import { useStore } from 'react-redux';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { updateRecording } from '@/app/connectivity';
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { useI18n } from '@/app/i18n/useI18n';
import type { RootState } from '@/app/state/RootState';
import { isRecording } from '@/app/state/rules/publishEvents';
import { getPublishEvent } from '@/app/state/selectors/publishEvents';
import { rememberEditForm } from '@/app/state/stillWanted';
import { alert } from '@/platform/alert';
import { type CheckingProps, SaveButton } from './SaveButton';
import { useCloseScreen } from './useCloseScreen';

type UpdateButtonProps = CheckingProps & {
  livestreamingAdded: boolean;
  livestreamingRemoved: boolean;
  disabled: boolean;
};

const { t } = OstrelI18n;

export function UpdateButton({
  livestreamingAdded,
  livestreamingRemoved,
  disabled,
  ...checking
}: UpdateButtonProps) {
  const dispatch = useAppDispatch();
  // The store itself, not a selected value: `confirm` reads the state at the moment it is called,
  // not that of the last draw.
  const { getState } = useStore<RootState>();
  const close = useCloseScreen();
  const { text } = useI18n({ text: 'recordingCrud.updateRecording' });

  /** The livestream of a running recording starts or ends with the update, in front of its viewers. */
  function confirm(goOn: () => void) {
    if (!isUnderWay(getState()) || !(livestreamingAdded || livestreamingRemoved)) {
      goOn();
      return;
    }
    // Taken before the alert opens and asked when its button is pressed, so `goOn` doesn't run if
    // the form is no longer open by then.
    const isFormOpen = rememberEditForm(getState);
    // If both flags were set, the texts for starting would win.
    const { title, message, action } = livestreamingAdded ? startTexts() : stopTexts();
    alert.show({
      title,
      message,
      buttons: [
        { text: t('recordingCrud.cancel'), style: 'cancel' },
        { text: action, style: 'destructive', onPress: () => isFormOpen() && goOn() },
      ],
    });
  }

  return (
    <SaveButton
      testID="updateRecordingButton"
      text={text}
      isDisabled={disabled}
      confirm={confirm}
      save={() => dispatch(updateRecording(close))}
      {...checking}
    />
  );
}

/** It may have begun since the form was opened. */
function isUnderWay(state: RootState): boolean {
  // Either sign is enough: the flag kept in the form's state, or the event as the store holds it
  // now. An event that isn't found counts as not running.
  const { isRecording: wasRecording, publishEventKey } = state.editRecording;
  const recording = getPublishEvent(state, publishEventKey);
  return wasRecording || (recording !== null && isRecording(recording));
}

/**
 * A function, so that the texts are translated when the alert is built and not when the module
 * loads.
 */
const startTexts = () => ({
  title: t('recordingCrud.startStreaming'),
  message: t('recordingCrud.startStreamingConfirm'),
  action: t('recordingCrud.start'),
});

const stopTexts = () => ({
  title: t('recordingCrud.stopStreaming'),
  message: t('recordingCrud.stopStreamingConfirm'),
  action: t('recordingCrud.stop'),
});
