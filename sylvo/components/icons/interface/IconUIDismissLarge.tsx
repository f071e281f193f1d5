// Drawn by sylvo/drawing/interface.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Draws a thin diagonal cross centred on (16, 16) as one outline. Size large is a default:
 * createIcon applies the caller's attributes after it, so a button that passes a size replaces it.
 */
export const IconUIDismissLarge = createIcon({
  name: 'IconUIDismissLarge',
  size: 'large',
  layers: [
    {
      d: 'M8.5 7.09L16 14.59L23.5 7.09C23.65 6.93 23.9 6.93 24.06 7.09L24.91 7.94C25.07 8.1 25.07 8.35 24.91 8.5L17.41 16L24.91 23.5C25.07 23.65 25.07 23.9 24.91 24.06L24.06 24.91C23.9 25.07 23.65 25.07 23.5 24.91L16 17.41L8.5 24.91C8.35 25.07 8.1 25.07 7.94 24.91L7.09 24.06C6.93 23.9 6.93 23.65 7.09 23.5L14.59 16L7.09 8.5C6.93 8.35 6.93 8.1 7.09 7.94L7.94 7.09C8.1 6.93 8.35 6.93 8.5 7.09Z',
    },
  ],
});
