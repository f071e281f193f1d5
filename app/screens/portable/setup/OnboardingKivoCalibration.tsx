/*
 * Shows a still picture as the second onboarding page and leads on to the upload page. One step
 * object serves both ends: OnboardingPage validates the journey with it, and the continue button
 * dispatches navigation from it, so the two cannot disagree about the route or its parameters.
 */
import { Image } from 'react-native';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { OrientationPreference } from '@/app/components/screen/OrientationPreference';
import { withNavigationEvents } from '@/app/components/screen/withNavigationEvents';
import { navigateToNextComponent } from '@/app/connectivity';
import { Op } from '@/app/logging/Op';
import type { JourneyStepProps } from '@/app/state/navigation/JourneyStepProps';
import { OnboardingRoutes } from '@/app/state/navigation/routes';
import { getCurrentInstallationId } from '@/app/state/selectors/currentInstallation';
import picture from '@/assets/kivo-onboarding-calibration.png';
import { OnboardingPage, onboardingHeader, onboardingPicture } from './OnboardingPage';

export const OnboardingKivoCalibration = withNavigationEvents(() => {
  const dispatch = useAppDispatch();
  const installationId = useAppSelector(getCurrentInstallationId);
  // Built inside the component because it carries the current installation id from the store. A
  // press therefore uses the id of the latest render.
  const step: JourneyStepProps = {
    op: Op.OnboardingKivoCalibration,
    navigateNext: OnboardingRoutes.ONBOARDING_KIVO_UPLOAD,
    navigationParams: { installationId },
    needsJourneyValidation: false,
  };
  return (
    <OnboardingPage
      step={step}
      page="calibration"
      testID="onboard-kivo-calibration-parent-layout"
      media={<Image source={picture} style={onboardingPicture} />}
      onContinue={() => dispatch(navigateToNextComponent(step))}
    />
  );
});
// Set on the wrapped component, since that is the one which gets registered as the screen.
OnboardingKivoCalibration.orientationPreference = OrientationPreference.Portrait;

/**
 * Lights the second of the three pager dots.
 */
export const OnboardingKivoCalibrationOptions = () => onboardingHeader(2);
