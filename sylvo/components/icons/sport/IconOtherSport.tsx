// Drawn by sylvo/drawing/sport.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Draws a pennant that points right, with a stripe and a star inside and two small ties at its
 * left edge. SportIcon falls back to this drawing when it has none for a sport.
 */
export const IconOtherSport = createIcon({
  name: 'IconOtherSport',
  layers: [
    {
      d: 'M3.19 5.04L31.73 15.51C32.09 15.64 32.09 16.15 31.73 16.28L3.19 26.71C2.79 26.86 2.38 26.56 2.38 26.14L2.38 24.57L2.37 24.57L0 21.94L2.37 19.31L2.38 19.32L2.38 12.48L2.37 12.49L0 9.86L2.37 7.23L2.38 7.23L2.38 5.61C2.38 5.19 2.79 4.89 3.19 5.04ZM3.9 24.82L28.32 15.9L3.9 6.93ZM5.62 8.83L6.73 8.83L6.73 22.97L5.62 22.97ZM12.71 11.5L13.79 14.41L16.86 14.54L14.45 16.47L15.28 19.46L12.71 17.74L10.15 19.46L10.98 16.47L8.57 14.54L11.64 14.41ZM1.51 9.86L2.38 10.82L2.38 8.89ZM1.51 21.94L2.38 22.91L2.38 20.98Z',
    },
  ],
});
