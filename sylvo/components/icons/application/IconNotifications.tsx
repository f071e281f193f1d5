// Drawn by sylvo/drawing/application.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Draws a bell with a knob on top. The clapper is a separate half-disc that starts at y 26.75,
 * 1.75 units below the bell's rim at y 25.
 */
export const IconNotifications = createIcon({
  name: 'IconNotifications',
  layers: [
    {
      d: 'M13.5 4.25C13.5 2.87 14.62 1.75 16 1.75C17.38 1.75 18.5 2.87 18.5 4.25C18.5 4.25 18.5 4.26 18.5 4.26C22.6 5.18 25 8.38 25 12.5C25 18 26 22 30 25L2 25C6 22 7 18 7 12.5C7 8.38 9.4 5.18 13.5 4.26C13.5 4.26 13.5 4.25 13.5 4.25ZM16 30.75C13.79 30.75 12 28.96 12 26.75L20 26.75C20 28.96 18.21 30.75 16 30.75Z',
    },
  ],
});
