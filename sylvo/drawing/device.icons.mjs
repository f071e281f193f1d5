import { letter } from './letters.mjs';
import {
  arc,
  area,
  cut,
  disc,
  ellipse,
  fit,
  grow,
  join,
  line,
  mirror,
  overlap,
  polygon,
  rectangle,
  soften,
  solid,
  split,
  turn,
} from './shapes.mjs';

// Resolution badges

const badge = rectangle(4, 8, 24, 16, 3);

/** Bold lettering of the given height, centred in the badge. */
function lettering(text, width, height, lineWidth) {
  const step = width + 1.6;
  const left = 16 - (text.length * step - 1.6) / 2;
  return [...text].map((character, index) =>
    letter(character, left + index * step, 16 - height / 2, width, height, lineWidth),
  );
}

/** The badge with its letters cut out, beneath it the inside of its D. */
function badgeOverBowl(letters) {
  const d = letters.at(-1);
  return [cut(solid(d), d), cut(badge, letters.map(solid))];
}

// Cellular levels: the bars from the tallest to the shortest

const bars = [17, 12, 8, 4].map((height, index) => rectangle(26 - 5 * index, 25 - height, 4, height, 1));
const fourG = [letter('4', 2, 7, 8, 8, 1.8), letter('G', 11.3, 7, 7.6, 8, 1.9)];
const fourGBadge = cut(
  rectangle(2, 5, 20, 14, 3),
  letter('4', 4.4, 8, 7.2, 8, 1.7),
  letter('G', 12.6, 8, 7, 8, 1.7),
);

function cellular(level) {
  const dimmed = 4 - level / 25;
  return [...bars.map((shape, index) => (index < dimmed ? { shape, opacity: 0.25 } : shape)), ...fourG];
}

// Batteries

const shell = cut(rectangle(4, 10, 21, 12, 2), rectangle(6, 12, 17, 8, 1));
const terminal = overlap(ellipse(25, 16, 2, 2.25), rectangle(24, 10, 4, 12));
const battery = join(shell, terminal);

/** A cell by its place from the left; its left and its right corners are rounded apart. */
function cell(place, left, right) {
  const x = 3 + 4 * place;
  return polygon(`${x},13,${left} ${x + 3},13,${right} ${x + 3},19,${right} ${x},19,${left}`);
}

const firstCell = cell(1, 1, 0);
const lastCell = cell(4, 0, 1);

// While charging, the bolt stands in the place of the two middle cells. The outer ones reach up to it and end in
// one straight line along it: notches that follow its corners can't be seen at 24 points.
const bolt = fit(polygon('17.6,8 10,17.2 13.8,17.2 11.4,24 19,14.8 15.2,14.8', 0.4), [11, 18], [9, 23]);
const [leftPiece, rightPiece] = split(cut(battery, grow(bolt, 1.5)), '11.4,24 17.6,8');
const leftCharge = polygon('7,13,1 12.5,13,0.3 8.2,19,0.3 7,19,0.6');
const rightCharge = turn(leftCharge, 180, 14.5);

// Ethernet

const chevron = fit(soften(line('M10 11L5 16L10 21', 1.8), 0.6), [4, 10.2], [11, 21]);
const linkDots = [-1, 0, 1].map(place => disc(16 + place * 4.57, 16, 1.5));

const warningMark = [polygon('14.5,9.5,1.3 17.5,9.5,1.3 16.9,18.1,0.6 15.1,18.1,0.6'), disc(16, 21, 1.5)];

// Wi-Fi: the bands from the outermost to the innermost, around the dot

const bands = [15.15, 10.35, 5.55].map(radius => line(arc(16, 24.6, radius, -47.2, 47.2), 2.4));
const dot = disc(16, 24.6, 1.4);

const slash = 'M8.1 23.9L23.9 8.1';
const [outer, middle, inner] = bands.map(band =>
  split(cut(band, line('M-2 34L34 -2', 2.2 + 2 * 1.5)), '8.1,23.9 23.9,8.1'),
);

const leftHalves = bands.map(band => overlap(band, rectangle(0, 0, 12.9, 32)));
const exclamationMark = polygon('14.15,8.5,1.5 17.85,8.5,1.5 17.2,20.4,0.8 14.8,20.4,0.8');

// Others

const device = cut(badge, rectangle(8, 10, 16, 12));

const pin = area('M7 12C7 7 11 3 16 3C21 3 25 7 25 12C25 17.6 20 23.4 16 29.25C12 23.4 7 17.6 7 12Z');

const broadcast = [8.95, 14.75, 20.55].map(radius => line(arc(5, 27, radius, 0, 90), 2.9));

const chaser = join(
  line(arc(16, 16, 11, -50, 78), 4),
  fit(polygon('22,13 32,13 27,19.5', 0.5), [22, 32], [13, 19.5]),
);

export const icons = {
  Icon4G: { box: 24, layers: [fourGBadge] },
  Icon4G0: cellular(0),
  Icon4G25: cellular(25),
  Icon4G50: cellular(50),
  Icon4G75: cellular(75),
  Icon4G100: cellular(100),

  IconBattery0: battery,
  IconBattery25: { title: 'IconBatteryLow', layers: [join(battery, firstCell)] },
  IconBattery50: [join(battery, cell(1, 1, 1)), cell(2, 1, 1)],
  IconBattery75: [join(battery, cell(1, 1, 1)), cell(2, 1, 1), cell(3, 1, 1)],
  IconBattery100: {
    title: 'IconBattery',
    layers: [join(battery, firstCell, cell(2, 0, 0), cell(3, 0, 0), lastCell)],
  },
  IconBattery0Charge: [bolt, leftPiece, rightPiece],
  IconBattery50Charge: [bolt, leftCharge, leftPiece, rightPiece],
  IconBattery100Charge: [bolt, leftCharge, leftPiece, rightPiece, rightCharge],

  IconDeviceLandscape: device,
  IconDevicePortrait: turn(device, 90),

  IconEthernet: [chevron, mirror(chevron), ...linkDots],
  IconEthernetWarning: [chevron, mirror(chevron), linkDots[0], linkDots[2], ...warningMark],

  IconLocation: cut(pin, disc(16, 12, 5)),

  IconResolutionLD: badgeOverBowl(lettering('LD', 7, 8, 2)),
  IconResolutionSD: cut(badge, lettering('SD', 7, 8, 2)),
  IconResolutionHD: cut(badge, lettering('HD', 7, 8, 2)),
  IconResolutionFHD: badgeOverBowl(lettering('FHD', 5.4, 7.5, 1.9)),
  IconResolution4K: cut(badge, lettering('4K', 8, 8, 1.8)),

  IconStreaming: join(disc(7.4, 24.6, 2.4), broadcast),
  IconSync: join(chaser, turn(chaser, 180)),

  IconWiFi: join(bands, dot),
  IconWiFiDisconnected: {
    title: 'IconWiFi',
    layers: [line(slash, 2.2, { ends: 'round' }), ...outer, ...middle, inner[1], dot],
  },
  IconWiFiWarning: [
    ...leftHalves.flatMap(half => [half, mirror(half)]),
    disc(16, 24.3, 1.7),
    exclamationMark,
  ],
};
