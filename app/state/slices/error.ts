import { logError } from '@/app/logging/logging';
import type { AppAction } from '@/app/state/actions';
import { API_ERROR, DISMISS_ERROR } from '@/app/state/actionTypes';

/** A new record for every failure, so that a repeated message shows again. */
export type ErrorState = {
  error?: string;
};

const initialState: ErrorState = {};

export function error(state = initialState, action: AppAction): ErrorState {
  switch (action.type) {
    case API_ERROR:
      if (action.payload) {
        if (__DEV__) console.log(`error: ${action.payload}`);
        logError(action.payload, 'API_ERROR');
      }
      // Also for a message that repeats: the toast shows again for each new record.
      return { error: action.payload };
    case DISMISS_ERROR:
      return state.error === undefined ? state : initialState;
    default:
      return state;
  }
}
