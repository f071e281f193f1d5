// Drawn by sylvo/drawing/utility.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Draws a rounded triangle with an exclamation mark cut out. Stroke and dot are separate holes,
 * and they sit low, at y 10.6 to 25.4, where the triangle is wide enough to hold them.
 */
export const IconCritical = createIcon({
  name: 'IconCritical',
  layers: [
    {
      d: 'M17.57 3.99L29.89 25.92C30.57 27.12 29.7 28.6 28.32 28.6L3.68 28.6C2.3 28.6 1.43 27.12 2.11 25.92L14.43 3.99C15.12 2.77 16.88 2.77 17.57 3.99ZM14.16 11.35L14.75 19.35C14.78 19.72 15.08 20 15.45 20L16.55 20C16.92 20 17.22 19.72 17.25 19.35L17.84 11.35C17.87 10.95 17.55 10.6 17.15 10.6L14.85 10.6C14.45 10.6 14.13 10.95 14.16 11.35ZM16 25.4C16.99 25.4 17.8 24.59 17.8 23.6C17.8 22.61 16.99 21.8 16 21.8C15.01 21.8 14.2 22.61 14.2 23.6C14.2 24.59 15.01 25.4 16 25.4Z',
    },
  ],
});
