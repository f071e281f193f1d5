/*
 * Draws the icons for effects laid over a picture: figures, hatched outlines, lines, tools and
 * text. Parts are made near the top and combined in the `icons` record, which draw.mjs turns into
 * components. A value there is a shape or a list of layers, and a layer can be a record with a
 * look of its own, as the paler second player has. The exported `limb` draws rounded strokes
 * through joints.
 */
import { letter } from './letters.mjs';
import {
  area,
  cut,
  disc,
  edge,
  ellipse,
  fit,
  join,
  line,
  move,
  onCircle,
  overlap,
  polygon,
  rectangle,
  ring,
  scale,
  turn,
} from './shapes.mjs';

const ROUND = { ends: 'round', corners: 'round' };

/** An arm, a leg or the trunk of a figure, given by its joints. */
export const limb = (points, width) => line(points, width, ROUND);

// The striding figure, 11 by 18, with its top left corner at 0,0

const head = disc(3.9, 2.15, 2.15);
/**
 * A list of widths gives one for each joint, so a leg thins from 2.9 at the hip over 2.7 at the
 * knee to 2.2 at the foot; a single number keeps the arms even.
 */
const body = join(
  limb('4.6,7.1 5.2,10.4', [3.6, 3]),
  limb('1.7,9.8 3.4,6.2 6,6.2 10.1,7.2', 1.9),
  limb('5.1,10.6 4,13.4 1.1,16.9', [2.9, 2.7, 2.2]),
  limb('5.3,10.6 8.3,12.4 9.8,16.9', [2.9, 2.7, 2.2]),
);
/**
 * Scaling about 0, 0 comes first, so x and y remain the figure's top left corner. At 1.1 the 11 by
 * 18 figure is 12.1 by 19.8.
 */
const player = (factor, x, y) => move(scale(join(head, body), factor, 0, 0), x, y);

// Outlines, and the same ones hatched

const circle = ring(16, 16, 12, 9);
const square = cut(rectangle(6, 6, 20, 20, 1.43), rectangle(8.86, 8.86, 14.28, 14.28));
const hexagonCorners = [0, 60, 120, 180, 240, 300].map(angle => onCircle(16, 16.5, 12.12, angle));
const hexagon = polygon(hexagonCorners, 1);
const hexagonFrame = edge(hexagon, 3);

/** Fills the inside of a frame with stripes that rise to the right, `step` apart and centred at 16,`middle`. */
function hatched(frame, inside, middle, step, places) {
  // Stripes are laid flat, then turned together about 16, `middle`. Places step by whole numbers
  // for an odd count and lie on halves for an even one, which keeps both centred. `inside` is
  // larger than the frame's hole, 10 against 9 for the circle, so the stripes end in the frame.
  const stripes = places.map(place => turn(rectangle(0, middle + place * step - 1, 32, 2), -45, 16, middle));
  return join(frame, overlap(join(stripes), inside));
}

// Tools

const gaps = [8.23, 14.89, 21.55].flatMap(at => [rectangle(at, 0, 2.22, 32), rectangle(0, at, 32, 2.22)]);

const cone = polygon('16.5,3.8,1 27,23.6 6,23.6');
/**
 * Reaches down to 26, below the cone's edge at 23.6, so the cut leaves the cone open at the
 * bottom, where the base joins it.
 */
const insideCone = polygon('16.5,10.2 25,26 8,26');
const base = cut(ellipse(16.5, 24, 10.5, 4), ellipse(16.5, 24, 7, 1));

const stamp = join(
  area(
    'M16 5C18.6 5 20.25 6.7 20.25 9C20.25 11.4 17.85 12 17.85 15.5L14.15 15.5C14.15 12 11.75 11.4 11.75 9C11.75 6.7 13.4 5 16 5Z',
  ),
  rectangle(11.5, 14.4, 9, 2.4, 0.6),
  rectangle(5, 16.3, 22, 7.4, 1.2),
);

const discs = [
  [8.4, 16],
  [21.6, 9.4],
  [21.6, 22.6],
];
/**
 * The lines run between the discs' centres, so the holes are cut last; otherwise the line ends
 * would show inside them.
 */
