// Drawn by sylvo/drawing/action.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

export const IconComment = createIcon({
  name: 'IconComment',
  layers: [
    {
      d: 'M6 8L26 8C27.1 8 28 8.9 28 10L28 21C28 22.1 27.1 23 26 23L21.25 23L22.5 28L16.25 23L6 23C4.9 23 4 22.1 4 21L4 10C4 8.9 4.9 8 6 8Z',
    },
  ],
});
