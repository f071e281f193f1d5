import type { WalkthroughKey } from '@/app/state/records/WalkthroughKey';

/** The walkthroughs that each user has seen, by user id. */
export type WalkthroughsState = Record<string, ViewedWalkthroughs>;

export type ViewedWalkthroughs = Partial<Record<WalkthroughKey, boolean>>;
