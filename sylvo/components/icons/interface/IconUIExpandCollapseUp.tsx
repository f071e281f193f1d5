// Drawn by sylvo/drawing/interface.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Draws a chevron pointing up. It is the down chevron flipped about y 8, so arm ends at y 6 there
 * lie at y 10 here.
 */
export const IconUIExpandCollapseUp = createIcon({
  name: 'IconUIExpandCollapseUp',
  viewBox: '0 0 16 16',
  size: 'small',
  layers: [
    {
      d: 'M1.96 10L7.49 4.46C7.77 4.18 8.23 4.18 8.51 4.46L14.04 10C14.32 10.28 14.32 10.74 14.04 11.03L13.53 11.54C13.24 11.82 12.79 11.82 12.5 11.54L8 7.02L3.5 11.54C3.21 11.82 2.76 11.82 2.47 11.54L1.96 11.03C1.68 10.74 1.68 10.28 1.96 10Z',
    },
  ],
});
