// Drawn by sylvo/drawing/interface.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Draws a chevron pointing down, with its tip near y 11.7 in a 16-unit viewBox. Size small is a
 * default that the caller can replace.
 */
export const IconUIExpandCollapseDown = createIcon({
  name: 'IconUIExpandCollapseDown',
  viewBox: '0 0 16 16',
  size: 'small',
  layers: [
    {
      d: 'M1.96 6L7.49 11.54C7.77 11.82 8.23 11.82 8.51 11.54L14.04 6C14.32 5.72 14.32 5.26 14.04 4.97L13.53 4.46C13.24 4.18 12.79 4.18 12.5 4.46L8 8.98L3.5 4.46C3.21 4.18 2.76 4.18 2.47 4.46L1.96 4.97C1.68 5.26 1.68 5.72 1.96 6Z',
    },
  ],
});
