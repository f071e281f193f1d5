// Drawn by sylvo/drawing/effect.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Draws three lines of text that end at x 27. It mirrors IconEffectTextAlignLeft about x 16: the
 * top line there runs from 5 to 21, so here it runs from 11 to 27.
 */
export const IconEffectTextAlignRight = createIcon({
  name: 'IconEffectTextAlignRight',
  layers: [
    {
      d: 'M11.4 8L26.6 8C26.82 8 27 8.18 27 8.4L27 10.6C27 10.82 26.82 11 26.6 11L11.4 11C11.18 11 11 10.82 11 10.6L11 8.4C11 8.18 11.18 8 11.4 8Z',
    },
    {
      d: 'M5.4 15L26.6 15C26.82 15 27 15.18 27 15.4L27 17.6C27 17.82 26.82 18 26.6 18L5.4 18C5.18 18 5 17.82 5 17.6L5 15.4C5 15.18 5.18 15 5.4 15Z',
    },
    {
      d: 'M15.4 22L26.6 22C26.82 22 27 22.18 27 22.4L27 24.6C27 24.82 26.82 25 26.6 25L15.4 25C15.18 25 15 24.82 15 24.6L15 22.4C15 22.18 15.18 22 15.4 22Z',
    },
  ],
});
