// Drawn by sylvo/drawing/sport.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Draws a hockey stick above a puck. The second outline hollows out the blade and the fourth the
 * top face of the puck; both run against the outline around them and need to stay in its path.
 */
export const IconIceHockey = createIcon({
  name: 'IconIceHockey',
  layers: [
    {
      d: 'M25.6 3L28 4L18.2 18.6C16 22 13.2 24 9 24L4.4 24C1.2 24 1.2 19.6 4.4 19.4C9 19.2 12.8 19.8 14.8 18.4ZM4.6 20.9C3.2 21 3.2 22.5 4.6 22.5L9 22.5C11.4 22.5 13.4 21.6 15.4 19.8C12.4 21.1 8.4 20.7 4.6 20.9ZM22.4 20.7C25.33 20.7 27.7 21.82 27.7 23.2L27.7 26C27.7 27.38 25.33 28.5 22.4 28.5C19.47 28.5 17.1 27.38 17.1 26L17.1 23.2C17.1 21.82 19.47 20.7 22.4 20.7ZM22.4 24.5C24.61 24.5 26.4 23.92 26.4 23.2C26.4 22.48 24.61 21.9 22.4 21.9C20.19 21.9 18.4 22.48 18.4 23.2C18.4 23.92 20.19 24.5 22.4 24.5Z',
    },
  ],
});
