/*
 * Builds three states of one card, 132 by 70, which differ only in what is laid over a shared
 * scene. The scene and the waves are made once on load as lists of SVG strings. Each entry of the
 * export lists its layers from back to front, and `picture` flattens, joins and clips them to the
 * rounded card.
 */
import { portableCamera } from './cameras.mjs';
import { colours } from './colours.mjs';
import { area, disc, inside, line, place, rectangle } from './svg.mjs';

// The portable camera on its card: asleep, awake, or at work

const { air, critical, electric, evening, lawn, sky, turf, white } = colours;
const [WIDTH, HEIGHT] = [132, 70];
const scale = 0.56;
const camera = { x: 66, y: 27 };

const pitchside = [
  rectangle(0, 0, WIDTH, HEIGHT, 0, sky),
  area('M0 54V40Q18 32 38 40Q66 30 90 40Q114 33 132 38V54Z', air),
  rectangle(0, 50, WIDTH, 20, 0, lawn),
  line('M-4 57H136', 1.4, white),
  rectangle(0, 66, WIDTH, 4, 0, turf),
  place(portableCamera({ joint: 54, feet: 70 }), camera.x, camera.y, { scale }),
];

/** The camera's own light, over the one that it is drawn with. */
const light = (glow, colour) => [
  disc(camera.x, camera.y + 23.5 * scale, 2.4, glow),
  disc(camera.x, camera.y + 23.5 * scale, 1.4, colour),
];

/**
 * Two arcs on either side, each bulging away from the camera, because `side` flips both the offset
 * and the bend. Side 1 at distance 32 gives x = 98 and height = 8, so the path is M98 19Q102 27 98
 * 35; side -1 mirrors it at x = 34.
 */
const waves = [1, -1].flatMap(side =>
  [32, 39].map(distance => {
    const x = camera.x + side * distance;
    const height = distance / 4;
    return line(
      `M${x} ${camera.y - height}Q${x + side * 4} ${camera.y} ${x} ${camera.y + height}`,
      2.4,
      electric,
    );
  }),
);

const recordingSign = [disc(114, 17, 10, white), disc(114, 17, 7, critical)];

const picture = drawing => ({
  width: WIDTH,
  height: HEIGHT,
  drawing: inside(0, 0, WIDTH, HEIGHT, 4, drawing.flat().join('')),
});

/**
 * Returns one string, so its result has to be wrapped in a list before `picture` can flatten it.
 */
const grey = drawing => `<g style="filter: grayscale(1) opacity(0.6)">${drawing.flat().join('')}</g>`;

export const pictures = {
  'kivo-offline.png': picture([grey([pitchside, light(evening, evening)])]),
  'kivo-online.png': picture([pitchside, waves]),
  'kivo-recording.png': picture([pitchside, light(`${critical}80`, critical), recordingSign]),
};
