/*
 * Checks, through the web logger's records and a spied console, that a failed assertion is
 * reported to both without throwing.
 */
import { nativeLoggerScript } from '@/platform/nativeLogger.web';
import { assert } from './assert';

beforeEach(() => {
  // The records outlive a test, so the empty list expected below depends on this reset.
  nativeLoggerScript.records = [];
  jest.spyOn(console, 'warn');
});

test('a failed assertion is logged with its place, and the caller goes on', () => {
  // Named, because the pattern below looks for this function in the stack trace.
  function checkToken() {
    assert('', 'Send a valid token');
    return 'went on';
  }

  expect(checkToken()).toBe('went on');
  expect(nativeLoggerScript.records).toEqual([
    expect.objectContaining({
      kind: 'error',
      method: 'assert',
      text: expect.stringMatching(
        /^Assertion failure\. Reason=Send a valid token, StackTrace=.*checkToken.*,SessionId=/s,
      ),
    }),
  ]);
  expect(console.warn).toHaveBeenCalledWith('Assertion failure: Send a valid token');
});

test('an assertion that holds leaves no trace', () => {
  assert(true, 'never seen');

  expect(nativeLoggerScript.records).toEqual([]);
  expect(console.warn).not.toHaveBeenCalled();
});
