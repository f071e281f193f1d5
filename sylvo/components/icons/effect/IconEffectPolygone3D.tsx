// Drawn by sylvo/drawing/effect.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Draws the hexagon of IconEffectPolygone2D, but hatched. Instead of one hole there are five, two
 * corner triangles and three slanting bands, and the solid left between them forms stripes rising
 * to the right.
 */
export const IconEffectPolygone3D = createIcon({
  name: 'IconEffectPolygone3D',
  layers: [
    {
      d: 'M16.5 4.67L26 10.15C26.31 10.33 26.5 10.66 26.5 11.02L26.5 21.98C26.5 22.34 26.31 22.67 26 22.85L16.5 28.33C16.19 28.51 15.81 28.51 15.5 28.33L6 22.85C5.69 22.67 5.5 22.34 5.5 21.98L5.5 11.02C5.5 10.66 5.69 10.33 6 10.15L15.5 4.67C15.81 4.49 16.19 4.49 16.5 4.67ZM8.5 12.17L8.5 13.67L12.05 10.12ZM23.5 20.83L23.5 19.33L19.95 22.88ZM8.5 16.5L8.5 19.61L18.71 9.41L16.74 8.27ZM9.53 21.42L11.5 22.56L22.47 11.58L20.5 10.44ZM13.29 23.59L15.26 24.73L23.5 16.5L23.5 13.39Z',
    },
  ],
});
