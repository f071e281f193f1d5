/*
 * Draws the sport icons from plain shapes and gathers them, together with the imported balls, in
 * one object keyed by icon name. The parts are module constants, evaluated once from top to
 * bottom, so a part has to stand above the drawing that uses it. Sticks, bats and rackets are
 * turned and fitted first; balls are then added at their final coordinates, so a changed extent
 * moves the stick but not its ball.
 */
import { balls } from './balls.mjs';
import { limb } from './effect.icons.mjs';
import {
  arc,
  area,
  curve,
  cut,
  disc,
  edge,
  ellipse,
  fit,
  join,
  line,
  mirror,
  move,
  overlap,
  polygon,
  rectangle,
  ring,
  star,
  turn,
  wave,
} from './shapes.mjs';

/**
 * The wall stays 1.35 thick at any size: radius 4.95 leaves a hole of 3.6. The radius has to
 * exceed 1.35.
 */
const smallBall = (x, y, radius) => ring(x, y, radius, radius - 1.35);

// Sticks, bats and rackets are drawn upright and then turned into their extent

const bat = join(
  edge(rectangle(12, 12, 8, 19, 2.5), 1.5),
  rectangle(14.6, 1, 2.8, 11.5),
  rectangle(13.6, 0, 4.8, 2, 0.5),
);
/**
 * The seam is clipped at 4.2, between the ball's hole (3.6) and its rim (4.95), so its ends run
 * into the outline without sticking out.
 */
const cricket = join(
  fit(turn(bat, 40), [4, 29], [1, 29]),
  smallBall(22.6, 24.55, 4.95),
  overlap(line('M16 22C20 22 25 25 25 31', 1), disc(22.6, 24.55, 4.2)),
);

/**
 * Each gap is an offset from the head's centre at 16, 9.5 and yields one upright and one level
 * string: -4.5 centres them on x 11.5 and y 5.
 */
const strings = [-4.5, -1.5, 1.5, 4.5].map(gap => [
  rectangle(15.6 + gap, 0, 0.8, 20),
  rectangle(6, 9.1 + gap, 20, 0.8),
]);
/**
 * The strings overshoot the head and are clipped to an ellipse a little smaller than the rim. The
 * throat is cut by the head, or it would cover the strings.
 */
const racket = join(
  edge(ellipse(16, 9.5, 7.6, 9.5), 1.5),
  overlap(join(strings), ellipse(16, 9.5, 6.8, 8.7)),
  cut(polygon('12.2,16.8 19.8,16.8 17.4,21.8 17.4,33,0.6 14.6,33,0.6 14.6,21.8'), ellipse(16, 9.5, 7, 9)),
);
/**
 * The racket is cut by a disc of 6.6 before the ball of 5.5 is added, which leaves a gap of 1.1
 * around the ball.
 */
const tennis = join(
  cut(fit(turn(racket, 40), [3, 26.5], [2, 30]), disc(22.5, 21.4, 6.6)),
  smallBall(22.5, 21.4, 5.5),
  overlap(line('M17 20.4C21.4 16 23.6 26.8 28 22.4', 1), disc(22.5, 21.4, 4.8)),
);

const net = join(
  [12.6, 16, 19.4].map(x => rectangle(x - 0.4, 0, 0.8, 13.2)),
  [3.8, 6.9, 10, 13].map(y => rectangle(8, y - 0.4, 16, 0.8)),
);
const head = area(
  'M16 0C21 0 24.2 1.4 23.8 5C23.4 9 17.6 11.6 17.6 19L14.4 19C14.4 11.6 8.6 9 8.2 5C7.8 1.4 11 0 16 0Z',
);
/**
 * The shaft starts at 17, above the head's lower end at 19, so the two overlap and leave no seam.
 */
const lacrosseStick = join(edge(head, 1.5), overlap(net, head), rectangle(14.4, 17, 3.2, 16.5, 0.6));
const lacrosse = join(fit(turn(lacrosseStick, -40), [3, 27], [2.5, 30.25]), smallBall(25.2, 5.8, 3.8));

/**
 * The straight part goes 12.2 across and 17.8 down, which is 34.4 degrees off upright. alongHook
 * repeats that angle and the starting point, so a change to either belongs in both.
 */
const hook = 'M6 4L18.2 21.8C20.8 25.6 21.4 28 23.8 28C26.6 28 27.6 25.2 26.6 22';
/** Turns what lies across an upright stick that begins at 6,4. */
const alongHook = shape => turn(shape, -34.4, 6, 4);
/**
 * The inner stroke of 1.5 hollows the stick of 4.2, leaving walls of 1.35, but only from 13.4
 * below the tip. Above that the stick stays solid except for two slots.
 */
