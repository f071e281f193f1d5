/*
 * Offers two pieces of advice, on the password and on finding the network, with a way to the
 * phone's Wi-Fi settings and a retry. The retry picks one of four ways when it is pressed: the
 * choice of app mode, a callback from the route, the usual connection check or the local
 * connecting route. The route's params also go to useCloseOnceOnline, and they may be absent.
 */
import { useStore } from 'react-redux';
import type { ScreenProps } from '@/app/components/screen/ScreenRegistration';
import { useI18n } from '@/app/i18n/useI18n';
import { openRoute, openRouteKeepingParams } from '@/app/state/navigation/openRoute';
import { AuthRoutes, TabbedInstallationRoutes } from '@/app/state/navigation/routes';
import type { RootState } from '@/app/state/RootState';
import { getCurrentInstallationId, getIsKivoInstallation } from '@/app/state/selectors/currentInstallation';
import { IconHelp } from '@/sylvo/components/icons/application/IconHelp';
import { IconRestricted } from '@/sylvo/components/icons/emoji/IconRestricted';
import { NetworkHelpSuggestion } from './NetworkHelpSuggestion';
import { startConnectionCheck } from './startConnectionCheck';
import { useCloseOnceOnline } from './useCloseOnceOnline';
import { useHasLostPortable } from './useHasLostPortable';
import { WifiErrorPage } from './WifiErrorPage';
import { wifiErrorHeader } from './wifiErrorHeader';

export const AdditionalNetworkHelpOptions = wifiErrorHeader;

/** For those who don't find the camera in the phone's list of networks, or can't choose it there. */
export function AdditionalNetworkHelp({
  navigation,
  route,
}: ScreenProps<typeof TabbedInstallationRoutes.ADDITIONAL_NETWORK_HELP>) {
  // The store itself and not a selector: the state matters at the moment of the retry, and changes
  // before that needn't render the page again.
  const { getState } = useStore<RootState>();
  const hasLostPortable = useHasLostPortable();
  useCloseOnceOnline(route.params ?? {});
  const texts = useI18n({
    title: 'additionalNetworkHelp.title',
    openSettings: 'additionalNetworkHelp.primaryAction',
    retry: 'additionalNetworkHelp.secondPrimaryAction',
    passwordQuestion: 'additionalNetworkHelp.networkPassword.header',
    passwordAnswer: 'additionalNetworkHelp.networkPassword.text',
    missingNetwork: 'additionalNetworkHelp.findingNetwork.header',
    missingNetworkAdvice: 'additionalNetworkHelp.findingNetwork.text',
  });

  function retry() {
    // Comes first, so a lost portable wins even over a callback handed in by the route.
    if (hasLostPortable()) return openRoute(navigation, AuthRoutes.SELECT_APP_MODE);
    if (route.params?.onRetryConnection) return route.params.onRetryConnection();
    const state = getState();
    // What follows applies to Kivo installations. The current id is written after the spread, so
    // it replaces an installationId already among localConnectingParams; without such params the
    // spread adds nothing.
    if (!getIsKivoInstallation(state)) return startConnectionCheck(navigation);
    // It may be open below, on its way to the calibration.
    openRouteKeepingParams(navigation, TabbedInstallationRoutes.LOCAL_CONNECTING, {
      ...route.params?.localConnectingParams,
      installationId: getCurrentInstallationId(state),
    });
  }

  return (
    <WifiErrorPage testID="additional-network-help" hasIcon texts={texts} settingsPage="wifi" onRetry={retry}>
      <NetworkHelpSuggestion
        icon={IconRestricted}
        headline={texts.passwordQuestion}
        instructions={texts.passwordAnswer}
      />
      <NetworkHelpSuggestion
        icon={IconHelp}
        headline={texts.missingNetwork}
        instructions={texts.missingNetworkAdvice}
      />
    </WifiErrorPage>
  );
}
