// Drawn by sylvo/drawing/action.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Draws a downward arrow over an open tray, a layer for each. The arrow's tip ends near y 22.7,
 * above the tray's inner floor at y 25, so the two shapes stay apart.
 */
export const IconDownload = createIcon({
  name: 'IconDownload',
  layers: [
    {
      d: 'M18 3.5L18 16L20.91 16C21.34 16 21.57 16.5 21.29 16.83L16.38 22.56C16.18 22.79 15.82 22.79 15.62 22.56L10.71 16.83C10.43 16.5 10.66 16 11.09 16L14 16L14 3.5C14 3.22 14.22 3 14.5 3L17.5 3C17.78 3 18 3.22 18 3.5Z',
    },
    {
      d: 'M29 28C29 28.55 28.55 29 28 29L4 29C3.45 29 3 28.55 3 28L3 27L3 23C3 22.45 3.45 22 4 22L6 22C6.55 22 7 22.45 7 23L7 25L25 25L25 23C25 22.45 25.45 22 26 22L28 22C28.55 22 29 22.45 29 23Z',
    },
  ],
});