const hockeyStick = cut(
  line(hook, 4.2, { ends: 'round' }),
  overlap(line(hook, 1.5, { ends: 'round' }), alongHook(rectangle(-14, 17.4, 40, 30))),
  [11.8, 14.4].map(y => alongHook(rectangle(0, y, 12, 1.1))),
);
const fieldHockey = join(fit(hockeyStick, [4, 29], [2, 30.25]), smallBall(8, 24.5, 4.95));

const iceHockeyStick = cut(
  area(
    'M25.6 3L28 4L18.2 18.6C16 22 13.2 24 9 24L4.4 24C1.2 24 1.2 19.6 4.4 19.4C9 19.2 12.8 19.8 14.8 18.4Z',
  ),
  area(
    'M15.4 19.8C13.4 21.6 11.4 22.5 9 22.5L4.6 22.5C3.2 22.5 3.2 21 4.6 20.9C8.4 20.7 12.4 21.1 15.4 19.8Z',
  ),
);
/**
 * Two equal ellipses 2.8 apart, with a rectangle filling the side between them; its width of 10.6
 * is twice the radius 5.3.
 */
const puck = join(
  ellipse(22.4, 23.2, 5.3, 2.5),
  rectangle(17.1, 23.2, 10.6, 2.8),
  ellipse(22.4, 26, 5.3, 2.5),
);
const iceHockey = join(iceHockeyStick, cut(puck, ellipse(22.4, 23.2, 4, 1.3)));

// Golf

const dimples = [-3, -2, -1, 0, 1, 2, 3].flatMap(row =>
  [-3, -2, -1, 0, 1, 2, 3].map(column => [column * 2.6 + (row % 2) * 1.3, row * 2.25]),
);
/**
 * Odd rows of dimples shift by half a column. For negative rows the remainder is -1, which shifts
 * left instead but gives the same stagger. The filter keeps the lower left ones: row 1, column -1
 * gives -1.3, 2.25, whose difference 3.55 is above 2.
 */
const golf = join(
  ring(15.5, 12.5, 10.5, 8.75),
  dimples
    .filter(([x, y]) => Math.hypot(x, y) < 7.4 && y - x > 2)
    .map(([x, y]) => disc(15.5 + x, 12.5 + y, 0.75)),
  cut(polygon('10.6,21 20.4,21 17.2,26.4 16.3,30.5,0.6 14.7,30.5,0.6 13.8,26.4'), disc(15.5, 12.5, 11.5)),
);

// Gymnastics

const hangingRing = (x, y) => join(ring(x, y, 4.7, 3.6), rectangle(x - 0.8, 3, 1.6, y - 7.2));
const leg = polygon('7,24.4 9.6,24.4 7.2,29 4.6,29');
/**
 * The left ring is cut by 5.9 around the right one of radius 4.7, so the right ring passes in
 * front with a gap of 1.2.
 */
const gymnastics = join(
  cut(hangingRing(12.4, 11.2), disc(19.6, 13.8, 5.9)),
  hangingRing(19.6, 13.8),
  edge(rectangle(3, 20.6, 26, 4, 0.6), 1.1),
  leg,
  mirror(leg),
);

// Cheer

const bell = ellipse(6, 16, 4.2, 9.2);
/**
 * The corners at x 6.5 lie on the bell's ellipse (16 ± 9.13), so the cone meets it without a step.
 * Recompute them when the bell changes.
 */
const cone = polygon('6.5,6.87 28,13 28,19 6.5,25.13');
const megaphone = join(
  bell,
  cut(edge(cone, 1.5), rectangle(0, 8.4, 8, 15)),
  rectangle(27, 12.6, 3, 6.8, 0.8),
  cut(line('13.4,20 14.4,27.2 21.8,25.2 21.8,18', 1.5, { corners: 'round' }), cone),
);

// Dance

const sole = area(
  'M16 2C19 2 20.6 4.4 20.4 8C20.2 11 19.4 13.4 19.8 17C20.2 21 20.6 27 16 27C11.4 27 11.8 21 12.2 17C12.6 13.4 11.8 11 11.6 8C11.4 4.4 13 2 16 2Z',
);
const toe = area('M8 15.6C11 18.6 21 18.6 24 15.6L24 30L8 30Z');
const danceShoe = cut(join(edge(sole, 1.4), overlap(sole, toe)), line(arc(16, 22.6, 1.9, -90, 90), 1.1));
/**
 * Kept within the left half because the icon joins it with its own mirror image, raised by 4 to
 * suggest a step.
 */
