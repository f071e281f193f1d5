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
