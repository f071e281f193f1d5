import type { OpponentSearchResult } from '@/app/state/records/OpponentTeam';

export type SearchState = {
  opponentSelector: OpponentSelectorState;
};

export type OpponentSelectorState = {
  searchResults: OpponentSearchResult[];
  isLoading: boolean;
};
