/*
 * Draws the walkthrough's pictures as SVG text and exports them by file name, each with its size.
 * A scene is an array of fragments that `picture` joins; SVG paints later elements over earlier
 * ones, so the order in an array is also the order from back to front. Smaller drawings, such as
 * the month and the phone screens, are made around their own origin and moved into a scene with
 * `place`. The scenes are built once, while the module loads, so a constant has to stand above the
 * scenes that use it.
 */
import { balls } from '../../sylvo/drawing/balls.mjs';
import { indoorCamera } from './cameras.mjs';
import { colours } from './colours.mjs';
import { card, phone, plusButton, recordingLight, toggle, words } from './devices.mjs';
import { court, players } from './fields.mjs';
import { basketballGame } from './footage.mjs';
import { ground, gym } from './places.mjs';
import { area, disc, glyph, inside, line, place, rectangle } from './svg.mjs';

const { cloud, electric, evening, fog, good, mist, orange, sky, slate, steel, white } = colours;

// The first and the last page: both fixed cameras at work

const bothPlaces = ({ back, front }) => [
  disc(195, 166, 150, sky),
  place(back, 288, 212, { scale: 0.74 }),
  place(front, 132, 318, { scale: 0.9 }),
];
/**
 * The condensed pages are 190 high instead of 332, so both places are smaller and sit higher, and
 * the disc behind them is left out.
 */
const bothPlacesLow = ({ back, front }) => [
  place(back, 290, 166, { scale: 0.62 }),
  place(front, 112, 180, { scale: 0.72 }),
];
const indoorFirst = { back: ground(), front: gym() };
const outdoorFirst = { back: gym(), front: ground() };

// The schedule: a month in which the camera records every game

const games = new Map([
  [2, { ball: balls.IconSoccer, colour: good }],
  [8, { ball: balls.IconBasketball, colour: orange }],
  [11, { ball: balls.IconVolleyball, colour: electric }],
  [13, { ball: balls.IconBasketball, colour: orange }],
  [20, { ball: balls.IconSoccer, colour: good }],
]);

function day(index) {
  // Six cells to a row, 32 wide with gaps of 6: index 8 is column 2 of row 1, so x = 16 + 76 = 92
  // and y = 62 + 38 = 100.
  const [x, y] = [16 + (index % 6) * 38, 62 + Math.floor(index / 6) * 38];
  // The keys of `games` are these cell indexes, counted from zero, and not days of the month.
  const game = games.get(index);
  if (!game) return rectangle(x, y, 32, 32, 6, cloud);
  return [
    rectangle(x, y, 32, 32, 6, game.colour),
    glyph(game.ball, x + 16, y + 16, 23, white),
    recordingLight(x + 30, y + 3, 6.5),
  ].join('');
}

/**
 * Only the dark header is clipped to the card's rounded corners. The two steel strokes come after
 * it, unclipped, because they start 8 above the card and have to stick out. The 24 cells fill four
 * rows, the last ending at 176 + 32 = 208 of 222.
 */
const month = [
  card(0, 0, 254, 222, 14),
  inside(0, 0, 254, 222, 14, rectangle(0, 0, 254, 46, 0, evening)),
  words(20, 24, 80, white, 8),
  line('M60 -8V10M194 -8V10', 8, steel),
  ...Array.from({ length: 24 }, (_, index) => day(index)),
].join('');

const schedule = [
  disc(195, 150, 138, sky),
  place(month, 48, 34),
  place(indoorCamera, 286, 242, { scale: 0.95 }),
];

// Recording on the fly: the app's plus button, larger than life

const earlierRecording = y => [
  rectangle(12, y, 42, 28, 4, mist),
  words(62, y + 9, 50),
  words(62, y + 21, 32, mist),
];

const recordingsScreen = [
  words(14, 30, 56, slate, 7),
  place(inside(0, 0, 112, 66, 6, basketballGame(112, 66)), 12, 44),
  recordingLight(24, 56, 5),
  ...[122, 158, 194].flatMap(earlierRecording),
].join('');

/**
 * The last two digits of the disc colours are their opacity in hex, 26 for about 15 % and 40 for
 * about 25 %. The discs overlap, so the glow gets stronger towards the button.
 */
const onTheFly = [
  disc(160, 140, 126, sky),
  place(phone(136, 236, recordingsScreen), 92, 22),
  disc(222, 214, 50, `${electric}26`),
  disc(222, 214, 40, `${electric}40`),
  plusButton(222, 214, 30),
];

