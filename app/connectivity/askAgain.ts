import { getErrorMessage, logError } from '@/app/logging/logging';
import { DEFAULT_RETRY_OPTIONS, taskWithRetries } from './taskWithRetries';

const ASK_FOR_MS = 30_000;

/**
 * Asks until somebody answers, for half a minute and while the answer is wanted: one failed request mustn't look as if
 * there were nothing. Null without an answer. `method` names the question in the log.
 */
export function askAgain<Answer>(
  ask: () => Promise<Answer>,
  isWanted: () => boolean,
  method: string,
): Promise<Answer | null> {
  const endsAt = Date.now() + ASK_FOR_MS;
  return taskWithRetries({
    task: async () => (isWanted() ? ask() : null),
    onFailure: error => logError(getErrorMessage(error), method),
    options: {
      ...DEFAULT_RETRY_OPTIONS,
      retryDelay: attempt => attempt * 1000,
      retryOn: () => isWanted() && Date.now() < endsAt,
    },
  });
}
