// Drawn by sylvo/drawing/media.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Mirrors IconNext about x 16: the bar moves to x 4 to 8, and the triangle behind it points left.
 * Heights stay the same.
 */
export const IconPrevious = createIcon({
  name: 'IconPrevious',
  layers: [
    {
      d: 'M26.66 4.64L10.7 15.25C10.17 15.6 10.17 16.4 10.7 16.75L26.66 27.36C27.24 27.74 28 27.31 28 26.61L28 5.39C28 4.69 27.24 4.26 26.66 4.64ZM7 4L5 4C4.45 4 4 4.45 4 5L4 27C4 27.55 4.45 28 5 28L7 28C7.55 28 8 27.55 8 27L8 5C8 4.45 7.55 4 7 4Z',
    },
  ],
});
