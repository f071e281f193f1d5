/*
 * Passes its children through unchanged and does its work in two effects that dispatch to the
 * store, one after the first render only, the other after every render.
 */
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { assert } from '@/app/state/assert';
import type { JourneyStepProps } from '@/app/state/navigation/JourneyStepProps';
import { isDataValidForComponent } from '@/app/state/navigation/journeyActions';
import { logDisplayedEvent } from '@/app/state/navigation/journeyEvents';

type JourneyComponentValidatorProps = {
  componentJourneyProps: Pick<
    JourneyStepProps,
    'op' | 'getLoggingAttributes' | 'extraValidation' | 'needsJourneyValidation'
  >;
  children?: ReactNode;
};

/** Reports that a step of a journey is shown, and that the store lacks what the step needs. */
export function JourneyComponentValidator({
  componentJourneyProps,
  children,
}: JourneyComponentValidatorProps) {
  const dispatch = useAppDispatch();
  // Reads the current props without being a dependency, so the effect below can keep its empty
  // list and log once per mount.
  const reportDisplay = useEffectEvent(() => dispatch(logDisplayedEvent(componentJourneyProps)));
  useEffect(() => {
    reportDisplay();
  }, []);
  // Has no dependency list on purpose: data that goes missing later is noticed at the next render.
  useEffect(() => {
    const isValid = dispatch(isDataValidForComponent(componentJourneyProps));
    assert(isValid, 'Component is not satisfying the Journey Validation Props');
  });
  return children;
}
