// Drawn by sylvo/drawing/file-type.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Draws a plain grey page with its top-right corner cut off, in a fixed fill and with nothing cut
 * out of it.
 */
export const IconFiletypeOther = createIcon({
  name: 'IconFiletypeOther',
  layers: [
    {
      fill: '#A3B1BF',
      d: 'M7.7 4L18.6 4C18.86 4 19.1 4.1 19.29 4.28L25.69 10.4C25.89 10.59 26 10.85 26 11.13L26 26.3C26 27.24 25.24 28 24.3 28L7.7 28C6.76 28 6 27.24 6 26.3L6 5.7C6 4.76 6.76 4 7.7 4Z',
    },
  ],
});
