// Drawn by sylvo/drawing/effect.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Draws a hexagon outline standing on a point. A smaller hexagon inside is cut out as a hole,
 * which leaves a wall 3 units thick at the sides.
 */
export const IconEffectPolygone2D = createIcon({
  name: 'IconEffectPolygone2D',
  layers: [
    {
      d: 'M16.5 4.67L26 10.15C26.31 10.33 26.5 10.66 26.5 11.02L26.5 21.98C26.5 22.34 26.31 22.67 26 22.85L16.5 28.33C16.19 28.51 15.81 28.51 15.5 28.33L6 22.85C5.69 22.67 5.5 22.34 5.5 21.98L5.5 11.02C5.5 10.66 5.69 10.33 6 10.15L15.5 4.67C15.81 4.49 16.19 4.49 16.5 4.67ZM8.5 12.17L8.5 20.83L16 25.16L23.5 20.83L23.5 12.17L16 7.84Z',
    },
  ],
});
