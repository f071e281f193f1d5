/*
 * Builds the list of the opponent search from the typed text and the state of the search, without
 * keeping anything itself. The search field comes first, then the results once the text is long
 * enough, and last a section that ends with the keyboard's spacer.
 */
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import type { OpponentSelectorState } from '@/app/state/slices/search';
import {
  KEYBOARD_SPACER,
  LOADING_OPPONENTS,
  NO_SEARCH_RESULTS,
  NON_OSTREL_OPPONENT,
  OPPONENT_SEARCH,
  type OpponentItem,
  type OpponentSection,
  OSTREL_OPPONENT,
} from './opponentItem';

/** A shorter text finds too much. */
export const isLongEnough = (text: string) => text.length > 2;

export function opponentSections(text: string, search: OpponentSelectorState): OpponentSection[] {
  const sections: OpponentSection[] = [
    { key: 'search', data: [{ type: OPPONENT_SEARCH, testID: 'opponent-search' }] },
  ];
  // 'No' still gives two sections, 'Nor' gives three.
  if (isLongEnough(text)) {
    sections.push({
      key: 'results',
      title: OstrelI18n.t('opponentSelector.resultsSectionHeader'),
      data: resultItems(search),
    });
  }
  const spacer: OpponentItem = { type: KEYBOARD_SPACER, testID: 'keyboardSpacerTestID' };
  // A single letter is enough to offer the text as an opponent, before any results appear. The key
  // is the same with and without that row, so the section keeps its identity while the user types.
  sections.push(
    text
      ? {
          key: 'other',
          title: OstrelI18n.t('opponentSelector.otherSectionHeader'),
          data: [{ type: NON_OSTREL_OPPONENT, testID: 'non_ostrel_opponent', typedName: text }, spacer],
        }
      : { key: 'other', data: [spacer] },
  );
  return sections;
}

function resultItems({ isLoading, searchResults }: OpponentSelectorState): OpponentItem[] {
  // Checked first, so that results still held from an earlier text don't show during a new search.
  if (isLoading) return [{ type: LOADING_OPPONENTS, testID: 'loadingSpinnerTestID' }];
  if (searchResults.length === 0) return [{ type: NO_SEARCH_RESULTS, testID: 'noResultsTestID' }];
  // A lone result is first and last at once.
  return searchResults.map((opponent, index) => ({
    type: OSTREL_OPPONENT,
    testID: `opponent_${opponent.teamId}`,
    opponent,
    isFirst: index === 0,
    isLast: index === searchResults.length - 1,
  }));
}
