// Drawn by sylvo/drawing/file-type.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Draws a green page with a table of two columns and four rows. The table's rectangle is a hole
 * and the eight cells nested in it are solid again, so the background shows through as 1-unit grid
 * lines.
 */
export const IconFiletypeSpreadsheet = createIcon({
  name: 'IconFiletypeSpreadsheet',
  layers: [
    {
      fill: '#1A804D',
      d: 'M7.7 4L18.09 4C18.35 4 18.6 4.1 18.79 4.28L25.7 11.01C25.89 11.19 26 11.45 26 11.72L26 26.3C26 27.24 25.24 28 24.3 28L7.7 28C6.76 28 6 27.24 6 26.3L6 5.7C6 4.76 6.76 4 7.7 4ZM11 22.5L21 22.5L21 9.5L11 9.5ZM12 10.5L15.5 10.5L15.5 12.5L12 12.5ZM16.5 10.5L20 10.5L20 12.5L16.5 12.5ZM12 13.5L15.5 13.5L15.5 15.5L12 15.5ZM16.5 13.5L20 13.5L20 15.5L16.5 15.5ZM12 16.5L15.5 16.5L15.5 18.5L12 18.5ZM16.5 16.5L20 16.5L20 18.5L16.5 18.5ZM12 19.5L15.5 19.5L15.5 21.5L12 21.5ZM16.5 19.5L20 19.5L20 21.5L16.5 21.5Z',
    },
  ],
});
