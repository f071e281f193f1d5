// Drawn by sylvo/drawing/media.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Mirrors IconFastForward: each x becomes 32 minus x, so its rightmost control points at 32.12
 * turn into -0.12, just left of zero.
 */
export const IconRewind = createIcon({
  name: 'IconRewind',
  layers: [
    {
      d: 'M26.79 5.88L16 12.95L16 6.55C16 5.92 15.31 5.54 14.79 5.88L0.36 15.33C-0.12 15.65 -0.12 16.35 0.36 16.67L14.79 26.12C15.31 26.46 16 26.08 16 25.45L16 19.05L26.79 26.12C27.31 26.46 28 26.08 28 25.45L28 6.55C28 5.92 27.31 5.54 26.79 5.88Z',
    },
  ],
});
