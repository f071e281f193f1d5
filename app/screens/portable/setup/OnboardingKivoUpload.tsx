/*
 * Shows the last of the three onboarding pages and ends the onboarding. Its continue button does
 * not follow the step's navigateNext as the earlier pages do. Instead it runs finishOnboarding,
 * which records the visit, reads the state and from it works out how the current installation is
 * to be opened.
 */
import { Image } from 'react-native';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { OrientationPreference } from '@/app/components/screen/OrientationPreference';
import type { ScreenProps } from '@/app/components/screen/ScreenRegistration';
import { withNavigationEvents } from '@/app/components/screen/withNavigationEvents';
import { viewedKivoOnboarding } from '@/app/connectivity';
import { Op } from '@/app/logging/Op';
import type { AsyncAction } from '@/app/state/actions';
import type { JourneyStepProps } from '@/app/state/navigation/JourneyStepProps';
import { NavigationService } from '@/app/state/navigation/NavigationService';
import { navigateToInstallation } from '@/app/state/navigation/navigateToInstallation';
import { AppRoutes, type OnboardingRoutes } from '@/app/state/navigation/routes';
import { getCurrentInstallation } from '@/app/state/selectors/currentInstallation';
import { isPermissionGranted } from '@/app/state/selectors/notifications';
import { hasViewedKivoNotificationsPrompt } from '@/app/state/selectors/onboarding';
import picture from '@/assets/kivo-onboarding-upload.png';
import { OnboardingPage, onboardingHeader, onboardingPicture } from './OnboardingPage';

/**
 * Carries no installation id, so it can be shared by all renders. Only the page's validator
 * receives it.
 */
const step: JourneyStepProps = {
  op: Op.OnboardingKivoUpload,
  navigateNext: AppRoutes.HOME,
  needsJourneyValidation: false,
};

type Props = ScreenProps<typeof OnboardingRoutes.ONBOARDING_KIVO_UPLOAD>;

/**
 * The props are not used, but their type ties the component to the parameters of its route.
 */
export const OnboardingKivoUpload = withNavigationEvents((_props: Props) => {
  const dispatch = useAppDispatch();
  return (
    <OnboardingPage
      step={step}
      page="upload"
      testID="onboard-kivo-upload-parent-layout"
      media={<Image source={picture} style={onboardingPicture} />}
      onContinue={() => dispatch(finishOnboarding())}
    />
  );
});
OnboardingKivoUpload.orientationPreference = OrientationPreference.Portrait;

export const OnboardingKivoUploadOptions = () => onboardingHeader(3);

/** Opens the camera, or first the page about notifications. */
function finishOnboarding(): AsyncAction {
  return (dispatch, getState) => {
    // Dispatched before getState, so the state read below comes after this change, and the
    // onboarding counts as seen even if no installation is found.
    dispatch(viewedKivoOnboarding());
    const state = getState();
    const installation = getCurrentInstallation(state);
    if (!installation) {
      NavigationService.navigate(AppRoutes.HOME);
      return;
    }
    const hasViewedPrompt = hasViewedKivoNotificationsPrompt(state);
    // One flag sets two options: once the prompt was seen, the stack is reset and the notification
    // page is marked as viewed, and otherwise both are false. Permission is judged separately, so
    // a user who saw the prompt but did not grant it gives true for all three.
    dispatch(
      navigateToInstallation(installation, {
        resetStack: hasViewedPrompt,
        hasViewedKivoOnboardingNotification: hasViewedPrompt,
        promptNotificationPermission: !isPermissionGranted(state),
      }),
    );
  };
}
