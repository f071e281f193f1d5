// Drawn by sylvo/drawing/device.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Draws a filled landscape screen with 4K cut out of it. The small triangle inside the 4 is nested
 * one level deeper, so even-odd filling makes it solid again.
 */
export const IconResolution4K = createIcon({
  name: 'IconResolution4K',
  layers: [
    {
      d: 'M7 8L25 8C26.66 8 28 9.34 28 11L28 21C28 22.66 26.66 24 25 24L7 24C5.34 24 4 22.66 4 21L4 11C4 9.34 5.34 8 7 8ZM11.54 20L13.34 20L13.34 18.02L15.21 18.02L15.21 16.22L13.34 16.22L13.34 11.99L12.08 11.99L7.2 16.74L7.2 18.02L11.54 18.02ZM10.32 16.22L11.54 15.03L11.54 16.22ZM18.6 12L16.8 11.99L16.8 20L18.6 20L18.6 17.33L19.62 16.6L22.96 20L24.8 20L24.8 19.32L21.1 15.54L24.81 12.9L24.8 11.99L22.97 11.99L18.6 15.12Z',
    },
  ],
});
