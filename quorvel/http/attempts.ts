import { requestWithTimeout } from '@/platform/withTimeout';

/**
 * Repeats what fails, or ends without success, up to so many attempts in all. Each one is told how many are
 * left, itself included. What the last one gives or throws is the result.
 */
export async function retry<Result>(
  attempt: (remaining: number) => Promise<Result>,
  isSuccess: (result: Result) => boolean,
  attempts: number,
  delayMillis: number,
): Promise<Result> {
  for (let remaining = attempts; remaining > 1; remaining -= 1) {
    try {
      const result = await attempt(remaining);
      if (isSuccess(result)) return result;
    } catch {
      // The next attempt may fare better.
    }
    await new Promise(resolve => setTimeout(resolve, delayMillis));
  }
  return attempt(Math.min(attempts, 1));
}

export function timeout<Result>(
  milliseconds: number,
  begin: (signal: AbortSignal) => Promise<Result>,
): Promise<Result> {
  return requestWithTimeout(begin, milliseconds, () => new Error('timeout exceeded'));
}
