/*
 * Draws the icons for an app's main places and functions, such as home, search, messages and
 * settings. Parts are built first, then joined or cut in the `icons` record, which draw.mjs reads.
 * The camera and the magnifier's handle are exported because the camera angles and the zoom icons
 * are built on them too, so a change here shows there as well.
 */
import {
  arc,
  area,
  arrow,
  cut,
  disc,
  fit,
  grow,
  join,
  line,
  mirror,
  move,
  polygon,
  rectangle,
  ring,
  soften,
  star,
  turn,
} from './shapes.mjs';

/** A video camera from the side. */
export const camera = join(rectangle(2, 6, 20, 20, 3), polygon('24,11.36 32,7.53 32,24.47 24,20.64', 0.5));

/** The handle of a magnifier whose lens is a disc of radius 9 at 12, 12. */
export const magnifierHandle = soften(line('17.6,17.6 27.9,27.6', 4), 0.5);

const questionMark = join(
  line('M11.8 12.6C11.8 10 13.5 8.2 16 8.2C18.5 8.2 20.2 9.9 20.2 12.1C20.2 15.1 16 15.4 16 19.2', 2),
  disc(16, 22.9, 1.5),
);

/**
 * Each bar reaches half a unit into the base line, so the join makes one piece: the first, 3 high,
 * runs from 18 to 21.5, and the base from 21 to 22.
 */
const chart = join(
  rectangle(8, 21, 16, 1),
  [3, 7, 5, 10].map((height, index) => rectangle(9 + 4 * index, 21 - height, 2, height + 0.5)),
);

const tooth = polygon('14.5,4 17.5,4 18.8,9 13.2,9');
/**
 * The tooth's foot at y 9 is 7 from the centre, inside the hub's radius of 9.2, so each turned
 * copy stays attached.
 */
const teeth = [0, 45, 90, 135, 180, 225, 270, 315].map(angle => turn(tooth, angle));

const cloud = join(disc(9, 19, 6), disc(14.2, 14.2, 7.2), disc(23.5, 18.5, 6.5), rectangle(9, 16, 14.5, 9));
const upwards = join(polygon('16.5,11.5 22,17.5 11,17.5'), rectangle(14.5, 17, 4, 9));

const roof = fit(polygon('16,4,1.5 29,17,0.8 3,17,0.8'), [3, 29], [4, 17]);
const house = join(roof, rectangle(6, 16, 20, 12, 1));

// Arrows

// The head is drawn larger by what the rounding takes off its corners.
const rightwards = arrow([6, 27.7], 22, 3.8, [8.95, 11.3], 0.8);
/**
 * Raised from y 22 to 16, the middle of the door that it leaves in IconLogout.
 */
const leaving = move(rightwards, 2, -6);

// Bell

const bell = join(
  disc(16, 4.25, 2.5),
  area('M16 4C21.6 4 25 7.6 25 12.5C25 18 26 22 30 25L2 25C6 22 7 18 7 12.5C7 7.6 10.4 4 16 4Z'),
);
/**
 * The rectangle ends at 26.75, the disc's centre, and takes off its upper half; 1.75 stays free
 * below the bell.
 */
const clapper = cut(disc(16, 26.75, 4), rectangle(10, 20, 12, 6.75));
const slash = '3.5,28.5 28.5,3.5';
/**
 * The cut is 4.5 wide and the slash 2, which leaves 1.25 free on either side. It runs from edge to
 * edge, past the slash's ends.
 */
const besideSlash = cut(bell, line('0,32 32,0', 2 + 2 * 1.25));

// Speech bubbles

const frontBubble = join(rectangle(11, 3, 18, 12.5, 3.5), polygon('21,15.4 29,9 29,20.6,0.5'));
const backBubble = join(rectangle(3, 10.5, 17.5, 13, 3.5), polygon('3,17 11.5,23.4 3,29.2,0.5'));

// Trophy

const handle = line('M10 6L5.4 6C4.4 6 4 6.4 4 7.4C4 12 6.4 15.2 13 16', 2);
const trophy = join(
  rectangle(7, 3, 18, 2.5, 0.5),
  area('M8.5 5L23.5 5C23.5 13 21.5 18 16 19.5C10.5 18 8.5 13 8.5 5Z'),
  handle,
  mirror(handle),
  area('M14 18L18 18C18 22 19 24 22 26L10 26C13 24 14 22 14 18Z'),
  rectangle(8, 25, 16, 3, 0.5),
);

// Highlights

const sparkle = area(
  'M26 3.75C26.5 6.7 27.05 7.25 30 7.75C27.05 8.25 26.5 8.8 26 11.75C25.5 8.8 24.95 8.25 22 7.75C24.95 7.25 25.5 6.7 26 3.75Z',
);
const highlights = join(
  star(16.6, 17.6, 9.5, 4.5, 0.8),
  sparkle,
  line(arc(15.2, 15.9, 12.1, 362, 180), [0.2, 1.3, 2, 1.6, 0.2]),
);

// Play tools

const mark = (x, y) => move(join(line('-2.5,-2.5 2.5,2.5', 1.6), line('2.5,-2.5 -2.5,2.5', 1.6)), x, y);
const playTools = join(
  mark(7, 7),
  mark(7, 15),
  mark(25, 7),
  mark(24, 17),
  ring(12, 24, 3.75, 2),
  line('M13 21C14 17 17 15 16.5 7', 1.8),
  polygon('16,4 19.5,9 12.5,9', 0.3),
);

// Drawing

const scribble = line(
  'M4 8L13 4.5C16 3.6 16.6 6 15 8L7.6 16C5.6 18.6 7.4 20 9.6 18.4L20 10C23 7.8 25 10 23 12.8L15 23C13 26 15 27.6 17.6 26.4L27 24',
  [0.8, 2.6, 3, 3.3, 3.6, 4],
  { ends: 'round' },
);

/**
 * Where an arrow or a bubble lies over another shape, its grown outline is cut from that shape
 * first and the original joined afterwards. Joined before the cut, it would be cut away too.
 */
export const icons = {
  IconDrawing: fit(scribble, [4, 28], [3.5, 28]),
  IconExchangesDirect: join(rightwards, turn(rightwards, 180, 16, 16.5)),
  IconExchangesLeague: cut(trophy, star(16, 11, 4, 1.8)),
  IconHelp: cut(disc(16, 16, 13), questionMark),
  IconHighlights: fit(highlights, [2.25, 30], [3.75, 28]),
  IconHome: cut(house, rectangle(13, 18, 6, 11)),
  IconLogout: join(cut(rectangle(4, 4, 14, 24, 2), grow(leaving, 1.5)), leaving),
  IconMenu: join([6, 14, 22].map(y => rectangle(4, y, 24, 3, 0.5))),
  IconMessages: join(frontBubble, cut(backBubble, grow(frontBubble, 2))),
  IconNotifications: join(bell, clapper),
  IconNotificationsOff: join(besideSlash, clapper, line(slash, 2, { ends: 'round' })),
  IconPlayTools: playTools,
  IconRecord: camera,
  IconReports: cut(rectangle(4, 6, 24, 20, 2), chart),
  IconSearch: join(ring(12, 12, 9, 6), magnifierHandle),
  IconSettings: cut(soften(join(disc(16, 16, 9.2), teeth), 0.5, 0.5), disc(16, 16, 4.15)),
  IconUpload: cut(cloud, upwards),
  IconVideo: cut(rectangle(2, 6, 28, 20, 3), polygon('12.4,10.5 21.6,16 12.4,21.5', 0.8)),
};
