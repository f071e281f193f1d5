// Drawn by sylvo/drawing/media.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

export const IconPlay = createIcon({
  name: 'IconPlay',
  layers: [
    {
      d: 'M7.64 1.93L27.26 15.07C27.91 15.51 27.91 16.49 27.26 16.93L7.64 30.07C6.94 30.55 6 30.02 6 29.14L6 2.86C6 1.98 6.94 1.45 7.64 1.93Z',
    },
  ],
});
