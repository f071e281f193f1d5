/*
 * Looks up whether the current user has seen a given walkthrough, telling "not seen" (false) from
 * "not known yet" (null).
 */
import { AppEnv } from '@/app/state/AppEnv';
import type { RootState } from '@/app/state/RootState';
import type { WalkthroughKey } from '@/app/state/records/WalkthroughKey';
import { getUser } from '@/app/state/selectors/user';

/** Null for a user of whom nothing is known yet. */
export function getUserWalkthroughViewed(state: RootState, walkthroughKey: WalkthroughKey): boolean | null {
  const userId = getUser(state)?.userId;
  const viewed = userId && state.walkthroughs[userId];
  if (!viewed) return null;
  // Stands after the null check, so even tests that skip walkthroughs get null until the user's
  // entry exists.
  if (AppEnv.isAutomatedTest && AppEnv.skipWalkthroughs) return true;
  // A key that was never stored counts as not seen.
  return viewed[walkthroughKey] ?? false;
}
