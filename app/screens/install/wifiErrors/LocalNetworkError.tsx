/*
 * Explains with a text and a picture what to allow in the app's own settings. WifiErrorPage does
 * the rest: it shows the settings button first and puts the retry in its place once that was
 * pressed.
 */
import type { ScreenProps } from '@/app/components/screen/ScreenRegistration';
import { withNavigationEvents } from '@/app/components/screen/withNavigationEvents';
import { useI18n } from '@/app/i18n/useI18n';
import type { TabbedInstallationRoutes } from '@/app/state/navigation/routes';
import picture from '@/assets/local-network-error-help.png';
import { HelpPicture } from './HelpPicture';
import { useRetryConnection } from './useRetryConnection';
import { WifiErrorPage } from './WifiErrorPage';
import { wifiErrorHeader } from './wifiErrorHeader';

export const LocalNetworkErrorOptions = wifiErrorHeader;

/** For iPhones that keep the app away from the devices on their network. */
export const LocalNetworkError = withNavigationEvents(function LocalNetworkError({
  route,
}: ScreenProps<typeof TabbedInstallationRoutes.LOCAL_NETWORK_ERROR>) {
  const retry = useRetryConnection(route.params);
  // The text for the settings is used twice, first on the button and after the first press on a
  // link above the picture, so that people can go there again.
  const texts = useI18n({
    title: 'localNetworkError.title',
    instructions: 'localNetworkError.instructions',
    openSettings: 'localNetworkError.primaryAction',
    retry: 'localNetworkError.secondPrimaryAction',
  });
  return (
    <WifiErrorPage testID="local-network" texts={texts} settingsPage="app" onRetry={retry}>
      <HelpPicture source={picture} />
    </WifiErrorPage>
  );
});
