import { logError } from '@/app/logging/logging';
import { DEFAULT_MAX_RETRY_ATTEMPTS, DEFAULT_RETRY_INTERVAL_MS } from '@/app/state/tables/constants';
import { sleep } from './sleep';

export type RetryOptions = {
  /** The number of attempts in all, the first one included. */
  retries: number;
  /** Milliseconds after a failed attempt, or how to get them from its number. The first attempt is 1. */
  retryDelay: number | ((attempt: number) => number);
  /** Decides in place of `retries`. */
  retryOn?: (attempt: number, options: RetryOptions) => boolean | Promise<boolean>;
  /** What the caller wants `retryOn` to know. */
  error?: unknown;
  result?: unknown;
};

type TaskWithRetries<Result> = {
  task: () => Result | Promise<Result>;
  /** Gets the last error when all attempts have failed. */
  onFailure: (error: unknown) => unknown;
  options?: RetryOptions;
};

export const DEFAULT_RETRY_OPTIONS: RetryOptions = {
  retries: DEFAULT_MAX_RETRY_ATTEMPTS,
  retryDelay: DEFAULT_RETRY_INTERVAL_MS,
};

/** Gives the result of the first attempt that succeeds, or null when it has given up. */
export async function taskWithRetries<Result>({
  task,
  onFailure,
  options = DEFAULT_RETRY_OPTIONS,
}: TaskWithRetries<Result>): Promise<Result | null> {
  checkOptions(options);
  const { retryDelay } = options;
  for (let attempt = 1; ; attempt++) {
    try {
      return await task();
    } catch (error) {
      if (!(await shouldRetry(attempt, options))) {
        await onFailure(error);
        return null;
      }
    }
    const delayMs = typeof retryDelay === 'function' ? retryDelay(attempt) : retryDelay;
    if (delayMs) await sleep(delayMs);
  }
}

function checkOptions({ retries, retryDelay }: RetryOptions) {
  if (!retries) throw new Error('missing option: `retries`');
  if (!retryDelay) throw new Error('missing option: `retryDelay`');
  if (!isWholeNumber(retries)) throw new Error('`retries` must be a positive integer');
  if (typeof retryDelay !== 'function' && !isWholeNumber(retryDelay)) {
    throw new Error(
      '`retryDelay` must be a positive integer. If you are using it as a function, that function must return a positive integer',
    );
  }
}

function isWholeNumber(value: number): boolean {
  return Number.isInteger(value) && value >= 0;
}

/** A rule that throws counts as a no. One that rejects later makes the whole call fail. */
function shouldRetry(attempt: number, options: RetryOptions): boolean | Promise<boolean> {
  const { retries, retryOn } = options;
  if (!retryOn) return retries > attempt;
  try {
    return retryOn(attempt, options);
  } catch (error) {
    logError(`An error occurred while attempting to retry an action. Error=${error}`, 'shouldRetry');
    return false;
  }
}
