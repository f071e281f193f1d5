// Drawn by sylvo/drawing/interface.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Draws the dismiss cross on a 16-unit grid, centred on (8, 8). Its arms span about 4.1 to 11.9,
 * roughly half the viewBox, a smaller share than in the medium cross.
 */
export const IconUIDismissSmall = createIcon({
  name: 'IconUIDismissSmall',
  viewBox: '0 0 16 16',
  size: 'small',
  layers: [
    {
      d: 'M5.12 4.23L8 7.12L10.88 4.23C11 4.12 11.19 4.12 11.31 4.23L11.77 4.69C11.88 4.81 11.88 5 11.77 5.12L8.88 8L11.77 10.88C11.88 11 11.88 11.19 11.77 11.31L11.31 11.77C11.19 11.88 11 11.88 10.88 11.77L8 8.88L5.12 11.77C5 11.88 4.81 11.88 4.69 11.77L4.23 11.31C4.12 11.19 4.12 11 4.23 10.88L7.12 8L4.23 5.12C4.12 5 4.12 4.81 4.23 4.69L4.69 4.23C4.81 4.12 5 4.12 5.12 4.23Z',
    },
  ],
});
