/*
 * Draws one page with a slanted corner for each file type and cuts a sign out of it, so the sign
 * is an opening and not a second colour. Parts of a sign are joined or listed first, then `cut`
 * takes them from `page`, and `inColor` wraps the result as a single layer.
 */
import {
  cut,
  disc,
  edge,
  flip,
  join,
  line,
  mirror,
  move,
  polygon,
  rectangle,
  ring,
  turn,
} from './shapes.mjs';

const page = polygon('6,4,1.7 18.5,4,1 26,11.3,1 26,28,1.7 6,28,1.7');
const barePage = polygon('6,4,1.7 19,4,1 26,10.7,1 26,28,1.7 6,28,1.7');

/**
 * The bars start 2.5 apart, at y 9, 11.5 and so on to 21.5. The last four end at x 15.5, which
 * leaves room for the letter that starts at 17.
 */
const text = [8, 12, 5.5, 5.5, 5.5, 5.5].map((length, index) => rectangle(10, 9 + 2.5 * index, length, 1));
const serifT = join(
  polygon('17,14 22,14 22,16 21.4,16 21,15.1 18,15.1 17.6,16 17,16'),
  rectangle(18.9, 14.5, 1.2, 8),
  rectangle(18, 21.6, 3, 0.9),
);

const mountain = polygon('8.5,22 13,15.6 15.2,18.2 18.6,12.6 23.5,22', 0.6);

// A line that crosses itself, in pieces that don't: half a loop that points right, and its five turns
const halfLoop = line('M15.25 16.78C20.1 13.98 21.9 13.8 21.9 16', 0.9, { ends: 'round' });
const loops = [0, 120, 240].flatMap(angle =>
  [halfLoop, flip(halfLoop)].map(half => turn(half, angle, 14.8, 16)),
);

const board = join(
  edge(rectangle(11, 9.5, 10, 8), 1),
  [4, 3, 2].map((height, index) => rectangle(13 + 2.4 * index, 15.5 - height, 1.2, height)),
  line('16,17 16,22', 1),
  line('13.4,17 11.9,22', 1),
  line('18.6,17 20.1,22', 1),
);

/**
 * Cells are 1 apart and 1 from the rim. As `sheet` is itself cut from the page, the grid lines
 * become openings and the cells stay filled.
 */
const cells = [10.5, 13.5, 16.5, 19.5].flatMap(y => [12, 16.5].map(x => rectangle(x, y, 3.5, 2)));
const sheet = cut(rectangle(11, 9.5, 10, 13), cells);

const playSign = edge(polygon('12.2,10 21.8,16 12.2,22', 1.2), 1.1);

const rightTooth = polygon('15.5,5 18,5,0.5 18,6,0.5 15.5,6');
const teeth = [rightTooth, move(mirror(rightTooth), 0, 2)];
const slot = cut(rectangle(14.8, 17.5, 2.4, 5, 0.6), disc(16, 21, 0.6));
const zip = join(
  [0, 4, 8].flatMap(down => teeth.map(tooth => move(tooth, 0, down))),
  slot,
);

const inColor = (fill, shape) => [{ shape, fill }];

export const icons = {
  IconFiletypeDocument: inColor('#195FA6', cut(page, text, serifT)),
  IconFiletypeImage: inColor('#D94174', cut(page, ring(12, 10.5, 2.5, 1.5), edge(mountain, 1))),
  IconFiletypeOther: inColor('#A3B1BF', barePage),
  IconFiletypePDF: inColor('#B32323', cut(page, join(loops))),
  IconFiletypePresentation: inColor('#FFAA00', cut(page, board)),
  IconFiletypeSpreadsheet: inColor('#1A804D', cut(page, sheet)),
  IconFiletypeVideo: inColor('#FF6300', cut(page, playSign)),
  IconFiletypeZip: inColor('#738699', cut(page, zip)),
};
