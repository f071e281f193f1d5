import { join, line, overlap, rectangle } from './shapes.mjs';

/**
 * The middle lines of the letters and digits that the icons need, in a box of 100 by 100. What runs out of the
 * box is cut off.
 */
const strokes = {
  2: ['M2 24C6 8 24 0 50 0C82 0 98 12 98 29C98 56 40 64 0 100L140 100'],
  3: [
    'M4 16C12 5 28 0 48 0C78 0 94 10 94 25C94 40 76 48 46 48',
    'M46 48C80 48 100 58 100 74C100 91 80 100 48 100C26 100 8 94 0 82',
  ],
  4: ['M70 140L70 0L0 68L140 68'],
  5: [
    'M140 0L14 0L9 62',
    'M9 49C20 41 32 37 48 37C80 37 100 50 100 68C100 88 80 100 48 100C26 100 8 94 0 82',
  ],
  6: [
    'M90 10C60 -6 0 -8 0 64',
    'M50 37C82 37 100 48 100 68C100 88 82 100 50 100C18 100 0 88 0 68C0 48 18 37 50 37Z',
  ],
  A: ['M-6 130L50 -4L106 130', 'M18 66L82 66'],
  B: ['M0 47L50 47C100 47 100 100 50 100L0 100L0 0L46 0C92 0 92 47 46 47'],
  D: ['M0 0L40 0C80 0 100 20 100 50C100 80 80 100 40 100L0 100Z'],
  F: ['M140 0L0 0L0 140', 'M0 50L90 50'],
  G: ['M96 20C86 6 72 0 52 0C18 0 0 20 0 50C0 80 18 100 52 100C70 100 88 94 100 84L100 54L56 54'],
  H: ['M0 -40L0 140', 'M100 -40L100 140', 'M0 50L100 50'],
  K: ['M0 -40L0 140', 'M140 -36L0 64', 'M34 42L130 140'],
  L: ['M0 -40L0 100L140 100'],
  O: ['M50 0C82 0 100 20 100 50C100 80 82 100 50 100C18 100 0 80 0 50C0 20 18 0 50 0Z'],
  P: ['M0 140L0 0L50 0C118 0 118 58 50 58L0 58'],
  S: ['M96 18C86 6 70 0 50 0C20 0 4 10 4 26C4 62 100 36 100 73C100 90 80 100 50 100C26 100 10 94 0 80'],
  T: ['M-40 0L140 0', 'M50 0L50 140'],
  a: [
    'M4 16C14 4 28 0 48 0C86 0 100 14 100 42L100 140',
    'M100 43L44 43C14 43 0 52 0 71C0 90 14 100 44 100L100 100',
  ],
  e: ['M0 50L100 50C100 18 82 0 50 0C18 0 0 18 0 50C0 82 18 100 52 100C72 100 88 94 98 82'],
  l: ['M50 -40L50 140'],
  r: ['M0 -40L0 140', 'M0 60C0 24 50 0 140 0'],
  s: ['M96 14C84 4 70 0 50 0C20 0 4 10 4 26C4 62 100 36 100 73C100 90 80 100 50 100C26 100 10 96 0 86'],
  t: ['M28 -40L28 66C28 88 54 100 140 100', 'M-40 27L140 27'],
};

/** A letter or digit that fills the given place, drawn with lines of the given width. */
export function letter(character, x, y, width, height, lineWidth) {
  const inPlace = (_, right, down) => {
    const atX = x + lineWidth / 2 + (right / 100) * (width - lineWidth);
    const atY = y + lineWidth / 2 + (down / 100) * (height - lineWidth);
    return `${atX} ${atY}`;
  };
  const lines = strokes[character].map(stroke =>
    line(stroke.replace(/(-?\d+) (-?\d+)/g, inPlace), lineWidth),
  );
  // A hair more than the place, because outlines that only touch confuse the cut.
  return overlap(join(lines), rectangle(x - 0.005, y - 0.005, width + 0.01, height + 0.01));
}
