// Drawn by sylvo/drawing/interface.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Draws a window frame with a thin bar under its top edge. The inner outline runs against the
 * direction of the outer one, which leaves a hole there; the bar then fills part of it.
 */
export const IconUILayoutMinimize = createIcon({
  name: 'IconUILayoutMinimize',
  layers: [
    {
      d: 'M5.33 7L26.67 7C27.4 7 28 7.6 28 8.33L28 24.34C28 25.07 27.4 25.67 26.67 25.67L5.33 25.67C4.6 25.67 4 25.07 4 24.34L4 8.33C4 7.6 4.6 7 5.33 7ZM6 9.89L6 22.78C6 23.27 6.4 23.67 6.89 23.67L25.11 23.67C25.6 23.67 26 23.27 26 22.78L26 9.89C26 9.4 25.6 9 25.11 9L6.89 9C6.4 9 6 9.4 6 9.89ZM8.56 11L23.44 11C23.68 11 23.87 11.2 23.87 11.44L23.88 12.56C23.88 12.8 23.68 13 23.43 13L8.56 13C8.32 13 8.13 12.8 8.13 12.56L8.13 11.44C8.13 11.2 8.32 11 8.56 11Z',
    },
  ],
});
