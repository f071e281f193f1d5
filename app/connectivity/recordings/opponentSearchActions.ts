import { askAgain } from '@/app/connectivity/askAgain';
import { TeamsApi } from '@/app/services/api/TeamsApi';
import type { AppAction, AsyncAction } from '@/app/state/actions';
import {
  OPPONENT_SELECTOR_CLEAR_SEARCH_RESULTS,
  OPPONENT_SELECTOR_SET_IS_LOADING,
  OPPONENT_SELECTOR_SET_SEARCH_RESULTS,
} from '@/app/state/actionTypes';
import type { RootState } from '@/app/state/RootState';
import type { OpponentSearchResult } from '@/app/state/records/OpponentTeam';
import { getBaseUrlV2 } from '@/app/state/selectors/cloudAddress';
import { getAuthToken } from '@/app/state/selectors/session';
import { rememberLogin } from '@/app/state/stillWanted';

/** Only the answer to the latest search counts: the others are about what was typed before. */
let latestSearch = 0;

/** Looks for the teams that a team can play. A search finds none when it fails for long. */
export function searchOpponentTeams(teamId: string, query: string): AsyncAction<Promise<void>> {
  return async (dispatch, getState) => {
    const isSameLogin = rememberLogin(getState);
    latestSearch += 1;
    const search = latestSearch;

    dispatch(startSearchLoading());
    const isWanted = () =>
      isSameLogin() && search === latestSearch && getState().search.opponentSelector.isLoading;
    const found = await askAgain(() => findTeams(getState(), teamId, query), isWanted, 'searchOpponentTeams');
    if (search !== latestSearch) return;
    if (isSameLogin()) dispatch({ type: OPPONENT_SELECTOR_SET_SEARCH_RESULTS, payload: found ?? [] });
    dispatch({ type: OPPONENT_SELECTOR_SET_IS_LOADING, payload: false });
  };
}

export function startSearchLoading(): AppAction {
  return { type: OPPONENT_SELECTOR_SET_IS_LOADING, payload: true };
}

/** Also ends a search that fails and would go on. */
export function clearSearchResults(): AppAction {
  return { type: OPPONENT_SELECTOR_CLEAR_SEARCH_RESULTS };
}

async function findTeams(state: RootState, teamId: string, query: string): Promise<OpponentSearchResult[]> {
  const teams = await TeamsApi.searchTeams(getBaseUrlV2(state), teamId, query, getAuthToken(state));
  if (!teams) throw new Error('TeamsApi.SearchTeams Failed');
  return teams;
}
