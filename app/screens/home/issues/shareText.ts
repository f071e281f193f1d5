/*
 * Passes a title and a message to the platform's share function, reusing the title as subject and
 * dialog title, and logs failures.
 */
import { getErrorMessage, logError } from '@/app/logging/logging';
import { opener } from '@/platform/opener';

export type SharedText = { title: string; message: string };

/** Offers the text to the phone's other apps. */
export function shareText({ title, message }: SharedText): void {
  opener.share({ title, message }, { subject: title, dialogTitle: title }).catch(error => {
    logError(`Could not share. ${getErrorMessage(error)}`, 'shareText');
  });
}
