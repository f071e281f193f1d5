/*
 * Composes each icon from strokes and solids in a box of 32, then hands the finished shape to
 * `glyph` at the icon's own size. Signs on a plate are cut out of it rather than painted on it. A
 * tint gives the whole icon a single colour, so a painted sign would vanish, whereas a hole lets
 * the background through.
 */
import { arc, cut, disc, join, line, mirror, polygon, rectangle, turn } from '../../sylvo/drawing/shapes.mjs';
import { colours } from './colours.mjs';
import { glyph } from './svg.mjs';

// Icons that the app tints, so only their shape counts. Each is drawn in a box of 32 and has the size at which
// it is mostly seen.

const rounded = { ends: 'round', corners: 'round' };

const cross = join(line('7,7 25,25', 2.8, rounded), line('25,7 7,25', 2.8, rounded));
const arrow = join(line('6.5,16 26,16', 2.8, rounded), line('15,7 6,16 15,25', 2.8, rounded));
const chevron = line('12.5,7.5 21,16 12.5,24.5', 3, rounded);

const plate = disc(16, 16, 13);
const exclamation = join(polygon('13.9,8.2 18.1,8.2 17.3,18.6 14.7,18.6', 0.9), disc(16, 22.4, 1.9));
const information = join(rectangle(14.3, 14, 3.4, 9.8, 1), disc(16, 9.9, 1.95));
const tick = line('10,16.6 14.2,20.8 22.2,11.6', 3, rounded);
/**
 * The corners are 45 degrees apart and the first is at the top, at 16, 2. Turning by half a step,
 * 22.5 degrees, puts a flat side on top instead.
 */
const octagon = turn(
  polygon(
    Array.from({ length: 8 }, (_, corner) => {
      const angle = (corner * Math.PI) / 4;
      return [16 + 14 * Math.sin(angle), 16 - 14 * Math.cos(angle)];
    }),
    1,
  ),
  22.5,
);
const stop = join(line('11.4,11.4 20.6,20.6', 3, rounded), line('20.6,11.4 11.4,20.6', 3, rounded));

/**
 * Only one side is drawn; the streaming icon adds the other with `mirror`.
 */
const waves = join(
  line(arc(16, 16, 7, 50, 130), 2.4, rounded),
  line(arc(16, 16, 12.6, 45, 135), 2.4, rounded),
);

/**
 * The size sets both the picture and the scale of the shape: at 24, a stroke of 2.8 becomes 2.8 *
 * 24 / 32 = 2.1 wide.
 */
const icon = (size, shape) => ({
  width: size,
  height: size,
  drawing: glyph(shape, size / 2, size / 2, size, colours.ink),
});

export const pictures = {
  'icon-back.png': icon(24, arrow),
  'icon-chevron-right.png': icon(24, chevron),
  'icon-close.png': icon(24, cross),
  'icon-critical.png': icon(32, cut(octagon, stop)),
  'icon-info-small.png': icon(24, cut(plate, information)),
  'icon-streaming.png': icon(24, join(disc(16, 16, 2.8), waves, mirror(waves))),
  'icon-success.png': icon(32, cut(plate, tick)),
  'icon-warning-circle.png': icon(36, cut(plate, exclamation)),
};
