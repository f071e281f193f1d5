/*
 * Pins the point where readable text turns from white to black, and the rounding of shaded
 * channels.
 */
import { decimalToHex, getContentColor, shadeHexColor } from './colorArithmetic';

test.each([
  ['rgba(118, 118, 118, 1)', '#000000'],
  ['rgba(117, 117, 117, 1)', '#FFFFFF'],
  ['FF6300', '#000000'],
  ['#0C3970', '#FFFFFF'],
  ['rgba(2, 125, 187, 0.1)', '#000000'],
  ['#FFF', '#FFFFFF'],
  ['', '#FFFFFF'],
])('on %j the content is %s', (background, content) => {
  expect(getContentColor(background)).toBe(content);
});

test('shades a colour channel by channel', () => {
  // 255 × 0.67 = 170.85 rounds to 171, ab; 99 × 0.67 = 66.33 rounds to 66, 42.
  expect(shadeHexColor('FF6300', 0.67)).toBe('ab4200');
  expect(shadeHexColor('', 0.67)).toBe('');
  expect(decimalToHex(10.5)).toBe('0b');
});
