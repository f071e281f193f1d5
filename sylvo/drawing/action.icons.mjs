/*
 * Draws the icons for actions such as adding, copying, sorting and zooming, in a square of 32
 * units. Constants hold the parts, and the `icons` record combines them with cuts, turns and
 * moves. Its keys become component and file names in draw.mjs; an array as value gives separate
 * layers, a single shape one layer.
 */
import { magnifierHandle } from './application.icons.mjs';
import {
  area,
  arrow,
  cut,
  disc,
  ellipse,
  fit,
  grow,
  join,
  line,
  move,
  polygon,
  rectangle,
  soften,
  turn,
} from './shapes.mjs';

const bar = rectangle(6, 14, 20, 4, 1);
const plus = join(bar, turn(bar, 90));

const balloon = join(rectangle(4, 8, 24, 15, 2), polygon('15,22 21,22 22.5,28'));

/**
 * IconCopy moves a second sheet right and up by 4 and cuts this one, grown by 1.33, out of it,
 * which leaves a gap between the two.
 */
const sheet = polygon('7,10,0.5 16,10 20.25,14.25 20.25,26,0.5 7,26,0.5');

const bin = join(
  rectangle(7, 8, 19, 1.6, 0.5),
  rectangle(13, 6, 7, 3, 0.8),
  polygon('8.4,11 24.6,11 23,26.5,2 10,26.5,2'),
);

const downwards = turn(arrow([3, 23], 16, 4, [7, 12], 0.5), 90);
const tray = join(rectangle(3, 25, 26, 4, 1), rectangle(3, 22, 4, 6, 1), rectangle(25, 22, 4, 6, 1));

// Slanting tools, drawn upright with their tip at the bottom

const slant = shape => turn(shape, 45);

const bulb = join(ellipse(16, 6.6, 3.4, 5), rectangle(10.8, 10.6, 10.4, 3, 1));
/**
 * The hole starts at 14, above the tube's top at 14.8, so the upper end is open.
 */
const tube = cut(
  polygon('12.8,14.8 19.2,14.8 19.2,24.6 17.2,30,0.5 14.8,30,0.5 12.8,24.6'),
  polygon('14.4,14 17.6,14 17.6,19 14.4,22.2'),
);

const pencil = join(
  rectangle(13.1, 4.7, 5.8, 3, 0.8),
  rectangle(13.1, 9.4, 5.8, 12.2),
  polygon('13.1,23.3 18.9,23.3 16,30.1'),
);

const pin = join(
  rectangle(11, 5, 11, 3.67, 0.5),
  rectangle(12.83, 8, 7.33, 9),
  rectangle(11, 16, 11, 3.67, 0.5),
  rectangle(15.12, 19, 2.75, 8, 0.5),
);

// Rails with a knob

const rail = (left, right, y) => rectangle(left, y - 1.5, right - left, 3, 0.5);
/**
 * Shares its middle with the rail: at 8.5 the knob spans 5.5 to 11.5, the rail 7 to 10.
 */
const knob = (x, y) => rectangle(x, y - 3, 3, 6, 0.5);

const falling = turn(arrow([8, 28.45], 20.2, 3.3, [8.5, 10.4], 0.5), 90);

const forward = fit(
  join(polygon('19,6 29.25,13.5 19,21', 0.8), area('M3 26C4 16 10 10 20 10L20 17C12 17 7 19.5 3 26Z')),
  [3, 29.25],
  [6, 26],
);

const lens = join(disc(12, 12, 9), magnifierHandle);
/**
 * Centred on the lens at 12, 12, so a quarter turn about that point gives the upright of the plus.
 */
const minus = rectangle(7, 11, 10, 2);

export const icons = {
  IconAdd: plus,
  IconComment: balloon,
  IconConfirm: soften(line('5.9,17.5 13,23.5 26.1,7.9', 4), 1),
  IconCopy: join(sheet, cut(move(sheet, 4, -4), grow(sheet, 1.33))),
  IconDelete: bin,
  IconDownload: [downwards, tray],
  IconDropper: [slant(bulb), slant(tube)],
  IconEdit: fit(slant(pencil), [6, 26], [6, 26]),
  IconFilter: [
    join(knob(20, 8.5), rail(22, 28, 8.5)),
    rail(4, 17, 8.5),
    join(knob(9, 16.5), rail(4, 10, 16.5)),
    rail(15, 28, 16.5),
    rail(4, 14, 24.5),
    join(knob(17, 24.5), rail(19, 28, 24.5)),
  ],
  IconPin: pin,
  IconRemove: turn(plus, 45),
  IconShare: forward,
  IconSort: [falling, turn(falling, 180, 15.75, 16)],
  IconUnpin: move(turn(pin, 45), -0.8, -0.15),
  IconZoomIn: cut(lens, minus, turn(minus, 90, 12, 12)),
  IconZoomOut: cut(lens, minus),
};
