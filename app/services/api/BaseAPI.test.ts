/*
 * Runs the request pipeline against a mocked `fetch` and a tiny store, and checks what callers,
 * the log and the login see of each outcome. Each test picks a reply, starts its own pipeline and
 * makes a call. Time is faked, so time-outs and measured durations come out to the exact
 * millisecond. The log is read back from the simulated phone, mostly to prove that tokens are
 * masked in it.
 */
import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import { thunk } from 'redux-thunk';
import type { AppAction } from '@/app/state/actions';
import * as actionTypes from '@/app/state/actionTypes';
import type { RootState } from '@/app/state/RootState';
import { Journey } from '@/app/state/records/Journey';
import { phone } from '@/platform/phone.web';
import type { ApiRequest } from './ApiRequest';
import { BaseAPIService } from './BaseAPI';
import { HTTPMethod } from './HTTPMethod';

/**
 * `send` looks up the global `fetch` at each call, so replacing it here catches all that the
 * pipeline sends.
 */
const fetchMock = jest.spyOn(globalThis, 'fetch');
const cloud = 'https://www.ostrel.example/api/v2';
/**
 * The token equals that of the user in the store below. A 401 ends the login only when these two
 * match, so the tests of the logout rest on it.
 */
const get: ApiRequest = { url: `${cloud}/harvo`, method: HTTPMethod.GET, token: 'anna-token' };

/** A pipeline whose store knows one user and one installation, unless a test says otherwise. */
function startPipeline({
  user = true,
  installationId = 'north' as string | null,
  journeyType = Journey.Unknown,
} = {}) {
  const initialState = {
    auth: { user: user ? { userId: 'anna', token: 'anna-token' } : null },
    installation: { installationId },
    navigationStatus: { journeyType },
  } as RootState;
  // Really removes the user, as the pipeline compares a refused token with the one in the store. A
  // reducer that ignored the logout would let a second 401 log out again.
  const reducer = (state = initialState, action: AppAction): RootState =>
    action.type === actionTypes.LOGOUT ? { ...state, auth: { user: null } } : state;
  const logout = jest.fn((): AppAction => ({ type: actionTypes.LOGOUT }));
  // A new instance for each test, not the shared `BaseAPI`, so that no store or login carries
  // over.
  const pipeline = new BaseAPIService();
  pipeline.registerStore(createStore(reducer, applyMiddleware(thunk)), logout);
  return { pipeline, logout };
}

/**
 * Builds a new `Response` for each call, since a body can be read only once. The body stays
 * undefined for 204, with which the constructor accepts none.
 */
const answer = (status: number, body?: string) => async () => new Response(body, { status });
const after = (ms: number, outcome: () => Promise<Response>) => () =>
  new Promise(resolve => setTimeout(resolve, ms)).then(outcome);
/**
 * Rejects with a `TypeError`, as `fetch` does without a network. What becomes of it depends only
 * on the time that passed before.
 */
const noNetwork = async () => {
  throw new TypeError('Network request failed');
};
/**
 * The stream neither delivers nor closes, so the reply arrives but reading its copy in `send`
 * never ends. Only the time-out can finish such a call.
 */
const stalledBody = async () => new Response(new ReadableStream());
const logged = () => JSON.stringify(phone.nativeLogger.records);

beforeEach(() => {
  phone.reset();
  // Fakes `Date` as well as the timers. `send` measures with `Date.now()`, so a failure after 3000
  // faked milliseconds is reported as exactly 3000.
  jest.useFakeTimers();
  fetchMock.mockReset().mockImplementation(answer(200, '{}'));
});

afterEach(() => jest.useRealTimers());

