/*
 * Runs isEmail over addresses it must accept and then ones it must refuse, such as those with
 * doubled dots or a one-letter ending.
 */
import { isEmail } from './isEmail';

test.each([
  ['coach@larkmoor.example', true],
  ["Jo.O'Neill+u12@mail.larkmoor.CO", true],
  ['jürgen@fußball.example', true],
  ['"jo neill"@larkmoor.example', true],
  ['coach@larkmoor', false],
  ['coach@larkmoor.e', false],
  ['coach@larkmoor..example', false],
  ['coach.@larkmoor.example', false],
  ['co ach@larkmoor.example', false],
  ['a@b@larkmoor.example', false],
  ['@larkmoor.example', false],
])('%s', (text, isOne) => {
  expect(isEmail(text)).toBe(isOne);
});
