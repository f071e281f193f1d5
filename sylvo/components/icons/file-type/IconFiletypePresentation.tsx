// Drawn by sylvo/drawing/file-type.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Draws an amber page showing a chart board on three legs. Even-odd filling alternates inwards:
 * solid page, board frame and legs cut out, solid panel inside the frame, then three bars of
 * falling height cut out again.
 */
export const IconFiletypePresentation = createIcon({
  name: 'IconFiletypePresentation',
  layers: [
    {
      fill: '#FFAA00',
      d: 'M7.7 4L18.09 4C18.35 4 18.6 4.1 18.79 4.28L25.7 11.01C25.89 11.19 26 11.45 26 11.72L26 26.3C26 27.24 25.24 28 24.3 28L7.7 28C6.76 28 6 27.24 6 26.3L6 5.7C6 4.76 6.76 4 7.7 4ZM11 17.5L12.73 17.5L11.42 21.86L12.38 22.14L13.77 17.5L15.5 17.5L15.5 22L16.5 22L16.5 17.5L18.23 17.5L19.62 22.14L20.58 21.86L19.27 17.5L21 17.5L21 9.5L11 9.5ZM20 10.5L20 16.5L12 16.5L12 10.5ZM13 15.5L14.2 15.5L14.2 11.5L13 11.5ZM15.4 15.5L16.6 15.5L16.6 12.5L15.4 12.5ZM17.8 15.5L19 15.5L19 13.5L17.8 13.5Z',
    },
  ],
});
