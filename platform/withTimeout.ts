/**
 * Gives up waiting after a while, and then fails with what `reason` gives. What was begun goes on, and its late
 * result is ignored.
 */
export async function withTimeout<Result>(
  pending: Promise<Result>,
  timeoutMs: number,
  reason: () => unknown,
): Promise<Result> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const timeIsUp = new Promise<never>((_resolve, reject) => {
    timer = setTimeout(() => reject(reason()), timeoutMs);
  });
  try {
    return await Promise.race([pending, timeIsUp]);
  } finally {
    clearTimeout(timer);
  }
}

/**
 * The same for a request, which is ended as well: a phone keeps one that nobody waits for, and sends it when the
 * network is back.
 */
export async function requestWithTimeout<Result>(
  begin: (signal: AbortSignal) => Promise<Result>,
  timeoutMs: number,
  reason: () => unknown,
): Promise<Result> {
  const request = new AbortController();
  try {
    return await withTimeout(begin(request.signal), timeoutMs, reason);
  } catch (error) {
    request.abort();
    throw error;
  }
}
