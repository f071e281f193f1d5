// Drawn by sylvo/drawing/effect.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Draws an arrow pointing to the upper right. The shaft and the corner-shaped head form a single
 * outline with round ends, so nothing overlaps.
 */
export const IconEffectArrow = createIcon({
  name: 'IconEffectArrow',
  layers: [
    {
      d: 'M14.25 9C13.42 9 12.75 8.33 12.75 7.5C12.75 6.67 13.42 6 14.25 6L25.25 6C26.08 6 26.75 6.67 26.75 7.5L26.75 18.5C26.75 19.33 26.08 20 25.25 20C24.42 20 23.75 19.33 23.75 18.5L23.75 11.15L8.57 26.55C7.99 27.14 7.04 27.15 6.45 26.57C5.86 25.99 5.85 25.04 6.43 24.45L21.66 9Z',
    },
  ],
});
