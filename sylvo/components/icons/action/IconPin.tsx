// Drawn by sylvo/drawing/action.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Draws an upright pin as one unbroken outline: a wide cap, a narrower neck, a collar as wide as
 * the cap, and a needle down to y 27. It is centred on x 16.5.
 */
export const IconPin = createIcon({
  name: 'IconPin',
  layers: [
    {
      d: 'M11.5 5L21.5 5C21.78 5 22 5.22 22 5.5L22 8.17C22 8.45 21.78 8.67 21.5 8.67L20.16 8.67L20.16 16L21.5 16C21.78 16 22 16.22 22 16.5L22 19.17C22 19.45 21.78 19.67 21.5 19.67L17.87 19.67L17.87 26.5C17.87 26.78 17.65 27 17.37 27L15.62 27C15.34 27 15.12 26.78 15.12 26.5L15.12 19.67L11.5 19.67C11.22 19.67 11 19.45 11 19.17L11 16.5C11 16.22 11.22 16 11.5 16L12.83 16L12.83 8.67L11.5 8.67C11.22 8.67 11 8.45 11 8.17L11 5.5C11 5.22 11.22 5 11.5 5Z',
    },
  ],
});
