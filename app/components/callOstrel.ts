import { getErrorMessage, logError } from '@/app/logging/logging';
import { opener } from '@/platform/opener';

/** Offers to call the support line; the person confirms the call on the phone. `before` runs first. */
export function callOstrel(phoneNumber: string, before?: () => void): void {
  if (typeof before === 'function') before();
  opener.call(phoneNumber).catch(error => {
    // Tablets can't make calls.
    logError(`Could not call support. ${getErrorMessage(error)}`, 'callOstrel');
  });
}
