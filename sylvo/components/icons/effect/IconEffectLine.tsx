// Drawn by sylvo/drawing/effect.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Draws a single diagonal bar with round ends, running from the upper left to the lower right.
 */
export const IconEffectLine = createIcon({
  name: 'IconEffectLine',
  layers: [
    {
      d: 'M6.65 8.55C6.12 8.03 6.12 7.17 6.65 6.65C7.17 6.12 8.03 6.12 8.55 6.65L26.6 24.7C27.13 25.22 27.13 26.08 26.6 26.6C26.08 27.13 25.22 27.13 24.7 26.6Z',
    },
  ],
});
