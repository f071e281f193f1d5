/*
 * Shows three camera cards and turns a tap on one of them into a route. The first card leads to
 * the login; the other two store whether the installation is outdoor and then open its first step.
 * Both paths report the start of the navigation under the same `op`, which the help button in the
 * header carries too. The journey is reset whenever the screen gains focus, and only the
 * installation path names a new one.
 */
import { useHeaderHeight } from '@react-navigation/elements';
import { useFocusEffect } from '@react-navigation/native';
import type { StackNavigationOptions } from '@react-navigation/stack';
import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { AppStyles } from '@/app/components/AppStyles';
import { CameraModelCard } from '@/app/components/CameraModelCard';
import { CreateHeader, HeaderLeftType, HeaderRightType } from '@/app/components/header/CreateHeader';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { OstrelStatusBar } from '@/app/components/screen/OstrelStatusBar';
import type { ScreenProps } from '@/app/components/screen/ScreenRegistration';
import { setOverrideInstallationIsOutdoor } from '@/app/connectivity';
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { Op } from '@/app/logging/Op';
import { NavigationService } from '@/app/state/navigation/NavigationService';
import { openRoute } from '@/app/state/navigation/openRoute';
import { AuthRoutes, InstallationInstallRoutes } from '@/app/state/navigation/routes';
import { Journey } from '@/app/state/records/Journey';
import { VEYRA_INSTALL_INDOOR_HELP_URL, VEYRA_INSTALL_OUTDOOR_HELP_URL } from '@/app/state/tables/constants';
import indoorCamera from '@/assets/choose-indoor.png';
import portableCamera from '@/assets/choose-kivo.png';
import outdoorCamera from '@/assets/choose-outdoor.png';
import { os } from '@/platform/os';
import Colors from '@/sylvo/components/colors/Colors';
import Headline from '@/sylvo/components/text/Headline.component';
import { EnvironmentProvider } from '@/sylvo/components/theme/theme';

const op = Op.ChooseCameraModel;

/** Where a guest says which camera they install. The portable one needs an account. */
export function ChooseCameraModel({ navigation }: ScreenProps) {
  const dispatch = useAppDispatch();
  // Used as top padding below. It already includes the status bar, which is why `edges` leaves out
  // 'top': with it, that inset would be added twice.
  const headerHeight = useHeaderHeight();
  // The effect must keep its identity between renders, so it is a function of the module. An
  // inline arrow would be new on each render and reset the journey again while the screen is in
  // focus, even after `install` had started one.
  useFocusEffect(endJourney);

  // Takes no argument, so its card passes `undefined` as the parameter. No journey type is given,
  // as no installation begins here.
  function logIn() {
    NavigationService.navigationStartedAndLogDismissEvent({ op });
    openRoute(navigation, AuthRoutes.LOGIN);
  }

  // One handler serves two cards, told apart by `onPressParam`: false for the indoor camera, true
  // for the outdoor one.
  function install(isOutdoor: boolean) {
    // Stored before the route opens, so that the installation can read the choice from its first
    // render on.
    dispatch(setOverrideInstallationIsOutdoor(isOutdoor));
    NavigationService.navigationStartedAndLogDismissEvent({ op, journeyType: Journey.CameraInstall });
    openRoute(navigation, InstallationInstallRoutes.INSTALL_START);
  }

  return (
    <EnvironmentProvider envOverride="light">
      <OstrelStatusBar contentType="transparent" />
      <SafeAreaView edges={['left', 'right', 'bottom']} style={[styles.screen, { paddingTop: headerHeight }]}>
        <ScrollView bounces={false} style={styles.list} contentContainerStyle={AppStyles.readableWidth}>
          <Headline level="3" alignment="center" style={styles.title}>
            {OstrelI18n.t('installationInstall.chooseCameraTitle')}
          </Headline>
          <CameraModelCard
            titleText={OstrelI18n.t('installationInstall.kivoCamera')}
            buttonText={OstrelI18n.t('installationInstall.kivoInstall')}
            buttonType="secondary"
            imageUri={portableCamera}
            onPress={logIn}
            onPressParam={undefined}
          />
          <CameraModelCard
            titleText={OstrelI18n.t('installationInstall.indoorCamera')}
            buttonText={OstrelI18n.t('installationInstall.install')}
            buttonType="subtle"
            imageUri={indoorCamera}
            onPress={install}
            onPressParam={false}
          />
          <CameraModelCard
            titleText={OstrelI18n.t('installationInstall.outdoorCamera')}
            buttonText={OstrelI18n.t('installationInstall.install')}
            buttonType="subtle"
            imageUri={outdoorCamera}
            onPress={install}
            onPressParam={true}
          />
        </ScrollView>
      </SafeAreaView>
    </EnvironmentProvider>
  );
}

export function ChooseCameraModelOptions(): StackNavigationOptions {
  // No model is chosen yet while this header shows, so the help button gets both addresses.
  return CreateHeader({
    headerLeftConfig: { type: HeaderLeftType.BackButton },
    headerRightConfig: {
      type: HeaderRightType.HelpButton,
      url: { indoor: VEYRA_INSTALL_INDOOR_HELP_URL, outdoor: VEYRA_INSTALL_OUTDOOR_HELP_URL },
      op,
    },
  });
}

/** A guest who comes back here has left the installation they began, and may log in next. */
function endJourney() {
  NavigationService.resetJourney();
}

/**
 * On iOS the list keeps 20 more above it: below a header of 100 it starts at 120, elsewhere at
 * 100.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.baseWhite },
  list: { flex: 1, marginTop: os.name === 'ios' ? 20 : 0, marginBottom: 16 },
  title: { marginBottom: 16 },
});
