/*
 * Draws the single-colour icons of the controls in boxes of 32, 24 or 16 units. An entry of
 * `icons` is a bare area, a list of layers, or an object that also names a size and, where needed,
 * a box. The shape functions turn and flip about 16 by default, so drawings in a smaller box must
 * pass their own middle, such as 8.
 */
import {
  area,
  cut,
  disc,
  fit,
  flip,
  join,
  line,
  mirror,
  move,
  polygon,
  rectangle,
  soften,
  split,
  turn,
} from './shapes.mjs';

/** A diagonal cross in the middle of a box. */
function cross(box, reach, width, radius) {
  const middle = box / 2;
  const bar = line(`${middle - reach},${middle} ${middle + reach},${middle}`, width);
  // The corners are rounded while the cross is still upright, and only those that stand out, since
  // `soften` leaves inner ones sharp by default.
  return turn(soften(join(bar, turn(bar, 90, middle, middle)), radius), 45, middle, middle);
}

const expandUp = fit(soften(line('2,11 8,5 14,11', 2.25), 0.75), [1.75, 14.25], [4.25, 11.75]);
const turnedChevron = angle => ({ box: 16, size: 'small', layers: [turn(expandUp, angle, 8, 8)] });
/**
 * The extent is not centred on 16. Half a turn takes 10 to 21.25 into 10.75 to 22, and the forward
 * icon then moves that by 1.25, to 12 to 23.25.
 */
const back = fit(line('20,6 11,16 20,26', 2), [10, 21.25], [6, 26]);

const almond = area(
  'M3 16C6 10 10.4 6.4 16 6.4C21.6 6.4 26 10 29 16C26 22 21.6 25.6 16 25.6C10.4 25.6 6 22 3 16Z',
);
const eye = cut(fit(soften(almond, 1), [2.75, 29], [6.75, 26]), disc(15.9, 16.4, 6.75));
const slash = '4.75,28 29,3.75';
/**
 * The gap follows the same diagonal as the slash, x + y = 32.75, but is 4.7 wide: 2 for the slash
 * and 1.35 clear on either side. It starts and ends beyond the eye, so no bridge is left between
 * the two pieces.
 */
const eyePieces = split(cut(eye, line('-2,34.75 34.75,-2', 2 + 2 * 1.35)), slash);

const bracket = line('17.6,8.1 24.4,8.1 24.4,14.9', 2.25, { ends: 'round', corners: 'round' });

// Windows

const frame = cut(rectangle(4, 7, 24, 18.67, 1.33), rectangle(6, 9, 20, 14.67, 0.89));
const layout = (x, y, width, height) => join(frame, rectangle(x, y, width, height, 0.44));

/**
 * The cut removes the frame's upper right part. Each disc has the radius of half the frame's 2
 * units and sits in the middle of a cut end, which makes that end round.
 */
const brokenFrame = join(cut(frame, rectangle(11.25, 0, 30, 19.25)), disc(11.25, 8, 1), disc(27, 19.25, 1));

// A box that an arrow leaves

const leavingArrow = join(line('9.5,3.5 12.5,3.5 12.5,6.5', 1), line('7.9,8.1 12.4,3.6', 1));
const openBox = line('7.5,5.5 5.5,5.5 5.5,10.5 10.5,10.5 10.5,8.5', 1);

// Timeline

const shafts = ['6.5,16 27,16', '9.8,12.7 27,12.7', '9.8,19.3 27,19.3'].map(points => line(points, 2));
/**
 * The outer shafts start at x 9.8 because the arrowhead's arms pass through there at y 12.7 and
 * 19.3; a change to the head's slope must move them too.
 */
const extendLeft = join(rectangle(5, 6, 2, 20), line('14.5,8 6.5,16 14.5,24', 2), shafts);
const shiftLeft = join(rectangle(8, 7, 3, 18, 0.5), rectangle(9, 14.5, 17.75, 3, 0.5));

// Others

const caret = fit(polygon('5,6 11,6 8,10', 0.5), [5, 11], [6.5, 10.5]);
const square = (x, y) => rectangle(x, y, 8.2, 8.2, 0.5);

export const icons = {
  IconUIDismissLarge: { size: 'large', layers: [cross(32, 12, 2, 0.4)] },
  IconUIDismissMedium: { box: 24, size: 'medium', layers: [cross(24, 8.8, 2, 0.4)] },
  IconUIDismissSmall: { box: 16, size: 'small', layers: [cross(16, 5, 1.25, 0.3)] },
  IconUIExpandCollapseDown: { box: 16, size: 'small', layers: [flip(expandUp, 8)] },
  IconUIExpandCollapseLeft: turnedChevron(-90),
  IconUIExpandCollapseRight: turnedChevron(90),
  IconUIExpandCollapseUp: turnedChevron(0),
  IconUIExpandContent: [bracket, turn(bracket, 180, 16.25, 16.25)],
  IconUIHide: [line(slash, 2, { ends: 'round' }), ...eyePieces],
  IconUILayoutBottom: layout(8, 17, 16, 4.67),
  IconUILayoutDetach: join(brokenFrame, rectangle(14.5, 5.5, 13.5, 10.5, 1.5)),
  IconUILayoutFull: layout(8, 11, 16, 10.67),
  IconUILayoutLeft: layout(8, 11, 5.33, 10.67),
  IconUILayoutMinimize: layout(8.125, 11, 15.75, 2),
  IconUILayoutRight: layout(18.67, 11, 5.33, 10.67),
  IconUIMenuCollapse: caret,
  IconUIMenuExpand: flip(caret, 8),
  IconUIMore: { box: 16, size: 'small', layers: [join([2, 8, 14].map(x => disc(x, 8, 2)))] },
  IconUINavigationBack: { size: 'large', layers: [back] },
  IconUINavigationForward: { size: 'large', layers: [move(turn(back, 180), 1.25, 0)] },
  IconUINewWindow: { box: 16, size: 'small', layers: [join(leavingArrow, openBox)] },
  IconUIReorder: join([7, 13, 19, 25].map(y => [disc(12, y, 2), disc(20, y, 2)])),
  IconUIShow: [eye, disc(15.9, 16.4, 4.67)],
  IconUITimelineExtendLeft: extendLeft,
  IconUITimelineExtendRight: mirror(extendLeft),
  IconUITimelineShiftLeft: shiftLeft,
  IconUITimelineShiftRight: mirror(shiftLeft),
  IconUIViewGrid: [square(17.8, 6), square(6, 6), square(17.8, 17.8), square(6, 17.8)],
};
