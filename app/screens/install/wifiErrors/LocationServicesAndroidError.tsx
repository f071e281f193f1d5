/*
 * Explains how to switch on the location, and passes its texts, its picture and the retry to
 * WifiErrorPage, which holds back the retry until the settings button was pressed.
 */
import type { ScreenProps } from '@/app/components/screen/ScreenRegistration';
import { withNavigationEvents } from '@/app/components/screen/withNavigationEvents';
import { useI18n } from '@/app/i18n/useI18n';
import type { TabbedInstallationRoutes } from '@/app/state/navigation/routes';
import picture from '@/assets/location-services-android-error-help.png';
import { HelpPicture } from './HelpPicture';
import { useRetryConnection } from './useRetryConnection';
import { WifiErrorPage } from './WifiErrorPage';
import { wifiErrorHeader } from './wifiErrorHeader';

export const LocationServicesAndroidErrorOptions = wifiErrorHeader;

/** For Android phones, which tell the Wi-Fi only to apps that may know the location. */
export const LocationServicesAndroidError = withNavigationEvents(function LocationServicesAndroidError({
  route,
}: ScreenProps<typeof TabbedInstallationRoutes.LOCATION_SERVICES_ANDROID_ERROR>) {
  // This also lets the page close by itself. Params may be missing, as the hook then takes an
  // empty object.
  const retry = useRetryConnection(route.params);
  const texts = useI18n({
    title: 'locationServicesAndroidError.title',
    instructions: 'locationServicesAndroidError.instructions',
    openSettings: 'locationServicesAndroidError.primaryAction',
    retry: 'locationServicesAndroidError.secondPrimaryAction',
  });
  // Leads to the phone's page for the location, while LocationServicesError leads to the app's own
  // page.
  return (
    <WifiErrorPage testID="location-services" texts={texts} settingsPage="location" onRetry={retry}>
      <HelpPicture source={picture} />
    </WifiErrorPage>
  );
});
