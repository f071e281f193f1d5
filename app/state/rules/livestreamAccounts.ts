import { DisplayStatus } from '@/app/state/records/DisplayStatus';
import {
  LiveStreamPlatforms,
  type LivestreamAccount,
  LivestreamAccountStatus,
} from '@/app/state/records/LivestreamAccount';

type MaybeAccount = LivestreamAccount | null | undefined;

/** What a restream's destination is called when it comes without an account name. */
export function liveStreamPlatformStringName(platform: LiveStreamPlatforms): string | undefined {
  return LiveStreamPlatforms[platform];
}

export function livestreamAccountNeedsAttention(account: MaybeAccount): boolean {
  return account?.status !== LivestreamAccountStatus.Valid;
}

/** Also holds for a token issue, so ask for that one first. */
export function livestreamAccountHasSetupIssue(account: MaybeAccount): boolean {
  return livestreamAccountNeedsAttention(account);
}

/** The account must sign in again. */
export function livestreamAccountHasTokenIssue(account: MaybeAccount): boolean {
  return account?.status === LivestreamAccountStatus.Error;
}

export function mapAccountStatusToDisplayStatus(
  status: LivestreamAccountStatus | null | undefined,
): DisplayStatus {
  switch (status) {
    case LivestreamAccountStatus.Error:
      return DisplayStatus.Critical;
    case LivestreamAccountStatus.Warning:
      return DisplayStatus.Warning;
    case LivestreamAccountStatus.Valid:
      return DisplayStatus.Success;
    default:
      return DisplayStatus.Unknown;
  }
}

export function getLivestreamAccount(
  accountId: string | null | undefined,
  accounts: readonly LivestreamAccount[],
): LivestreamAccount | null {
  return accounts.find(({ id }) => id === accountId) ?? null;
}

export function accountIsValid(
  accountId: string | null | undefined,
  accounts: readonly LivestreamAccount[],
): boolean {
  return getLivestreamAccount(accountId, accounts) !== null;
}

/**
 * Whether the school has unlinked the account: the school's accounts are loaded without it. Saving a recording ends
 * its livestream there.
 */
export function isAccountUnlinked(
  accountId: string | null | undefined,
  accounts: readonly LivestreamAccount[],
  schoolId: string | null | undefined,
): boolean {
  return accounts.some(account => account.schoolId === schoolId) && !accountIsValid(accountId, accounts);
}

/** The account to livestream a recording to: the preferred one if it is in order, else the first that is. */
export function livestreamAuthenticationIdSelection(
  accounts: readonly LivestreamAccount[],
  preferredId?: string | null,
): string | null {
  const healthy = accounts.filter(account => !livestreamAccountNeedsAttention(account));
  return (getLivestreamAccount(preferredId, healthy) ?? healthy[0])?.id ?? null;
}
