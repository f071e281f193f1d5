// Drawn by sylvo/drawing/action.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * A plus sign centred on 16, 16: both bars run from 6 to 26, are 4 units thick and have corners
 * rounded by 1.
 */
export const IconAdd = createIcon({
  name: 'IconAdd',
  layers: [
    {
      d: 'M7 14L14 14L14 7C14 6.45 14.45 6 15 6L17 6C17.55 6 18 6.45 18 7L18 14L25 14C25.55 14 26 14.45 26 15L26 17C26 17.55 25.55 18 25 18L18 18L18 25C18 25.55 17.55 26 17 26L15 26C14.45 26 14 25.55 14 25L14 18L7 18C6.45 18 6 17.55 6 17L6 15C6 14.45 6.45 14 7 14Z',
    },
  ],
});
