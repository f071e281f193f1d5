// Drawn by sylvo/drawing/media.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Draws a triangle that points left with an upright bar behind its flat side, at x 22 to 26. A gap
 * of 3 keeps them apart.
 */
export const IconSlowBackward = createIcon({
  name: 'IconSlowBackward',
  layers: [
    {
      d: 'M25 4L23 4C22.45 4 22 4.45 22 5L22 27C22 27.55 22.45 28 23 28L25 28C25.55 28 26 27.55 26 27L26 5C26 4.45 25.55 4 25 4ZM17.7 4.64L2.14 15.25C1.62 15.6 1.62 16.4 2.14 16.75L17.7 27.36C18.26 27.74 19 27.31 19 26.61L19 5.39C19 4.69 18.26 4.26 17.7 4.64Z',
    },
  ],
});
