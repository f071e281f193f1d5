// Drawn by sylvo/drawing/file-type.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Draws a blue page with its top-right corner cut off. Six text lines and a capital T are holes
 * that show the background. The last four lines stop at x 15.5 to leave room for the T.
 */
export const IconFiletypeDocument = createIcon({
  name: 'IconFiletypeDocument',
  layers: [
    {
      fill: '#195FA6',
      d: 'M7.7 4L18.09 4C18.35 4 18.6 4.1 18.79 4.28L25.7 11.01C25.89 11.19 26 11.45 26 11.72L26 26.3C26 27.24 25.24 28 24.3 28L7.7 28C6.76 28 6 27.24 6 26.3L6 5.7C6 4.76 6.76 4 7.7 4ZM10 10L18 10L18 9L10 9ZM10 12.5L22 12.5L22 11.5L10 11.5ZM10 15L15.5 15L15.5 14L10 14ZM10 17.5L15.5 17.5L15.5 16.5L10 16.5ZM10 20L15.5 20L15.5 19L10 19ZM10 22.5L15.5 22.5L15.5 21.5L10 21.5ZM17 16L17.6 16L18 15.1L18.9 15.1L18.9 21.6L18 21.6L18 22.5L21 22.5L21 21.6L20.1 21.6L20.1 15.1L21 15.1L21.4 16L22 16L22 14L17 14Z',
    },
  ],
});
