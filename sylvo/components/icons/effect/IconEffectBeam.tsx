// Drawn by sylvo/drawing/effect.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Draws a cone that widens downwards from a rounded top near x 16.5 to an elliptical base. Two
 * inner outlines become holes, the side face and the flat ellipse at the foot, leaving the edges
 * solid.
 */
export const IconEffectBeam = createIcon({
  name: 'IconEffectBeam',
  layers: [
    {
      d: 'M17.38 5.47L26.75 23.13C26.78 23.18 26.81 23.23 26.83 23.28L27 23.6L26.95 23.6C26.98 23.73 27 23.87 27 24C27 26.21 22.3 28 16.5 28C10.7 28 6 26.21 6 24C6 23.87 6.02 23.73 6.05 23.6L6 23.6L6.17 23.28C6.19 23.23 6.22 23.18 6.25 23.13L15.62 5.47C15.99 4.76 17.01 4.76 17.38 5.47ZM16.5 10.2L10.9 20.62C12.52 20.23 14.44 20 16.5 20C18.56 20 20.48 20.23 22.1 20.62ZM16.5 25C20.37 25 23.5 24.55 23.5 24C23.5 23.45 20.37 23 16.5 23C12.63 23 9.5 23.45 9.5 24C9.5 24.55 12.63 25 16.5 25Z',
    },
  ],
});
