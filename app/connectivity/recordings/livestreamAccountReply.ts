import { getErrorMessage, logError } from '@/app/logging/logging';
import { FETCH_DEFAULT_TIMEOUT_MS } from '@/app/state/tables/constants';
import { requestWithTimeout } from '@/platform/withTimeout';

/**
 * Requests about livestream accounts give null when they are refused. Here they do so as well when no reply comes:
 * to the user it is the same.
 */
export async function replyOrNull<Reply>(
  request: (signal: AbortSignal) => Promise<Reply | null>,
  errorMethod: string,
  timeoutMs = FETCH_DEFAULT_TIMEOUT_MS,
): Promise<Reply | null> {
  const noReply = () => new Error(`No reply within ${timeoutMs}ms`);
  try {
    return await requestWithTimeout(request, timeoutMs, noReply);
  } catch (error) {
    logError(getErrorMessage(error), errorMethod);
    return null;
  }
}
