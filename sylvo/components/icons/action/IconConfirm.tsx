// Drawn by sylvo/drawing/action.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * A tick in one closed outline: the short arm falls from the left to the foot near y 26, the long
 * one rises to the right.
 */
export const IconConfirm = createIcon({
  name: 'IconConfirm',
  layers: [
    {
      d: 'M7.95 16.62L12.76 20.68L23.93 7.38C24.28 6.96 24.91 6.9 25.33 7.26L26.87 8.54C27.29 8.9 27.34 9.53 26.99 9.95L13.89 25.55C13.53 25.98 12.9 26.03 12.48 25.68L5.37 19.67C4.95 19.32 4.9 18.69 5.25 18.26L6.55 16.74C6.9 16.31 7.53 16.26 7.95 16.62Z',
    },
  ],
});
