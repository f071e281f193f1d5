// Drawn by sylvo/drawing/action.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Draws a magnifying glass with its handle to the lower right. The plus is a second outline inside
 * the lens disc, so the even-odd rule cuts it out.
 */
export const IconZoomIn = createIcon({
  name: 'IconZoomIn',
  layers: [
    {
      d: 'M3 12C3 7.03 7.03 3 12 3C16.97 3 21 7.03 21 12C21 13.76 20.5 15.4 19.63 16.78L28.93 25.82C29.13 26.01 29.14 26.33 28.94 26.52L26.86 28.68C26.66 28.87 26.35 28.88 26.15 28.69L16.8 19.61C15.41 20.49 13.77 21 12 21C7.03 21 3 16.97 3 12ZM7 13L11 13L11 17L13 17L13 13L17 13L17 11L13 11L13 7L11 7L11 11L7 11Z',
    },
  ],
});
