// Drawn by sylvo/drawing/interface.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Draws two corner brackets, at the upper right and the lower left, a layer for each. The second
 * is the first turned half a circle about (16.25, 16.25), so x 17.6 answers to 14.9.
 */
export const IconUIExpandContent = createIcon({
  name: 'IconUIExpandContent',
  layers: [
    {
      d: 'M17.6 9.22C16.98 9.22 16.48 8.72 16.48 8.1C16.48 7.48 16.98 6.97 17.6 6.97L24.4 6.97C25.02 6.97 25.52 7.48 25.52 8.1L25.52 14.9C25.52 15.52 25.02 16.02 24.4 16.02C23.78 16.02 23.27 15.52 23.27 14.9L23.27 9.22Z',
    },
    {
      d: 'M14.9 23.28C15.52 23.28 16.02 23.78 16.02 24.4C16.02 25.02 15.52 25.53 14.9 25.53L8.1 25.53C7.48 25.53 6.98 25.02 6.98 24.4L6.97 17.6C6.97 16.98 7.48 16.48 8.1 16.48C8.72 16.48 9.22 16.98 9.22 17.6L9.23 23.28Z',
    },
  ],
});
