// The maker's cameras from the front, each drawn around the middle of its face. Light falls from the upper right.
import { colours } from './colours.mjs';
import { disc, ellipse, inside, line, rectangle } from './svg.mjs';

const { deep, depths, electric, ember, evening, fog, ink, night, orange, primary, slate, steel } = colours;

/** The fixed indoor camera: a wide bar that tilts between two pins, on its wall mount. 164 wide, from -50 to 42. */
export const indoorCamera = [
  rectangle(-34, -50, 68, 92, 9, steel),
  rectangle(-34, -50, 68, 88, 9, fog),
  disc(-22, -41, 2.4, slate),
  disc(22, -41, 2.4, slate),
  rectangle(-82, -10, 164, 20, 6, ember),
  rectangle(-82, -10, 164, 15, 6, orange),
  rectangle(-74, -33, 148, 68, 28, ink),
  rectangle(-74, -33, 148, 62, 28, slate),
  lenses(-3, 130, 46, 22, 17.5),
  statusLight(24.3),
].join('');

/** The fixed outdoor camera: a weatherproof head under a hood, on its arm. 132 wide, from -44 to 80. */
export const outdoorCamera = [
  rectangle(-10, 34, 20, 46, 4, steel),
  rectangle(-6, 34, 16, 46, 4, fog),
  rectangle(-22, 56, 44, 24, 5, slate),
  disc(-13, 68, 2.4, fog),
  disc(13, 68, 2.4, fog),
  rectangle(-58, -40, 116, 84, 24, steel),
  rectangle(-58, -40, 116, 78, 24, fog),
  lenses(4, 100, 50, 18, 17),
  statusLight(33.5),
  rectangle(-66, -44, 132, 27, 11, evening),
  rectangle(-66, -44, 132, 22, 11, slate),
].join('');

const portableHead = [
  rectangle(-7, 28, 14, 22, 2, ink),
  line('M-16 -30C-16 -42 16 -42 16 -30', 6, orange),
  rectangle(-44, -32, 88, 66, 24, ink),
  rectangle(-44, -32, 88, 60, 24, evening),
  lenses(-2, 78, 42, 18, 15),
  statusLight(23.5),
].join('');

/**
 * The portable camera on its tripod, whose legs part at `joint` and stand at `feet`, measured from the middle of the
 * face. The head is 88 wide and begins at -42.
 */
export function portableCamera({ joint, feet }) {
  const spread = (feet - joint) * 0.62;
  return [
    ellipse(0, feet, spread * 1.3, 6, `${night}24`),
    line(`M0 ${joint}V${feet - 4}`, 6, ink),
    line(`M0 ${joint}L${-spread} ${feet}M0 ${joint}L${spread} ${feet}`, 7, evening),
    line(`M0 36V${joint + 8}`, 10, ink),
    line(`M1.5 40V${joint}`, 5, slate),
    rectangle(-10, joint - 9, 20, 18, 5, orange),
    portableHead,
  ].join('');
}

/** Two lenses behind one window, which is bent in the middle so that they look to either side. */
function lenses(y, width, height, corner, radius) {
  const [left, top] = [-width / 2, y - height / 2];
  const lensX = width / 2 - radius - (height / 2 - radius) * 1.25;
  const halves =
    rectangle(left, top, width / 2, height, 0, night) + rectangle(0, top, width / 2, height, 0, ink);
  return [
    inside(left, top, width, height, corner, halves),
    lens(-lensX, y, radius, -1),
    lens(lensX, y, radius, 1),
  ].join('');
}

/** Dark glass in rings with the sheen of the light above it, turned to its `side`. */
function lens(x, y, radius, side) {
  const centre = x + side * radius * 0.1;
  const sheen = radius * 0.42;
  const ring = (middle, size, fill) => ellipse(middle, y, radius * size * 0.9, radius * size, fill);
  return [
    ring(x, 1, steel),
    ring(x + side * radius * 0.03, 0.87, night),
    ring(centre, 0.66, deep),
    ring(centre, 0.56, depths),
    line(`M${centre} ${y - sheen}A${sheen} ${sheen} 0 0 1 ${centre + sheen} ${y}`, radius * 0.13, electric),
    ring(centre, 0.16, primary),
  ].join('');
}

function statusLight(y) {
  return disc(0, y, 3.4, `${electric}50`) + disc(0, y, 1.7, '#5fd0ff');
}
