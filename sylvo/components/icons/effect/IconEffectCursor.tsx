// Drawn by sylvo/drawing/effect.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Draws a mouse pointer with its tip at the upper left and its tail at the lower right, as one
 * closed outline with softened corners.
 */
export const IconEffectCursor = createIcon({
  name: 'IconEffectCursor',
  layers: [
    {
      d: 'M10.03 6.13L23.08 17.33C23.41 17.61 23.24 18.14 22.8 18.19L17.56 18.77C17.19 18.81 16.99 19.2 17.18 19.51L20.18 24.34C20.33 24.58 20.24 24.9 19.98 25.03L18.23 25.94C17.99 26.07 17.68 25.98 17.55 25.75L14.6 20.73C14.45 20.47 14.09 20.4 13.84 20.58L9.82 23.57C9.49 23.82 9 23.59 9 23.18L9.18 6.49C9.19 6.07 9.71 5.84 10.03 6.13Z',
    },
  ],
});
