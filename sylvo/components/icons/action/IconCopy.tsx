// Drawn by sylvo/drawing/action.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Two sheets, the back one shifted by 4 to the right and upwards. Its outline stops 1.33 units
 * short of the front sheet, so the shapes never overlap.
 */
export const IconCopy = createIcon({
  name: 'IconCopy',
  layers: [
    {
      d: 'M7.5 10L16 10L20.25 14.25L20.25 25.5C20.25 25.78 20.03 26 19.75 26L7.5 26C7.22 26 7 25.78 7 25.5L7 10.5C7 10.22 7.22 10 7.5 10ZM11.5 6L20 6L24.25 10.25L24.25 21.5C24.25 21.78 24.03 22 23.75 22L21.58 22L21.58 14.25C21.58 13.9 21.44 13.56 21.19 13.31L16.94 9.06C16.69 8.81 16.35 8.67 16 8.67L11 8.67L11 6.5C11 6.22 11.22 6 11.5 6Z',
    },
  ],
});
