/*
 * Draws the icons of the player controls from a few parts: triangles, bars, arcs and arrows. Most
 * backward icons are mirrored forward ones, so a change to one side reaches the other. Digits are
 * joined after any mirroring, or they would read backwards.
 */
import { letter } from './letters.mjs';
import {
  arc,
  arrow,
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

/** A triangle with rounded corners that points right and fills the extent. */
function triangle(x, y, radius) {
  // Rounding shortens the tips, so the fit comes last and stretches the triangle back to the full
  // extent. It scales the rounded corners as well.
  return fit(polygon('0,0 17,11 0,22', radius), x, y);
}

const pauseBar = rectangle(4, 4, 9, 24, 1);

// Triangles with a bar, or with each other

const next = join(triangle([4, 21.7], [4.5, 27.5], 0.8), rectangle(24, 4, 4, 24, 1));
const slowForward = join(rectangle(6, 4, 4, 24, 1), triangle([13, 30.25], [4.5, 27.5], 0.8));
const fastForward = join(triangle([4, 20], [5.75, 26.25], 0.8), triangle([16, 32], [5.75, 26.25], 0.8));

// Block arrows

const blockArrow = (left, right) => fit(arrow([left, right], 16, 8, [8, 18], 0.7), [left, right], [7, 25]);

// Arrows that turn in a circle

const replayRing = line(arc(16, 17, 11, 0, 280.5), 4);
/**
 * The half turn about 16,11 makes it point left and puts its middle at y 6, where the ring starts:
 * 17 - 11.
 */
const replayHead = turn(triangle([13.5, 21.5], [11, 21], 0.7), 180, 16, 11);

const back = join(
  line(arc(16, 16, 11.5, 0, 240), 3),
  rectangle(10, 3, 6.5, 3),
  mirror(triangle([21, 28], [0, 9], 0.5)),
);
const five = letter('5', 12, 10, 8, 12, 2);

// Loops: the arrow on the left, and the same one turned

const bend = line('M11 24L9 24C6.24 24 4 21.76 4 19L4 13C4 10.24 6.24 8 9 8L11.7 8', 4);
const loopArrow = join(bend, triangle([11.2, 17.2], [3, 13], 0.5));
const halfTurn = shape => turn(shape, 180);

const loopSlash = '3.5,28.5 28.5,3.5';
/**
 * Keeps the part to the upper left of the slash. The gap is 4.4 wide, 2 for the slash and 1.2 on
 * either side, and its line runs through 16,16, so the half-turned copy is just as clear of the
 * slash.
 */
const [cutLoopArrow] = split(cut(loopArrow, line('-2,34 34,-2', 2 + 2 * 1.2)), loopSlash);

const one = polygon('24.5,5 26.3,5 26.3,13 24.2,13 24.2,7.3 22.3,8.2 22.3,6.2');
/**
 * LoopOne cuts a disc of 7.3 from the turned arrow, which leaves a gap of 1.3 around this one of
 * 6.
 */
const badge = cut(disc(24.5, 9, 6), one);

// Loudspeakers

const loudspeaker = fit(polygon('2,10 9,10,0 18,4 18,28 9,22,0 2,22', 1), [2, 18], [4.25, 27.75]);
const sound = [8.25, 13.25].map(radius => line(arc(16, 16, radius, 45, 135), 2.5));
const muteBar = line('21.5,11.5 30.5,20.5', 2.3);
const muteCross = fit(soften(join(muteBar, turn(muteBar, 90, 26, 16)), 0.5), [21, 31], [11, 21]);

// Corners of the screen

const corner = polygon('2,4 12,4 12,8 6,8,0 6,14 2,14', 0.7);
/**
 * Expects a shape drawn for the upper left. To exit fullscreen, the corner is first turned about
 * 7,9, its own middle, so it faces the other way without leaving its place.
 */
const inAllCorners = shape => [shape, mirror(shape), flip(shape), halfTurn(shape)];

export const icons = {
  IconAudio: join(loudspeaker, sound),
  IconAudioOff: join(loudspeaker, muteCross),
  IconAutoSkip: join(blockArrow(2, 16), blockArrow(18, 32)),
  IconBackward5Sec: join(back, five),
  IconEnterFullscreen: join(inAllCorners(corner)),
  IconExitFullscreen: join(inAllCorners(turn(corner, 180, 7, 9))),
  IconFastForward: fastForward,
  IconForward5Sec: join(mirror(back), five),
  IconLoop: join(loopArrow, halfTurn(loopArrow)),
  IconLoopOff: join(cutLoopArrow, halfTurn(cutLoopArrow), line(loopSlash, 2, { ends: 'round' })),
  IconLoopOne: join(loopArrow, badge, cut(halfTurn(loopArrow), disc(24.5, 9, 6 + 1.3))),
  IconNext: next,
  IconNormalPlay: blockArrow(2, 32),
  IconPause: join(pauseBar, move(pauseBar, 15, 0)),
  IconPlay: triangle([6, 27.75], [1.75, 30.25], 0.8),
  IconPrevious: mirror(next),
  IconReplay: join(replayRing, replayHead),
  IconRewind: mirror(fastForward),
  IconSlowBackward: mirror(slowForward),
  IconSlowForward: slowForward,
};