// Practice: several areas of one court, each recorded by itself

const zones = [
  { from: -1, to: -0.34, colour: orange },
  { from: -0.32, to: 0.32, colour: electric },
  { from: 0.34, to: 1, colour: good },
];

/**
 * Place across the court, on the same scale from -1 to 1 as `zones`, then depth and colour. Each
 * zone holds two of them, and the big court and the three films use this one list, so they show
 * the same players.
 */
const drills = [
  [-0.8, 0.3, white],
  [-0.6, 0.62, orange],
  [-0.16, 0.3, orange],
  [0.14, 0.62, white],
  [0.58, 0.3, white],
  [0.76, 0.62, orange],
];

function zoneOutline(field, { from, to, colour }) {
  const outline = field.path([from, 0], [to, 0], [to, 1], [from, 1]);
  // A fill closes its path by itself, but a stroke doesn't: without the Z the fourth side would be
  // missing.
  return area(outline, `${white}40`) + line(`${outline}Z`, 3, colour);
}

function zoneFootage({ from, to, colour }) {
  const [width, height] = [84, 56];
  // Moves the court sideways until the middle of the zone is in the middle of the film. For the
  // orange zone, from + to = -1.34, so x = 42 + 71 = 113: the court goes right and its left part
  // comes into view. The electric zone adds up to 0 and keeps x = 42.
  const x = width / 2 - (106 * (from + to)) / 2;
  const field = court({ x, near: 66, far: 14, nearWidth: 252, farWidth: 196, lineWidth: 1.8 });
  const footage = rectangle(0, 0, width, height, 0, mist) + field.drawing + players(field, 21, drills);
  // The rectangle is 3 larger than the film on every side and becomes its frame, in the colour of
  // the zone's outline on the big court.
  return [
    rectangle(-3, -3, width + 6, height + 6, 8, colour),
    inside(0, 0, width, height, 5, footage),
    recordingLight(width - 10, 10, 5),
  ].join('');
}

const practiceCourt = court({ x: 160, near: 172, far: 90, nearWidth: 258, farWidth: 178 });

const practice = [
  practiceCourt.drawing,
  ...zones.map(zone => zoneOutline(practiceCourt, zone)),
  players(practiceCourt, 20, drills),
  place(indoorCamera, 160, 44, { scale: 0.8 }),
  ...zones.map((zone, index) => place(zoneFootage(zone), 22 + index * 96, 211)),
];

// Camera controls: which teams the camera records

const teams = [
  { ball: balls.IconBasketball, colour: orange, isRecorded: true },
  { ball: balls.IconVolleyball, colour: electric, isRecorded: true },
  { ball: balls.IconSoccer, colour: steel, isRecorded: false },
  { ball: balls.IconFootball, colour: good, isRecorded: true },
];

/**
 * `map` hands over the index, which sets the row: y is 68, 112, 156 and 200 for the four teams.
 */
function teamRow({ ball, colour, isRecorded }, index) {
  const y = 68 + index * 44;
  return [
    disc(30, y, 15, colour),
    glyph(ball, 30, y, 21, white),
    words(54, y - 5, 42, isRecorded ? slate : fog),
    words(54, y + 7, 28, mist),
    toggle(125, y, isRecorded),
  ].join('');
}

const cameraControls = [
  disc(160, 140, 126, sky),
  place(gym(), 230, 236, { scale: 0.64 }),
  place(phone(150, 236, words(16, 32, 66, slate, 8) + teams.map(teamRow).join('')), 22, 22),
];

/**
 * `drawing` has to be a flat array of strings, since a nested array would be turned into text with
 * commas between its parts.
 */
const picture = (width, height, drawing) => ({ width, height, drawing: drawing.join('') });

export const pictures = {
  'indoor-outdoor-front.png': picture(390, 332, bothPlaces(indoorFirst)),
  'indoor-outdoor-front-condensed.png': picture(390, 190, bothPlacesLow(indoorFirst)),
  'outdoor-indoor-front.png': picture(390, 332, bothPlaces(outdoorFirst)),
  'outdoor-indoor-front-condensed.png': picture(390, 190, bothPlacesLow(outdoorFirst)),
  'ostrel-schedule-hero.png': picture(390, 300, schedule),
  'record-events.png': picture(320, 280, onTheFly),
  'practice-angles-hero.png': picture(320, 276, practice),
  'camera-controls-hero.png': picture(320, 280, cameraControls),
};
