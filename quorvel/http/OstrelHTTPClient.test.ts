/*
 * Checks the client's results, the addresses and headers it sends, its repeated attempts and its
 * time limit. The first tests talk to simulated servers that can be told to fail; the later ones
 * replace the global `fetch`, to script the answers and see what was sent. The timers are fake, so
 * a time limit or a pause between attempts passes only when a test advances the clock.
 */
import type { Failure } from '@/simulator/failures';
import { simulateServers } from '@/simulator/simulateServers';
import { type HTTPClientRequest, OstrelHTTPClient } from './OstrelHTTPClient';
import { APILevel } from './urls';

const simulator = simulateServers();
const logger = { info: jest.fn(), warn: jest.fn() };
const administrator = { username: 'admin@ostrel.example', password: 'extra-time-1003' };
const logIn = { requestPath: '/authenticate', method: 'POST', isLoginRequest: true } as const;

const createClient = () => new OstrelHTTPClient({ baseURL: 'http://www.ostrel.example/', logger });

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

test.each<[string, { password?: string; failure?: Failure }, object]>([
  ['is let in', {}, { status: 200, ok: true, payload: { token: 'session-of-1003' } }],
  [
    'has a wrong password',
    { password: 'guess' },
    {
      status: 401,
      ok: false,
      error: { status: 'Error', errorCode: 401, reason: 'Unknown email or password' },
    },
  ],
  ['meets a server in trouble', { failure: 500 }, { status: 500, ok: false, error: { errorCode: 500 } }],
  ['gets a web page for an answer', { failure: 'notJson' }, { status: 200, ok: true, payload: undefined }],
  [
    'gets no answer',
    { failure: 'silent' },
    { status: 503, ok: false, error: { status: 'Error', errorCode: 503, reason: 'timeout exceeded' } },
  ],
  ['has no network', { failure: 'offline' }, { status: 503, ok: false, error: { errorCode: 503 } }],
])('whoever logs in %s', async (_what, { password, failure }, outcome) => {
  if (failure) simulator.fail(failure);
  // An undefined password spreads to nothing and leaves the right one in place; only the row with
  // 'guess' replaces it.
  const body = { ...administrator, ...(password && { password }) };
  const pending = createClient().fetch({ ...logIn, body });
  // No `timeoutMillis` is given, so the client's default limit of 15,000 ms applies. The other
  // outcomes arrive without moving the clock.
  if (failure === 'silent') await jest.advanceTimersByTimeAsync(15_000);
  expect(await pending).toMatchObject(outcome);
  expect(JSON.stringify([logger.info.mock.calls, logger.warn.mock.calls])).not.toMatch(
    /extra-time|session-of/,
  );
});

test('support signs in as another user at the administration, with a form', async () => {
  // Holds characters with a meaning in forms (`&`, `=`, `+`, `%`), a space and a letter outside
  // ASCII, so it arrives intact only if the form is encoded properly.
  const password = 'a&b=c d+é%';
  for (const person of simulator.world.people) person.password = password;
  const client = createClient();
  client.setAuthToken('session-of-1003');
  const signedIn = await client.fetch<{ token: string }>({
    requestPath: 'users/1001/backdoor',
    method: 'POST',
    apiLevel: APILevel.None,
    isAdminRequest: true,
    isForm: true,
    body: { ...administrator, password },
  });
  // Replaces the administrator's token, so the next request is made as the user who was signed in
  // to.
  client.setAuthToken(signedIn.payload?.token ?? '');
  expect(await client.fetch({ requestPath: '/users/me' })).toMatchObject({ payload: { firstName: 'Maren' } });
});

describe('with a scripted server', () => {
  let fetchMock: jest.SpiedFunction<typeof fetch>;
  beforeEach(() => {
    fetchMock = jest.spyOn(globalThis, 'fetch');
  });
  afterEach(() => fetchMock.mockRestore());
  // A function, because the body of a response can be read only once and each attempt needs its
  // own.
  const answer = (status: number) => new Response('{}', { status });

  const phoneHeaders = {
    'ostrel-os-version': '18.5',
    'ostrel-device-make': 'Apple',
    'ostrel-device-model': 'iPhone15,4',
  };
  const json = { Accept: 'application/json' };

  test.each<[string, HTTPClientRequest, string, object]>([
    [
      'the user and the phone',
      { requestPath: '/users/me/', parameters: { ids: [1, 2], name: 'a&b' } },
      'https://www.ostrel.example/api/v2/users/me?ids=%5B1%2C2%5D&name=a%26b',
      { ...json, 'ostrel-authtoken': 'token', ...phoneHeaders },
    ],
    [
      'only the phone at a log-in',
      logIn,
      'https://www.ostrel.example/api/v2/authenticate',
      { ...json, 'Content-Type': 'application/json', ...phoneHeaders },
    ],
    [
      'neither to other servers',
      { requestPath: 'https://status.example/now/', isExternalRequest: true },
      'https://status.example/now/',
      json,
    ],
  ])('a request tells of %s', async (_what, request, address, headers) => {
    fetchMock.mockResolvedValueOnce(answer(200));
    const client = createClient();
    client.setAuthToken('token');
    await client.fetch(request);
    // Other options of `fetch` may differ, but the headers must match as a whole: a token sent at
    // a log-in, or phone details sent to another server, fails the row.
    expect(fetchMock.mock.calls).toEqual([[address, expect.objectContaining({ headers })]]);
  });

  // The last two values are the expected status and the number of requests. `maxRetries: 3` means
  // three attempts in all: 500, 500, 503 ends with 503, and the 200 after it is never fetched.
  test.each<[string, HTTPClientRequest, number[], number, number]>([
    ['a GET is sent until it succeeds', { requestPath: 'teams' }, [500, 500, 200, 200], 200, 3],
    ['a GET gives its last failure', { requestPath: 'teams' }, [500, 500, 503, 200], 503, 3],
    ['nothing is posted twice', logIn, [500, 200], 500, 1],
  ])('%s', async (_rule, request, statuses, status, attempts) => {
    for (const each of statuses) fetchMock.mockResolvedValueOnce(answer(each));
    const pending = createClient().fetch(request, { maxRetries: 3, retryDelayMillis: 1000 });
    // Three attempts have two pauses of 1000 ms between them.
    await jest.advanceTimersByTimeAsync(2000);
    expect(await pending).toMatchObject({ status });
    expect(fetchMock).toHaveBeenCalledTimes(attempts);
  });

  test('a log-in that was given up is ended', async () => {
    // Never settles, so only the time limit can end this log-in. The aborted signal shows that the
    // request itself was ended, not merely no longer awaited.
    fetchMock.mockReturnValueOnce(new Promise(() => {}));
    const pending = createClient().fetch(logIn);
    await jest.advanceTimersByTimeAsync(15_000);
    expect(await pending).toMatchObject({ ok: false });
    expect(fetchMock.mock.calls[0]?.[1]?.signal?.aborted).toBe(true);
  });
});