const connected = cut(
  join(
    discs.map(([x, y]) => disc(x, y, 4.4)),
    discs.slice(1).map(end => line([discs[0], end], 2.2)),
  ),
  discs.map(([x, y]) => disc(x, y, 2.2)),
);

const pointer = polygon('9.2,5.6 23.6,18.4 16.6,19.2 20.2,25.2 17.6,26.6 14.2,20.6 9,24.6', 0.5);

const band = line(
  'M7.4 20.4C3.6 22.8 5.4 26.75 16 26.75C26.6 26.75 28.4 22.8 24.6 20.4',
  [0.2, 1.6, 2, 2, 2, 1.6, 0.2],
);

const freehand =
  'M5.5 5.5C5.5 16 6.3 23.5 9.8 23.5C14 23.5 12.8 9.6 18 9.6C23 9.6 23.6 27 18.6 27C14.4 27 15 19.8 20 19.8C23.4 19.8 25 21 28 22.6';

const ridge = '2,24 12,12.6 17.4,20 20.6,16.6 30,25';
/**
 * The ridge runs from 2 to 30, past both sides of the picture, so the cut of 1.8 parts sky and
 * ground completely and they can be separate layers.
 */
const picture = cut(rectangle(5, 5, 22, 22, 1.5), line(ridge, 1.8));
const ground = polygon(`${ridge} 30,40 2,40`);

// Text

/** Three lines of text, of which the first and the last begin where told. */
const lines = (first, last) => [
  rectangle(first, 8, 16, 3, 0.4),
  rectangle(5, 15, 22, 3, 0.4),
  rectangle(last, 22, 12, 3, 0.4),
];

/**
 * The outer text lines are 16 and 12 wide. Starting at 8 and 10 centres them on 16; starting at 11
 * and 15 ends them at 27, like the middle one.
 */
export const icons = {
  IconEffectArrow: join(line('14.25,7.5 25.25,7.5 25.25,18.5', 3, ROUND), line('7.5,25.5 24.75,8', 3, ROUND)),
  IconEffectBeam: join(cut(cone, insideCone), base),
  IconEffectBoundingBox: cut(rectangle(5, 5, 22, 22, 1), rectangle(7, 7, 18, 18), gaps),
  IconEffectCircle: circle,
  IconEffectCircle3D: hatched(circle, disc(16, 16, 10), 16, 3.7, [-2, -1, 0, 1, 2]),
  IconEffectClone: [stamp, rectangle(7.75, 25.2, 16.5, 1.8, 0.3)],
  IconEffectConnectedDisc: join(connected, overlap(line('17,27.2 26.2,18', 2), disc(21.6, 22.6, 3))),
  IconEffectCursor: fit(pointer, [9, 23.25], [6, 26]),
  IconEffectDisc: [band, move(head, 10.5, 5), move(body, 10.5, 5)],
  IconEffectFreehand: fit(line(freehand, 3, ROUND), [4, 29.5], [4, 28.5]),
  IconEffectImage: [cut(picture, ground, disc(21.5, 10.5, 2)), overlap(picture, ground)],
  IconEffectLine: line('7.6,7.6 25.65,25.65', 2.7, ROUND),
  IconEffectMovePlayer: [player(1.1, 14.9, 6), { shape: player(0.86, 6, 6), fillOpacity: 0.5 }],
  IconEffectPolygone2D: hexagonFrame,
  IconEffectPolygone3D: hatched(
    hexagonFrame,
    scale(hexagon, 0.85, 16, 16.5),
    16.5,
    4.2,
    [-1.5, -0.5, 0.5, 1.5],
  ),
  IconEffectRectangle2D: square,
  IconEffectRectangle3D: hatched(square, rectangle(8, 8, 16, 16), 16, 4.15, [-2, -1, 0, 1, 2]),
  IconEffectText: join(letter('A', 1, 8, 16.6, 16.75, 3.2), letter('a', 18.9, 12.6, 9.85, 12.15, 2.7)),
  IconEffectTextAlignCenter: lines(8, 10),
  IconEffectTextAlignLeft: lines(5, 5),
  IconEffectTextAlignRight: lines(11, 15),
  IconEffectTextBold: fit(letter('B', 9, 8, 14.9, 16.5, 3.35), [9, 22.75], [8, 24.5]),
};
