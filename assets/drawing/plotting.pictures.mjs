/*
 * Draws a film of 6.2 seconds in which a pin is dragged, the picture is magnified, and the pin is
 * dragged again onto the corner. Each frame follows from its second alone, so frames can be drawn
 * in any order. The time gives the zoom and the pin's tip on the ground, and both are then
 * converted to the screen. Ground, flag and pin are drawn once on load and only placed anew.
 */
import { colours } from './colours.mjs';
import { pitch } from './fields.mjs';
import { area, disc, line, place, rectangle } from './svg.mjs';

const { air, ink, orange, skin, steel, turf, white } = colours;
const yellow = '#ffdd00';
const nail = '#b98a6c';

// How a pin is dragged to a corner of the pitch: roughly at first, then closer, after two fingers have magnified
// the picture.

const width = 270;
const height = 480;
const field = pitch({
  x: 330,
  near: 318,
  far: 130,
  nearWidth: 500,
  farWidth: 300,
  lineWidth: 3,
  thickness: 0,
});
const corner = field.at(-1, 0);

/**
 * Where the first drag starts and ends, in the ground's coordinates. The second stays a little off
 * the corner, so that something is left to correct.
 */
const [atFirst, nearby] = [
  [168, 196],
  [92, 306],
];
const largest = 2.4;

/** Seconds. */
const moments = {
  touch: 0.6,
  drop: 1.9,
  pinch: 2.5,
  magnified: 3.6,
  touchAgain: 4,
  dropAgain: 4.8,
  end: 6.2,
};

/**
 * The stages do not overlap: the pin moves from 0.8 to 1.9 and from 4.2 to 4.8 seconds, and the
 * zoom grows from 2.7 to 3.6, while the pin rests on its spot.
 */
function howPinsAreDragged(second) {
  const { touch, drop, pinch, magnified, touchAgain, dropAgain, end } = moments;
  const first = progress(second, touch + 0.2, drop);
  const second_ = progress(second, touchAgain + 0.2, dropAgain);
  const zoom = 1 + (largest - 1) * progress(second, pinch + 0.2, magnified);
  const tip = between(between(atFirst, nearby, first), corner, second_);

  // What is magnified moves to the middle.
  const centre = between([width / 2, height / 2], corner, (zoom - 1) / (largest - 1));
  // At zoom 1 the centre is the picture's middle and points stay where they are. At 2.4 the
  // corner, 80, 318, lands on the middle, 135, 240, and the pin at 92, 306 appears at 163.8,
  // 211.2: its error of 12 has grown to 28.8.
  const toScreen = ([x, y]) => [(x - centre[0]) * zoom + width / 2, (y - centre[1]) * zoom + height / 2];
  // Scaling the ground from the converted origin moves all its points just as `toScreen` does. The
  // pin gets only a converted position and keeps its size.
  const [left, top] = toScreen([0, 0]);
  const [x, y] = toScreen(tip);

  // The fingers move apart on a diagonal, from 26 to 76 off the middle, in step with the zoom.
  const spread = 26 + 50 * ((zoom - 1) / (largest - 1));
  const fade = Math.min(progress(second, 0, 0.3), 1 - progress(second, end - 0.3, end));
  return [
    rectangle(0, 0, width, height, 0, ink),
    `<g opacity="${fade}">`,
    place(ground, left, top, { scale: zoom }),
    place(pin, x, y),
    finger(x + 4, y + 70, presence(second, touch, drop)),
    finger(x + 4, y + 70, presence(second, touchAgain, dropAgain)),
    finger(width / 2 + spread, height / 2 - spread, presence(second, pinch, magnified)),
    finger(width / 2 - spread, height / 2 + spread, presence(second, pinch, magnified)),
    '</g>',
  ].join('');
}

const flag = line('M0 0V-34', 2.4, white) + area('M0 -34L17 -28L0 -22Z', orange);

/**
 * Far larger than the picture, so that no edge shows while it is moved and magnified.
 */
const ground = [
  rectangle(-400, -400, 1200, 1400, 0, turf),
  rectangle(-400, -400, 1200, 480, 0, air),
  rectangle(-400, 62, 1200, 24, 0, steel),
  field.drawing,
  place(flag, ...corner),
  place(flag, ...field.at(-1, 1), { scale: 0.6 }),
].join('');

/** As the app draws it, its tip at the origin. */
const pin = [
  disc(0, 66, 36, `${yellow}54`),
  disc(0, 66, 26, yellow),
  area('M0 0L-14 22L14 22Z', yellow),
  rectangle(-11, 63, 22, 6, 3, ink),
].join('');

/** Its tip touches the screen at x, y. */
function finger(x, y, opacity) {
  if (opacity === 0) return '';
  const drawing = [
    disc(0, 0, 30, `${white}59`),
    rectangle(-20, -16, 40, 600, 20, skin),
    rectangle(-12, -12, 24, 26, 10, nail),
  ].join('');
  // The tip is the drawing's origin, so the turn leaves it on the point that it touches.
  return `<g opacity="${opacity}">${place(drawing, x, y, { turn: -24 })}</g>`;
}

/** From 0 to 1, slow at both ends. */
function progress(second, from, to) {
  // Clamped first, because the curve is only meant for 0 to 1. A quarter of the time gives 0.0625
  // * 2.5 = 0.16, half gives 0.5.
  const part = Math.min(Math.max((second - from) / (to - from), 0), 1);
  return part * part * (3 - 2 * part);
}

/**
 * For a touch from 0.6 to 1.9 the finger fades in from 0.45 to 0.7, before the pin moves at 0.8,
 * and out from 2 to 2.25, after it has stopped.
 */
const presence = (second, from, to) =>
  Math.min(progress(second, from - 0.15, from + 0.1), 1 - progress(second, to + 0.1, to + 0.35));

const between = ([x, y], [toX, toY], part) => [x + (toX - x) * part, y + (toY - y) * part];

export const pictures = {
  'plotting_instructions.mp4': { width, height, seconds: moments.end, drawing: howPinsAreDragged },
};
