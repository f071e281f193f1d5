/*
 * Shows the short messages that follow the saving of a recording, all at the top of the screen.
 * Success and failure differ in their mode, and the fixed failure texts go through one shared
 * function. A recording made by another camera gets a toast with a button, which leaves the camera
 * in front and opens the other one at that recording. Both the button and the way there check that
 * the same login still holds.
 */
import { Toast } from '@/app/components/Toast';
import { leaveCamera } from '@/app/connectivity/camera/leaveCamera';
import { beginCameraSetup } from '@/app/connectivity/installation/installationActions';
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import type { AsyncAction } from '@/app/state/actions';
import { navigateToInstallation } from '@/app/state/navigation/navigateToInstallation';
import type { InstallationRecord } from '@/app/state/records/InstallationRecord';
import type { PublishEvent } from '@/app/state/records/PublishEvent';
import { getCurrentInstallationId } from '@/app/state/selectors/currentInstallation';
import { rememberLogin } from '@/app/state/stillWanted';

const { t } = OstrelI18n;

export function showSuccess(text: string): void {
  Toast.show({ text, mode: 'success', position: 'top' });
}

export function showUnsaved(): void {
  showFailure(t('recordingCrud.unableToSaveChanges'));
}

export function showMissingOpponent(): void {
  showFailure(t('recordingCrud.pleaseSelectOpponentText'));
}

export function showFailure(text: string): void {
  Toast.show({ text, mode: 'critical', position: 'top' });
}

/** For a recording that the camera in front doesn't make: the toast leads to the one that does. */
export function showSuccessElsewhere(
  text: string,
  installation: InstallationRecord,
  publishEvent: PublishEvent,
): AsyncAction {
  return (dispatch, getState) => {
    const isSameLogin = rememberLogin(getState);
    Toast.show({
      text,
      mode: 'success',
      position: 'top',
      buttonText: t('recordingCrud.viewEvent'),
      // The press may come long after the toast was shown. Whoever has logged in since then must
      // not be led to the former user's camera.
      onButtonPress: () => {
        if (isSameLogin()) dispatch(openRecording(installation, publishEvent));
      },
    });
  };
}

function openRecording(
  installation: InstallationRecord,
  { publishEventId }: PublishEvent,
): AsyncAction<Promise<void>> {
  return async (dispatch, getState) => {
    // Remembered afresh, because leaving the camera is awaited and the user may log out meanwhile.
    const isSameLogin = rememberLogin(getState);
    // The camera in front is left before the setup of the other one begins, so the current id has
    // to be read here, ahead of the navigation.
    await dispatch(leaveCamera(getCurrentInstallationId(getState())));
    if (!isSameLogin()) return;
    dispatch(beginCameraSetup(installation.installationId));
    dispatch(
      navigateToInstallation(installation, { resetStack: true, scrollToPublishEventId: publishEventId }),
    );
  };
}
