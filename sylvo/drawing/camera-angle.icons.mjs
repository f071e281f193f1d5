/*
 * Cuts the digits 1 to 6 out of the camera, one for each angle icon.
 */
import { camera } from './application.icons.mjs';
import { letter } from './letters.mjs';
import { cut, line, overlap, rectangle } from './shapes.mjs';

/** What is drawn with a line 2 wide, as high as the digits. */
const stroke = points => overlap(line(points, 2), rectangle(7, 10, 9.2, 12));

/**
 * The strokes of 1 and 4 run down to 24; the clip ends them flat at 22, level with the digits'
 * feet.
 */
export const icons = {
  IconAngle1: cut(camera, stroke('8.5,13.4 13,10.6 13,24')),
  IconAngle2: cut(camera, letter('2', 8, 9.8, 8, 12.2, 2)),
  IconAngle3: cut(camera, letter('3', 7.8, 9.8, 8.2, 12.4, 2)),
  IconAngle4: cut(camera, stroke('13,24 13,10 8,19 18,19')),
  IconAngle5: cut(camera, letter('5', 7.8, 10, 8.2, 12.2, 2)),
  IconAngle6: cut(camera, letter('6', 8, 9.8, 8, 12.2, 2)),
};
