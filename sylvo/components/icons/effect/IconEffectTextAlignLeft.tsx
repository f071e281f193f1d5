// Drawn by sylvo/drawing/effect.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Draws three lines of text that start at x 5 and end at x 21, 27 and 17. Each line is a layer,
 * and createIcon keys layers by their path, so no two may share one.
 */
export const IconEffectTextAlignLeft = createIcon({
  name: 'IconEffectTextAlignLeft',
  layers: [
    {
      d: 'M5.4 8L20.6 8C20.82 8 21 8.18 21 8.4L21 10.6C21 10.82 20.82 11 20.6 11L5.4 11C5.18 11 5 10.82 5 10.6L5 8.4C5 8.18 5.18 8 5.4 8Z',
    },
    {
      d: 'M5.4 15L26.6 15C26.82 15 27 15.18 27 15.4L27 17.6C27 17.82 26.82 18 26.6 18L5.4 18C5.18 18 5 17.82 5 17.6L5 15.4C5 15.18 5.18 15 5.4 15Z',
    },
    {
      d: 'M5.4 22L16.6 22C16.82 22 17 22.18 17 22.4L17 24.6C17 24.82 16.82 25 16.6 25L5.4 25C5.18 25 5 24.82 5 24.6L5 22.4C5 22.18 5.18 22 5.4 22Z',
    },
  ],
});
