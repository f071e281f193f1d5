// Drawn by sylvo/drawing/interface.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Draws a wide window frame with a filled panel along its left side. Frame, opening and panel
 * share one path, because the opening is only cut out while it belongs to the frame's own path.
 */
export const IconUILayoutLeft = createIcon({
  name: 'IconUILayoutLeft',
  layers: [
    {
      d: 'M5.33 7L26.67 7C27.4 7 28 7.6 28 8.33L28 24.34C28 25.07 27.4 25.67 26.67 25.67L5.33 25.67C4.6 25.67 4 25.07 4 24.34L4 8.33C4 7.6 4.6 7 5.33 7ZM6 9.89L6 22.78C6 23.27 6.4 23.67 6.89 23.67L25.11 23.67C25.6 23.67 26 23.27 26 22.78L26 9.89C26 9.4 25.6 9 25.11 9L6.89 9C6.4 9 6 9.4 6 9.89ZM8.44 11L12.89 11C13.13 11 13.33 11.2 13.33 11.44L13.33 21.23C13.33 21.47 13.13 21.67 12.89 21.67L8.44 21.67C8.2 21.67 8 21.47 8 21.23L8 11.44C8 11.2 8.2 11 8.44 11Z',
    },
  ],
});
