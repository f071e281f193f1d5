import type { AppAction } from '@/app/state/actions';
import { NAVIGATION_ENDED, NAVIGATION_STACK_RESET, NAVIGATION_STARTED } from '@/app/state/actionTypes';
import { changeFields } from '@/app/state/changeFields';
import type { NavigationStatusState } from './navigationStatus.types';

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
      return changeFields(state, { isNavigating: false, journeyType, journeyParams });
    }
    default:
      return state;
  }
}
