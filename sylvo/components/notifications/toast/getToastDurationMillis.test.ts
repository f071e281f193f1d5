/*
 * Checks the time and the development warning for typical mixes of type, action and duration.
 */
import { getToastDurationMillis } from './getToastDurationMillis';

const action = { text: 'Ansehen', onPress() {} };

// Each row holds a name, the arguments, the expected milliseconds and a part of the expected
// warning, or undefined for none.
test.each([
  ['stays without a duration', ['information'], -1, undefined],
  ['leaves soon', ['warning', undefined, 'short'], 4000, undefined],
  ['can be read and pressed', ['information', action, 'short'], 8000, 'changed to "long"'],
  ['stays if it is critical', ['critical', action, 'long'], -1, 'Duration of "long" will be ignored.'],
  ['stays if it is critical, as asked', ['critical', action, 'indefinite'], -1, undefined],
] as const)('a toast %s', (_behaviour, [type, withAction, duration], durationMs, warning) => {
  const warn = jest.spyOn(console, 'warn');
  expect(getToastDurationMillis(type, withAction, duration)).toBe(durationMs);
  // Compares the whole list of calls, so an unexpected warning fails the test too.
  expect(warn.mock.calls).toEqual(warning ? [[expect.stringContaining(warning)]] : []);
  warn.mockRestore();
});
