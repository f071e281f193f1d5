// Drawn by sylvo/drawing/interface.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Draws a chevron pointing left. Its path is the down chevron turned a quarter clockwise: the
 * inner corner (8, 8.98) there becomes (7.02, 8) here.
 */
export const IconUIExpandCollapseLeft = createIcon({
  name: 'IconUIExpandCollapseLeft',
  viewBox: '0 0 16 16',
  size: 'small',
  layers: [
    {
      d: 'M10 14.04L4.46 8.51C4.18 8.23 4.18 7.77 4.46 7.49L10 1.96C10.28 1.68 10.74 1.68 11.03 1.96L11.54 2.47C11.82 2.76 11.82 3.21 11.54 3.5L7.02 8L11.54 12.5C11.82 12.79 11.82 13.24 11.54 13.53L11.03 14.04C10.74 14.32 10.28 14.32 10 14.04Z',
    },
  ],
});
