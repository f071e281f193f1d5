import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { NavigationService } from '@/app/state/navigation/NavigationService';
import { alert } from '@/platform/alert';

const { t } = OstrelI18n;

/**
 * For whoever is about to close a recording's form from outside: like the form's own back button, it asks only when
 * there are changes to lose.
 */
export async function askToDiscardChanges(): Promise<boolean> {
  if (!hasUnsavedChanges()) return true;
  return new Promise(resolve =>
    alert.show({
      title: t('buttons.backButton.discardAlert'),
      message: t('buttons.backButton.discardAlertPrompt'),
      buttons: [
        { text: t('buttons.backButton.confirmNo'), onPress: () => resolve(false) },
        { text: t('buttons.backButton.confirmYes'), style: 'destructive', onPress: () => resolve(true) },
      ],
    }),
  );
}

function hasUnsavedChanges(): boolean {
  const { navigatorRef } = NavigationService;
  const screens = (navigatorRef.isReady() && navigatorRef.getRootState()?.routes) || [];
  return screens.some(({ params }) => params && 'hasPendingUpdate' in params && params.hasPendingUpdate);
}
