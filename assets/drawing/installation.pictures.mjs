/*
 * Draws the fixed cameras with their light off, yellow or red, the portable camera, and two views
 * of a livestream's settings. A camera picture is a shared camera drawing with a lamp laid over
 * it, so the states differ only in the list passed as `lamp`. The livestream views stack a card,
 * rows and controls from back to front. All of them end in `picture`, which turns the layers into
 * one string.
 */
import { icons as deviceIcons } from '../../sylvo/drawing/device.icons.mjs';
import { icons as mediaIcons } from '../../sylvo/drawing/media.icons.mjs';
import { indoorCamera, outdoorCamera, portableCamera } from './cameras.mjs';
import { colours } from './colours.mjs';
import { card, toggle, words } from './devices.mjs';
import { disc, glyph, inside, line, place, rectangle } from './svg.mjs';

const { critical, electric, fog, ink, mist, night, orange, primary, sky, slate, steel, warning, white } =
  colours;

/**
 * A part may be a string or a list of strings. Only one level is flattened: a list nested deeper
 * would be joined with commas, which would end up in the SVG.
 */
const picture = (width, height, ...parts) => ({ width, height, drawing: parts.flat().join('') });

// The fixed cameras, which tell by their light what ails them. It is drawn larger than it is.

const light = colour => [
  disc(0, 0, 17, `${colour}40`),
  disc(0, 0, 12, `${colour}90`),
  disc(0, 0, 8, colour),
  disc(1.5, -2, 3, `${white}c0`),
];
/**
 * Centred on the origin and shaped as a list, like the result of `light`, so that `indoor` and
 * `outdoor` can place either one.
 */
const noLight = [disc(0, 0, 8.5, steel), disc(0, 0, 7, night), disc(1.8, -2.2, 1.6, slate)];

const indoor = lamp => picture(200, 100, place(indoorCamera, 100, 52), place(lamp.join(''), 100, 52 + 24.3));

/**
 * Only the camera is clipped to the picture. The lamp comes after it, so that it covers the light
 * drawn on the camera; its glow reaches 46 + 33.5 + 17 = 96.5 and stays within the height of 100.
 */
const outdoor = lamp =>
  picture(
    200,
    100,
    inside(0, 0, 200, 100, 0, place(outdoorCamera, 100, 46)),
    place(lamp.join(''), 100, 46 + 33.5),
  );

// The portable camera before a pale disc, because it stands on dark screens

const portable = picture(
  235,
  235,
  disc(117.5, 117.5, 114, sky),
  place(portableCamera({ joint: 78, feet: 128 }), 117.5, 82),
);

// Where a game's livestream is switched on, and where its account is chosen

const ostrelTv = (x, y) =>
  rectangle(x - 17, y - 12, 34, 24, 4, orange) + glyph(mediaIcons.IconPlay, x + 0.5, y, 17, white);
const otherAccount = (x, y) =>
  rectangle(x - 17, y - 12, 34, 24, 4, fog) + glyph(mediaIcons.IconPlay, x + 0.5, y, 17, steel);
/**
 * The given point is the upper arm's x and the middle's y: 238, 112 draws from 238, 107 over 243,
 * 112 to 238, 117.
 */
const chevron = (x, y) => line(`M${x} ${y - 5}l5 5l-5 5`, 2.4, steel);
const divider = y => line(`M46 ${y}H254`, 1.2, mist);

const livestreamMenu = picture(
  300,
  170,
  disc(150, 85, 84, sky),
  card(30, 24, 240, 118, 14),
  glyph(deviceIcons.IconStreaming, 64, 54, 26, primary),
  words(92, 54, 84, slate, 8),
  disc(236, 54, 26, `${electric}26`),
  toggle(236, 54, true, 1.4),
  divider(83),
  ostrelTv(64, 112),
  words(92, 106, 104, slate, 8),
  words(92, 120, 66),
  chevron(238, 112),
);

/**
 * A row that is not chosen starts with `false` instead of its highlight. The caller has to filter
 * that out, or the word would be joined into the drawing. The white inner disc makes the radio
 * button: radius 4 in 9 leaves a thick ring, 7 in 9 a thin one.
 */
const choice = (y, isChosen) => [
  isChosen && rectangle(38, y - 21, 224, 42, 8, sky),
  disc(60, y, 9, isChosen ? electric : fog),
  disc(60, y, isChosen ? 4 : 7, white),
  isChosen ? ostrelTv(98, y) : otherAccount(98, y),
  words(126, y, isChosen ? 108 : 82, isChosen ? ink : fog, 8),
];

const livestreamSelector = picture(
  300,
  170,
  disc(150, 85, 84, sky),
  card(30, 12, 240, 146, 14),
  [choice(40, false), choice(85, true), choice(130, false)].flat().filter(Boolean),
);

export const pictures = {
  'image-device-no-lights.png': indoor(noLight),
  'image-device-yellow-lights.png': indoor(light(warning)),
  'image-device-red-lights.png': indoor(light(critical)),
  'mc1-front.png': outdoor(noLight),
  'image-mc1-yellow-lights.png': outdoor(light(warning)),
  'image-mc1-red-lights.png': outdoor(light(critical)),
  'md1-front.png': portable,
  'new-feature_livestream-menu.png': livestreamMenu,
  'new-feature_livestream-selector.png': livestreamSelector,
};
