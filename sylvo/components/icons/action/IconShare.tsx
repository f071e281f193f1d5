// Drawn by sylvo/drawing/action.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Draws a curved arrow that sweeps up from a sharp tail at (3, 26) and ends in a rounded head
 * pointing right.
 */
export const IconShare = createIcon({
  name: 'IconShare',
  layers: [
    {
      d: 'M20.65 6.16L28.92 12.32C29.36 12.66 29.36 13.34 28.92 13.67L20.65 19.83C20.11 20.23 19.35 19.84 19.35 19.16L19.35 16.65C11.76 16.86 6.91 19.52 3 26C3.99 15.95 9.74 9.78 19.35 9.38L19.35 6.83C19.35 6.15 20.11 5.76 20.65 6.16Z',
    },
  ],
});
