import { Image, StyleSheet, Text, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { AppStyles } from '@/app/components/AppStyles';
import { OrientationPreference } from '@/app/components/screen/OrientationPreference';
import { OstrelStatusBar } from '@/app/components/screen/OstrelStatusBar';
import type { ScreenProps } from '@/app/components/screen/ScreenRegistration';
import { withNavigationEvents } from '@/app/components/screen/withNavigationEvents';
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { useI18n } from '@/app/i18n/useI18n';
import { Func } from '@/app/logging/Func';
import { logEvent } from '@/app/logging/logging';
import { Op } from '@/app/logging/Op';
import { NavigationService } from '@/app/state/navigation/NavigationService';
import { openRoute } from '@/app/state/navigation/openRoute';
import type { PlainRouteName } from '@/app/state/navigation/routeParameters';
import { AuthRoutes, InstallationInstallRoutes } from '@/app/state/navigation/routes';
import actionBackground from '@/assets/action-background.jpg';
import logo from '@/assets/logo.png';
import { FadeInView } from '@/quorvel/components/motion/FadeInView';
import Button from '@/sylvo/components/button/Button.component';
import { ColorsDark } from '@/sylvo/components/colors/palettes';
import { EnvironmentProvider } from '@/sylvo/components/theme/theme';

/** Nobody should wait for the first buttons. */
const FADE_MS = 150;

/** The two ways in: with an account, or as a guest who installs a fixed camera. */
export const AppMode = withNavigationEvents(Screen);
AppMode.orientationPreference = OrientationPreference.Portrait;

function Screen({ navigation }: ScreenProps) {
  const texts = useI18n({
    logIn: 'initialPage.loginButton',
    or: 'initialPage.OR',
    install: 'initialPage.installButton',
  });

  function leaveFor(route: PlainRouteName, op: Op) {
    logEvent(Func.Clicked, op);
    NavigationService.navigationStartedAndLogDismissEvent({ op: Op.AppMode });
    openRoute(navigation, route);
  }

  return (
    <EnvironmentProvider envOverride="dark">
      <OstrelStatusBar />
      <View testID="Parent-View" style={styles.screen}>
        <Image source={actionBackground} style={AppStyles.backgroundImage} />
        <SafeAreaView style={AppStyles.safeArea}>
          <FadeInView duration={FADE_MS} style={styles.fill}>
            <View testID="fade-view" style={styles.fill}>
              <View style={styles.top}>
                <Image source={logo} style={styles.logo} />
              </View>
              <View style={[AppStyles.readableWidth, styles.choices]}>
                <View testID="show-login-button-view" accessibilityLabel={OstrelI18n.t('labels.logIn')}>
                  <Button
                    testID="show-login-button"
                    text={texts.logIn}
                    onPress={() => leaveFor(AuthRoutes.LOGIN, Op.AuthMode)}
                  />
                </View>
                <View style={styles.divider}>
                  <View style={styles.line} />
                  <Text style={styles.or}>{texts.or}</Text>
                  <View style={styles.line} />
                </View>
                <View
                  testID="install-camera-button-view"
                  accessibilityLabel={OstrelI18n.t('labels.installCamera')}
                >
                  <Button
                    testID="install-camera-button"
                    text={texts.install}
                    buttonType="secondary"
                    onPress={() =>
                      leaveFor(InstallationInstallRoutes.INSTALL_CHOOSE_CAMERA_MODEL, Op.GuestMode)
                    }
                  />
                </View>
              </View>
            </View>
          </FadeInView>
        </SafeAreaView>
      </View>
    </EnvironmentProvider>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, width: '100%', backgroundColor: ColorsDark.bgLevel0Accent },
  fill: { flex: 1 },
  top: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  logo: { width: 72, height: 72, resizeMode: 'contain', tintColor: ColorsDark.brandOrange },
  choices: { flex: 2, paddingHorizontal: 20 },
  divider: { flexDirection: 'row', alignItems: 'center', paddingVertical: 34, paddingHorizontal: 12 },
  line: { flex: 2, height: 1, backgroundColor: 'white' },
  or: {
    flex: 1,
    paddingHorizontal: 8,
    fontSize: 18,
    fontWeight: 'bold',
    color: 'white',
    textAlign: 'center',
  },
});
