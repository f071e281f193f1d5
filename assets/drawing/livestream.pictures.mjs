/*
 * Draws three pictures about livestreams: fans before a television, the switch with its accounts,
 * and a camera linked to an account. Each is a flat list of SVG strings, painted in the order of
 * the list, and `picture` joins it at the end. The television's content is drawn at the size of
 * the television that shows it, the football game among them.
 */
import { icons as actionIcons } from '../../sylvo/drawing/action.icons.mjs';
import { icons as deviceIcons } from '../../sylvo/drawing/device.icons.mjs';
import { icons as mediaIcons } from '../../sylvo/drawing/media.icons.mjs';
import { indoorCamera } from './cameras.mjs';
import { colours } from './colours.mjs';
import { card, television, toggle, words } from './devices.mjs';
import { footballGame } from './footage.mjs';
import { disc, glyph, inside, line, place, rectangle } from './svg.mjs';

const { critical, electric, fog, good, ink, mist, orange, primary, sky, slate, white } = colours;

/**
 * The point is the top left corner. Dot and text sit at y + 9.5, half the height of 19, and the
 * same number as radius makes the ends fully round.
 */
const liveBadge = (x, y) =>
  rectangle(x, y, 48, 19, 9.5, critical) +
  disc(x + 11.5, y + 9.5, 3.8, white) +
  words(x + 20, y + 9.5, 20, white, 5);

// Fans in front of a game

const fan = (x, y, shirt, hair) => [
  rectangle(x - 6, y - 14, 12, 20, 4, '#b97f5b'),
  disc(x, y - 24, 17, hair),
  rectangle(x - 30, y - 4, 60, 70, 22, shirt),
];
/**
 * The shirts reach below the picture: for y = 232 they end at 232 - 4 + 70 = 298, beyond the
 * height of 280. They rely on the clip in `livestream` to end them.
 */
const fans = [
  ...fan(94, 232, orange, '#4a2f22'),
  ...fan(226, 232, orange, '#9a6a3d'),
  ...fan(160, 242, electric, ink),
].join('');

/**
 * The clip is the circle of the sky disc: 28 + 132 = 160 and 8 + 132 = 140 are its centre. The
 * fans are thus cut off along the edge of the disc, while the television may stand out over it.
 */
const livestream = [
  disc(160, 140, 132, sky),
  place(television(236, 134, footballGame(236, 134)), 42, 26),
  liveBadge(52, 36),
  inside(28, 8, 264, 264, 132, fans),
];

// The switch of a game's livestream, and the account that it goes to

const account = (y, isChosen) => [
  disc(50, y, 9, isChosen ? electric : fog),
  disc(50, y, isChosen ? 4 : 7, white),
  words(76, y, isChosen ? 110 : 84, isChosen ? slate : fog, 7),
];

/**
 * The accounts are spread because `picture` does not flatten here.
 */
const setToLivestream = [
  disc(140, 85, 84, sky),
  card(20, 12, 240, 146, 14),
  glyph(deviceIcons.IconStreaming, 50, 46, 26, primary),
  words(76, 39, 90, slate, 8),
  words(76, 53, 60),
  disc(222, 46, 30, `${electric}26`),
  toggle(222, 46, true, 1.5),
  line('M36 76H244', 1.2, mist),
  ...account(100, true),
  ...account(134, false),
];

// A camera and the account that shows its games

const linkedAccount = [
  disc(88, 112, 80, sky),
  disc(232, 112, 80, '#ffefe5'),
  place(indoorCamera, 84, 114, { scale: 0.84 }),
  place(
    television(112, 70, rectangle(0, 0, 112, 70, 0, orange) + glyph(mediaIcons.IconPlay, 58, 35, 42, white)),
    184,
    76,
  ),
  disc(160, 112, 26, white),
  disc(160, 112, 21, good),
  glyph(actionIcons.IconConfirm, 160, 112, 27, white),
];

/**
 * Expects a flat list of strings. A nested list would be turned into text with commas between its
 * parts.
 */
const picture = (width, height, drawing) => ({ width, height, drawing: drawing.join('') });

export const pictures = {
  'livestream-to-ostreltv.png': picture(320, 280, livestream),
  'set-to-livestream.png': picture(280, 170, setToLivestream),
  'linked-account.png': picture(320, 229, linkedAccount),
};
