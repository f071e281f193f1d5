/*
 * Checks the logging functions by what arrives at the web version of the phone's logger: the
 * records with their session id, the upload address and the user whose token authorises uploads.
 * It also covers the flow timers, which report through the same path, and the wording of error
 * messages.
 */
import { phone } from '@/platform/phone.web';
import { FlowDiagnosticsFactory } from './FlowDiagnosticsFactory';
import { Func } from './Func';
import {
  getErrorMessage,
  init,
  logError,
  logEvent,
  logInfo,
  setDeviceToken,
  setLoggingBaseURL,
  setLoggingUserInfo,
} from './logging';
import { Op } from './Op';

// `init` renews the session id but not the tokens the logging module remembers, so the token test
// sets its user before anything else.
beforeEach(() => {
  phone.reset();
  init('run-1');
});

afterEach(() => jest.useRealTimers());

test('every record carries the identifier of the run', () => {
  // The run's id is spread last and therefore replaces the caller's 'mine'.
  logInfo('Ready', 'start', { SessionId: 'mine', count: 2 });
  logEvent(Func.Displayed, Op.OverlappingEventsSheet);
  logError('No reply', 'load');
  // An empty message leaves the session id alone, without a leading comma.
  logError('', 'load');

  expect(phone.nativeLogger.records).toEqual([
    { kind: 'info', text: 'Ready', method: 'start', attributes: { SessionId: 'run-1', count: 2 } },
    { kind: 'usage', func: 'Displayed', op: 'OverlappingEvents', attributes: { SessionId: 'run-1' } },
    { kind: 'error', text: 'No reply,SessionId=run-1', method: 'load', attributes: {} },
    { kind: 'error', text: 'SessionId=run-1', method: 'load', attributes: {} },
  ]);
});

test('uploads go to the production cloud until another server is chosen', () => {
  expect(phone.nativeLogger.uploadUrl).toBe('https://www.ostrel.example/api/v2/harvo/log-app-file');
  setLoggingBaseURL('https://app.vorn.example');
  expect(phone.nativeLogger.uploadUrl).toBe('https://app.vorn.example/api/v2/harvo/log-app-file');
});

test('a camera token authorises the uploads only while no user is logged in', () => {
  const authorised = () => [phone.nativeLogger.user.userId, phone.nativeLogger.user.authToken];

  setLoggingUserInfo('anna', 'user-token');
  setDeviceToken('camera-token');
  expect(authorised()).toEqual(['anna', 'user-token']);
  // An empty user token counts as none, so the camera token remembered from before takes its
  // place.
  setLoggingUserInfo('anna', '');
  expect(authorised()).toEqual(['anna', 'camera-token']);
  setLoggingUserInfo();
  expect(authorised()).toEqual([undefined, 'camera-token']);
});

test('a flow is measured once, by all who ask for it', () => {
  jest.useFakeTimers();
  const flow = FlowDiagnosticsFactory.get(Op.ConnectingToCamera, 'Home');
  flow.begin();
  const { spanId } = flow;
  jest.advanceTimersByTime(1500);
  // The factory returns the timer begun above, so this ends that measurement after 1500 ms, which
  // is 1.5 seconds.
  FlowDiagnosticsFactory.get(Op.ConnectingToCamera, 'Home').end('Success');
  // No measurement is running any more, so this adds no record. The next line asks for another
  // caller's timer, which was never begun, and adds none either.
  flow.end('Error');
  FlowDiagnosticsFactory.get(Op.ConnectingToCamera, 'Settings').end('Success');

  // `Details` is passed as undefined, which `toEqual` treats like a missing attribute.
  const attributes = {
    Caller: 'Home',
    DurationSeconds: 1.5,
    Result: 'Success',
    SpanId: spanId,
    SessionId: 'run-1',
  };
  expect(phone.nativeLogger.records).toEqual([
    { kind: 'usage', func: 'Measured', op: 'ConnectingToCamera', attributes },
  ]);
});

// The fallback comes before JSON, so `{ code: 7 }` reads 'Unknown'. `JSON.stringify(undefined)`
// returns undefined rather than a text, which is why the last case ends at `String`.
test.each<[string, unknown, string | undefined, string]>([
  ['an error by its message', new Error('Lost'), 'Unknown', 'Lost'],
  ['another value by the fallback', { code: 7 }, 'Unknown', 'Unknown'],
  ['a text as JSON', 'lost', undefined, '"lost"'],
  ['nothing', undefined, undefined, 'undefined'],
])('names %s', (_what, error, fallback, message) => {
  expect(getErrorMessage(error, fallback)).toBe(message);
});
