import { balls } from './balls.mjs';
import {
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
  scale,
  star,
  turn,
  wave,
} from './shapes.mjs';

const smallBall = (x, y, radius) => ring(x, y, radius, radius - 1.35);

// Sticks, bats and rackets are drawn upright and then turned into their extent

const bat = join(
  edge(rectangle(12, 12, 8, 19, 2.5), 1.5),
  rectangle(14.6, 1, 2.8, 11.5),
  rectangle(13.6, 0, 4.8, 2, 0.5),
);
const cricket = join(
  fit(turn(bat, 40), [4, 29], [1, 29]),
  smallBall(22.6, 24.55, 4.95),
  overlap(line('M16 22C20 22 25 25 25 31', 1), disc(22.6, 24.55, 4.2)),
);

const strings = [-4.5, -1.5, 1.5, 4.5].map(gap => [
  rectangle(15.6 + gap, 0, 0.8, 20),
  rectangle(6, 9.1 + gap, 20, 0.8),
]);
const racket = join(
  edge(ellipse(16, 9.5, 7.6, 9.5), 1.5),
  overlap(join(strings), ellipse(16, 9.5, 6.8, 8.7)),
  cut(polygon('13.4,17 18.6,17 17.4,21.6 17.4,33,0.6 14.6,33,0.6 14.6,21.6'), ellipse(16, 9.5, 7, 9)),
);
const tennis = join(
  cut(fit(turn(racket, 40), [3, 26.5], [2, 30]), disc(22.5, 21.4, 6.6)),
  smallBall(22.5, 21.4, 5.5),
  overlap(line('M16 19C20 17 20 25 24 23C26 22 25 18 28 17', 1), disc(22.5, 21.4, 4.8)),
);

const net = join(
  [11.2, 14.4, 17.6, 20.8].map(x => rectangle(x - 0.4, 0, 0.8, 18)),
  [4.2, 7.4, 10.6, 13.8].map(y => rectangle(8, y - 0.4, 16, 0.8)),
);
const head = area(
  'M16 0C20.6 0 23 2.6 22.6 7C22.2 11.4 18 14 17.6 20L14.4 20C14 14 9.8 11.4 9.4 7C9 2.6 11.4 0 16 0Z',
);
const lacrosseStick = join(edge(head, 1.5), overlap(net, head), rectangle(14.4, 17, 3.2, 16.5, 0.6));
const lacrosse = join(fit(turn(lacrosseStick, -40), [3, 27], [2.5, 30.25]), smallBall(25.2, 5.8, 3.8));

