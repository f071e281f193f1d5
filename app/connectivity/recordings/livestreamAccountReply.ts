import { getErrorMessage, logError } from '@/app/logging/logging';
import { CLOUD_TIMEOUT_MS } from '@/app/state/tables/constants';
import { requestWithTimeout } from '@/platform/withTimeout';

/**
 * Requests about livestream accounts give null when they are refused. Here they do so as well when no reply comes:
 * to the user it is the same.
 */
export async function replyOrNull<Reply>(
  request: (signal: AbortSignal) => Promise<Reply | null>,
  errorMethod: string,
): Promise<Reply | null> {
  const noReply = () => new Error(`No reply within ${CLOUD_TIMEOUT_MS}ms`);
  try {
    return await requestWithTimeout(request, CLOUD_TIMEOUT_MS, noReply);
  } catch (error) {
    logError(getErrorMessage(error), errorMethod);
    return null;
  }
}
