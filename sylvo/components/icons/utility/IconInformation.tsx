// Drawn by sylvo/drawing/utility.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Draws a disc with the letter i cut out of it, as a dot above a stem. The disc is the same
 * outline as in IconConfirmation and IconWarning, so change them together.
 */
export const IconInformation = createIcon({
  name: 'IconInformation',
  layers: [
    {
      d: 'M3 16C3 8.82 8.82 3 16 3C23.18 3 29 8.82 29 16C29 23.18 23.18 29 16 29C8.82 29 3 23.18 3 16ZM16 12.2C16.99 12.2 17.8 11.39 17.8 10.4C17.8 9.41 16.99 8.6 16 8.6C15.01 8.6 14.2 9.41 14.2 10.4C14.2 11.39 15.01 12.2 16 12.2ZM14.5 14.7L14.5 22.1C14.5 22.49 14.81 22.8 15.2 22.8L16.8 22.8C17.19 22.8 17.5 22.49 17.5 22.1L17.5 14.7C17.5 14.31 17.19 14 16.8 14L15.2 14C14.81 14 14.5 14.31 14.5 14.7Z',
    },
  ],
});