const hook = 'M6 3L20.5 22.5C22.5 25.4 23.3 28 25.4 28C27.4 28 27.6 25.6 27 23.6';
const hockeyStick = cut(
  line(hook, 4.2, { ends: 'round' }),
  overlap(line(hook, 1.5, { ends: 'round' }), rectangle(0, 14, 32, 20)),
  [10, 12.6].map(y => turn(rectangle(5, y, 10, 1.1), -36.5, 10, 9)),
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
const puck = join(ellipse(20.7, 23, 5.7, 2.6), rectangle(15, 23, 11.4, 2.9), ellipse(20.7, 25.9, 5.7, 2.6));
const iceHockey = join(iceHockeyStick, cut(puck, ellipse(20.7, 23, 4.4, 1.4)));

// Golf

const dimples = [-3, -2, -1, 0, 1, 2, 3].flatMap(row =>
  [-3, -2, -1, 0, 1, 2, 3].map(column => [column * 2.6 + (row % 2) * 1.3, row * 2.25]),
);
const golf = join(
  ring(15.5, 12.5, 10.5, 8.75),
  dimples
    .filter(([x, y]) => Math.hypot(x, y) < 7.4 && y - x > 2)
    .map(([x, y]) => disc(15.5 + x, 12.5 + y, 0.75)),
  cut(polygon('10.6,21 20.4,21 17.2,26.4 16.3,30.5,0.6 14.7,30.5,0.6 13.8,26.4'), disc(15.5, 12.5, 11.5)),
);

// Gymnastics

const hangingRing = (x, y) => join(ring(x, y, 5.2, 4.1), rectangle(x - 0.8, 3, 1.6, y - 7.7));
const leg = polygon('7,24.4 9.6,24.4 7.2,29 4.6,29');
const gymnastics = join(
  cut(hangingRing(12, 10.8), disc(19.6, 13.6, 6)),
  hangingRing(19.6, 13.6),
  edge(rectangle(3, 20.6, 26, 4, 0.6), 1.1),
  leg,
  mirror(leg),
);

// Cheer

const bell = ellipse(4.5, 15, 3.2, 8.7);
const cone = area('M4.5 6.3L27 12.4L27 17.6L4.5 23.7Z');
const megaphone = join(
  bell,
  cut(cone, polygon('4,9.4 25.5,13.8 25.5,16.2 4,20.6')),
  rectangle(26, 11.6, 3, 6.8, 0.8),
  cut(line('M11 20L12 26L20 24L20 17', 1.5, { corners: 'round' }), cone),
);

// Dance

const sole = area(
  'M16 2C19 2 20.6 4.4 20.4 8C20.2 11 19.4 13.4 19.8 17C20.2 21 20.6 27 16 27C11.4 27 11.8 21 12.2 17C12.6 13.4 11.8 11 11.6 8C11.4 4.4 13 2 16 2Z',
);
const danceShoe = cut(
  sole,
  overlap(scale(sole, 0.76, 16, 14.5), rectangle(0, 0, 32, 18.5)),
  area('M14 22.6C14 20.4 18 20.4 18 22.6L17 22.6C17 21.6 15 21.6 15 22.6Z'),
);
const leftShoe = fit(turn(danceShoe, 16), [4, 15.2], [6, 30.75]);

// Track and field

const shoe = cut(
  area(
    'M2 22C2 19 6 18.6 9 16.6L13 12.4C14.6 14.4 17.6 15 20.4 13.6C21.8 16 23.2 19.4 23.4 22.6C23.5 24.2 22.8 25 21.6 25L3.4 25C2.4 25 2 24.4 2 23.4Z',
  ),
  ['9.6,17 12,19', '10.4,14.8 12.8,16.8', '11.2,12.6 13.6,14.6'].map(slot => line(slot, 0.9)),
);
const wing = area('M19.4 15.6C19 9 23.4 4 30 2C30.4 9.4 28.2 15 22 19Z');
const feathers = join(
  line('M20 12C23.6 12.2 27 10.8 31 7.4', 1.1),
  line('M20 15.8C23.2 15.6 26 14.6 29.4 12', 1.1),
);
const trackAndField = join(
  shoe,
  edge(wing, 1.4),
  overlap(feathers, wing),
  line(curve('4,27.6 14,28.6 26,26.4'), [0.4, 1.8, 0.4]),
);

// People

const waves = wave(-1.6, -0.8, 1.6, 4.4, 8);
const band = overlap(line(waves, 3.4), rectangle(3, -8, 26, 16));
const swimmer = join(
  disc(24.6, 13.4, 3.85),
  line(curve('4,13.4 8.4,8.3 12.6,7.7 16.4,11.6 21.5,19'), [2, 3.6, 4.4, 6]),
);
const swimming = join(cut(swimmer, move(line(waves, 5.6), 0, 18.6)), move(band, 0, 18.6), move(band, 0, 24));

const limb = (points, width) => line(points, width, { ends: 'round', corners: 'round' });
const wrestling = join(
  disc(12, 9.8, 1.75),
  limb('5.4,15.6 9.6,13.8', 4),
  limb('9.8,14.2 14,16.2 19,14.4', 2),
  limb('5,16 8.6,19.4 6.8,24.6', 2.4),
  limb('4.6,16 4.4,20 3.2,24.6', 2.4),
  disc(18.6, 7.75, 1.75),
  limb('26,13.6 21.8,11', 4),
  limb('21.4,11.2 17.6,13 13.8,13', 2),
  limb('26,14 22.6,18.6 24.2,24.6', 2.4),
  limb('26.6,14 27.6,19.4 28.8,24.6', 2.4),
);

// Any other sport

const pennant = join(
  edge(polygon('2.4,5,0.6 32.4,15.9,0.4 2.4,26.75,0.6'), 1.5),
  rectangle(5.6, 9, 1.1, 13.8),
  star(12.6, 15.9, 4.3, 1.8),
  [10, 21.8].map(y => move(line('2.8,-2.2 0.8,0 2.8,2.2', 1.1), 0, y)),
);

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
  IconSwimming: fit(swimming, [3, 29], [6, 27]),
  IconTennis: tennis,
  IconTrackAndField: trackAndField,
  IconWrestling: wrestling,
};
