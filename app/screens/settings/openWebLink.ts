import { getErrorMessage, logError } from '@/app/logging/logging';
import { opener } from '@/platform/opener';

/** Where the phone has nothing to open the page with, nothing happens. */
export async function openWebLink(url: string): Promise<void> {
  try {
    if (await opener.canOpen(url)) await opener.open(url);
  } catch (error) {
    logError(getErrorMessage(error), 'openWebLink');
  }
}
