// Drawn by sylvo/drawing/application.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Draws the bell of IconNotifications split in two by a diagonal slash. The cut edges follow x + y
 * = 28.82 and 35.18 while the slash spans 30.58 to 33.42, so a clear strip remains on both sides.
 */
export const IconNotificationsOff = createIcon({
  name: 'IconNotificationsOff',
  layers: [
    {
      d: 'M13.5 4.25C13.5 2.87 14.62 1.75 16 1.75C17.38 1.75 18.5 2.87 18.5 4.25C18.5 4.25 18.5 4.26 18.5 4.26C20.11 4.62 21.46 5.34 22.5 6.32L3.82 25L2 25C6 22 7 18 7 12.5C7 8.38 9.4 5.18 13.5 4.26C13.5 4.26 13.5 4.25 13.5 4.25ZM25 12.5C25 18 26 22 30 25L10.18 25L24.78 10.4C24.92 11.07 25 11.77 25 12.5ZM16 30.75C13.79 30.75 12 28.96 12 26.75L20 26.75C20 28.96 18.21 30.75 16 30.75ZM4.21 29.21C3.82 29.6 3.18 29.6 2.79 29.21C2.4 28.82 2.4 28.18 2.79 27.79L27.79 2.79C28.18 2.4 28.82 2.4 29.21 2.79C29.6 3.18 29.6 3.82 29.21 4.21Z',
    },
  ],
});
