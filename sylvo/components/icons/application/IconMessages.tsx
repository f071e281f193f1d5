// Drawn by sylvo/drawing/application.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

export const IconMessages = createIcon({
  name: 'IconMessages',
  layers: [
    {
      d: 'M13 3L25 3C27.21 3 29 4.79 29 7L29 21.9C29 22.29 28.57 22.53 28.24 22.33L19.62 17L13 17C10.79 17 9 15.21 9 13L9 7C9 4.79 10.79 3 13 3ZM17 24L11.39 24L3.76 28.73C3.43 28.93 3 28.69 3 28.3L3 15C3 12.79 4.79 11 7 11L7 13C7 14.06 7.28 15.11 7.82 16.03C8.34 16.92 9.08 17.66 9.97 18.18C10.89 18.72 11.94 19 13 19L19.05 19L20.99 20.2C20.89 22.32 19.14 24 17 24Z',
    },
  ],
});
