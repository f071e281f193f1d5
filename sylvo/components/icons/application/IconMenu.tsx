// Drawn by sylvo/drawing/application.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Draws three equal rounded bars from x 4 to 28. They are 3 units tall and start at y 6, 14 and
 * 22, which leaves 5 units between neighbours.
 */
export const IconMenu = createIcon({
  name: 'IconMenu',
  layers: [
    {
      d: 'M4.5 6L27.5 6C27.78 6 28 6.22 28 6.5L28 8.5C28 8.78 27.78 9 27.5 9L4.5 9C4.22 9 4 8.78 4 8.5L4 6.5C4 6.22 4.22 6 4.5 6ZM4.5 14L27.5 14C27.78 14 28 14.22 28 14.5L28 16.5C28 16.78 27.78 17 27.5 17L4.5 17C4.22 17 4 16.78 4 16.5L4 14.5C4 14.22 4.22 14 4.5 14ZM4.5 22L27.5 22C27.78 22 28 22.22 28 22.5L28 24.5C28 24.78 27.78 25 27.5 25L4.5 25C4.22 25 4 24.78 4 24.5L4 22.5C4 22.22 4.22 22 4.5 22Z',
    },
  ],
});
