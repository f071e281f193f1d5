/*
 * Drives the retry loop on a fake clock that starts at 0, so each attempt can be noted as a plain
 * number of milliseconds. The first table checks when attempts run and what comes back, the second
 * that bad options are refused.
 */
import { phone } from '@/platform/phone.web';
import { type RetryOptions, taskWithRetries } from './taskWithRetries';

beforeEach(() => {
  phone.reset();
  jest.useFakeTimers({ now: 0 });
});

const fails = Number.POSITIVE_INFINITY;

// The columns are name, failures before a success, options, attempt times and result. A wait of
// `(attempt - 1) * 100` is 0, 100 and 200 after the first three attempts, hence `0 0 100 300`.
test.each<[string, number, RetryOptions | undefined, string, string | null]>([
  [
    'five attempts with a second between them, unless told otherwise',
    fails,
    undefined,
    '0 1000 2000 3000 4000',
    null,
  ],
  ['the first success ends it', 2, undefined, '0 1000 2000', 'done'],
  ['one attempt is one attempt', fails, { retries: 1, retryDelay: 500 }, '0', null],
  [
    'the wait can depend on the attempt, and be none',
    fails,
    { retries: 4, retryDelay: attempt => (attempt - 1) * 100 },
    '0 0 100 300',
    null,
  ],
  [
    'an own rule decides in place of the number',
    fails,
    { retries: 1, retryDelay: 10, retryOn: async attempt => attempt < 3 },
    '0 10 20',
    null,
  ],
  [
    'a broken rule ends it',
    fails,
    {
      retries: 3,
      retryDelay: 10,
      // Counts as a refusal, so no second attempt follows although `retries` is 3.
      retryOn: () => {
        throw new Error('Broken rule');
      },
    },
    '0',
    null,
  ],
])('%s', async (_behaviour, failures, options, attemptTimes, result) => {
  const attempts: number[] = [];
  const givenUp: unknown[] = [];
  // Not awaited yet: its waits end only when the clock is moved below.
  const call = taskWithRetries({
    task: async () => {
      attempts.push(Date.now());
      if (attempts.length <= failures) throw new Error(`Failure ${attempts.length}`);
      return 'done';
    },
    onFailure: error => givenUp.push(error),
    options,
  });
  await jest.advanceTimersByTimeAsync(60_000);

  expect(await call).toBe(result);
  expect(attempts.join(' ')).toBe(attemptTimes);
  expect(givenUp).toEqual(result ? [] : [new Error(`Failure ${attempts.length}`)]);
});

// Zero is falsy and so counts as missing, while -1 gets as far as the check for whole numbers.
test.each<[RetryOptions, string]>([
  [{ retries: 0, retryDelay: 1000 }, 'missing option: `retries`'],
  [{ retries: 5, retryDelay: 0 }, 'missing option: `retryDelay`'],
  [{ retries: 1.5, retryDelay: 1000 }, '`retries` must be a positive integer'],
  [{ retries: 5, retryDelay: -1 }, '`retryDelay` must be a positive integer'],
])('%j is refused before the task runs', async (options, message) => {
  const task = jest.fn();
  await expect(taskWithRetries({ task, onFailure: () => {}, options })).rejects.toThrow(message);
  expect(task).not.toHaveBeenCalled();
});
