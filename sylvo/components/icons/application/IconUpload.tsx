// Drawn by sylvo/drawing/application.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Draws a cloud with an upward arrow cut out. The arrow's shaft opens through the bottom edge, so
 * cloud and arrow are a single outline.
 */
export const IconUpload = createIcon({
  name: 'IconUpload',
  layers: [
    {
      d: 'M3 19C3 16.37 4.69 14.13 7.05 13.32C7.49 9.76 10.52 7 14.2 7C17.56 7 20.39 9.31 21.18 12.43C21.9 12.15 22.68 12 23.5 12C27.09 12 30 14.91 30 18.5C30 22.09 27.09 25 23.5 25L18.5 25L18.5 17.5L22 17.5L16.5 11.5L11 17.5L14.5 17.5L14.5 25L9 25C5.69 25 3 22.31 3 19Z',
    },
  ],
});
