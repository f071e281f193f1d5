/*
 * Explains how to give the app the right to know the location, as a set of texts and a picture
 * inside WifiErrorPage, which also runs the way from the settings to the retry.
 */
import type { ScreenProps } from '@/app/components/screen/ScreenRegistration';
import { withNavigationEvents } from '@/app/components/screen/withNavigationEvents';
import { useI18n } from '@/app/i18n/useI18n';
import type { TabbedInstallationRoutes } from '@/app/state/navigation/routes';
import picture from '@/assets/location-services-error-help.png';
import { HelpPicture } from './HelpPicture';
import { useRetryConnection } from './useRetryConnection';
import { WifiErrorPage } from './WifiErrorPage';
import { wifiErrorHeader } from './wifiErrorHeader';

export const LocationServicesErrorOptions = wifiErrorHeader;

/** For phones that tell the Wi-Fi only to apps that may know the location. */
export const LocationServicesError = withNavigationEvents(function LocationServicesError({
  route,
}: ScreenProps<typeof TabbedInstallationRoutes.LOCATION_SERVICES_ERROR>) {
  const retry = useRetryConnection(route.params);
  const texts = useI18n({
    title: 'locationServicesError.title',
    instructions: 'locationServicesError.instructions',
    openSettings: 'locationServicesError.primaryAction',
    retry: 'locationServicesError.secondPrimaryAction',
  });
  // The permission belongs to the app, hence its own settings page. The test ids are the same as
  // on the Android page, so a test has to tell the two by their route or texts.
  return (
    <WifiErrorPage testID="location-services" texts={texts} settingsPage="app" onRetry={retry}>
      <HelpPicture source={picture} />
    </WifiErrorPage>
  );
});
