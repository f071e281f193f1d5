/*
 * Answers questions about livestream accounts from the one list that is loaded. The last account
 * is kept apart as an id and looked up in that list on demand. Whether an account needs attention
 * is decided by one shared rule, so the yes-or-no answers and the set of ids can't disagree about
 * it.
 */
import type { RootState } from '@/app/state/RootState';
import { LiveStreamPlatforms, type LivestreamAccount } from '@/app/state/records/LivestreamAccount';
import { getLivestreamAccount, livestreamAccountNeedsAttention } from '@/app/state/rules/livestreamAccounts';
import { createDeepEqualSelector } from './createDeepEqualSelector';

/** The accounts of the school whose accounts were fetched last. */
export function getLivestreamAccounts(state: RootState): LivestreamAccount[] {
  return state.liveStreaming.livestreamAccounts;
}

export function getLivestreamLoading(state: RootState): boolean {
  return state.liveStreaming.livestreamLoading;
}

/** Whether the last load has failed: then an empty list doesn't mean that the school has no account. */
export function getAreLivestreamAccountsMissing(state: RootState): boolean {
  return state.liveStreaming.areAccountsMissing;
}

/** The account that was chosen or linked last. */
export function getLastAccountId(state: RootState): string | null {
  return state.liveStreaming.lastAccount;
}

/** Whether that account was just linked. */
export function isLastAccountNew(state: RootState): boolean {
  return state.liveStreaming.lastAccountIsNew;
}

/**
 * Null when no account was chosen, and also when its id isn't in the list loaded now, for instance
 * after another school's accounts were loaded.
 */
export function getLastAccount(state: RootState): LivestreamAccount | null {
  return getLivestreamAccountForAuthenticationId(state, getLastAccountId(state));
}

export function getLivestreamAccountForAuthenticationId(
  state: RootState,
  accountId: string | null | undefined,
): LivestreamAccount | null {
  return getLivestreamAccount(accountId, getLivestreamAccounts(state));
}

/**
 * Takes the first account of that platform in list order, or null.
 */
export function getOstrelTvAccount(state: RootState): LivestreamAccount | null {
  return (
    getLivestreamAccounts(state).find(({ platform }) => platform === LiveStreamPlatforms.OstrelTV) ?? null
  );
}

/**
 * Looks at the whole loaded list; with no accounts loaded the answer is false.
 */
export function getLivestreamAccountsNeedAttention(state: RootState): boolean {
  return getLivestreamAccounts(state).some(livestreamAccountNeedsAttention);
}

/**
 * Also false for a school whose accounts aren't in the loaded list, so false alone doesn't prove
 * that they are in order.
 */
export function getLivestreamAccountsForSchoolNeedsAttention(state: RootState, schoolId: string): boolean {
  return getLivestreamAccounts(state).some(
    account => account.schoolId === schoolId && livestreamAccountNeedsAttention(account),
  );
}

/** Of every platform, whatever the name says. */
export const getYouTubeNeedsAttentionIds = createDeepEqualSelector(
  state => [getLivestreamAccounts(state)],
  (accounts): ReadonlySet<string> => idsOf(accounts.filter(livestreamAccountNeedsAttention)),
);

/**
 * Holds the accounts that need attention too; an id missing here belongs to no loaded account.
 */
export const getlivestreamAuthenticationIds = createDeepEqualSelector(
  state => [getLivestreamAccounts(state)],
  (accounts): ReadonlySet<string> => idsOf(accounts),
);

function idsOf(accounts: LivestreamAccount[]): ReadonlySet<string> {
  return new Set(accounts.map(({ id }) => id));
}
