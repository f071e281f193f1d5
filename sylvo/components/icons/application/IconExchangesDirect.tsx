// Drawn by sylvo/drawing/application.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Draws two opposite arrows, the lower pointing right and the upper pointing left. The second
 * outline is the first turned half a circle about (16, 16.5): its start (6.8, 20.1) becomes (25.2,
 * 12.9).
 */
export const IconExchangesDirect = createIcon({
  name: 'IconExchangesDirect',
  layers: [
    {
      d: 'M6.8 20.1L18.75 20.1L18.75 17.8C18.75 17.17 19.44 16.79 19.98 17.12L26.63 21.32C27.13 21.64 27.13 22.36 26.63 22.68L19.98 26.88C19.44 27.21 18.75 26.83 18.75 26.2L18.75 23.9L6.8 23.9C6.36 23.9 6 23.54 6 23.1L6 20.9C6 20.46 6.36 20.1 6.8 20.1ZM25.2 12.9L13.25 12.9L13.25 15.2C13.25 15.83 12.56 16.21 12.02 15.88L5.37 11.68C4.87 11.36 4.87 10.64 5.37 10.32L12.02 6.12C12.56 5.79 13.25 6.17 13.25 6.8L13.25 9.1L25.2 9.1C25.64 9.1 26 9.46 26 9.9L26 12.1C26 12.54 25.64 12.9 25.2 12.9Z',
    },
  ],
});
