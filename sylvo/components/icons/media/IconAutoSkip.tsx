// Drawn by sylvo/drawing/media.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Draws two equal block arrows that point right. The second is the first moved by 16, for example
 * from x 2.71 to 18.71, so a change to one has to be made to both.
 */
export const IconAutoSkip = createIcon({
  name: 'IconAutoSkip',
  layers: [
    {
      d: 'M2.71 11.42L8.1 11.42L8.1 7.8C8.1 7.07 8.91 6.72 9.35 7.27L15.82 15.47C16.06 15.77 16.06 16.23 15.82 16.53L9.35 24.73C8.91 25.28 8.1 24.93 8.1 24.2L8.1 20.58L2.71 20.58C2.32 20.58 2 20.22 2 19.78L2 12.22C2 11.78 2.32 11.42 2.71 11.42ZM18.71 11.42L24.1 11.42L24.1 7.8C24.1 7.07 24.91 6.72 25.35 7.27L31.82 15.47C32.06 15.77 32.06 16.23 31.82 16.53L25.35 24.73C24.91 25.28 24.1 24.93 24.1 24.2L24.1 20.58L18.71 20.58C18.32 20.58 18 20.22 18 19.78L18 12.22C18 11.78 18.32 11.42 18.71 11.42Z',
    },
  ],
});
