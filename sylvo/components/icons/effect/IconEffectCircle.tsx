// Drawn by sylvo/drawing/effect.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Draws a ring centred on (16, 16): a circle of radius 12 with a hole of radius 9, leaving a band
 * 3 units wide.
 */
export const IconEffectCircle = createIcon({
  name: 'IconEffectCircle',
  layers: [
    {
      d: 'M4 16C4 9.37 9.37 4 16 4C22.63 4 28 9.37 28 16C28 22.63 22.63 28 16 28C9.37 28 4 22.63 4 16ZM16 25C20.97 25 25 20.97 25 16C25 11.03 20.97 7 16 7C11.03 7 7 11.03 7 16C7 20.97 11.03 25 16 25Z',
    },
  ],
});
