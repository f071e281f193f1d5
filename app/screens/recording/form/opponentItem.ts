import type { OpponentSearchResult } from '@/app/state/records/OpponentTeam';

// The opponent search describes its list as sections of rows, as the forms do, but with kinds of its own.

export const KEYBOARD_SPACER = 'KEYBOARD_SPACER';
export const LOADING_OPPONENTS = 'LOADING_OPPONENTS';
export const NON_OSTREL_OPPONENT = 'NON_OSTREL_OPPONENT';
export const NO_SEARCH_RESULTS = 'NO_SEARCH_RESULTS';
export const OPPONENT_SEARCH = 'OPPONENT_SEARCH';
export const OSTREL_OPPONENT = 'OSTREL_OPPONENT';

export type OpponentItem = { testID: string } & (
  | {
      type:
        | typeof KEYBOARD_SPACER
        | typeof LOADING_OPPONENTS
        | typeof NO_SEARCH_RESULTS
        | typeof OPPONENT_SEARCH;
    }
  | { type: typeof NON_OSTREL_OPPONENT; typedName: string }
  | { type: typeof OSTREL_OPPONENT; opponent: OpponentSearchResult; isFirst: boolean; isLast: boolean }
);

export type OpponentSection = { key: string; title?: string; data: OpponentItem[] };
