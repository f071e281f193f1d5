// Drawn by sylvo/drawing/application.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Draws a house as one outline. The doorway, from x 13 to 19, is a notch running in from the
 * bottom edge, not a hole.
 */
export const IconHome = createIcon({
  name: 'IconHome',
  layers: [
    {
      d: 'M17.16 4.46L28.74 15.57C29.29 16.1 28.9 17 28.12 17L26 17L26 27C26 27.55 25.55 28 25 28L19 28L19 18L13 18L13 28L7 28C6.45 28 6 27.55 6 27L6 17L3.88 17C3.1 17 2.71 16.1 3.26 15.57L14.84 4.46C15.48 3.85 16.52 3.85 17.16 4.46Z',
    },
  ],
});
