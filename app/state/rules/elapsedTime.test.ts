/*
 * Pins how seconds turn into a clock text that wraps at a day, in both directions, and how elapsed
 * time is cut to whole seconds.
 */
import { formatTime, getElapsedSeconds } from './elapsedTime';

test.each([
  [0, '00:00:00'],
  [3725.9, '01:02:05'],
  [86_399, '23:59:59'],
  [25 * 3600, '01:00:00'],
  [-1, '23:59:59'],
])('%s seconds read %s', (seconds, text) => {
  expect(formatTime(seconds)).toBe(text);
});

test('whole seconds have gone by, and none since a time still to come', () => {
  // With the clock held here, 1.999 and 1.000 seconds both give 1.
  jest.spyOn(Date, 'now').mockReturnValue(Date.parse('2026-03-01T10:00:01.999Z'));
  const times = ['2026-03-01T10:00:00Z', new Date('2026-03-01T10:00:00.999Z'), '2026-03-01T10:01:00Z'];
  expect(times.map(getElapsedSeconds)).toEqual([1, 1, 0]);
});
