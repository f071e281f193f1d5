/*
 * Asks people to pick the camera's network in the phone's settings, and shows a picture of the
 * list with the real name of that network drawn into it. WifiErrorPage leads from the settings to
 * the retry, and a further button opens more help. The page holds the phone upright as long as it
 * has the focus.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useState } from 'react';
import { ImageBackground, StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { applyOrientation, OrientationPreference } from '@/app/components/screen/OrientationPreference';
import type { ScreenProps } from '@/app/components/screen/ScreenRegistration';
import { useI18n } from '@/app/i18n/useI18n';
import { openRoute } from '@/app/state/navigation/openRoute';
import { TabbedInstallationRoutes } from '@/app/state/navigation/routes';
import { getVeyraWifiCredentials } from '@/app/state/selectors/cameraAccessPoint';
import picture from '@/assets/manually-connect-wifi-error.png';
import Button from '@/sylvo/components/button/Button.component';
import Text from '@/sylvo/components/text/Text.component';
import { useRetryConnection } from './useRetryConnection';
import { WifiErrorPage } from './WifiErrorPage';
import { wifiErrorHeader } from './wifiErrorHeader';

export const ManuallyConnectWifiErrorOptions = wifiErrorHeader;

/** For Android phones that leave it to their owner to change networks. */
export function ManuallyConnectWifiError({
  navigation,
  route,
}: ScreenProps<typeof TabbedInstallationRoutes.MANUALLY_CONNECT_WIFI_ERROR>) {
  const retry = useRetryConnection(route.params);
  const texts = useI18n({
    title: 'manuallyConnectWifiError.title',
    instructions: 'manuallyConnectWifiError.instructions',
    openSettings: 'manuallyConnectWifiError.primaryAction',
    retry: 'manuallyConnectWifiError.secondPrimaryAction',
    help: 'manuallyConnectWifiError.secondaryAction',
  });

  // The cleanup runs when another screen covers the page as well as when it closes, so the help
  // opened from here may turn again.
  useFocusEffect(() => {
    applyOrientation(OrientationPreference.Portrait);
    return () => applyOrientation(OrientationPreference.All);
  });

  // Hands on the same params, so that the flow's own retry or its way to a calibration isn't lost
  // on the help page.
  function openHelp() {
    openRoute(navigation, TabbedInstallationRoutes.ADDITIONAL_NETWORK_HELP, route.params);
  }

  return (
    <WifiErrorPage
      testID="manually-connect-wifi"
      hasIcon
      texts={texts}
      settingsPage="wifi"
      onRetry={retry}
      secondaryButton={
        <Button
          size="large"
          buttonType="subtle"
          buttonStyle="minimal"
          text={texts.help}
          space={['halfBottom']}
          testID="manually-connect-wifi-go-to-additional-help-button"
          onPress={openHelp}
        />
      }
    >
      <NetworkList />
    </WifiErrorPage>
  );
}

/** The phone's list of networks, with the camera's own among them. */
function NetworkList() {
  const { veyraSsid } = useAppSelector(getVeyraWifiCredentials);
  // Zero hides the picture until the column is measured. A column 300 wide gives 300 / 375 = 0.8,
  // and one 400 wide gives 1, as the picture never grows beyond its own size.
  const [scale, setScale] = useState(0);
  return (
    <View
      style={styles.column}
      onLayout={({ nativeEvent }) => setScale(Math.min(nativeEvent.layout.width, WIDTH) / WIDTH)}
    >
      <ImageBackground
        source={picture}
        resizeMode="contain"
        style={[styles.picture, { transform: [{ scale }] }]}
      >
        <Text level="small" color="black" style={styles.networkName}>
          {veyraSsid}
        </Text>
      </ImageBackground>
    </View>
  );
}

/**
 * The places in the styles below are measured on a picture of this width. At a scale of 0.8 the
 * name's left edge moves from 114 to 91.2 within the column.
 */
const WIDTH = 375;

const styles = StyleSheet.create({
  column: { width: '100%', alignItems: 'center' },
  // Name and picture shrink together around their middle, so that the name stays in its place.
  picture: { width: WIDTH, height: 300 },
  networkName: { position: 'absolute', left: 114, top: 136 },
});
