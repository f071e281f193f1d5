// Drawn by sylvo/drawing/emoji.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Draws a two-tone flame. The fill on each layer replaces currentColor, so the icon's colour has
 * no effect here. The lighter layer comes second and is painted over the right side of the orange
 * one.
 */
export const IconFlame = createIcon({
  name: 'IconFlame',
  layers: [
    {
      fill: '#F16621',
      d: 'M12.6 2C17.8 4.6 20.6 8.6 20.4 13C22 11.8 22.8 9.8 22.6 7.4C26 10.6 27.75 14.8 27.75 18.6C27.75 24.94 23.45 29.36 17.37 29.94C19.16 27.56 18.92 24.83 17.1 22.4C17.1 23.5 16.7 24.4 15.9 24.9C16 22.8 15 21 12.6 19.4C9.71 22.83 8.9 26.14 10.48 28.86C6.73 27.11 4.5 23.5 4.5 19C4.5 11.6 13.2 9.4 12.6 2Z',
    },
    {
      fill: '#FBB251',
      d: 'M27.75 18.6C27.75 24.61 23.88 28.91 18.28 29.82C22.36 27.28 24.4 23.35 24.4 18.4C24.4 14.2 23.8 10.6 22.6 7.4C26 10.6 27.75 14.8 27.75 18.6Z',
    },
  ],
});
