// Drawn by sylvo/drawing/emoji.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Draws a closed padlock. The space under the shackle is an inner outline that stops at y 15,
 * where the body begins. Having no fill of its own, the padlock takes the icon's colour, unlike
 * the flame.
 */
export const IconRestricted = createIcon({
  name: 'IconRestricted',
  layers: [
    {
      d: 'M8 10.75C8 9.33 8.38 7.94 9.09 6.71C9.79 5.53 10.78 4.54 11.96 3.84C13.19 3.13 14.58 2.75 16 2.75C17.42 2.75 18.81 3.13 20.04 3.84C21.22 4.54 22.21 5.53 22.91 6.71C23.62 7.94 24 9.33 24 10.75L24 15L25 15C26.1 15 27 15.9 27 17L27 27C27 28.1 26.1 29 25 29L7 29C5.9 29 5 28.1 5 27L5 17C5 15.9 5.9 15 7 15L8 15ZM21 10.75C21 9.86 20.77 8.99 20.32 8.23C19.88 7.49 19.26 6.87 18.52 6.43C17.76 5.98 16.89 5.75 16 5.75C15.11 5.75 14.24 5.98 13.48 6.43C12.74 6.87 12.12 7.49 11.68 8.23C11.23 8.99 11 9.86 11 10.75L11 15L21 15Z',
    },
  ],
});
