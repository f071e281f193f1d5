// Drawn by sylvo/drawing/media.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Draws one long block arrow to the right. Its shaft and head are as tall as those in
 * IconAutoSkip, so the two match side by side.
 */
export const IconNormalPlay = createIcon({
  name: 'IconNormalPlay',
  layers: [
    {
      d: 'M2.71 11.42L24.17 11.42L24.17 7.8C24.17 7.07 24.98 6.72 25.41 7.27L31.82 15.47C32.06 15.77 32.06 16.23 31.82 16.53L25.41 24.73C24.98 25.28 24.17 24.93 24.17 24.2L24.17 20.58L2.71 20.58C2.32 20.58 2 20.22 2 19.78L2 12.22C2 11.78 2.32 11.42 2.71 11.42Z',
    },
  ],
});
