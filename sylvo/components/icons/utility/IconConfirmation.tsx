// Drawn by sylvo/drawing/utility.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Draws a disc of radius 13 around 16, 16 with a check mark cut out of it. The mark has no colour
 * of its own; the background shows through.
 */
export const IconConfirmation = createIcon({
  name: 'IconConfirmation',
  layers: [
    {
      d: 'M3 16C3 8.82 8.82 3 16 3C23.18 3 29 8.82 29 16C29 23.18 23.18 29 16 29C8.82 29 3 23.18 3 16ZM10.43 15.87L9.37 16.93C9.14 17.16 9.14 17.54 9.37 17.78L13.86 22.27C14.1 22.51 14.5 22.5 14.73 22.24L23.01 12.95C23.23 12.7 23.21 12.32 22.96 12.1L21.84 11.1C21.59 10.88 21.21 10.9 20.99 11.15L14.19 18.78L11.28 15.87C11.04 15.64 10.66 15.64 10.43 15.87Z',
    },
  ],
});
