// Drawn by sylvo/drawing/user.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Draws a list of three lines with a play triangle in front of the first. That line starts at x 14
 * instead of 4 to make room, and its middle, y 7.5, is also the triangle's.
 */
export const IconPlaylist = createIcon({
  name: 'IconPlaylist',
  layers: [
    {
      d: 'M5.24 2.63L11.62 6.79C12.13 7.12 12.13 7.88 11.62 8.21L5.24 12.37C4.7 12.72 4 12.32 4 11.66L4 3.34C4 2.68 4.7 2.28 5.24 2.63ZM14.5 6L27.5 6C27.78 6 28 6.22 28 6.5L28 8.5C28 8.78 27.78 9 27.5 9L14.5 9C14.22 9 14 8.78 14 8.5L14 6.5C14 6.22 14.22 6 14.5 6ZM4.5 14L27.5 14C27.78 14 28 14.22 28 14.5L28 16.5C28 16.78 27.78 17 27.5 17L4.5 17C4.22 17 4 16.78 4 16.5L4 14.5C4 14.22 4.22 14 4.5 14ZM4.5 22L27.5 22C27.78 22 28 22.22 28 22.5L28 24.5C28 24.78 27.78 25 27.5 25L4.5 25C4.22 25 4 24.78 4 24.5L4 22.5C4 22.22 4.22 22 4.5 22Z',
    },
  ],
});
