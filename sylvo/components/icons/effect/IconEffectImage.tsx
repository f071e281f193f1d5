// Drawn by sylvo/drawing/effect.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Draws a picture in two layers, sky above and hills below, with a zigzag clear strip between
 * them. The sun is a hole of radius 2 in the upper layer.
 */
export const IconEffectImage = createIcon({
  name: 'IconEffectImage',
  layers: [
    {
      d: 'M6.5 5L25.5 5C26.33 5 27 5.67 27 6.5L27 21.11L20.55 15.34L17.49 18.59L12.06 11.16L5 19.22L5 6.5C5 5.67 5.67 5 6.5 5ZM21.5 12.5C22.6 12.5 23.5 11.6 23.5 10.5C23.5 9.4 22.6 8.5 21.5 8.5C20.4 8.5 19.5 9.4 19.5 10.5C19.5 11.6 20.4 12.5 21.5 12.5Z',
    },
    {
      d: 'M27 25.5C27 26.33 26.33 27 25.5 27L6.5 27C5.67 27 5 26.33 5 25.5L5 21.94L11.94 14.04L17.31 21.41L20.65 17.86L27 23.53Z',
    },
  ],
});
