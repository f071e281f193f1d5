// Drawn by sylvo/drawing/interface.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Draws an arrow leaving a square at the top right; the square's outline stops short of that
 * corner to let it through.
 */
export const IconUINewWindow = createIcon({
  name: 'IconUINewWindow',
  viewBox: '0 0 16 16',
  size: 'small',
  layers: [
    {
      d: 'M9.5 3L13 3L13 6.5L12 6.5L12 4.71L8.25 8.45L7.55 7.75L11.29 4L9.5 4ZM7.5 6L6 6L6 10L10 10L10 8.5L11 8.5L11 11L5 11L5 5L7.5 5Z',
    },
  ],
});
