// Drawn by sylvo/drawing/interface.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Mirrors IconUITimelineShiftLeft about x 16: the bar stands at 21 to 24 instead of 8 to 11, and
 * the line leaves it to the left.
 */
export const IconUITimelineShiftRight = createIcon({
  name: 'IconUITimelineShiftRight',
  layers: [
    {
      d: 'M23.5 7L21.5 7C21.22 7 21 7.22 21 7.5L21 14.5L5.75 14.5C5.47 14.5 5.25 14.72 5.25 15L5.25 17C5.25 17.28 5.47 17.5 5.75 17.5L21 17.5L21 24.5C21 24.78 21.22 25 21.5 25L23.5 25C23.78 25 24 24.78 24 24.5L24 7.5C24 7.22 23.78 7 23.5 7Z',
    },
  ],
});
