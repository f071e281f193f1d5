// Drawn by sylvo/drawing/action.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Draws a waste bin in one path: a lid with a raised handle, then a tapering body. The gap from y
 * 9.6 to 11 keeps the two apart.
 */
export const IconDelete = createIcon({
  name: 'IconDelete',
  layers: [
    {
      d: 'M7.5 8L13 8L13 6.8C13 6.36 13.36 6 13.8 6L19.2 6C19.64 6 20 6.36 20 6.8L20 8L25.5 8C25.78 8 26 8.22 26 8.5L26 9.1C26 9.38 25.78 9.6 25.5 9.6L7.5 9.6C7.22 9.6 7 9.38 7 9.1L7 8.5C7 8.22 7.22 8 7.5 8ZM8.4 11L24.6 11L23.19 24.71C23.08 25.73 22.22 26.5 21.2 26.5L11.8 26.5C10.78 26.5 9.92 25.73 9.81 24.71Z',
    },
  ],
});
