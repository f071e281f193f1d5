/*
 * Shows a result page: a large icon, a title with details, and one or two buttons. The caller
 * supplies the texts, the buttons and the journey step. UpdatePage takes the step for its journey
 * validation and lays out the rest.
 */
import type { ReactElement, ReactNode } from 'react';
import { Instructions } from '@/app/components/layout/Instructions';
import type { JourneyStepProps } from '@/app/state/navigation/JourneyStepProps';
import { IconConfirmation } from '@/sylvo/components/icons/utility/IconConfirmation';
import { IconWarning } from '@/sylvo/components/icons/utility/IconWarning';
import { UpdatePage } from './UpdatePage';

type OutcomePageProps = {
  step: JourneyStepProps;
  /**
   * Left out, it counts as false, so a page gets the warning icon unless it claims success.
   */
  isGood?: boolean;
  title: string;
  details: string;
  primaryButton: ReactElement;
  secondaryButton?: ReactNode;
};

/** Tells how a step of the update ended, and what can be done now. */
export function OutcomePage({
  step,
  isGood = false,
  title,
  details,
  primaryButton,
  secondaryButton,
}: OutcomePageProps) {
  return (
    <UpdatePage step={step} centerContent primaryButton={primaryButton} secondaryButton={secondaryButton}>
      {isGood ? (
        <IconConfirmation size="large" color="confirmation" />
      ) : (
        <IconWarning size="large" color="warning" />
      )}
      <Instructions title={title} details={details} />
    </UpdatePage>
  );
}
