// Drawn by sylvo/drawing/interface.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

export const IconUINavigationBack = createIcon({
  name: 'IconUINavigationBack',
  size: 'large',
  layers: [
    {
      d: 'M21.25 7.25L12.73 16L21.25 24.75L19.74 26L10 16L19.74 6Z',
    },
  ],
});
