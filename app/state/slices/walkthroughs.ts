import type { AppAction } from '@/app/state/actions';
import { LOGIN_SUCCESS, WALKTHROUGH_VIEWED } from '@/app/state/actionTypes';
import { changeFields } from '@/app/state/changeFields';
import { WalkthroughKey } from '@/app/state/records/WalkthroughKey';

/** The walkthroughs that each user has seen, by user id. */
export type WalkthroughsState = Record<string, ViewedWalkthroughs>;

export type ViewedWalkthroughs = Partial<Record<WalkthroughKey, boolean>>;

const initialState: WalkthroughsState = {};

const ofNewUser: ViewedWalkthroughs = { [WalkthroughKey.GettingStarted]: false };

export function walkthroughs(state = initialState, action: AppAction): WalkthroughsState {
  switch (action.type) {
    case LOGIN_SUCCESS: {
      const { userId } = action.payload;
      return changeFields(state, { [userId]: state[userId] ?? ofNewUser });
    }
    case WALKTHROUGH_VIEWED: {
      const { userId, walkthrough } = action.payload;
      return changeFields(state, { [userId]: { ...(state[userId] ?? ofNewUser), [walkthrough]: true } });
    }
    default:
      return state;
  }
}
