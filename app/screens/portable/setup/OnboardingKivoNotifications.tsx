/*
 * Shows the prompt about notifications and then leads into the camera. When the prompt moves
 * forward, goOn records that it was seen, looks up the installation in the state and opens it, or
 * opens home if there is none.
 */
import { CreateHeader, HeaderLeftType, HeaderRightType } from '@/app/components/header/CreateHeader';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { NotificationsPrompt } from '@/app/components/notifications/NotificationsPrompt';
import { JourneyComponentValidator } from '@/app/components/screen/JourneyComponentValidator';
import { withNavigationEvents } from '@/app/components/screen/withNavigationEvents';
import { viewedKivoNotificationsPrompt } from '@/app/connectivity';
import { Op } from '@/app/logging/Op';
import type { AsyncAction } from '@/app/state/actions';
import type { JourneyStepProps } from '@/app/state/navigation/JourneyStepProps';
import { NavigationService } from '@/app/state/navigation/NavigationService';
import { navigateToInstallation } from '@/app/state/navigation/navigateToInstallation';
import { AppRoutes } from '@/app/state/navigation/routes';
import { getInstallationIdFromState } from '@/app/state/selectors/currentInstallation';
import { getInstallation } from '@/app/state/selectors/installations';
import {
  VEYRA_ACTIVATE_INDOOR_HELP_URL,
  VEYRA_ACTIVATE_OUTDOOR_HELP_URL,
} from '@/app/state/tables/helpLinks';

/**
 * Needs nothing from the store, so one constant serves every render. It goes only to the
 * validator: the way forward is chosen by goOn, not by navigateNext.
 */
const step: JourneyStepProps = {
  op: Op.OnboardingKivoNotificationsPrompt,
  navigateNext: AppRoutes.HOME,
};

export const OnboardingKivoNotifications = withNavigationEvents(() => {
  const dispatch = useAppDispatch();
  return (
    <JourneyComponentValidator componentJourneyProps={step}>
      <NotificationsPrompt navigateForward={() => dispatch(goOn())} />
    </JourneyComponentValidator>
  );
});

/**
 * The help button has separate pages for indoor and outdoor cameras, and is left out for the kinds
 * listed in omitFor.
 */
export const OnboardingKivoNotificationsOptions = () =>
  CreateHeader({
    headerLeftConfig: { type: HeaderLeftType.BackButton },
    headerRightConfig: {
      type: HeaderRightType.HelpButton,
      url: { indoor: VEYRA_ACTIVATE_INDOOR_HELP_URL, outdoor: VEYRA_ACTIVATE_OUTDOOR_HELP_URL },
      omitFor: ['kivo'],
      op: Op.PushNotifications,
    },
  });

/** Opens the camera whose screens are open. One that is only being set up is found in the list. */
function goOn(): AsyncAction {
  return (dispatch, getState) => {
    // Recorded before the lookup and before any navigation, so it happens on both branches, even
    // when no installation is found.
    dispatch(viewedKivoNotificationsPrompt());
    const installation = getInstallation(getState(), getInstallationIdFromState(getState()));
    // Asks for a new stack, so that going back from the camera does not return to this prompt.
    if (installation) dispatch(navigateToInstallation(installation, { resetStack: true }));
    else NavigationService.navigate(AppRoutes.HOME);
  };
}
