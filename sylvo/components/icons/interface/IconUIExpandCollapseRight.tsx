// Drawn by sylvo/drawing/interface.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Draws a chevron pointing right, the mirror image of the left one about x 8: its inner corner
 * lies at x 8.98 instead of 7.02.
 */
export const IconUIExpandCollapseRight = createIcon({
  name: 'IconUIExpandCollapseRight',
  viewBox: '0 0 16 16',
  size: 'small',
  layers: [
    {
      d: 'M6 1.96L11.54 7.49C11.82 7.77 11.82 8.23 11.54 8.51L6 14.04C5.72 14.32 5.26 14.32 4.97 14.04L4.46 13.53C4.18 13.24 4.18 12.79 4.46 12.5L8.98 8L4.46 3.5C4.18 3.21 4.18 2.76 4.46 2.47L4.97 1.96C5.26 1.68 5.72 1.68 6 1.96Z',
    },
  ],
});
