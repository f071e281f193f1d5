// Drawn by sylvo/drawing/interface.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Draws the dismiss cross on a 24-unit grid, centred on (12, 12). The coordinates fit this viewBox
 * alone, so the two must change together. Size medium applies unless the caller passes another.
 */
export const IconUIDismissMedium = createIcon({
  name: 'IconUIDismissMedium',
  viewBox: '0 0 24 24',
  size: 'medium',
  layers: [
    {
      d: 'M6.77 5.35L12 10.59L17.23 5.35C17.39 5.2 17.64 5.2 17.8 5.35L18.65 6.2C18.8 6.36 18.8 6.61 18.65 6.77L13.41 12L18.65 17.23C18.8 17.39 18.8 17.64 18.65 17.8L17.8 18.65C17.64 18.8 17.39 18.8 17.23 18.65L12 13.41L6.77 18.65C6.61 18.8 6.36 18.8 6.2 18.65L5.35 17.8C5.2 17.64 5.2 17.39 5.35 17.23L10.59 12L5.35 6.77C5.2 6.61 5.2 6.36 5.35 6.2L6.2 5.35C6.36 5.2 6.61 5.2 6.77 5.35Z',
    },
  ],
});
