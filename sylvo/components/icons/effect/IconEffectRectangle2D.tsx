// Drawn by sylvo/drawing/effect.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Draws a square frame from 6 to 26 on both axes, with a square hole that leaves walls 2.86 units
 * thick.
 */
export const IconEffectRectangle2D = createIcon({
  name: 'IconEffectRectangle2D',
  layers: [
    {
      d: 'M7.43 6L24.57 6C25.36 6 26 6.64 26 7.43L26 24.57C26 25.36 25.36 26 24.57 26L7.43 26C6.64 26 6 25.36 6 24.57L6 7.43C6 6.64 6.64 6 7.43 6ZM8.86 23.14L23.14 23.14L23.14 8.86L8.86 8.86Z',
    },
  ],
});
