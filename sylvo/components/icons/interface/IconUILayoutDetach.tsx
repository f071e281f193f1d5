// Drawn by sylvo/drawing/interface.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Draws a window frame with a smaller solid panel in its upper-right corner. The frame breaks off
 * around the panel, leaving 2.25 units at both ends: x 12.25 to 14.5, and y 16 to 18.25.
 */
export const IconUILayoutDetach = createIcon({
  name: 'IconUILayoutDetach',
  layers: [
    {
      d: 'M5.33 7L11.25 7C11.8 7 12.25 7.45 12.25 8C12.25 8.55 11.8 9 11.25 9L6.89 9C6.4 9 6 9.4 6 9.89L6 22.78C6 23.27 6.4 23.67 6.89 23.67L25.11 23.67C25.6 23.67 26 23.27 26 22.78L26 19.25C26 18.7 26.45 18.25 27 18.25C27.55 18.25 28 18.7 28 19.25L28 24.34C28 25.07 27.4 25.67 26.67 25.67L5.33 25.67C4.6 25.67 4 25.07 4 24.34L4 8.33C4 7.6 4.6 7 5.33 7ZM16 5.5L26.5 5.5C27.33 5.5 28 6.17 28 7L28 14.5C28 15.33 27.33 16 26.5 16L16 16C15.17 16 14.5 15.33 14.5 14.5L14.5 7C14.5 6.17 15.17 5.5 16 5.5Z',
    },
  ],
});
