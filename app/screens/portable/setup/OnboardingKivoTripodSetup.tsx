/*
 * Plays a portrait film as the first onboarding page and leads on to the calibration page. The
 * step, with the current installation id in it, goes both to OnboardingPage for validation and to
 * the navigation behind the continue button. Focus decides whether the film runs.
 */
import { useIsFocused } from '@react-navigation/native';
import { Dimensions, StyleSheet, View } from 'react-native';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { OrientationPreference } from '@/app/components/screen/OrientationPreference';
import { withNavigationEvents } from '@/app/components/screen/withNavigationEvents';
import { VideoPlayerWithNavigation } from '@/app/components/video/VideoPlayerWithNavigation';
import { navigateToNextComponent } from '@/app/connectivity';
import { Op } from '@/app/logging/Op';
import type { JourneyStepProps } from '@/app/state/navigation/JourneyStepProps';
import { OnboardingRoutes } from '@/app/state/navigation/routes';
import { getCurrentInstallationId } from '@/app/state/selectors/currentInstallation';
import { KIVO_TRIPOD_SETUP_VIDEO_URL } from '@/app/state/tables/tutorialVideos';
import { OnboardingPage, onboardingHeader } from './OnboardingPage';

/**
 * Width divided by height, so a film 320 high is 180 wide.
 */
const PORTRAIT = 9 / 16;

export const OnboardingKivoTripodSetup = withNavigationEvents(() => {
  const dispatch = useAppDispatch();
  // A stack keeps this screen mounted beneath the next page. Without the focus check the film
  // would play on there, out of sight.
  const isFocused = useIsFocused();
  const installationId = useAppSelector(getCurrentInstallationId);
  const step: JourneyStepProps = {
    op: Op.OnboardingKivoTripodSetup,
    navigateNext: OnboardingRoutes.ONBOARDING_KIVO_CALIBRATION,
    navigationParams: { installationId },
    needsJourneyValidation: false,
  };
  return (
    <OnboardingPage
      step={step}
      page="tripodSetup"
      testID="onboard-kivo-tripod-setup-parent-layout"
      media={
        <View style={styles.film}>
          <VideoPlayerWithNavigation
            source={KIVO_TRIPOD_SETUP_VIDEO_URL}
            autoplay
            paused={!isFocused}
            ignoreSilentSwitch="ignore"
            style={styles.picture}
          />
        </View>
      }
      onContinue={() => dispatch(navigateToNextComponent(step))}
    />
  );
});
OnboardingKivoTripodSetup.orientationPreference = OrientationPreference.Portrait;

/**
 * Lights the first of the three pager dots.
 */
export const OnboardingKivoTripodSetupOptions = () => onboardingHeader(1);

/**
 * The film grows from zero into the free height, up to a limit: a window 800 high allows 320,
 * which makes it 180 wide. The window is measured once, when the module loads, so the limit does
 * not follow later changes of its size.
 */
const styles = StyleSheet.create({
  film: {
    flexGrow: 1,
    flexBasis: 0,
    maxHeight: Dimensions.get('window').height / 2.5,
    aspectRatio: PORTRAIT,
  },
  picture: { aspectRatio: PORTRAIT },
});
