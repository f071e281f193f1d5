// Drawn by sylvo/drawing/application.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Draws two speech bubbles. The lower-left one is cut back around the upper-right one, leaving a
 * gap of 2 units between them: x 9 against 11, and y 17.5 against 15.5.
 */
export const IconMessages = createIcon({
  name: 'IconMessages',
  layers: [
    {
      d: 'M14.5 3L25.5 3C27.43 3 29 4.57 29 6.5L29 19.68C29 20.08 28.56 20.31 28.23 20.1L21.15 15.5L14.5 15.5C12.57 15.5 11 13.93 11 12L11 6.5C11 4.57 12.57 3 14.5 3ZM6.5 10.5L9 10.5L9 12C9 12.98 9.26 13.94 9.75 14.78C10.23 15.59 10.91 16.27 11.72 16.75C12.56 17.24 13.52 17.5 14.5 17.5L20.5 17.5L20.5 20C20.5 21.93 18.93 23.5 17 23.5L11.35 23.5L3.78 28.67C3.45 28.89 3 28.66 3 28.25L3 20L3 14C3 12.07 4.57 10.5 6.5 10.5Z',
    },
  ],
});
