/*
 * Checks how often waitForConnection asks an address, how long it takes and what it gives, with
 * fetch replaced and a fake clock.
 */
import { waitForConnection } from './waitForConnection';

const cloud = 'https://www.ostrel.example/';

beforeEach(() => {
  jest.useFakeTimers();
});

afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

// An error and a 503 each cost a pause of 1 s, and the third reply ends the wait at 2000 ms. Two
// failures also take 2000 ms, as a pause follows the last one too. With zero attempts the loop
// never runs.
test.each([
  [
    'answers at last',
    [new TypeError('offline'), new Response('', { status: 503 }), new Response('<html>')],
    5,
    2000,
    true,
  ],
  ['never answers', [new TypeError('offline'), new TypeError('offline')], 2, 2000, false],
  ['is not even asked', [], 0, 0, false],
])('an address that %s', async (_behaviour, replies, attempts, durationMs, isConnected) => {
  const request = jest.spyOn(globalThis, 'fetch');
  for (const reply of replies) {
    if (reply instanceof Response) request.mockResolvedValueOnce(reply);
    else request.mockRejectedValueOnce(reply);
  }
  const startedAt = Date.now();

  // The time is taken when the answer comes, as running all timers may move the clock further.
  const end = waitForConnection(cloud, attempts).then(answer => ({ answer, after: Date.now() - startedAt }));
  await jest.runAllTimersAsync();

  await expect(end).resolves.toEqual({ answer: isConnected, after: durationMs });
  expect(request).toHaveBeenCalledTimes(replies.length);
});

test('an address has time to answer over a slow network', async () => {
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => {
    // 9 s is within the 15 s that one attempt may take.
    await new Promise(resolve => setTimeout(resolve, 9000));
    return new Response('<html>');
  });
  const isConnected = waitForConnection(cloud, 1);
  await jest.runAllTimersAsync();
  expect(await isConnected).toBe(true);
});
