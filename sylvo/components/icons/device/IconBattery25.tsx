// Drawn by sylvo/drawing/device.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Draws a nearly empty battery. Even-odd filling alternates through the nested outlines: solid
 * case, hollow inside, solid bar of charge at the left. The title falls back to IconBatteryLow.
 */
export const IconBattery25 = createIcon({
  name: 'IconBatteryLow',
  layers: [
    {
      d: 'M6 10L23 10C24.1 10 25 10.9 25 12L25 13.75C26.1 13.75 27 14.76 27 16C27 17.24 26.1 18.25 25 18.25L25 20C25 21.1 24.1 22 23 22L6 22C4.9 22 4 21.1 4 20L4 12C4 10.9 4.9 10 6 10ZM6 13L6 19C6 19.55 6.45 20 7 20L22 20C22.55 20 23 19.55 23 19L23 13C23 12.45 22.55 12 22 12L7 12C6.45 12 6 12.45 6 13ZM8 13L10 13L10 19L8 19C7.45 19 7 18.55 7 18L7 14C7 13.45 7.45 13 8 13Z',
    },
  ],
});
