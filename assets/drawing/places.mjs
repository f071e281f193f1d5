// A gym and a ground, each with its camera behind the field and the camera's view over it. Both stand on the origin,
// are 265 wide and 230 high.
import { indoorCamera, outdoorCamera } from './cameras.mjs';
import { colours } from './colours.mjs';
import { court, pitch, players } from './fields.mjs';
import { area, disc, place, rectangle } from './svg.mjs';

const { electric, fog, lawn, mist, orange, steel, timber, turf, white } = colours;

const frame = { x: 0, near: -10, far: -84, nearWidth: 226, farWidth: 158, lineWidth: 1.4 };

export function gym() {
  const field = court(frame);
  const teams = players(field, 21, [
    [-0.5, 0.3, orange],
    [-0.3, 0.65, white],
    [0.1, 0.35, orange],
    [0.35, 0.7, white],
    [0.6, 0.35, white],
  ]);
  return [
    rectangle(-104, -214, 208, 134, 10, fog),
    rectangle(-104, -214, 208, 128, 10, mist),
    rectangle(-104, -122, 208, 36, 0, fog),
    field.drawing,
    view(field, -150),
    teams,
    place(indoorCamera, 0, -160, { scale: 0.94 }),
  ].join('');
}

export function ground() {
  const field = pitch(frame);
  const teams = players(field, 17, [
    [-0.62, 0.4, electric],
    [-0.35, 0.7, white],
    [-0.1, 0.3, electric],
    [0.2, 0.62, white],
    [0.45, 0.25, white],
    [0.6, 0.7, electric],
  ]);
  return [
    rectangle(-5, -150, 10, 66, 2, steel),
    rectangle(-2, -150, 7, 66, 2, fog),
    tree(-78, -86, 34),
    tree(82, -86, 42),
    field.drawing,
    view(field, -170),
    teams,
    place(outdoorCamera, 0, -186, { scale: 0.94 }),
  ].join('');
}

export function tree(x, y, size) {
  return [
    rectangle(x - size * 0.05, y - size * 0.5, size * 0.1, size * 0.5, 1, timber),
    disc(x, y - size * 0.72, size * 0.42, turf),
    disc(x + size * 0.06, y - size * 0.78, size * 0.34, lawn),
  ].join('');
}

/** What the camera at the given height sees: blue in the air, and light on the field. */
function view({ at }, cameraY) {
  const [right, near] = at(1, 0);
  const [, far] = at(1, 1);
  const reach = (right * (far - cameraY)) / (near - cameraY);
  return [
    area(`M0 ${cameraY}L${reach} ${far}H${-reach}Z`, `${electric}38`),
    area(`M${-reach} ${far}H${reach}L${right} ${near}H${-right}Z`, `${white}4d`),
  ].join('');
}