const leftShoe = fit(turn(danceShoe, 16), [4, 15.2], [6, 30.75]);

// Track and field

const shoe = cut(
  area(
    'M2 22.2C2 20.4 4.2 19.8 7 18.8C9.4 17.8 11 15.8 12.4 12.4L14.6 12C15.6 14.8 17.8 15.4 19.8 14.2C20.2 16.6 22 18.8 22 22L22 23.8C22 24.6 21.6 25 20.8 25L5.4 25C3.2 25 2 24 2 22.2Z',
  ),
  ['7.6,17 10.2,19.6', '9.4,15.2 12,17.8', '10.8,13 13.4,15.6'].map(slot => line(slot, 1)),
);
const wing = area(
  'M18.8 17C16.8 9 21.4 4 30 2C30.3 4.8 29.4 7 27.5 8.6L29.6 8.6C29.4 11 28.2 12.9 26.2 14.1L28.2 14.2C27 17.4 24.6 19.4 21.4 20Z',
);
const feathers = join(
  line('M28 8.1C26 9.4 23.4 9.9 19 9.7', 1.2),
  line('M26.8 13.6C25 14.5 22.6 14.8 19 14.5', 1.2),
);
const trackAndField = join(
  shoe,
  edge(wing, 1.3),
  overlap(feathers, wing),
  line(curve('4,27.4 14,28.5 26,26.4'), [0.4, 2, 0.4]),
);

// People

const waves = wave(-6, 0, 1.6, 4.4, 9);
/**
 * Clipped to 3–29, so the wave has straight ends although its path starts further left.
 */
const band = overlap(line(waves, 3.4), rectangle(3, -8, 26, 16));
const swimmer = join(disc(24.8, 12, 3.85), line('M4.5 12.7L8.6 9.2C10.4 7.7 12 7.9 13.4 9.7L21 20', 4.4));
/**
 * The same wave closed into an area. Cutting the swimmer with it makes the cut run parallel to the
 * bands: cut at 15.2, first band from 18.2 - 1.7 = 16.5, so a gap of 1.3 remains.
 */
const water = area(`${waves}L34 20L-6 20Z`);
const swimming = join(cut(swimmer, move(water, 0, 15.2)), move(band, 0, 18.2), move(band, 0, 23.6));

/**
 * Torso, arms and legs are separate limbs; torso and both legs of a wrestler start from one hip
 * point, so move that point in all three. A list of widths has one entry per point.
 */
const wrestling = join(
  disc(12.4, 9.6, 1.75),
  limb('5.6,15.4 10,13.4', 4),
  limb('10,14 14.2,16 18.8,14.2', 2),
  limb('5.6,15.4 9.4,18.8 8.4,24.5', [4, 3, 2.5]),
  limb('5.6,15.4 4.9,20 3.2,24.5', [4, 3, 2.5]),
  disc(18.8, 7.75, 1.75),
  limb('25.8,13.6 22,11', 4),
  limb('21.6,11.2 17.8,13 13.8,12.9', 2),
  limb('25.8,13.6 22.4,18.4 23.4,24.5', [4, 3, 2.5]),
  limb('25.8,13.6 27.5,19.4 28.8,24.5', [4, 3, 2.5]),
);

// Any other sport

const pennant = join(
  edge(polygon('2.4,5,0.6 32.4,15.9,0.4 2.4,26.75,0.6'), 1.5),
  rectangle(5.6, 9, 1.1, 13.8),
  star(12.6, 15.9, 4.3, 1.8),
  [10, 21.8].map(y => move(line('2.8,-2.2 0.8,0 2.8,2.2', 1.1), 0, y)),
);

/**
 * The balls are spread first, so an entry below would replace a ball of the same name.
 */
export const icons = {
  ...balls,
  IconCheer: fit(turn(megaphone, 38), [2, 29.5], [4, 28.25]),
  IconCricket: cricket,
  IconDance: join(leftShoe, move(mirror(leftShoe), 0, -4)),
  IconFieldHockey: fieldHockey,
  IconGolf: golf,
  IconGymnastics: gymnastics,
  IconIceHockey: iceHockey,
  IconLacrosse: lacrosse,
  IconOtherSport: fit(pennant, [0, 32], [5, 26.75]),
  IconSwimming: swimming,
  IconTennis: tennis,
  IconTrackAndField: trackAndField,
  IconWrestling: wrestling,
};
