// Drawn by sylvo/drawing/effect.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

/**
 * Draws the square of IconEffectRectangle2D with diagonal hatching. The inside has six holes, four
 * slanting bands and two corner triangles, so solid stripes rising to the right remain between
 * them.
 */
export const IconEffectRectangle3D = createIcon({
  name: 'IconEffectRectangle3D',
  layers: [
    {
      d: 'M7.43 6L24.57 6C25.36 6 26 6.64 26 7.43L26 24.57C26 25.36 25.36 26 24.57 26L7.43 26C6.64 26 6 25.36 6 24.57L6 7.43C6 6.64 6.64 6 7.43 6ZM23.14 23.14L23.14 22.01L22.01 23.14ZM8.86 8.86L8.86 9.99L9.99 8.86ZM10.27 23.14L13.31 23.14L23.14 13.31L23.14 10.27ZM16.14 23.14L19.18 23.14L23.14 19.18L23.14 16.14ZM21.73 8.86L18.69 8.86L8.86 18.69L8.86 21.73ZM15.86 8.86L12.82 8.86L8.86 12.82L8.86 15.86Z',
    },
  ],
});
