import type { WalkthroughKey } from '@/app/state/records/WalkthroughKey';

export type WalkthroughParams = {
  walkthrough?: WalkthroughKey;
  /** The first page offers no way out. */
  hideNavBackFromWalkthrough?: boolean;
};
