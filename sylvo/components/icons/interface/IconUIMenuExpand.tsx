// Drawn by sylvo/drawing/interface.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

export const IconUIMenuExpand = createIcon({
  name: 'IconUIMenuExpand',
  layers: [
    {
      d: 'M5.6 9.5L10.4 9.5C10.89 9.5 11.18 8.99 10.88 8.63L8.48 5.72C8.24 5.43 7.76 5.43 7.52 5.72L5.12 8.63C4.82 8.99 5.11 9.5 5.6 9.5Z',
    },
  ],
});
