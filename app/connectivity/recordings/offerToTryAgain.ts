/*
 * Puts a failure before the user with two ways on: trying again runs one callback, cancelling runs
 * the other if there is one.
 */
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { alert } from '@/platform/alert';

/** Tells what has failed. */
export function offerToTryAgain(
  title: string,
  message: string,
  onTryAgain: () => void,
  onCancel?: () => void,
): void {
  alert.show({
    title,
    message,
    buttons: [
      { text: OstrelI18n.t('recordingCrud.tryAgain'), style: 'default', onPress: onTryAgain },
      { text: OstrelI18n.t('recordingCrud.cancel'), style: 'cancel', onPress: onCancel },
    ],
  });
}
