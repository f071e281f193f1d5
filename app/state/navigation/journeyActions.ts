/*
 * Thunks with which a journey's screen checks the store and moves on. Moving on dispatches the
 * check, hands the navigation to `NavigationService` and then logs that the step was left. The
 * state is read when a thunk is dispatched, not when it is made.
 */
import type { AsyncAction } from '@/app/state/actions';
import { assert } from '@/app/state/assert';
import {
  doesJourneyExist,
  isAuthApiAvailableInJourney,
  validateJourneyState,
} from '@/app/state/selectors/journeys';
import type { JourneyStepProps } from './JourneyStepProps';
import { logDismissEvent } from './journeyEvents';
import { NavigationService } from './NavigationService';

/** Moves on to the next step of a journey. */
export function navigateToNextComponent(step: JourneyStepProps): AsyncAction {
  return (dispatch, getState) => {
    const { navigateNext, navigationParams, journeyType, journeyParams } = step;
    const { isNavigating, toRoute } = getState().navigationStatus;
    // A second press finds the first navigation still under way to the same route and is dropped,
    // so nothing is logged twice. One to another route goes ahead.
    if (isNavigating && toRoute === navigateNext) {
      if (__DEV__) console.debug('Previous navigation in progress');
      return;
    }
    assert(dispatch(isDataValidForComponent(step)), 'Invalid state while attempting navigation in Journey');
    NavigationService.navigate(navigateNext, navigationParams, journeyType, journeyParams);
    dispatch(logDismissEvent(step));
  };
}

/** Whether the store holds what a step needs. */
export function isDataValidForComponent({
  extraValidation,
  needsJourneyValidation = true,
}: Pick<JourneyStepProps, 'extraValidation' | 'needsJourneyValidation'>): AsyncAction<boolean> {
  return (_dispatch, getState) => {
    const state = getState();
    assert(doesJourneyExist(state), 'No Journey is configured in the state');
    // This skips `extraValidation` too. Otherwise that runs only once the journey's own needs are
    // met, and counts as passed if absent.
    if (!needsJourneyValidation) return true;
    return validateJourneyState(state) && (extraValidation?.(state) ?? true);
  };
}

/** Whether requests on the user's behalf are allowed now. */
export function isJourneyAuthenticated(): AsyncAction<boolean> {
  return (_dispatch, getState) => isAuthApiAvailableInJourney(getState());
}

/** For binding a screen's props to the store's dispatch. */
export function journeyDispatchToProps() {
  return { navigateToNextComponent };
}
