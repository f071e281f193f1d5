/*
 * Explains in three steps how to give back a refused permission, and offers the settings and a
 * retry. The frame comes from WifiErrorPage, which gets the texts, the steps and the handler made
 * by useRetryConnection from the route's params.
 */
import type { ScreenProps } from '@/app/components/screen/ScreenRegistration';
import { useI18n } from '@/app/i18n/useI18n';
import type { TabbedInstallationRoutes } from '@/app/state/navigation/routes';
import picture from '@/assets/wifi-control-error.png';
import { HelpPicture } from './HelpPicture';
import { useRetryConnection } from './useRetryConnection';
import { WifiErrorPage } from './WifiErrorPage';
import { wifiErrorHeader } from './wifiErrorHeader';

export const ChangeWifiStateErrorOptions = wifiErrorHeader;

/** For Android phones whose owner has refused the suggested network, and Wi-Fi control with it. */
export function ChangeWifiStateError({
  route,
}: ScreenProps<typeof TabbedInstallationRoutes.CHANGE_WIFI_STATE_ERROR>) {
  const retry = useRetryConnection(route.params);
  const texts = useI18n({
    title: 'changeWifiStateError.title',
    instructions: 'changeWifiStateError.instructions',
    step1: 'changeWifiStateError.instructionsList.line1',
    step2: 'changeWifiStateError.instructionsList.line2',
    step3: 'changeWifiStateError.instructionsList.line3',
    openSettings: 'changeWifiStateError.primaryAction',
    retry: 'changeWifiStateError.secondPrimaryAction',
  });
  // The steps are passed in the order in which they are to be followed. The settings page is
  // "apps" here, unlike the "wifi" of AdditionalNetworkHelp, because the permission belongs to the
  // app and not to a network.
  return (
    <WifiErrorPage
      testID="change-wifi-state-error"
      hasIcon
      texts={texts}
      steps={[texts.step1, texts.step2, texts.step3]}
      settingsPage="apps"
      onRetry={retry}
    >
      <HelpPicture source={picture} />
    </WifiErrorPage>
  );
}
