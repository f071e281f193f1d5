import { letter } from './letters.mjs';
import { curve, cut, disc, fit, join, line, move, onCircle, polygon, ring, scale, turn } from './shapes.mjs';

// The maker's mark: three blades of a shutter that turn about an open centre

const corners = [90, 210, 330].map(angle => onCircle(16, 16.5, 6, angle));
const seam = line(curve([corners[2], corners[0], [29.5, 32]]), 2.4);
const seams = [0, 120, 240].map(angle => turn(seam, angle, 16, 16.5));
const mark = fit(cut(disc(16, 16.5, 14), polygon(corners), seams), [2, 30], [2.5, 30.5]);

// The wordmark: each letter with its place, width and height

const BASELINE = 19;
const wordmark = [
  ['O', 12.2, 4, 6.9],
  ['s', 16.85, 2.6, 5],
  ['t', 19.95, 2.25, 6.4],
  ['r', 22.85, 2, 5],
  ['e', 25.35, 3, 5],
  ['l', 29.05, 0.95, 6.9],
].map(([character, x, width, height]) => letter(character, x, BASELINE - height, width, height, 0.95));

export const icons = {
  IconLogoFull: { size: 'large', layers: [join(move(scale(mark, 0.327, 2, 2.5), 0, 8.5), wordmark)] },
  IconLogoMark: mark,
  IconLogoVeyra: join(ring(16, 16, 10, 6.36), ring(16, 16, 5.18, 4), disc(17.35, 14.65, 0.73)),
};
