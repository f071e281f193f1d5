// Drawn by sylvo/drawing/emoji.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Draws a lightning bolt in two fixed colours. The yellow layer must stay last, as it covers much
 * of the orange one.
 */
export const IconLightning = createIcon({
  name: 'IconLightning',
  layers: [
    {
      fill: '#F5A11D',
      d: 'M13.2 2L21.4 2L17.8 11.4L23.75 11.4L11.8 29L14.4 16.6L9 16.6Z',
    },
    {
      fill: '#FECF14',
      d: 'M17.8 11.4L23.75 11.4L15.13 24.1L16.7 16.6L11.3 16.6L15.5 2L21.4 2Z',
    },
  ],
});
