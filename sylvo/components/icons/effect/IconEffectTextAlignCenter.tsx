// Drawn by sylvo/drawing/effect.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Draws three lines of text centred on x 16, with widths of 16, 22 and 12. Widths and heights
 * match the left and right versions, so the three icons differ just in horizontal placing.
 */
export const IconEffectTextAlignCenter = createIcon({
  name: 'IconEffectTextAlignCenter',
  layers: [
    {
      d: 'M8.4 8L23.6 8C23.82 8 24 8.18 24 8.4L24 10.6C24 10.82 23.82 11 23.6 11L8.4 11C8.18 11 8 10.82 8 10.6L8 8.4C8 8.18 8.18 8 8.4 8Z',
    },
    {
      d: 'M5.4 15L26.6 15C26.82 15 27 15.18 27 15.4L27 17.6C27 17.82 26.82 18 26.6 18L5.4 18C5.18 18 5 17.82 5 17.6L5 15.4C5 15.18 5.18 15 5.4 15Z',
    },
    {
      d: 'M10.4 22L21.6 22C21.82 22 22 22.18 22 22.4L22 24.6C22 24.82 21.82 25 21.6 25L10.4 25C10.18 25 10 24.82 10 24.6L10 22.4C10 22.18 10.18 22 10.4 22Z',
    },
  ],
});
