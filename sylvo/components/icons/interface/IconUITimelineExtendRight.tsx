// Drawn by sylvo/drawing/interface.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Mirrors IconUITimelineExtendLeft: each x becomes 32 minus x, so the bar at 5 to 7 stands at 25
 * to 27 here.
 */
export const IconUITimelineExtendRight = createIcon({
  name: 'IconUITimelineExtendRight',
  layers: [
    {
      d: 'M27 6L25 6L25 14.09L18.21 7.29L16.79 8.71L19.79 11.7L5 11.7L5 13.7L21.79 13.7L23.09 15L5 15L5 17L23.09 17L21.79 18.3L5 18.3L5 20.3L19.79 20.3L16.79 23.29L18.21 24.71L25 17.91L25 26L27 26Z',
    },
  ],
});
