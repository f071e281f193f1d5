// Drawn by sylvo/drawing/interface.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Draws an upright bar with a plain line leaving it to the right, level with its middle at y 16.
 * Bar and line are one outline.
 */
export const IconUITimelineShiftLeft = createIcon({
  name: 'IconUITimelineShiftLeft',
  layers: [
    {
      d: 'M8.5 7L10.5 7C10.78 7 11 7.22 11 7.5L11 14.5L26.25 14.5C26.53 14.5 26.75 14.72 26.75 15L26.75 17C26.75 17.28 26.53 17.5 26.25 17.5L11 17.5L11 24.5C11 24.78 10.78 25 10.5 25L8.5 25C8.22 25 8 24.78 8 24.5L8 7.5C8 7.22 8.22 7 8.5 7Z',
    },
  ],
});
