// Drawn by sylvo/drawing/user.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Draws a label tilted by 45 degrees with rounded corners. The round hole near its upper right end
 * has a radius of about 2 and shows the background.
 */
export const IconTag = createIcon({
  name: 'IconTag',
  layers: [
    {
      d: 'M20.95 3.98L28.02 11.05C29.19 12.22 29.19 14.12 28.02 15.29L15.29 28.02C14.12 29.19 12.22 29.19 11.05 28.02L3.98 20.95C2.81 19.78 2.81 17.88 3.98 16.71L16.71 3.98C17.88 2.81 19.78 2.81 20.95 3.98ZM19.54 12.46C20.32 13.25 21.58 13.25 22.36 12.46C23.15 11.68 23.15 10.42 22.36 9.64C21.58 8.85 20.32 8.85 19.54 9.64C18.75 10.42 18.75 11.68 19.54 12.46Z',
    },
  ],
});
