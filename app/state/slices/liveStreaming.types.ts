import type { LivestreamAccount } from '@/app/state/records/LivestreamAccount';

export type LiveStreamingState = {
  /** The accounts of the school fetched last. */
  livestreamAccounts: LivestreamAccount[];
  livestreamLoading: boolean;
  /** The account chosen or linked last. */
  lastAccount: string | null;
  /** It was just linked, not merely chosen. */
  lastAccountIsNew: boolean;
};
