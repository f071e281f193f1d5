import type { AppAction } from '@/app/state/actions';
import {
  OPPONENT_SELECTOR_CLEAR_SEARCH_RESULTS,
  OPPONENT_SELECTOR_SET_IS_LOADING,
  OPPONENT_SELECTOR_SET_SEARCH_RESULTS,
} from '@/app/state/actionTypes';
import { changeFields } from '@/app/state/changeFields';
import type { OpponentSearchResult } from '@/app/state/records/OpponentTeam';

export type SearchState = {
  opponentSelector: OpponentSelectorState;
};

export type OpponentSelectorState = {
  searchResults: OpponentSearchResult[];
  isLoading: boolean;
};

const initialState: SearchState = { opponentSelector: { searchResults: [], isLoading: false } };

export function search(state = initialState, action: AppAction): SearchState {
  const opponentSelector = reduceOpponentSelector(state.opponentSelector, action);
  return opponentSelector === state.opponentSelector ? state : { opponentSelector };
}

function reduceOpponentSelector(state: OpponentSelectorState, action: AppAction): OpponentSelectorState {
  switch (action.type) {
    case OPPONENT_SELECTOR_SET_SEARCH_RESULTS:
      return changeFields(state, { searchResults: action.payload });
    case OPPONENT_SELECTOR_CLEAR_SEARCH_RESULTS:
      return changeFields(state, { searchResults: [], isLoading: false });
    case OPPONENT_SELECTOR_SET_IS_LOADING:
      return changeFields(state, { isLoading: action.payload });
    default:
      return state;
  }
}
