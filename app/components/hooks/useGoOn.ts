import { useNavigation, useRoute } from '@react-navigation/native';
import type { JourneyStepProps } from '@/app/state/navigation/JourneyStepProps';
import { NavigationService } from '@/app/state/navigation/NavigationService';
import { openRoute } from '@/app/state/navigation/openRoute';

/**
 * Gives a wizard's step the way to the next one: `goOn(step)` reports that the step was left and opens what its
 * `navigateNext` names. Once the user has closed the step, nothing moves them any more.
 */
export function useGoOn(): (step: JourneyStepProps) => void {
  const navigation = useNavigation();
  const { key } = useRoute();

  return step => {
    const isOpen = navigation.getState()?.routes.some(route => route.key === key);
    if (!isOpen) return;
    NavigationService.navigationStartedAndLogDismissEvent(step);
    openRoute(navigation, step.navigateNext, step.navigationParams);
  };
}
