import type { AsyncAction } from '@/app/state/actions';
import { WALKTHROUGH_VIEWED } from '@/app/state/actionTypes';
import type { WalkthroughKey } from '@/app/state/records/WalkthroughKey';
import { getUser } from '@/app/state/selectors/user';

/** Remembers for the logged-in user that the walkthrough need not be offered again. */
export function walkthroughViewed(walkthrough: WalkthroughKey): AsyncAction {
  return (dispatch, getState) => {
    const userId = getUser(getState())?.userId;
    if (userId) dispatch({ type: WALKTHROUGH_VIEWED, payload: { walkthrough, userId } });
  };
}
