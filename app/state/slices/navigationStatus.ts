/*
 * Reducer that follows a navigation from its start to its end and carries the data of its journey
 * along. A start adds to the journey held, an end leaves it alone, and a stack reset replaces it.
 */
import type { AppAction } from '@/app/state/actions';
import { NAVIGATION_ENDED, NAVIGATION_STACK_RESET, NAVIGATION_STARTED } from '@/app/state/actionTypes';
import { changeFields } from '@/app/state/changeFields';
import type { Journey, JourneyParams } from '@/app/state/records/Journey';

export type NavigationStatusState = {
  /** A navigation has begun and its screen isn't shown yet. */
  isNavigating: boolean;
  toRoute?: string | null;
  journeyType?: Journey | null;
  journeyParams?: JourneyParams | null;
};

const initialState: NavigationStatusState = {
  isNavigating: false,
  toRoute: null,
  journeyType: null,
  journeyParams: null,
};

export function navigationStatus(state = initialState, action: AppAction): NavigationStatusState {
  switch (action.type) {
    case NAVIGATION_STARTED: {
      const { toRoute, journeyType, journeyParams } = action.payload;
      // With { a: 1 } held, a start with { b: 2 } leaves both, and a key given again takes the new
      // value.
      return changeFields(state, {
        isNavigating: true,
        toRoute,
        journeyType: journeyType ?? state.journeyType,
        // A journey gathers its parameters from one screen to the next.
        journeyParams: { ...state.journeyParams, ...journeyParams },
      });
    }
    case NAVIGATION_ENDED:
      return changeFields(state, { isNavigating: false, toRoute: null });
    case NAVIGATION_STACK_RESET: {
      const { journeyType, journeyParams } = action.payload;
      // No fallback to the held journey here, unlike at a start.
      return changeFields(state, { isNavigating: false, journeyType, journeyParams });
    }
    default:
      return state;
  }
}
