/*
 * Draws the status icons as solid plates with the sign cut out, so the background shows through
 * it.
 */
import { cut, disc, line, polygon, rectangle, soften } from './shapes.mjs';

const plate = disc(16, 16, 13);
const triangle = polygon('16,1.2 31.4,28.6 0.6,28.6', 1.8);
const dot = y => disc(16, y, 1.8);
const tick = soften(line('9.9,16.4 14.25,20.75 22.4,11.6', 2.7), 0.6);

/** The bar of an exclamation mark. */
const bar = (top, bottom) => polygon(`14.1,${top} 17.9,${top} 17.2,${bottom} 14.8,${bottom}`, 0.7);

/**
 * Both exclamation marks keep 1.8 between bar and dot: 23.6 - 1.8 - 20 and 21.6 - 1.8 - 18.
 */
export const icons = {
  IconConfirmation: cut(plate, tick),
  IconCritical: cut(triangle, bar(10.6, 20), dot(23.6)),
  IconInformation: cut(plate, dot(10.4), rectangle(14.5, 14, 3, 8.8, 0.7)),
  IconWarning: cut(plate, bar(8.4, 18), dot(21.6)),
};
