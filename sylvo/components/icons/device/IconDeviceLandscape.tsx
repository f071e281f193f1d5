// Drawn by sylvo/drawing/device.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Draws a device on its side, its screen a hole with 4-unit borders left and right, 2 above and
 * below.
 */
export const IconDeviceLandscape = createIcon({
  name: 'IconDeviceLandscape',
  layers: [
    {
      d: 'M7 8L25 8C26.66 8 28 9.34 28 11L28 21C28 22.66 26.66 24 25 24L7 24C5.34 24 4 22.66 4 21L4 11C4 9.34 5.34 8 7 8ZM8 22L24 22L24 10L8 10Z',
    },
  ],
});
