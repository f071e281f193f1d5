// Drawn by sylvo/drawing/interface.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Draws an arrow of three stripes that points left and ends at an upright bar, all as a single
 * outline without holes.
 */
export const IconUITimelineExtendLeft = createIcon({
  name: 'IconUITimelineExtendLeft',
  layers: [
    {
      d: 'M5 6L7 6L7 14.09L13.79 7.29L15.21 8.71L12.21 11.7L27 11.7L27 13.7L10.21 13.7L8.91 15L27 15L27 17L8.91 17L10.21 18.3L27 18.3L27 20.3L12.21 20.3L15.21 23.29L13.79 24.71L7 17.91L7 26L5 26Z',
    },
  ],
});
