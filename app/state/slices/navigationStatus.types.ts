import type { Journey, JourneyParams } from '@/app/state/records/Journey';

export type NavigationStatusState = {
  /** A navigation has begun and its screen isn't shown yet. */
  isNavigating: boolean;
  toRoute?: string | null;
  journeyType?: Journey | null;
  journeyParams?: JourneyParams | null;
};
