// Drawn by sylvo/drawing/device.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Draws a map marker with its point at (16, 29.25) and a round hole of radius 5 centred on (16,
 * 12).
 */
export const IconLocation = createIcon({
  name: 'IconLocation',
  layers: [
    {
      d: 'M7 12C7 7 11 3 16 3C21 3 25 7 25 12C25 17.6 20 23.4 16 29.25C12 23.4 7 17.6 7 12ZM16 17C18.76 17 21 14.76 21 12C21 9.24 18.76 7 16 7C13.24 7 11 9.24 11 12C11 14.76 13.24 17 16 17Z',
    },
  ],
});
