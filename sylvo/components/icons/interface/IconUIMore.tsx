// Drawn by sylvo/drawing/interface.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Draws three dots of radius 2 in a row, centred at 2, 8 and 14, so that they reach both sides of
 * the 16-unit view box.
 */
export const IconUIMore = createIcon({
  name: 'IconUIMore',
  viewBox: '0 0 16 16',
  size: 'small',
  layers: [
    {
      d: 'M0 8C0 6.9 0.9 6 2 6C3.1 6 4 6.9 4 8C4 9.1 3.1 10 2 10C0.9 10 0 9.1 0 8ZM6 8C6 6.9 6.9 6 8 6C9.1 6 10 6.9 10 8C10 9.1 9.1 10 8 10C6.9 10 6 9.1 6 8ZM12 8C12 6.9 12.9 6 14 6C15.1 6 16 6.9 16 8C16 9.1 15.1 10 14 10C12.9 10 12 9.1 12 8Z',
    },
  ],
});
