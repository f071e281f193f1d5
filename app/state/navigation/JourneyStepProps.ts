import type { Op } from '@/app/logging/Op';
import type { FormattedAttributesBuilder } from '@/app/state/FormattedAttributesBuilder';
import type { RootState } from '@/app/state/RootState';
import type { Journey, JourneyParams } from '@/app/state/records/Journey';
import type { Destination } from './routeParameters';

/** One screen of a journey, as the screen itself describes it. */
export type JourneyStepProps = Destination<'navigateNext', 'navigationParams'> & {
  op: Op;
  /** The journey that moving on enters. */
  journeyType?: Journey;
  /** Added to the journey's parameters when moving on. */
  journeyParams?: JourneyParams;
  /** What this step needs of the store beyond what its journey needs. */
  extraValidation?: (state: RootState) => boolean;
  /** Whether the store must hold what the journey needs; true unless given. */
  needsJourneyValidation?: boolean;
  getLoggingAttributes?: (state: RootState) => FormattedAttributesBuilder;
};
