// Drawn by sylvo/drawing/sport.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

export const IconIceHockey = createIcon({
  name: 'IconIceHockey',
  layers: [
    {
      d: 'M25.6 3L28 4L18.2 18.6C16 22 13.2 24 9 24L4.4 24C1.2 24 1.2 19.6 4.4 19.4C9 19.2 12.8 19.8 14.8 18.4ZM4.6 20.9C3.2 21 3.2 22.5 4.6 22.5L9 22.5C11.4 22.5 13.4 21.6 15.4 19.8C12.4 21.1 8.4 20.7 4.6 20.9ZM20.7 20.4C23.85 20.4 26.4 21.56 26.4 23L26.4 25.9C26.4 27.34 23.85 28.5 20.7 28.5C17.55 28.5 15 27.34 15 25.9L15 23C15 21.56 17.55 20.4 20.7 20.4ZM20.7 24.4C23.13 24.4 25.1 23.77 25.1 23C25.1 22.23 23.13 21.6 20.7 21.6C18.27 21.6 16.3 22.23 16.3 23C16.3 23.77 18.27 24.4 20.7 24.4Z',
    },
  ],
});
