// Drawn by sylvo/drawing/interface.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Draws a small filled triangle with rounded corners, its flat edge on top and its tip pointing
 * down.
 */
export const IconUIMenuCollapse = createIcon({
  name: 'IconUIMenuCollapse',
  layers: [
    {
      d: 'M5.6 6.5L10.4 6.5C10.89 6.5 11.18 7.01 10.88 7.37L8.48 10.28C8.24 10.57 7.76 10.57 7.52 10.28L5.12 7.37C4.82 7.01 5.11 6.5 5.6 6.5Z',
    },
  ],
});
