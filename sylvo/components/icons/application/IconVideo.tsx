// Drawn by sylvo/drawing/application.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Draws a filled rounded screen with a play triangle pointing right. The triangle is an inner
 * outline that the even-odd rule turns into a hole.
 */
export const IconVideo = createIcon({
  name: 'IconVideo',
  layers: [
    {
      d: 'M5 6L27 6C28.66 6 30 7.34 30 9L30 23C30 24.66 28.66 26 27 26L5 26C3.34 26 2 24.66 2 23L2 9C2 7.34 3.34 6 5 6ZM12.4 11.91L12.4 20.09C12.4 20.71 13.08 21.1 13.61 20.78L20.45 16.69C20.97 16.38 20.97 15.62 20.45 15.31L13.61 11.22C13.08 10.9 12.4 11.29 12.4 11.91Z',
    },
  ],
});