// A failed `fetch` is sorted by its age: 400 ms counts as no network, 3000 ms as a failed call,
// 80000 ms as a time-out of 75000. The last needs `timeoutMs: 0`, which switches off the
// pipeline's own limit. The 422 names an unknown installation although the store has one, because
// it is looked up for camera addresses only. A GET with a body makes the `Request` constructor
// throw, so `fetch` is not even reached and no reply exists.
test.each<[string, () => Promise<Response>, Partial<ApiRequest>, object]>([
  ['a reply', answer(200, '{"name":"North"}'), {}, { success: true, data: { name: 'North' } }],
  [
    'a reply that nobody parses',
    answer(204),
    { skipDataUnPack: true },
    { success: true, response: { status: 204 } },
  ],
  [
    'a refusal',
    answer(404),
    {},
    {
      error: { name: 'BadRequestError', message: 'Failed with Status Code: 404' },
      response: { status: 404 },
    },
  ],
  [
    'a failure at once',
    after(400, noNetwork),
    {},
    { error: { name: 'BadRequestError', message: 'Local network is unreachable' }, isNetworkError: true },
  ],
  [
    'a failure after a while',
    after(3000, noNetwork),
    {},
    { error: { status: 408, message: 'Network call failed after 3000ms' }, isTimeout: true },
  ],
  [
    'a failure after the longest time-out',
    after(80_000, noNetwork),
    { timeoutMs: 0 },
    { error: { status: 408, message: 'Network call timed out after 75000ms' }, isTimeout: true },
  ],
  [
    'a reply that comes too late',
    after(6000, answer(200, '{}')),
    { timeoutMs: 5000 },
    { error: { status: 408, message: 'Network call timed out after 5000ms' }, isTimeout: true },
  ],
  [
    'a reply that stops half-way',
    stalledBody,
    { timeoutMs: 5000 },
    { error: { status: 408, message: 'Network call timed out after 5000ms' }, isTimeout: true },
  ],
  [
    'a rejected camera token',
    answer(422, '{"message":"expired"}'),
    {},
    {
      error: {
        status: 422,
        message: expect.stringMatching(
          /,details=expired,installationId=<unknown>,status=422,url=https:\S+harvo$/,
        ),
      },
    },
  ],
  [
    'a request that cannot be made',
    noNetwork,
    { body: { a: 1 } },
    { error: { name: 'BadRequestError', message: 'No response from the url' }, response: undefined },
  ],
])('%s becomes one result', async (_what, reply, request, result) => {
  fetchMock.mockImplementation(reply);
  const pending = startPipeline().pipeline.makeAPICall({ ...get, ...request });
  // Goes past the slowest case, 80000 ms. The call is awaited only afterwards, as nothing else
  // moves the faked clock.
  await jest.advanceTimersByTimeAsync(100_000);
  expect(await pending).toMatchObject(result);
});

test('a save that was given up does not go out when the network is back', async () => {
  const save: ApiRequest = { ...get, method: HTTPMethod.POST, body: { title: 'Final' }, timeoutMs: 5000 };
  const wentOut = jest.fn();
  fetchMock.mockImplementation(request => {
    // The mock may be given an address or a `Request`; wrapping it yields a signal in both cases,
    // and one that follows the signal of the original.
    const { signal } = new Request(request);
    // Plays a network that returns after a minute and sends what is still wanted. The time-out at
    // 5000 ms must have aborted the request by then.
    setTimeout(() => signal.aborted || wentOut(), 60_000);
    return new Promise(() => {});
  });
  const pending = startPipeline().pipeline.makeAPICall(save);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(await pending).toMatchObject({ isTimeout: true });
  expect(wentOut).not.toHaveBeenCalled();
});

// The body is parsed after the `try` block of `makeFetchCall`, so this error reaches the caller as
// a rejection and not as a failed result.
test('a body that is no JSON fails the call', async () => {
  fetchMock.mockImplementation(answer(200, ''));
  await expect(startPipeline().pipeline.makeAPICall(get)).rejects.toThrow('JSON');
});

