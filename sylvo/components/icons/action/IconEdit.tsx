// Drawn by sylvo/drawing/action.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Draws a pencil slanting down to its point at (6, 26). Cap, shaft and tip are separate outlines
 * in one path, with clear strips between them.
 */
export const IconEdit = createIcon({
  name: 'IconEdit',
  layers: [
    {
      d: 'M22.74 6.24L25.76 9.26C26.08 9.57 26.08 10.09 25.76 10.41L24.76 11.41C24.44 11.73 23.92 11.73 23.61 11.41L20.59 8.39C20.27 8.08 20.27 7.56 20.59 7.24L21.59 6.24C21.91 5.92 22.43 5.92 22.74 6.24ZM18.79 9.04L22.96 13.21L14.19 21.98L10.02 17.81ZM8.8 19.03L12.97 23.2L6 26Z',
    },
  ],
});
