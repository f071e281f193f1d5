/*
 * Shows the tripod step of the set-up, with a drawing above a scrollable text and one button, and
 * supplies the header that goes with it. Pressing the button leads either to the choice of a pitch
 * size or straight to the check of the camera's angle, depending on the camera's software. On the
 * second path the size is put in the store before the next screen opens. The header is built apart
 * from the screen, so its back button is a component that takes the navigation and the current
 * installation from hooks.
 */
import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { AppStyles } from '@/app/components/AppStyles';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { useBackKey } from '@/app/components/hooks/useBackKey';
import { OrientationPreference } from '@/app/components/screen/OrientationPreference';
import type { ScreenProps } from '@/app/components/screen/ScreenRegistration';
import { withNavigationEvents } from '@/app/components/screen/withNavigationEvents';
import { setFieldDimensions } from '@/app/connectivity';
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { useI18n } from '@/app/i18n/useI18n';
import { Func } from '@/app/logging/Func';
import { logEvent } from '@/app/logging/logging';
import { Op } from '@/app/logging/Op';
import { navigateToInstallation } from '@/app/state/navigation/navigateToInstallation';
import { openRoute } from '@/app/state/navigation/openRoute';
import { InstallationInstallRoutes, KivoCalibrationRoutes } from '@/app/state/navigation/routes';
import { PitchSize } from '@/app/state/records/PitchSize';
import { getCamOSVersionSupportsPitchSizeSelection } from '@/app/state/selectors/cameraSoftware';
import { getCurrentInstallation } from '@/app/state/selectors/currentInstallation';
import { FIELD_DIMENSIONS } from '@/app/state/tables/constants';
import { VEYRA_KIVO_SETUP_TRIPOD_HELP_URL } from '@/app/state/tables/helpLinks';
import Button from '@/sylvo/components/button/Button.component';
import { ColorsDark } from '@/sylvo/components/colors/palettes';
import { IconUINavigationBack } from '@/sylvo/components/icons/interface/IconUINavigationBack';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Text from '@/sylvo/components/text/Text.component';
import { EnvironmentProvider } from '@/sylvo/components/theme/theme';
import { portableSetupHeader } from './portableSetupHeader';
import { SetupTripodGraphic } from './SetupTripodGraphic';

/** Before anything else the tripod must stand, and the camera be as high as it will be in the game. */
export const SetupTripod = withNavigationEvents(
  ({ navigation }: ScreenProps<typeof KivoCalibrationRoutes.SETUP_TRIPOD>) => {
    const dispatch = useAppDispatch();
    const canChoosePitchSize = useAppSelector(getCamOSVersionSupportsPitchSizeSelection);
    const texts = useI18n({
      title: 'calibration.setupTripod.title',
      content: 'calibration.setupTripod.content',
      goOn: 'calibration.setupTripod.continueButton',
    });

    // Software that supports the choice gets the screen for it, and nothing is written to the
    // store here. Older software goes past that screen, so the size is settled on its behalf. In
    // the tests 11.5.0 takes the first way and 11.4.9 the second.
    function goOn() {
      logEvent(Func.Continue, Op.SetupTripodTutorial);
      if (canChoosePitchSize) {
        openRoute(navigation, KivoCalibrationRoutes.SELECT_PITCH_SIZE);
        return;
      }
      // Replaces whatever size the store held with eleven-a-side, 105 by 68 metres. It is
      // dispatched ahead of openRoute, so the dimensions are set by the time the angle screen
      // opens.
      dispatch(setFieldDimensions(FIELD_DIMENSIONS[PitchSize.ElevenASide]));
      openRoute(navigation, InstallationInstallRoutes.INSTALL_CAMERA_POSITIONING_VERIFY_KIVO_ANGLE);
    }

    // The top edge is left out of the safe area because the header from portableSetupHeader isn't
    // transparent and already covers it.
    return (
      <EnvironmentProvider envOverride="dark">
        <SafeAreaView edges={['bottom', 'left', 'right']} style={styles.page}>
          <View style={styles.drawing}>
            <SetupTripodGraphic />
          </View>
          {/* Very large texts must leave the button on the screen. */}
          <ScrollView
            bounces={false}
            style={styles.texts}
            contentContainerStyle={[AppStyles.readableWidth, styles.textsContent]}
          >
            <Text level="small" alignment="center" style={styles.title}>
              {texts.title}
            </Text>
            <Text level="small" alignment="center">
              {texts.content}
            </Text>
          </ScrollView>
          <View style={[AppStyles.readableWidth, styles.button]}>
            <Button size="large" testID="continue-button" text={texts.goOn} onPress={goOn} />
          </View>
        </SafeAreaView>
      </EnvironmentProvider>
    );
  },
);
// Set on the wrapped component, since that is what gets registered as the screen; on the inner
// function it would not be found on SetupTripod.
SetupTripod.orientationPreference = OrientationPreference.Portrait;

export const SetupTripodOptions = () => CreateSetupTripodHeader();

export const CreateSetupTripodHeader = () =>
  portableSetupHeader(<HeaderBackButton />, VEYRA_KIVO_SETUP_TRIPOD_HELP_URL);

/** Leads back into the camera, from where the set-up began. Android's back key does the same. */
function HeaderBackButton() {
  // A header element receives no screen props, so everything goBack needs is read through hooks
  // here.
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const installation = useAppSelector(getCurrentInstallation);

  function goBack() {
    // With an installation the stack is reset on the way to it, so the set-up screens don't stay
    // behind it. With none there is no such target, and one ordinary step back is taken instead.
    if (installation) dispatch(navigateToInstallation(installation, { resetStack: true }));
    else navigation.goBack();
  }

  // Key and button share goBack, so a change to where it leads holds for both. The handler belongs
  // to this button and depends on the header being mounted.
  useBackKey(goBack);

  return (
    <Button
      testID="BackButton"
      accessibilityLabel={OstrelI18n.t('labels.back')}
      buttonStyle="minimal"
      buttonType="secondary"
      size="small"
      icon={<IconUINavigationBack />}
      onPress={goBack}
    />
  );
}

/**
 * The drawing takes the height that is left and, with minHeight 0, may shrink below its content. A
 * ScrollView grows by default; flexGrow 0 keeps it from sharing the free height with the drawing,
 * while it can still shrink and scroll when the text is long.
 */
const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: SylvoSpace.one, backgroundColor: ColorsDark.bgLevel1 },
  drawing: { flex: 1, minHeight: 0, marginTop: SylvoSpace.one },
  texts: { flexGrow: 0 },
  textsContent: { padding: SylvoSpace.oneAndQuarter },
  title: { marginBottom: SylvoSpace.oneAndThreeQuarter, fontWeight: '700' },
  button: { marginBottom: SylvoSpace.one },
});
