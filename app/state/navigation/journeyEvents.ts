/*
 * Logs that a journey's step was shown or left. Both thunks go through `logStep`, which joins the
 * step's own attributes with the installation id from the store at the time of dispatch.
 */
import { Func } from '@/app/logging/Func';
import { logEvent } from '@/app/logging/logging';
import type { AsyncAction } from '@/app/state/actions';
import { FormattedAttributesBuilder } from '@/app/state/FormattedAttributesBuilder';
import { loggingInstallationId } from '@/app/state/selectors/journeys';
import type { JourneyStepProps } from './JourneyStepProps';

type LoggedStep = Pick<JourneyStepProps, 'op' | 'getLoggingAttributes'>;

/** Reports that a step of a journey is shown. */
export function logDisplayedEvent(step: LoggedStep): AsyncAction {
  return logStep(Func.Displayed, step);
}

/** Reports that a step of a journey was left. */
export function logDismissEvent(step: LoggedStep): AsyncAction {
  return logStep(Func.Dismissed, step);
}

function logStep(func: Func, { op, getLoggingAttributes }: LoggedStep): AsyncAction {
  return (_dispatch, getState) => {
    const state = getState();
    const attributes = getLoggingAttributes?.(state) ?? new FormattedAttributesBuilder();
    const installationId = loggingInstallationId(state);
    // Set after the step's attributes, so the store's id wins over one that the step gave. Without
    // an id in the store, the step's own stays.
    if (installationId) attributes.installationId(installationId);
    logEvent(func, op, attributes.format());
  };
}
