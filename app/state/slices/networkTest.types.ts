import type { NetworkTest } from '@/app/state/records/NetworkTest';

export type NetworkTestState = {
  latest: NetworkTest | null;
  /** Also true while the latest test is still running. */
  latestLoading: boolean;
};
