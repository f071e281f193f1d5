/*
 * Composes three pictures of one size, each a list of SVG pieces in which later ones cover earlier
 * ones. `picture` joins and clips a list, and `draw.mjs` writes the result under its key in
 * `pictures`.
 */
import { indoorCamera, outdoorCamera, portableCamera } from './cameras.mjs';
import { colours } from './colours.mjs';
import { court, pitch } from './fields.mjs';
import { tree } from './places.mjs';
import { area, disc, inside, line, place, rectangle } from './svg.mjs';

// Each camera large in front of the place that it is made for

const { air, cloud, fog, lawn, mist, orange, sky, steel, white } = colours;
const [WIDTH, HEIGHT] = [326, 135];

/**
 * A list rather than a string, to be spread into the gym after the court, which would otherwise
 * cover it.
 */
const basket = [
  rectangle(262, 18, 50, 36, 3, white),
  line('M262 18h50v36h-50zM278 32h18v14h-18z', 2, steel),
  line('M277 50h20', 3.4, orange),
  line('M279 53l3 17M287 53v17M295 53l-3 17M281 61h12', 1.2, steel),
];

/**
 * The court is 620 wide and reaches down to 170, far beyond the picture; the clipping in `picture`
 * cuts it off.
 */
const inGym = [
  rectangle(0, 0, WIDTH, HEIGHT, 0, mist),
  rectangle(14, 14, 38, 26, 3, cloud),
  rectangle(60, 14, 38, 26, 3, cloud),
  rectangle(0, 88, WIDTH, 20, 0, fog),
  court({ x: 163, near: 170, far: 106, nearWidth: 620, farWidth: 430, lineWidth: 2 }).drawing,
  ...basket,
  place(indoorCamera, 163, 54, { scale: 0.92 }),
];

/**
 * Shared by both outdoor pictures, so a change here shows in each.
 */
const outdoors = [
  rectangle(0, 0, WIDTH, HEIGHT, 0, sky),
  disc(270, 30, 13, white),
  area('M0 106V74Q40 58 84 76Q128 62 170 78Q224 60 262 76Q300 64 326 72V106Z', air),
  tree(22, 98, 30),
  tree(60, 98, 40),
  tree(292, 98, 44),
  rectangle(0, 95, WIDTH, 40, 0, lawn),
  pitch({ x: 163, near: 118, far: 99, nearWidth: 296, farWidth: 240, lineWidth: 1.4, thickness: 0 }).drawing,
];

/**
 * The pole starts at 100, behind the camera's arm, which ends at 50 + 80 × 0.86 ≈ 119.
 */
const onPole = [
  ...outdoors,
  rectangle(158, 100, 10, 40, 0, steel),
  rectangle(161, 100, 7, 40, 0, fog),
  place(outdoorCamera, 163, 50, { scale: 0.86 }),
];

/**
 * The feet stand at 40 + 114 × 0.78 ≈ 129, just above the lower edge at 135.
 */
const onTripod = [...outdoors, place(portableCamera({ joint: 66, feet: 114 }), 163, 40, { scale: 0.78 })];

const picture = drawing => ({
  width: WIDTH,
  height: HEIGHT,
  drawing: inside(0, 0, WIDTH, HEIGHT, 6, drawing.join('')),
});

export const pictures = {
  'choose-kivo.png': picture(onTripod),
  'choose-indoor.png': picture(inGym),
  'choose-outdoor.png': picture(onPole),
};
