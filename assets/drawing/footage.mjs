// What a camera records, as a screen shows it.
import { colours } from './colours.mjs';
import { court, pitch, players } from './fields.mjs';
import { rectangle } from './svg.mjs';

/**
 * Turf, air and steel serve the football scene and mist the basketball one, while orange and white
 * are the shirts of both.
 */
const { air, mist, orange, steel, turf, white } = colours;

/**
 * Each measure is a share of width and height, so the scene fills a box of any size from its top
 * left corner. At a height of 100 the near edge lies at 102, and the near side is 1.12 widths
 * wide. The field therefore runs out of the frame, and nothing here clips it.
 */
export function basketballGame(width, height) {
  const field = court({
    x: width / 2,
    near: height * 1.02,
    far: height * 0.3,
    nearWidth: width * 1.12,
    farWidth: width * 0.72,
    lineWidth: 1.2,
  });
  const teams = players(field, width * 0.11, [
    [-0.5, 0.75, orange],
    [0.3, 0.8, white],
    [-0.1, 0.45, white],
    [0.55, 0.4, orange],
    [-0.55, 0.25, white],
  ]);
  return rectangle(0, 0, width, height, 0, mist) + field.drawing + teams;
}

export function footballGame(width, height) {
  const field = pitch({
    x: width / 2,
    near: height * 1.04,
    far: height * 0.24,
    nearWidth: width * 1.1,
    farWidth: width * 0.74,
  });
  const teams = players(field, width * 0.085, [
    [-0.1, 0.8, white],
    [0.4, 0.75, orange],
    [-0.6, 0.6, orange],
    [0.1, 0.5, orange],
    [0.62, 0.45, white],
    [-0.35, 0.35, white],
  ]);
  // Painted from back to front. The steel band ends at 0.24 of the height, exactly where the turf
  // and the far edge of the pitch begin, so no air shows between them. The turf is a full height
  // tall and so reaches past the bottom.
  return [
    rectangle(0, 0, width, height, 0, air),
    rectangle(0, height * 0.12, width, height * 0.12, 0, steel),
    rectangle(0, height * 0.24, width, height, 0, turf),
    field.drawing,
    teams,
  ].join('');
}
