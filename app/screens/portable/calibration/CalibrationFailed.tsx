/*
 * Tells the user that the calibration failed and offers a retry. The button, the back key and the
 * header's back button lead to the same place, the plotting screen, instead of the page below. The
 * shared route constant keeps these ways in agreement, and the back swipe, which would bypass
 * them, is turned off.
 */
import { useHeaderHeight } from '@react-navigation/elements';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { AppStyles } from '@/app/components/AppStyles';
import { CreateHeader, HeaderLeftType, HeaderTitleType } from '@/app/components/header/CreateHeader';
import { useBackKey } from '@/app/components/hooks/useBackKey';
import { useGoOn } from '@/app/components/hooks/useGoOn';
import { JourneyComponentValidator } from '@/app/components/screen/JourneyComponentValidator';
import { OrientationPreference } from '@/app/components/screen/OrientationPreference';
import { OstrelStatusBar } from '@/app/components/screen/OstrelStatusBar';
import type { ScreenProps } from '@/app/components/screen/ScreenRegistration';
import { withNavigationEvents } from '@/app/components/screen/withNavigationEvents';
import { useI18n } from '@/app/i18n/useI18n';
import { Op } from '@/app/logging/Op';
import type { JourneyStepProps } from '@/app/state/navigation/JourneyStepProps';
import { openRoute } from '@/app/state/navigation/openRoute';
import { InstallationInstallRoutes } from '@/app/state/navigation/routes';
import Button from '@/sylvo/components/button/Button.component';
import { ColorsDark } from '@/sylvo/components/colors/palettes';
import { IconCritical } from '@/sylvo/components/icons/utility/IconCritical';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Subhead from '@/sylvo/components/text/Subhead.component';
import { EnvironmentProvider } from '@/sylvo/components/theme/theme';
import { SetupStepType } from './SetupContext';
import { useStepTime } from './useStepTime';

const { INSTALL_CAMERA_CALIBRATION_KIVO: PLOTTING } = InstallationInstallRoutes;

/**
 * Serves both the validator and the button's goOn. It depends on nothing from the render, so one
 * constant object is enough.
 */
const step: JourneyStepProps = {
  op: Op.CalibrationFailed,
  navigateNext: PLOTTING,
  needsJourneyValidation: false,
};

function Screen({
  navigation,
}: ScreenProps<typeof InstallationInstallRoutes.INSTALL_CAMERA_CALIBRATION_FAILED>) {
  const goOn = useGoOn();
  // The content starts below the header by this margin, which is why the safe area handles the
  // bottom edge alone. Adding the top edge would count the space there twice.
  const marginTop = useHeaderHeight();
  const texts = useI18n({ message: 'calibration.failed.message', retry: 'calibration.failed.button' });
  // Going back one page would leave the user on a screen waiting for something that has already
  // ended, so the back key is given its own target in the next call.
  useStepTime(SetupStepType.CalibrationFailed);
  // The page below only waits for a calibration that is over.
  useBackKey(() => openRoute(navigation, PLOTTING));

  // Two backgrounds meet here: the margin exposes the outer view's baseBlack behind the header,
  // while the area below it has bgLevel0. The dark environment is set for the texts and the button
  // to match.
  return (
    <JourneyComponentValidator componentJourneyProps={step}>
      <EnvironmentProvider envOverride="dark">
        <View style={styles.screen}>
          <OstrelStatusBar contentType="dark" />
          <SafeAreaView testID="parent-view" edges={['bottom']} style={[styles.area, { marginTop }]}>
            <View style={[AppStyles.readableWidth, styles.content]}>
              <IconCritical size="large" color="critical" />
              <Subhead alignment="center">{texts.message}</Subhead>
              <Button size="large" testID="connect-wifi" text={texts.retry} onPress={() => goOn(step)} />
            </View>
          </SafeAreaView>
        </View>
      </EnvironmentProvider>
    </JourneyComponentValidator>
  );
}

/** Leads back to the corners of the pitch, which are still where the user placed them. */
export const CalibrationFailed = withNavigationEvents(Screen);
// Portrait is also what the plotting screen asks for, so a retry does not turn the display.
CalibrationFailed.orientationPreference = OrientationPreference.Portrait;

/**
 * The back button gets an explicit navigationScreenKey for the same reason as the back key: the
 * previous page is not the right target. Anyone changing the target has to keep PLOTTING in the
 * step, the key handler and here the same.
 */
export const CalibrationFailedOptions = () => ({
  ...CreateHeader({
    environment: 'dark',
    headerTitleConfig: { type: HeaderTitleType.CameraName },
    headerLeftConfig: {
      type: HeaderLeftType.BackButton,
      navigationScreenKey: PLOTTING,
      size: 'small',
      overrideIconOnlyPadding: true,
    },
    styleOverride: { minHeight: 60 },
  }),
  gestureEnabled: false,
  gestureResponseDistance: -1,
});

/**
 * The flex of both views lets the area fill the height left under the header, and its centring
 * then places the icon, message and button in the middle of that space.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ColorsDark.baseBlack },
  area: { flex: 1, justifyContent: 'center', padding: SylvoSpace.one, backgroundColor: ColorsDark.bgLevel0 },
  content: { alignItems: 'center', gap: SylvoSpace.one },
});
