import { icons as actionIcons } from '../../sylvo/drawing/action.icons.mjs';
import { icons as applicationIcons } from '../../sylvo/drawing/application.icons.mjs';
import { indoorCamera } from './cameras.mjs';
import { colours } from './colours.mjs';
import { card, words } from './devices.mjs';
import { area, disc, glyph, line, place, rectangle } from './svg.mjs';

const { electric, ember, evening, fog, good, ink, night, orange, primary, sky, slate, steel, white } =
  colours;

const picture = (width, height, ...parts) => ({ width, height, drawing: parts.flat().join('') });

// How the fixed cameras are loosened and turned. What the hand touches is orange, and blue arrows say which way. They
// stand on black pages.

const arrowHead = (x, y, turn) => place(area('M-2 -9L11 0L-2 9Z', electric), x, y, { turn });
const turnsBothWays = (x, y, turn) =>
  place(line('M-9 -32Q9 0 -9 32', 6, electric) + arrowHead(-11, -35, -122) + arrowHead(-11, 35, 122), x, y, {
    turn,
  });

/** Pulled out on either side, so that the camera tilts. */
const pin = [
  rectangle(70, -5, 30, 10, 2, steel),
  rectangle(94, -13, 12, 28, 4, ember),
  rectangle(94, -13, 12, 24, 4, orange),
].join('');
const pullOut = line('M112 0H121', 6, electric) + arrowHead(124, 0, 0);

const indoorPins = picture(
  280,
  210,
  disc(140, 105, 102, sky),
  place(pin + pullOut, 140, 105),
  place(pin + pullOut, 140, 105, { scale: '-1 1' }),
  place(indoorCamera, 140, 105),
);

/** The outdoor camera from its right side: its lenses look to the right. */
const outdoorSide = [
  rectangle(-12, 30, 24, 66, 4, steel),
  rectangle(-6, 30, 18, 66, 4, fog),
  rectangle(-34, 78, 68, 24, 5, slate),
  disc(-22, 90, 2.6, fog),
  disc(22, 90, 2.6, fog),
  rectangle(50, -26, 14, 46, 7, night),
  rectangle(-52, -40, 108, 78, 18, steel),
  rectangle(-52, -40, 108, 72, 18, fog),
  rectangle(-60, -46, 138, 25, 10, evening),
  rectangle(-60, -46, 138, 20, 10, slate),
].join('');

const knob = [
  disc(0, 2, 19, ember),
  disc(0, 0, 19, orange),
  line('M0 -12V12M-10.4 -6L10.4 6M-10.4 6L10.4 -6', 3.4, ember),
].join('');

const latch = [
  rectangle(-24, -14, 36, 30, 5, ink),
  rectangle(-24, -14, 36, 26, 5, slate),
  rectangle(-4, -8, 46, 18, 5, ember),
  rectangle(-4, -8, 46, 14, 5, orange),
  disc(5, -1, 3, white),
].join('');

const outdoorKnob = picture(
  280,
  210,
  disc(140, 105, 102, sky),
  place(outdoorSide, 130, 92),
  place(knob, 130, 100),
  place(latch, 136, 146),
  line('M186 146H199', 6, electric),
  arrowHead(202, 146, 0),
  turnsBothWays(236, 88, 0),
);

// What becomes of the installation: two things are done, the maker has the third

const done = (y, width) => [
  disc(72, y, 13, good),
  glyph(actionIcons.IconConfirm, 72, y, 18, white),
  words(100, y - 6, width, slate, 8),
  words(100, y + 8, width * 0.62),
];

const orderStatus = picture(
  300,
  190,
  disc(150, 95, 94, sky),
  card(36, 16, 228, 156, 14),
  line('M72 46V142', 3, fog),
  done(46, 112),
  done(94, 132),
  disc(72, 142, 17, `${electric}33`),
  disc(72, 142, 13, electric),
  glyph(applicationIcons.IconNotifications, 72, 142, 17, white),
  words(100, 136, 96, ink, 8),
  words(100, 150, 64, primary),
);

export const pictures = {
  'camera-indoor-adjustment-pins.png': indoorPins,
  'mc1-side.png': outdoorKnob,
  'order-status.png': orderStatus,
};
