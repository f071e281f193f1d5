import { Button, ScrollView, StyleSheet } from 'react-native';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { viewedKivoNotificationsPrompt, viewedKivoOnboarding } from '@/app/connectivity';
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { useI18n } from '@/app/i18n/useI18n';
import { logError, logEvent } from '@/app/logging/logging';
import { crashReporter } from '@/platform/crashReporter';
import { DevMenu } from '@/platform/devMenu';
import { ColorsLight } from '@/sylvo/components/colors/palettes';

const NEVER = 0;

/** Tries whether logs and crash reports arrive, and shows once more what is shown only once. */
export function CrashAndLog() {
  const dispatch = useAppDispatch();
  const texts = useI18n({
    crashJS: 'settings.crashAndLog.crashJS',
    crashNative: 'settings.crashAndLog.crashNative',
    logUsage: 'settings.crashAndLog.logUsageToSumo',
    logError: 'settings.crashAndLog.logErrorToSumo',
    sendMessage: 'settings.crashAndLog.sendEntryMessage',
    resetOnboarding: 'settings.crashAndLog.resetKivoOnboardingPref',
    resetNotifications: 'settings.crashAndLog.resetKivoNotificationPref',
  });
  const tests: [string, () => void][] = [
    [texts.crashJS, DevMenu.jsCrash],
    [texts.crashNative, DevMenu.nativeCrash],
    [
      texts.logUsage,
      () => logEvent('HarvoTestFunc', 'HarvoTestOp', { testString: 'This is a test string', testNumber: 42 }),
    ],
    [texts.logError, () => logError('HarvoTestError; this is an error message', 'logErrorToSumo')],
    [texts.sendMessage, () => crashReporter.sendMessage('This is a test Sentry message.')],
    [texts.resetOnboarding, () => dispatch(viewedKivoOnboarding(NEVER))],
    [texts.resetNotifications, () => dispatch(viewedKivoNotificationsPrompt(NEVER))],
  ];

  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      {tests.map(([title, onPress]) => (
        <Button key={title} title={title} onPress={onPress} />
      ))}
    </ScrollView>
  );
}

export const CrashAndLogOptions = () => ({ tabBarLabel: OstrelI18n.t('settings.crashAndLog.crashAndLog') });

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ColorsLight.bgLevel0 },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 20,
    padding: 20,
  },
});
