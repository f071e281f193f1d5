import { icons as actionIcons } from '../../sylvo/drawing/action.icons.mjs';
import { icons as deviceIcons } from '../../sylvo/drawing/device.icons.mjs';
import { icons as logoIcons } from '../../sylvo/drawing/logo.icons.mjs';
import * as shapes from '../../sylvo/drawing/shapes.mjs';
import { portableCamera } from './cameras.mjs';
import { colours } from './colours.mjs';
import { card, phone, toggle, words } from './devices.mjs';
import { disc, glyph, inside, line, place, rectangle } from './svg.mjs';

const { cloud, electric, fog, orange, primary, sky, slate, steel, white } = colours;

// What to look for in the phone's settings before it can join a camera: a page of them, and the one line that
// matters, larger than the others. The page stands behind it, cut off at the picture's lower edge.

const [WIDTH, HEIGHT] = [343, 220];

/** The camera among the devices around the phone. */
const localNetwork = shapes.join(
  shapes.disc(16, 7.5, 4.5),
  shapes.disc(6.5, 24, 4.5),
  shapes.disc(25.5, 24, 4.5),
  shapes.line('16,7.5 16,17', 2.4),
  shapes.line('16,16 6.5,24', 2.4),
  shapes.line('16,16 25.5,24', 2.4),
);

const app = { icon: logoIcons.IconLogoVeyra, colour: orange };
const wifi = { icon: deviceIcons.IconWiFi, colour: primary };
const location = { icon: deviceIcons.IconLocation, colour: primary };
const network = { icon: localNetwork, colour: primary };

const sign = ({ icon, colour }, x, y, radius) =>
  disc(x, y, radius, colour) + glyph(icon, x, y, radius * 1.3, white);

/** How a line is switched on, and how the others look beside it. */
const controls = {
  toggle: (x, y, isOn, scale) => toggle(x, y, isOn, scale),
  radio: (x, y, isOn, scale) =>
    disc(x, y, 8 * scale, isOn ? electric : fog) + disc(x, y, (isOn ? 3.6 : 6) * scale, white),
  check: (x, y, isOn, scale) => (isOn ? glyph(actionIcons.IconConfirm, x, y, 22 * scale, electric) : ''),
};

function settings({ page, row, control }) {
  const other = y => [
    disc(22, y, 8, fog),
    words(38, y, y % 2 ? 62 : 78, fog, 6),
    controls[control](166, y, false, 0.8),
  ];
  const screen = [
    rectangle(0, 0, 190, 62, 0, cloud),
    sign(page, 95, 37, 14),
    ...[148, 179].flatMap(other),
  ].join('');
  return [
    disc(171.5, 124, 124, sky),
    place(phone(190, 260, screen), 76.5, 16),
    card(34, 86, 275, 52, 13),
    sign(row, 64, 112, 16),
    words(92, 105, 106, slate, 8),
    words(92, 120, 76),
    disc(274, 112, 24, `${electric}26`),
    controls[control](274, 112, true, 1.35),
  ];
}

// A message of Android's, with the answer that is wanted

const suggestion = [
  disc(171.5, 124, 124, sky),
  place(phone(190, 260, words(73, 34, 44, white, 11), slate), 76.5, 16),
  card(34, 72, 275, 104, 13),
  sign(wifi, 64, 102, 16),
  words(92, 95, 142, slate, 8),
  words(92, 110, 176),
  words(120, 149, 52, steel, 7),
  rectangle(196, 129, 102, 40, 20, `${electric}26`),
  rectangle(202, 135, 90, 28, 14, electric),
  glyph(actionIcons.IconConfirm, 222, 149, 18, white),
  words(236, 149, 42, white, 7),
];

// The phone's list of networks. The app writes the name of the camera's own into the large line.

const networkInRange = y => [
  glyph(deviceIcons.IconWiFi, 26, y, 20, steel),
  words(44, y, y % 4 ? 84 : 108, fog, 7),
];

const networks = [
  disc(187.5, 156, 142, sky),
  place(
    phone(
      216,
      320,
      [
        rectangle(0, 0, 216, 58, 0, cloud),
        words(18, 38, 70, slate, 8),
        toggle(186, 38, true, 0.9),
        ...[82, 180, 214, 248].flatMap(networkInRange),
      ].join(''),
    ),
    79.5,
    16,
  ),
  card(46, 119, 283, 54, 13),
  sign(wifi, 80, 146, 17),
];

// A phone close to a portable camera that is awake

const waves = [16, 27, 38].map((distance, index) =>
  line(
    `M${distance} ${-distance * 0.62}Q${distance + 9} 0 ${distance} ${distance * 0.62}`,
    5 - index,
    electric,
  ),
);

const closeToCamera = [
  disc(171.5, 112, 106, sky),
  place(portableCamera({ joint: 96, feet: 150 }), 112, 56),
  place(waves.join(''), 158, 56),
  place(
    phone(70, 124, glyph(deviceIcons.IconWiFi, 35, 56, 40, primary) + words(17, 88, 36, fog, 6)),
    226,
    44,
    { turn: 6 },
  ),
];

const picture = (drawing, width = WIDTH, height = HEIGHT) => ({
  width,
  height,
  drawing: inside(0, 0, width, height, 0, drawing.flat().join('')),
});

export const pictures = {
  'allow-suggested-networks-error-help.png': picture(suggestion),
  'kivo-connection-issues.png': picture(closeToCamera),
  'local-network.png': picture(settings({ page: network, row: app, control: 'toggle' })),
  'local-network-error-help.png': picture(settings({ page: app, row: network, control: 'toggle' })),
  'location-services-android-error-help.png': picture(
    settings({ page: location, row: app, control: 'radio' }),
  ),
  'location-services-error-help.png': picture(settings({ page: app, row: location, control: 'check' })),
  'manually-connect-wifi-error.png': picture(networks, 375, 300),
  'wifi-control-error.png': picture(settings({ page: wifi, row: app, control: 'toggle' })),
  'wifi-disabled-error-help.png': picture(settings({ page: wifi, row: wifi, control: 'toggle' })),
};
