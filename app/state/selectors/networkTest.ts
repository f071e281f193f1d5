/*
 * Reads the newest network test and its loading flag from the store.
 */
import type { RootState } from '@/app/state/RootState';

export const NetworkTestSelectors = {
  latestTest: ({ networkTest }: RootState) => networkTest.latest,
  latestTestLoading: ({ networkTest }: RootState) => networkTest.latestLoading,
};
