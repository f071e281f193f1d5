// Drawn by sylvo/drawing/user.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Draws a head and shoulders. The top of the shoulders curves around the head and leaves a gap,
 * from y 20 to 22.5 in the middle.
 */
export const IconUser = createIcon({
  name: 'IconUser',
  layers: [
    {
      d: 'M8 12C8 7.58 11.58 4 16 4C20.42 4 24 7.58 24 12C24 16.42 20.42 20 16 20C11.58 20 8 16.42 8 12ZM4 27L4 23.19C4 20.9 5.61 18.98 7.76 18.51C9.68 20.94 12.66 22.5 16 22.5C19.34 22.5 22.32 20.94 24.24 18.51C26.39 18.98 28 20.9 28 23.19L28 27C28 27.55 27.55 28 27 28L5 28C4.45 28 4 27.55 4 27Z',
    },
  ],
});
