// Drawn by sylvo/drawing/media.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Mirrors IconSlowBackward about x 16: the bar stands at x 6 to 10, and the triangle to its right
 * points right.
 */
export const IconSlowForward = createIcon({
  name: 'IconSlowForward',
  layers: [
    {
      d: 'M7 4L9 4C9.55 4 10 4.45 10 5L10 27C10 27.55 9.55 28 9 28L7 28C6.45 28 6 27.55 6 27L6 5C6 4.45 6.45 4 7 4ZM14.3 4.64L29.86 15.25C30.38 15.6 30.38 16.4 29.86 16.75L14.3 27.36C13.74 27.74 13 27.31 13 26.61L13 5.39C13 4.69 13.74 4.26 14.3 4.64Z',
    },
  ],
});
