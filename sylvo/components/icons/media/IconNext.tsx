// Drawn by sylvo/drawing/media.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Draws a triangle that points right, followed by an upright bar at x 24 to 28. The two shapes
 * don't touch each other.
 */
export const IconNext = createIcon({
  name: 'IconNext',
  layers: [
    {
      d: 'M5.34 4.64L21.3 15.25C21.83 15.6 21.83 16.4 21.3 16.75L5.34 27.36C4.76 27.74 4 27.31 4 26.61L4 5.39C4 4.69 4.76 4.26 5.34 4.64ZM25 4L27 4C27.55 4 28 4.45 28 5L28 27C28 27.55 27.55 28 27 28L25 28C24.45 28 24 27.55 24 27L24 5C24 4.45 24.45 4 25 4Z',
    },
  ],
});
