// Drawn by sylvo/drawing/application.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Draws a filled panel with a chart cut out of it: four bars of different heights and their
 * baseline form one inner outline.
 */
export const IconReports = createIcon({
  name: 'IconReports',
  layers: [
    {
      d: 'M6 6L26 6C27.1 6 28 6.9 28 8L28 24C28 25.1 27.1 26 26 26L6 26C4.9 26 4 25.1 4 24L4 8C4 6.9 4.9 6 6 6ZM8 22L24 22L24 21L23 21L23 11L21 11L21 21L19 21L19 16L17 16L17 21L15 21L15 14L13 14L13 21L11 21L11 18L9 18L9 21L8 21Z',
    },
  ],
});