// `JSON.stringify` drops `team` because it is undefined, and gives no body at all for a POST
// without one. The bytes 65 and 66 read as "AB", which shows that they were not turned into JSON.
test.each<[string, Partial<ApiRequest>, string | null, string]>([
  ['a GET names no type of content', {}, null, ''],
  [
    'a record goes as JSON',
    { method: HTTPMethod.POST, body: { name: 'North', team: undefined } },
    'application/json',
    '{"name":"North"}',
  ],
  ['a POST without a body looks like JSON', { method: HTTPMethod.POST }, 'application/json', ''],
  ['bytes go as they are', { method: HTTPMethod.PUT, body: new Uint8Array([65, 66]).buffer }, null, 'AB'],
])('%s', async (_what, request, contentType, body) => {
  await startPipeline().pipeline.makeAPICall({ ...get, ...request });
  // The mock never reads the body, so it can still be read from the recorded request.
  const sent = new Request(fetchMock.mock.calls[0]?.[0] ?? '');
  expect([sent.headers.get('Content-Type'), await sent.text()]).toEqual([contentType, body]);
});

test('of all replies 401, the first logs the user out, and the log hides the token', async () => {
  const url = `${cloud}/authorizations/anna-token`;
  // A constructed `Response` has no address of its own, and the property is read-only, so it is
  // defined on the object. The pipeline logs this address, here with the token in it.
  fetchMock.mockImplementation(async () =>
    Object.defineProperty(new Response('', { status: 401 }), 'url', { value: url }),
  );
  const { pipeline, logout } = startPipeline();
  // Both calls leave while the user is logged in. The first 401 empties the login, and the second
  // then finds no matching token.
  await Promise.all([pipeline.makeAPICall({ ...get, url }), pipeline.makeAPICall({ ...get, url })]);

  expect(logout).toHaveBeenCalledTimes(1);
  expect(logged()).toContain('Logging current user out due to 401 response. Url=https://www.ostrel.example');
  expect(logged()).not.toContain('anna-token');
});

// The first two tokens differ from the user's, and without a token the login is not looked at.
test.each<[string, Partial<ApiRequest>]>([
  ['the token of a user who has left', { token: 'token-of-ben' }],
  ['a camera’s own token', { url: 'http://192.168.4.1:8000/status', token: 'device-token' }],
  ['a request without a token', { url: 'http://192.168.4.1:8000/status', token: undefined }],
])('a 401 for %s logs nobody out', async (_whose, request) => {
  fetchMock.mockImplementation(answer(401));
  const { pipeline, logout } = startPipeline();
  expect(await pipeline.makeNoAuthAPICall({ ...get, ...request })).toMatchObject({
    response: { status: 401 },
  });
  expect(logout).not.toHaveBeenCalled();
});

// 0 stands for no reply, as a `Response` cannot be built with that status. With 422 the error text
// itself contains the address, so the message has to be masked as well as the logged address.
test.each([422, 0])('the log hides the token when a request ends with %s', async status => {
  fetchMock.mockImplementation(status ? answer(status) : noNetwork);
  await startPipeline().pipeline.makeAPICall({ ...get, url: `${cloud}/authorizations/anna-token` });
  expect(logged()).toContain('BaseAPI Request: https://www.ostrel.example/api/v2/authorizations/');
  expect(logged()).not.toContain('anna-token');
});

// The check comes before the `try` block, so it rejects instead of giving a failed result, and
// nothing is sent.
test('a user asks no camera without an installation, a guest may', async () => {
  const status: ApiRequest = { url: 'http://192.168.4.1:8000/status', method: HTTPMethod.GET };
  const { pipeline } = startPipeline({ installationId: null });
  await expect(pipeline.makeNoAuthAPICall(status)).rejects.toThrow('Missing installation ID');
  expect(fetchMock).not.toHaveBeenCalled();

  const asGuest = startPipeline({ installationId: null, user: false }).pipeline;
  expect(await asGuest.makeNoAuthAPICall(status)).toMatchObject({ success: true });
});

// `assert` writes to the log here and lets the call go on, so the result is a success all the
// same.
test('a call out of place is reported and made', async () => {
  const { pipeline } = startPipeline({ journeyType: Journey.CameraInstall });
  expect(await pipeline.makeAPICall(get)).toMatchObject({ success: true });
  expect(logged()).toContain('Cannot issue auth calls in current journey');
});
