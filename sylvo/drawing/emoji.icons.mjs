/*
 * Draws pictorial icons, most of them in several flat colours, from areas that overlap. The parts
 * are computed once as the module loads, and `icons` stacks them in layers from back to front. A
 * lighter or darker patch is often an overlap or a split of the shape beneath it, so its outline
 * follows when that shape changes.
 */
import { letter } from './letters.mjs';
import {
  area,
  cut,
  ellipse,
  join,
  line,
  mirror,
  move,
  overlap,
  polygon,
  rectangle,
  split,
  turn,
} from './shapes.mjs';

const shackle = line('M9.5 16L9.5 10.75A6.5 6.5 0 0 1 22.5 10.75L22.5 16', 3);

// 100

const SLANT = 14;
const zero = (x, y) => cut(ellipse(x, y, 3.5, 7.2, SLANT), ellipse(x, y, 1.3, 4.8, SLANT));
const one = turn(polygon('6.7,5.1 9.5,5.1 9.5,19.3 6.7,19.3 6.7,8.5 4.6,9.9 4.6,6.9'), SLANT, 7.5, 12.2);
/**
 * The widths are spread from the first point to the last, 2.4, then 1.6 halfway, then 0.2, so the
 * order of the points decides which end is thin.
 */
const streak = points => line(points, [2.4, 1.6, 0.2], { ends: 'round' });

// Flame

const flame = area(
  'M12.6 2C17.8 4.6 20.6 8.6 20.4 13C22 11.8 22.8 9.8 22.6 7.4C26 10.6 27.75 14.8 27.75 18.6C27.75 25.4 22.8 30 16 30C9 30 4.5 25.4 4.5 19C4.5 11.6 13.2 9.4 12.6 2Z',
);
/**
 * It runs down to y 31, past the flame's lowest point at 30, so that the cut opens the bottom
 * edge.
 */
const notch = area(
  'M12.6 19.4C15 21 16 22.8 15.9 24.9C16.7 24.4 17.1 23.5 17.1 22.4C19.2 25.2 19.2 28.4 16.4 31L12.4 31C8.6 28 8.9 23.8 12.6 19.4Z',
);
const shade = area(
  'M22.6 7.4L32 7.4L32 32L16 31C21.6 28.6 24.4 24.2 24.4 18.4C24.4 14.2 23.8 10.6 22.6 7.4Z',
);

// Heart

// A hair more than half, so that no gap shows between the two.
const leftHeart = area(
  'M16.05 14.1C14.6 11.8 12.6 10.6 10.2 10.6C6.4 10.6 4 13.4 4 17C4 22 9 25.6 16.05 30Z',
);

/** A ray that widens outwards, away from the middle of the heart. */
function ray(angle, from, to, width) {
  // Drawn pointing straight up: with `to` at 18 the outer end lies at y 2, and the inner end is
  // 0.8 wide whatever the `width`.
  const wedge = polygon(
    [
      [16 - width / 2, 20 - to],
      [16 + width / 2, 20 - to],
      [16.4, 20 - from],
      [15.6, 20 - from],
    ],
    0.3,
  );
  return turn(wedge, angle, 16, 20);
}
const rightRays = [ray(28, 12.2, 17.8, 3), ray(52, 13.8, 17.2, 2.4)];

// Lightning

const bolt = polygon('13.2,2 21.4,2 17.8,11.4 23.75,11.4 11.8,29 14.4,16.6 9,16.6');

// Trophy

const cup = area('M10 10.8L22.8 10.8L22.8 15.4C22.8 19.6 20 21.8 16.4 22.6C12.8 21.8 10 19.6 10 15.4Z');
const handle = line('M11 12.4L8.2 12.4C7.2 12.4 6.85 12.8 6.85 13.8C6.85 16.6 8.6 18.6 12 19', 1.7);
const foot = join(rectangle(15, 21, 2.8, 7), rectangle(11, 26.6, 10.8, 3.4, 1.4));
/**
 * Kept without the handles, because Top5 shades only the right half of cup and foot, split along
 * their common axis at x 16.4.
 */
const middle = join(cup, foot);
const trophy = join(middle, handle, mirror(handle, 16.4));

export const icons = {
  Icon100: [
    { shape: streak('9.6,28.8 27,23'), fill: '#13293F', fillOpacity: 0.8 },
    { shape: join(one, zero(15.2, 10.6), zero(23.9, 9), streak('6.2,23.8 27.6,18.4')), fill: '#254049' },
  ],
  IconFlame: [
    { shape: cut(flame, notch), fill: '#F16621' },
    { shape: overlap(cut(flame, notch), shade), fill: '#FBB251' },
  ],
  IconHeart: [
    {
      shape: join(
        ray(0, 8, 18, 4),
        rightRays,
        rightRays.map(each => mirror(each)),
      ),
      fill: '#FECF14',
    },
    { shape: mirror(leftHeart), fill: '#007973' },
    { shape: leftHeart, fill: '#39BDB6' },
  ],
  IconLightning: [
    { shape: bolt, fill: '#F5A11D' },
    { shape: overlap(bolt, move(bolt, 2.3, 0)), fill: '#FECF14' },
  ],
  IconRestricted: join(shackle, rectangle(5, 15, 22, 14, 2)),
  IconTop5: [
    { shape: trophy, fill: '#13293F', fillOpacity: 0.8 },
    { shape: split(middle, '16.4,32 16.4,0')[1], fill: '#616F7C' },
    { shape: letter('5', 13.6, 12.2, 5.6, 7.6, 1.8), fill: '#FECF14' },
    {
      shape: join(
        letter('T', 6, 2, 6.4, 7, 1.9),
        letter('O', 13, 2, 6.8, 7, 1.9),
        letter('P', 21, 2, 5.75, 7, 1.9),
      ),
      fill: '#38434F',
    },
  ],
};
