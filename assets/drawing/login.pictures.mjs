import { icons as logoIcons } from '../../sylvo/drawing/logo.icons.mjs';
import { colours } from './colours.mjs';
import { disc, glyph, line, place, rectangle } from './svg.mjs';

// They stand on a dark ground

const { orange, white } = colours;
const dark = '#1b2127';

/** The maker's mark without the room that the icon leaves around it. */
const mark = colour => ({
  width: 74,
  height: 74,
  drawing: glyph(logoIcons.IconLogoMark, 37, 36, 82, colour),
  ground: dark,
});

// The buttons that open the phone's own check

const face = [
  line('M20 8.6c5.4 0 8.2 3.6 8.2 8.8S25 31 20 31s-8.2-8.4-8.2-13.6S14.6 8.6 20 8.6z', 2, white),
  line('M16.4 17v1.6M23.6 17v1.6M17.4 24.4c1.6 1.2 3.6 1.2 5.2 0', 2, white),
  line(
    'M4 11V8a4 4 0 0 1 4-4h3M29 4h3a4 4 0 0 1 4 4v3M36 29v3a4 4 0 0 1-4 4h-3M11 36H8a4 4 0 0 1-4-4v-3',
    2,
    white,
  ),
];

const finger = [
  line('M9.2 9.6C12 6.6 15.8 5 20 5s8 1.6 10.8 4.6', 2, white),
  line('M5.6 20.4C5.8 14.6 12 9.6 20 9.6s14.4 5 14.4 11.4c0 2 0 3.6-.4 5.4', 2, white),
  line('M9.4 28.4c.8-2.4 1-4.6 1-7 0-4 4-7.2 9.6-7.2s9.6 3.4 9.6 8c0 3.6-.6 6.8-1.8 9.8', 2, white),
  line('M13.4 32.4c1.4-3 2-6.6 2-10.6 0-2 1.8-3.2 4.6-3.2s4.8 1.6 4.8 4.2c0 4.2-.8 7.8-2.6 11.6', 2, white),
  line('M20 23c0 4.4-.7 8-2.4 11.8', 2, white),
];

const button = drawing => ({ width: 40, height: 40, drawing: drawing.join(''), ground: dark });

// A pitch at night from above, quiet enough to read on

const lightAndDusk = `
<linearGradient id="dusk" x1="0" y1="0" x2="0" y2="1">
  <stop offset="0" stop-color="#262f38"/><stop offset="0.55" stop-color="#1b2127"/><stop offset="1" stop-color="#101417"/>
</linearGradient>
<radialGradient id="light">
  <stop offset="0" stop-color="#7fa6c4" stop-opacity="0.2"/><stop offset="1" stop-color="#7fa6c4" stop-opacity="0"/>
</radialGradient>`;

const pitchAtNight = [
  lightAndDusk,
  rectangle(0, 0, 430, 932, 0, 'url(#dusk)'),
  ...[40, 306, 572, 838].map(y => rectangle(0, y, 430, 133, 0, `${white}05`)),
  disc(215, 0, 420, 'url(#light)'),
  line('M-10 439H440M39 439a176 176 0 0 1 352 0a176 176 0 0 1-352 0', 2, `${white}1a`),
  line('M75 -10V96H355V-10M75 942V782H355V942', 2, `${white}12`),
];

export const pictures = {
  'logo.png': mark(white),
  'logomark.png': mark(orange),
  'face-id.png': button(face),
  'touch-id.png': button(finger),
  // One file in a phone's own resolution: each screen stretches it.
  'login-background.jpg': {
    width: 1075,
    height: 2330,
    scales: [1],
    drawing: place(pitchAtNight.join(''), 0, 0, { scale: 2.5 }),
  },
};
