/*
 * Shows a help picture and a retry button for a suggested network that still has to be allowed on
 * the phone. The layout comes from WifiErrorPage and the retry from useRetryConnection, which gets
 * the route's params as they are. No settings page is passed, so the instructions and the picture
 * have to show the way.
 */
import type { ScreenProps } from '@/app/components/screen/ScreenRegistration';
import { useI18n } from '@/app/i18n/useI18n';
import type { TabbedInstallationRoutes } from '@/app/state/navigation/routes';
import picture from '@/assets/allow-suggested-networks-error-help.png';
import { HelpPicture } from './HelpPicture';
import { useRetryConnection } from './useRetryConnection';
import { WifiErrorPage } from './WifiErrorPage';
import { wifiErrorHeader } from './wifiErrorHeader';

export const AllowSuggestedNetworksErrorOptions = wifiErrorHeader;

/** For Android phones whose owner hasn't allowed the suggested network yet. */
export function AllowSuggestedNetworksError({
  route,
}: ScreenProps<typeof TabbedInstallationRoutes.ALLOW_SUGGESTED_NETWORKS_ERROR>) {
  const retry = useRetryConnection(route.params);
  const texts = useI18n({
    title: 'allowSuggestedNetworksError.title',
    instructions: 'allowSuggestedNetworksError.instructions',
    retry: 'allowSuggestedNetworksError.primaryAction',
  });
  return (
    <WifiErrorPage testID="allow-suggested-networks-error" texts={texts} onRetry={retry}>
      <HelpPicture source={picture} />
    </WifiErrorPage>
  );
}
