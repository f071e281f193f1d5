// Drawn by sylvo/drawing/device.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Draws an upright device, its screen a hole with 4-unit borders above and below, 2 at the sides.
 */
export const IconDevicePortrait = createIcon({
  name: 'IconDevicePortrait',
  layers: [
    {
      d: 'M24 7L24 25C24 26.66 22.66 28 21 28L11 28C9.34 28 8 26.66 8 25L8 7C8 5.34 9.34 4 11 4L21 4C22.66 4 24 5.34 24 7ZM10 8L10 24L22 24L22 8Z',
    },
  ],
});
