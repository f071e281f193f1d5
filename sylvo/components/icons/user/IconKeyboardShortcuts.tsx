// Drawn by sylvo/drawing/user.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Draws a keyboard: a rounded plate with two rows of four keys and a space bar below. The keys are
 * holes, so whatever lies behind the icon shows through them.
 */
export const IconKeyboardShortcuts = createIcon({
  name: 'IconKeyboardShortcuts',
  layers: [
    {
      d: 'M3.2 7L28.8 7C30.02 7 31 7.98 31 9.2L31 24.8C31 26.02 30.02 27 28.8 27L3.2 27C1.98 27 1 26.02 1 24.8L1 9.2C1 7.98 1.98 7 3.2 7ZM5 14L9 14L9 12L5 12ZM11 14L15 14L15 12L11 12ZM17 14L21 14L21 12L17 12ZM23 14L27 14L27 12L23 12ZM5 18L9 18L9 16L5 16ZM11 18L15 18L15 16L11 16ZM17 18L21 18L21 16L17 16ZM23 18L27 18L27 16L23 16ZM9 22L23 22L23 20L9 20Z',
    },
  ],
});
