/*
 * Draws two stills on a sky disc, for calibration and upload, and the external battery both as a
 * poster and as a film. The battery scene is a function of how far the plug is in, from 0 to 1.
 * The poster asks for 1, and the film derives the value from the time of each frame, so it ends on
 * the same scene as the poster.
 */
import { icons as actionIcons } from '../../sylvo/drawing/action.icons.mjs';
import { icons as deviceIcons } from '../../sylvo/drawing/device.icons.mjs';
import { portableCamera } from './cameras.mjs';
import { colours } from './colours.mjs';
import { phone, words } from './devices.mjs';
import { pitch } from './fields.mjs';
import { area, disc, glyph, line, place, rectangle } from './svg.mjs';

const { air, cloud, electric, evening, fog, ink, orange, primary, sky, slate, steel, turf, white } = colours;

// What a new owner of the portable camera learns first

const width = 311;
/**
 * This size holds for the pictures made by `onSky`; the battery scene has its own in `still`.
 */
const height = 240;
const onSky = (...parts) => ({
  width,
  height,
  drawing: [disc(width / 2, 124, 116, sky), ...parts].flat().join(''),
});

const field = pitch({
  x: width / 2,
  near: 196,
  far: 110,
  nearWidth: 236,
  farWidth: 150,
  lineWidth: 2.4,
  thickness: 5,
});

/** Its tip is at the origin. */
const arrow = [
  disc(0, -27, 12, orange),
  area('M0 0L-7 -19L7 -19Z', orange),
  line('M0 -33V-22M-4.5 -26L0 -21.5L4.5 -26', 2.2, white),
].join('');

/**
 * `at` takes -1 to 1 across the field and 0 to 1 from its near to its far edge, and returns the x
 * and y that `place` needs. Because the arrow's tip is its origin, each tip lands exactly on a
 * corner.
 */
const calibration = onSky(
  place(portableCamera({ joint: 78, feet: 112 }), width / 2, 40, { scale: 0.62 }),
  field.drawing,
  [
    [-1, 0],
    [1, 0],
    [-1, 1],
    [1, 1],
  ].map(([x, y]) => place(arrow, ...field.at(x, y))),
);

const upload = onSky(
  place(portableCamera({ joint: 78, feet: 140 }), 78, 86),
  glyph(deviceIcons.IconWiFi, width / 2 + 4, 64, 30, electric),
  line('M132 100C150 84 176 84 194 100', 3.4, electric),
  place(
    phone(
      96,
      176,
      [
        rectangle(10, 26, 76, 44, 5, turf),
        rectangle(10, 26, 76, 14, 5, air),
        words(10, 82, 54, slate, 7),
        words(10, 96, 70),
        rectangle(10, 114, 76, 7, 3.5, fog),
        rectangle(10, 114, 76, 7, 3.5, electric),
        disc(48, 146, 13, primary),
        glyph(actionIcons.IconConfirm, 48, 146, 17, white),
      ].join(''),
    ),
    198,
    44,
  ),
);

// The camera on its external battery, which hangs at the tripod. The cable's loop keeps its plug from being pulled.

const still = { width: 343, height: 193 };

/**
 * `plug` runs from 0, pulled out, to 1, plugged in. The tick appears only at exactly 1, so a
 * caller has to reach that value and not merely come close. Until then its entry is `false`, which
 * the filter removes before joining.
 */
function externalBattery(plug) {
  // At 0 the end is 248, 86, at 0.5 it is 237, 80 and at 1 it is 226, 74. The cable's curve ends
  // at this point and the plug is placed on it, so the two stay attached while they move.
  const end = [226 + 22 * (1 - plug), 74 + 12 * (1 - plug)];
  return [
    rectangle(0, 0, still.width, still.height, 0, cloud),
    disc(171.5, 100, 84, sky),
    place(portableCamera({ joint: 92, feet: 150 }), 171.5, 54, { scale: 1.05 }),
    rectangle(136, 128, 71, 40, 7, ink),
    rectangle(136, 128, 71, 36, 7, evening),
    ...[0, 1, 2, 3].map(bar => rectangle(147 + bar * 10, 140, 6, 13, 2, bar < 3 ? electric : steel)),
    line(
      `M207 146C252 150 262 118 244 108C230 101 226 122 242 124C262 126 258 84 ${end.join(' ')}`,
      4,
      slate,
    ),
    place(rectangle(-12, -5, 15, 10, 2.5, slate) + rectangle(-17, -3, 6, 6, 1, steel), ...end, { turn: 8 }),
    plug === 1 && [disc(262, 52, 15, electric), glyph(actionIcons.IconConfirm, 262, 52, 19, white)],
  ]
    .flat()
    .filter(Boolean)
    .join('');
}

/**
 * Seconds. The plug rests until `begin`, moves until `plugged` and then stays in, with its tick,
 * until `end`.
 */
const moments = { begin: 0.8, plugged: 2, end: 4 };

/**
 * The film's width and height have to follow the spread, or those of `still` would win. The scene
 * itself still spans 343 by 193 and so covers the slightly smaller frame.
 */
export const pictures = {
  'kivo-onboarding-calibration.png': calibration,
  'kivo-onboarding-upload.png': upload,
  'kivo-external-power-source-poster.png': { ...still, drawing: externalBattery(1) },
  'kivo-external-power-source.mp4': {
    ...still,
    height: 192,
    width: 342,
    seconds: moments.end,
    // At 1.4 seconds the part is (1.4 - 0.8) / 1.2 = 0.5. Clamping holds the plug still before and
    // after the move, and gives exactly the 1 that shows the tick.
    drawing(second) {
      const part = (second - moments.begin) / (moments.plugged - moments.begin);
      return externalBattery(Math.min(Math.max(part, 0), 1));
    },
  },
};
