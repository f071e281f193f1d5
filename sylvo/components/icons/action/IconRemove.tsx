// Drawn by sylvo/drawing/action.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Draws a diagonal cross centred on (16, 16) as a single outline, not as two crossed bars: under
 * the even-odd rule their overlap in the middle would turn into a hole.
 */
export const IconRemove = createIcon({
  name: 'IconRemove',
  layers: [
    {
      d: 'M11.05 8.22L16 13.17L20.95 8.22C21.34 7.83 21.97 7.83 22.36 8.22L23.78 9.64C24.17 10.03 24.17 10.66 23.78 11.05L18.83 16L23.78 20.95C24.17 21.34 24.17 21.97 23.78 22.36L22.36 23.78C21.97 24.17 21.34 24.17 20.95 23.78L16 18.83L11.05 23.78C10.66 24.17 10.03 24.17 9.64 23.78L8.22 22.36C7.83 21.97 7.83 21.34 8.22 20.95L13.17 16L8.22 11.05C7.83 10.66 7.83 10.03 8.22 9.64L9.64 8.22C10.03 7.83 10.66 7.83 11.05 8.22Z',
    },
  ],
});
