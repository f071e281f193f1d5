/*
 * Tells an installer that the camera's Wi-Fi is gone, what to try and where to turn if that
 * doesn't help. Unlike the other error pages it doesn't use useRetryConnection: its button goes to
 * the step that joins the camera, and the check follows from there. It takes no params and keeps
 * no state.
 */
import { StyleSheet, View } from 'react-native';
import { CreateHeader, HeaderLeftType, HeaderRightType } from '@/app/components/header/CreateHeader';
import { LayoutWithBottomButton } from '@/app/components/layout/LayoutWithBottomButton';
import type { ScreenProps } from '@/app/components/screen/ScreenRegistration';
import { useI18n } from '@/app/i18n/useI18n';
import { Op } from '@/app/logging/Op';
import { openRoute } from '@/app/state/navigation/openRoute';
import { InstallationInstallRoutes } from '@/app/state/navigation/routes';
import Button from '@/sylvo/components/button/Button.component';
import { IconWarning } from '@/sylvo/components/icons/utility/IconWarning';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Headline from '@/sylvo/components/text/Headline.component';
import Text from '@/sylvo/components/text/Text.component';

/**
 * One route serves both ways out, the back button in the header and the button at the bottom, so
 * they can't lead to different steps.
 */
const { INSTALL_CONNECT_WIFI, WIFI_UNABLE_TO_CONNECT } = InstallationInstallRoutes;

/**
 * The header is dark like the page's layout. Change the environment in both places, or the bar
 * will stand out from the page.
 */
export const WifiUnableToConnectOptions = () =>
  CreateHeader({
    environment: 'dark',
    headerLeftConfig: { type: HeaderLeftType.BackButton, navigationScreenKey: INSTALL_CONNECT_WIFI },
    headerRightConfig: { type: HeaderRightType.SupportButton, op: Op.WifiUnableToConnect },
  });

/** For a fixed camera whose Wi-Fi was lost while it was being installed. */
export function WifiUnableToConnect({ navigation }: ScreenProps<typeof WIFI_UNABLE_TO_CONNECT>) {
  const texts = useI18n({
    title: 'installation.issues.troubleshooting.WifiUnableToConnect.unableToConnect',
    unplug: 'installation.issues.troubleshooting.WifiUnableToConnect.tryUnplugCamera',
    support: 'installation.issues.troubleshooting.WifiUnableToConnect.ifProblemPersists',
    tryAgain: 'installation.issues.troubleshooting.WifiUnableToConnect.tryAgain',
  });
  // Everything above the button goes into fullWidthItem and nothing is passed as children, which
  // is why the column below sets its own padding at the sides.
  return (
    <LayoutWithBottomButton
      environment="dark"
      primaryButton={
        <Button
          text={texts.tryAgain}
          testID="unable-to-connect-try-again-button"
          onPress={() => openRoute(navigation, INSTALL_CONNECT_WIFI)}
        />
      }
      fullWidthItem={
        <View style={styles.column}>
          <IconWarning size="large" color="warning" />
          <Headline level="3" alignment="center">
            {texts.title}
          </Headline>
          <Text alignment="center">{texts.unplug}</Text>
          <Text alignment="center">{texts.support}</Text>
        </View>
      }
    />
  );
}

/**
 * The gap spaces icon, title and texts evenly, so none of them needs a margin of its own.
 */
const styles = StyleSheet.create({
  column: {
    alignItems: 'center',
    gap: SylvoSpace.one,
    paddingTop: SylvoSpace.one,
    paddingHorizontal: SylvoSpace.two,
  },
});
