/*
 * Explains how to switch the Wi-Fi on again. The page supplies texts and a picture,
 * useRetryConnection the retry, and WifiErrorPage the order in which settings and retry are
 * offered.
 */
import type { ScreenProps } from '@/app/components/screen/ScreenRegistration';
import { withNavigationEvents } from '@/app/components/screen/withNavigationEvents';
import { useI18n } from '@/app/i18n/useI18n';
import type { TabbedInstallationRoutes } from '@/app/state/navigation/routes';
import picture from '@/assets/wifi-disabled-error-help.png';
import { HelpPicture } from './HelpPicture';
import { useRetryConnection } from './useRetryConnection';
import { WifiErrorPage } from './WifiErrorPage';
import { wifiErrorHeader } from './wifiErrorHeader';

export const WifiDisabledErrorOptions = wifiErrorHeader;

/** For Android phones whose Wi-Fi is switched off. */
export const WifiDisabledError = withNavigationEvents(function WifiDisabledError({
  route,
}: ScreenProps<typeof TabbedInstallationRoutes.WIFI_DISABLED_ERROR>) {
  const retry = useRetryConnection(route.params);
  const texts = useI18n({
    title: 'wifiDisabledError.title',
    instructions: 'wifiDisabledError.instructions',
    openSettings: 'wifiDisabledError.primaryAction',
    retry: 'wifiDisabledError.secondPrimaryAction',
  });
  // The icon also takes away the top margin of the instructions below it. The test id begins those
  // of the buttons, so the one for the retry becomes
  // "wifi-disabled-error-retry-connection-button".
  return (
    <WifiErrorPage testID="wifi-disabled-error" hasIcon texts={texts} settingsPage="wifi" onRetry={retry}>
      <HelpPicture source={picture} />
    </WifiErrorPage>
  );
});
