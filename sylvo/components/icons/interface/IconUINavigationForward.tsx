// Drawn by sylvo/drawing/interface.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

export const IconUINavigationForward = createIcon({
  name: 'IconUINavigationForward',
  size: 'large',
  layers: [
    {
      d: 'M12 24.75L20.52 16L12 7.25L13.51 6L23.25 16L13.51 26Z',
    },
  ],
});
