// Drawn by sylvo/drawing/media.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Draws two triangles pointing right as a single outline; the first loses its tip at x 16, where
 * the second begins.
 */
export const IconFastForward = createIcon({
  name: 'IconFastForward',
  layers: [
    {
      d: 'M5.21 5.88L16 12.95L16 6.55C16 5.92 16.69 5.54 17.21 5.88L31.64 15.33C32.12 15.65 32.12 16.35 31.64 16.67L17.21 26.12C16.69 26.46 16 26.08 16 25.45L16 19.05L5.21 26.12C4.69 26.46 4 26.08 4 25.45L4 6.55C4 5.92 4.69 5.54 5.21 5.88Z',
    },
  ],
});
