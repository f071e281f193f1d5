/*
 * Draws two pictures of a locked phone with three messages beside a camera, and a hero picture of
 * one warning. `messagesFrom` combines a ready camera drawing with a list of message descriptions,
 * and `message` turns each into a card whose row follows from its place in the list. The cameras,
 * the phone and the messages share one coordinate system, which is moved as a whole at the end, so
 * their positions here are not yet those in the picture.
 */
import { icons as applicationIcons } from '../../sylvo/drawing/application.icons.mjs';
import { icons as deviceIcons } from '../../sylvo/drawing/device.icons.mjs';
import * as shapes from '../../sylvo/drawing/shapes.mjs';
import { indoorCamera, outdoorCamera, portableCamera } from './cameras.mjs';
import { colours } from './colours.mjs';
import { card, phone, words } from './devices.mjs';
import { disc, ellipse, glyph, place, rectangle } from './svg.mjs';

const { critical, fog, ink, orange, primary, sky, slate, steel, warning, white } = colours;

// What the app sends: three messages on a locked phone, beside the camera that they come from. The screen crops the
// picture to the room that it has, so the messages stay clear of its edges.

const dayWithProblem = shapes.cut(
  shapes.join(
    shapes.rectangle(4, 6, 24, 23, 3),
    shapes.rectangle(9, 3, 3, 6, 1),
    shapes.rectangle(20, 3, 3, 6, 1),
  ),
  shapes.polygon('14.2,11.5 17.8,11.5 17.2,20.4 14.8,20.4', 0.4),
  shapes.disc(16, 24.2, 1.9),
);

/**
 * `title` and `text` are the lengths of the bars that stand for words. They start at 126 on a card
 * that ends at 82 + 196 = 278, so a length has to stay below 152.
 */
const lowBattery = { icon: deviceIcons.IconBattery25, colour: critical, title: 92, text: 132 };
const cameraUpdate = { icon: deviceIcons.IconSync, colour: primary, title: 112, text: 100 };
const recordingStatus = { icon: applicationIcons.IconRecord, colour: orange, title: 80, text: 120 };
/**
 * This icon is the shape built above, in the same box of 32 as the icons of the sets, and goes
 * through the same `glyph` call.
 */
const schedulingError = { icon: dayWithProblem, colour: warning, title: 98, text: 128 };

/**
 * The index comes from `map`. Rows start at 60, 109 and 158, which leaves 8 between cards 41 high.
 * A fourth would span 207 to 248 and leave the picture, which is 236 high.
 */
function message({ icon, colour, title, text }, index) {
  const y = 60 + index * 49;
  return [
    card(82, y, 196, 41, 11),
    disc(104, y + 20.5, 13, colour),
    glyph(icon, 104, y + 20.5, 18, white),
    words(126, y + 14.5, title, slate, 7),
    words(126, y + 27, text),
  ].join('');
}

const lockedPhone = phone(120, 206, words(38, 30, 44, white, 11), slate);

const portable = place(portableCamera({ joint: 108, feet: 180 }), 314, 56, { scale: 0.92 });

/**
 * The order matters: the pole stands on its shadow, and the outdoor camera covers the pole's top.
 * The lighter strip starts 2 further right than the darker one, which leaves a shaded edge on the
 * left.
 */
const fixed = [
  place(indoorCamera, 316, 37, { scale: 0.62 }),
  ellipse(326, 222, 26, 4, `${ink}24`),
  rectangle(322, 170, 8, 52, 2, steel),
  rectangle(324, 170, 6, 52, 2, fog),
  place(outdoorCamera, 326, 122, { scale: 0.72 }),
].join('');

/**
 * Everything but the sky disc moves 32 to the left, so the cards run from 50 to 246 in the
 * picture. The camera goes under the phone, and the messages lie on top.
 */
const messagesFrom = (camera, messages) => [
  disc(195, 118, 114, sky),
  place([camera, place(lockedPhone, 120, 14), ...messages.map(message)].join(''), -32, 0),
];

// A warning before the game

const warningBeforeGame = [
  disc(160, 130, 120, sky),
  place(phone(124, 214, words(38, 44, 48, white, 12) + words(46, 62, 32, steel, 5), slate), 98, 22),
  card(40, 106, 240, 64, 14),
  disc(75, 138, 20, warning),
  glyph(deviceIcons.IconWiFiWarning, 75, 137, 26, ink),
  words(108, 129, 96, slate, 8),
  words(108, 147, 140),
  place(glyph(applicationIcons.IconNotifications, 0, 0, 60, orange), 258, 84, { turn: 12 }),
  disc(280, 62, 13, white),
  disc(280, 62, 10, critical),
];

const picture = (width, height, drawing) => ({ width, height, drawing: drawing.join('') });

export const pictures = {
  'kivo-notification-graphic.png': picture(
    390,
    236,
    messagesFrom(portable, [lowBattery, cameraUpdate, recordingStatus]),
  ),
  'notification-graphic.png': picture(
    390,
    236,
    messagesFrom(fixed, [cameraUpdate, recordingStatus, schedulingError]),
  ),
  'notifications-hero.png': picture(320, 260, warningBeforeGame),
};
