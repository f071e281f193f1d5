// Drawn by sylvo/drawing/camera-angle.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Draws a video camera facing right, with the digit 1 cut out of its body. The lens wedge starts
 * at x 24, 2 units clear of the body.
 */
export const IconAngle1 = createIcon({
  name: 'IconAngle1',
  layers: [
    {
      d: 'M5 6L19 6C20.66 6 22 7.34 22 9L22 23C22 24.66 20.66 26 19 26L5 26C3.34 26 2 24.66 2 23L2 9C2 7.34 3.34 6 5 6ZM24.28 11.22L31.28 7.87C31.62 7.71 32 7.96 32 8.32L32 23.68C32 24.04 31.62 24.29 31.28 24.13L24.28 20.78C24.11 20.69 24 20.52 24 20.33L24 11.67C24 11.48 24.11 11.31 24.28 11.22ZM9.03 14.25L12 12.4L12 22L14 22L14 10L12.07 10L7.97 12.55Z',
    },
  ],
});
