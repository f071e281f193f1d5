// Drawn by sylvo/drawing/media.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Draws two upright bars, both 9 wide and 24 tall, with a gap of 6 between them that is centred on
 * x 16.
 */
export const IconPause = createIcon({
  name: 'IconPause',
  layers: [
    {
      d: 'M5 4L12 4C12.55 4 13 4.45 13 5L13 27C13 27.55 12.55 28 12 28L5 28C4.45 28 4 27.55 4 27L4 5C4 4.45 4.45 4 5 4ZM20 4L27 4C27.55 4 28 4.45 28 5L28 27C28 27.55 27.55 28 27 28L20 28C19.45 28 19 27.55 19 27L19 5C19 4.45 19.45 4 20 4Z',
    },
  ],
});
