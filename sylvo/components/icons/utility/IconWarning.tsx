// Drawn by sylvo/drawing/utility.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Draws a disc with an exclamation mark cut out. The mark is built like the one in IconCritical
 * but sits about 2 units higher, since a disc has its middle at y 16.
 */
export const IconWarning = createIcon({
  name: 'IconWarning',
  layers: [
    {
      d: 'M3 16C3 8.82 8.82 3 16 3C23.18 3 29 8.82 29 16C29 23.18 23.18 29 16 29C8.82 29 3 23.18 3 16ZM14.15 9.15L14.75 17.35C14.78 17.72 15.08 18 15.45 18L16.55 18C16.92 18 17.22 17.72 17.25 17.35L17.85 9.15C17.87 8.75 17.55 8.4 17.15 8.4L14.85 8.4C14.45 8.4 14.13 8.75 14.15 9.15ZM16 23.4C16.99 23.4 17.8 22.59 17.8 21.6C17.8 20.61 16.99 19.8 16 19.8C15.01 19.8 14.2 20.61 14.2 21.6C14.2 22.59 15.01 23.4 16 23.4Z',
    },
  ],
});
